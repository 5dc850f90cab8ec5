namespace Game;

/// <summary>Covers the face of a ward: nobody can tell which one it is.</summary>
public sealed class QuestionDeckDebuff : DeckDebuff
{
    public override Description Mask { get; } = new("?", "?");

    protected override void OnLay() => After(GrowTime, () => ShowWard(IsLeaving));
    protected override void OnLeave() => ShowWard(true);

    private void ShowWard(bool isShown)
    {
        Ward.BgSpriteRenderer.Enabled = Ward.LineSpriteRenderer.Enabled = Ward.spawnSpriteRenderer.Enabled = isShown;
    }
}
