namespace Game;

/// <summary>The signs of deeds that are over in a moment, stamped on whom they concern.</summary>
public static class DeedSigns
{
    public static SceneObject Adhere() => Of(eAbilityType.Adhere);
    public static SceneObject PayWound() => Of(eAbilityType.PayWound);
    public static SceneObject Trap() => Of(eAbilityType.Trap);
    public static SceneObject Abuse() => Of(eAbilityType.Abuse);
    public static SceneObject Karma() => Of(eAbilityType.Karma);
    public static SceneObject Silence() => Of(eAbilityType.Silence);
    public static SceneObject IronSmash() => Of(eAbilityType.IronSmash, isGood: true);
    public static SceneObject HardScales() => Of(eAbilityType.HardScales, isGood: true);

    private static SceneObject Of(eAbilityType deed, bool isGood = false) => StatusSign.Make(BuffDatabaseSO.GetIcon(deed).colorIcon, isGood);
}
