namespace Game;

/// <summary>Covers the face of a ward: nobody can tell which one it is.</summary>
public sealed class QuestionDeckDebuff : DeckDebuff
{
    public override Description Mask => new(Texts["PatternNameDesc/Keyword_Question"], Texts["PatternInfoDesc/Keyword_Question"]);

    protected override void OnLay() => After(GrowTime, () => ShowWard(IsLeaving));
    protected override void OnLeave() => ShowWard(true);

    private void ShowWard(bool isShown)
    {
        Ward.BgSpriteRenderer.Enabled = Ward.LineSpriteRenderer.Enabled = Ward.spawnSpriteRenderer.Enabled = isShown;
    }
}
