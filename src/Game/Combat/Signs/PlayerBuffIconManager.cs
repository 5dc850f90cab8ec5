namespace Game;

/// <summary>Keeps the icons of all live statuses on the bars of their bearers.</summary>
public sealed class PlayerBuffIconManager : Singleton<PlayerBuffIconManager>
{
    private readonly Dictionary<StatusBase, UIEntityBuffItem> activeIcons = [];

    /// <summary>A bearer without a row for them shows nothing.</summary>
    public void ShowBuffIcon(StatusBase status, SceneObject? parent)
    {
        if (activeIcons.ContainsKey(status) || parent?.Get<IconRow>() is not { } row) return;
        var picture = status.BuffIcon is { } own ? new(own) : status.StatusSO.GetIcon();

        // what ends and begins anew in one moment, as some do in every turn, keeps its icon
        var icon = row.Object.GetAllInChildren<UIEntityBuffItem>().Find(icon => icon.IsVanishing && icon.BuffIcon == picture) ?? row.Add();
        activeIcons.Add(status, icon);
        if (status is IAmplifyBuff { MultiplierValue: var factor } && !status.IsDisplayTurn) icon.ShowBuffItem(factor.ToString(Texts.Numbers), picture);
        else icon.ShowBuffItem(status.GetDisplayValue(), picture, showZero: false);
        icon.SetTextVisibility(!status.ShowIconOnly);
        icon.SetDescInfo(() => Describe(status));
    }

    /// <summary>The status has acted, or its number has changed.</summary>
    public void UpdateBuffIcon(StatusBase status)
    {
        if (!activeIcons.TryGetValue(status, out var icon)) return;
        icon.UseBuffItem(status.GetDisplayValue());
        icon.SetTextVisibility(!status.ShowIconOnly);
    }

    public void HideBuffIcon(StatusBase status)
    {
        if (activeIcons.Remove(status, out var icon)) icon.HideBuffItem();
    }

    private static DescInfo Describe(StatusBase status) =>
        status.Describe() is { } row ? new(row.descName, row.descTxt, row.spriteType, row.spriteKey) : new("", "");
}
