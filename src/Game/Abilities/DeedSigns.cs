namespace Game;

/// <summary>What is seen of deeds that are over in a moment; mostly their sign, stamped on whom they concern.</summary>
public static class DeedSigns
{
    public static SceneObject Adhere() => Of(eAbilityType.Adhere);
    public static SceneObject PayWound() => Of(eAbilityType.PayWound);
    public static SceneObject Trap() => Of(eAbilityType.Trap);
    public static SceneObject Abuse() => Of(eAbilityType.Abuse);
    public static SceneObject Karma() => Of(eAbilityType.Karma);
    public static SceneObject Silence() => Of(eAbilityType.Silence);
    public static SceneObject Whisper() => Of(eAbilityType.Whisper);
    public static SceneObject Hope() => Of(eAbilityType.Hope, isGood: true);
    public static SceneObject IronSmash() => Of(eAbilityType.IronSmash, isGood: true);
    public static SceneObject HardScales() => Of(eAbilityType.HardScales, isGood: true);

    /// <summary>What comes out of a very large mouth, on its way to the player.</summary>
    public static SceneObject Shout() => Spray.Stream("fx-spark", rate: 70, seconds: 0.35f, new()
    {
        Color = Color.Hex("#ffd9c0"), Glows = true, Center = new(-0.7f, 0.1f), Area = new(0.1f, 0.5f), Direction = (165, 195), PointsAhead = true,
        Speed = (9, 14), Drag = 1.5f, Life = (0.25f, 0.5f), Size = (0.6f, 1.2f),
    });

    private static SceneObject Of(eAbilityType deed, bool isGood = false) => StatusSign.Make(BuffDatabaseSO.GetIcon(deed).colorIcon, isGood);
}
