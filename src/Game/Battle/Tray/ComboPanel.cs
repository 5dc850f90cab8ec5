namespace Game;

/// <summary>Counts the wards of a row, between the frame that all of them have and the chorus that they bring.</summary>
public sealed class ComboPanel : Component
{
    private const float Gap = 14;

    private Tween? punch;

    public required Label comboVyn { get; init; }
    public required Image frame { get; init; }
    public required Image chorus { get; init; }
    public required Image chorusSign { get; init; }

    /// <param name="ward">The chorus, when the row is long enough for one.</param>
    public void SetComboText(int combo, ScrollVisualSO? look, ScrollSO? ward)
    {
        comboVyn.Text = Texts.Format("Battle/Combo", combo);
        comboVyn.Color = look?.ComboColor ?? Color.White;
        frame.Picture = look?.BgSprite;
        frame.Object.Active = frame.Picture is not null;
        frame.Object.Rect!.AnchoredPosition = new(-comboVyn.TextSize.X / 2 - Gap, 0);
        chorus.Object.Active = ward is not null;
        chorus.Object.Rect!.AnchoredPosition = new(comboVyn.TextSize.X / 2 + Gap, 0);
        if (ward is not null) ward.VisualSO?.ShowOrb(ward, isUpgraded: false, chorus, chorusSign);
        punch?.Kill(complete: true);
        punch = Object.PunchScale(new(combo > 2 ? 0.4f : 0.2f), 0.4f, vibrato: 6, elasticity: 0.4f);
    }

    public void Hide()
    {
        comboVyn.Text = "";
        frame.Object.Active = chorus.Object.Active = false;
    }
}
