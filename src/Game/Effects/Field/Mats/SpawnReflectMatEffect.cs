namespace Game;

/// <summary>Mats, and as many as all of its kind bring together when a status repeats them.</summary>
public sealed class SpawnReflectMatEffect : MatEffect, IStackableEffect
{
    public override string? DeckDescKey => "Deck_ReflectMat";

    public string GetStackedDescription(int stackedValue, Entity owner) =>
        Texts.Format(owner.IsPlayer ? "DeckDesc/Deck_ReflectMat" : "DeckDesc/Deck_Spawn_Obstacle", stackedValue);

    protected override int CountFor(WardUse use) =>
        use.User.StatusMgr.ActiveStatus.OfType<BuffExecuteDeckEffect>().FirstOrDefault(status => status.Effects.Contains(this))?.GetAccumulatedValue(this) ?? value;
}
