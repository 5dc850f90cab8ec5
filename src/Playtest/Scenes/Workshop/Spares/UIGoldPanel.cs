/*
 * Keeps a label equal to the gold of the current run, written once on enabling and again at each
 * gold event, until disabling unhooks it.
 */
namespace Playtest;

/// <summary>The player's coins.</summary>
public sealed class UIGoldPanel : Component
{
    public required Label goldTxt { get; init; }

    protected override void OnEnable()
    {
        InfoUIEventDispatcher.OnGoldChanged += UpdateGoldText;
        UpdateGoldText();
    }

    protected override void OnDisable() => InfoUIEventDispatcher.OnGoldChanged -= UpdateGoldText;

    private void UpdateGoldText() => goldTxt.Text = GameDataManager.instance.Saves.Run.gold.ToString();
}
