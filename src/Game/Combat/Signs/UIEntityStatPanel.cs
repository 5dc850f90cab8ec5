/*
 * Turns changes of shield and power into sound and movement on two badges. Showing comes first, as
 * it makes a badge active, while rising and falling only rewrite and animate it. Hiding shrinks
 * the badge and makes it inactive at the end. The panel stores no amounts, so callers pass the new
 * total and not the difference.
 */
namespace Game;

/// <summary>A combatant's HP, with the badges of shield and power.</summary>
public sealed class UIEntityStatPanel : Component
{
    private static readonly Color gold = Color.Hex("#eeb145"), red = Color.Hex("#d4432f"), plum = Color.Hex("#8a5f9c");

    public required HealthBar StatHealthBar { get; init; }

    public required StatBadge Shield { get; init; }
    public required DescriptionHandler descShieldHandler { get; init; }

    public required StatBadge Power { get; init; }
    public required DescriptionHandler descPowerHandler { get; init; }

    public void ShowShield(int value)
    {
        AudioController.PlaySound(AudioController.Sounds.showShield);
        Shield.Show(value);
    }

    /// <summary>
    /// Restarts the punch at each call, so gains in quick succession can be told apart.
    /// </summary>
    public void BuffShield(int value)
    {
        AudioController.PlaySound(AudioController.Sounds.showShield);
        Shield.Rise(value, gold, beginsAnew: true);
    }

    public void WeakenShield(int value) => Shield.Fall(value, red);

    /// <summary>
    /// Without this check, a combatant who has no shield would still sound as if one were lost.
    /// </summary>
    public void HideShield()
    {
        if (!Shield.Object.Active) return;
        AudioController.PlaySound(AudioController.Sounds.hideShield);
        Shield.Hide();
    }

    public void ShowPower(int value)
    {
        AudioController.PlaySound(AudioController.Sounds.showPower);
        Power.Show(value);
    }

    /// <summary>
    /// While the badge is still popping up or punching, a further gain changes only the number and
    /// the flash, and the movement runs on.
    /// </summary>
    public void BuffPower(int value)
    {
        AudioController.PlaySound(AudioController.Sounds.showPower);
        Power.Rise(value, gold);
    }

    public void WeakenPower(int value)
    {
        AudioController.PlaySound(AudioController.Sounds.hidePower);
        Power.Fall(value, plum);
    }

    public void HidePower()
    {
        if (!Power.Object.Active) return;
        AudioController.PlaySound(AudioController.Sounds.hidePower);
        Power.Hide();
    }

    protected override void OnEnable()
    {
        Shield.Object.Active = Power.Object.Active = false;
        Explain(descShieldHandler, Shield, "Keyword_Shield", "Action_Defense", eEntityPattern.Shield);
        Explain(descPowerHandler, Power, "Keyword_Power", "Action_Power", eEntityPattern.Attack);
    }

    /// <summary>
    /// Hands over a function and not a finished text: each run reads the badge anew, so the tooltip
    /// names the number that stands there then.
    /// </summary>
    private static void Explain(DescriptionHandler handler, StatBadge badge, string title, string text, eEntityPattern icon) =>
        handler.Explain(() => [new(Texts["PatternNameDesc/" + title], Texts.Format("PatternInfoDesc/" + text, badge.Text), icon)], beside: badge.Object);
}
