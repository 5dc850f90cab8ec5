namespace Game;

/// <summary>Makes the icons that show what enemies intend. Their tooltips tell of the number that stands on them at the time.</summary>
public sealed class EnemyActionManager : Singleton<EnemyActionManager>
{
    public UIEntityBuffItem ShowAttackItem(SceneObject parent, int point) =>
        ShowItem(parent, point, eEntityPattern.Attack, "PatternNameDesc/Keyword_Attack", "PatternInfoDesc/Action_Attack");

    public UIEntityBuffItem ShowShieldItem(SceneObject parent, int point) =>
        ShowItem(parent, point, eEntityPattern.Shield, "PatternNameDesc/Keyword_Shield", "PatternInfoDesc/Action_Shield");

    /// <summary>The enemy will gain power.</summary>
    public UIEntityBuffItem ShowBuffItem(SceneObject parent, int point) =>
        ShowItem(parent, point, eBuffType.Strength, "PatternNameDesc/Keyword_Power", "PatternInfoDesc/EnemyPattern_Buff_Power");

    public UIEntityBuffItem ShowDeBuffItem(SceneObject parent, int point, eDebuffType type) =>
        ShowItem(parent, point, type, $"PatternNameDesc/Keyword_{type}", $"PatternInfoDesc/EnemyPattern_Debuff_{type}");

    public UIEntityBuffItem ShowUnknownItem(SceneObject parent) =>
        ShowAbilityItem(parent, 0, static () => new("???", Texts["PatternInfoDesc/Action_HidePattern"], eEntityPattern.HidePattern));

    /// <summary>Shows what only few can do, with the sign of its type.</summary>
    public UIEntityBuffItem ShowAbilityItem(SceneObject parent, int point, Func<DescInfo> describe, bool showZero = false)
    {
        var item = parent.Get<IconRow>()!.Add();
        item.ShowBuffItem(point, BuffDatabaseSO.GetIcon(describe().Type), showZero);
        item.SetDescInfo(describe);
        return item;
    }

    private UIEntityBuffItem ShowItem<T>(SceneObject parent, int point, T type, string title, string text) where T : struct, Enum
    {
        var item = parent.Get<IconRow>()!.Add();
        item.ShowBuffItem(point, BuffDatabaseSO.GetIcon(type), showZero: false);
        item.SetDescInfo(() => new(Texts[title], Texts.Format(text, item.GetValue()), type));
        return item;
    }
}
