namespace Game;

/// <summary>A run of curses calls more wards.</summary>
public sealed class CursesComboEffect : ComboEffect
{
    public override string? DeckDescKey => "Deck_Spawn_Scroll";

    protected override void Act(WardUse use)
    {
        use.User.BattleSystem?.ScrollSpawner.RequestSpawn(value);
        ShowGain(use);
    }
}
