/*
 * Draws a ward on two images and burns it away on demand. Make builds it unburnt;
 * UIResultDeckListPanel then puts it in its row, waits, calls Burn and waits again for the burning
 * time. Burn does not remove the object: that is left to the caller.
 */
namespace Game;

/// <summary>A ward that leaves the satchel: it burns.</summary>
public sealed class RemoveDeckSlotItem : Component
{
    /// <summary>Everything that burns.</summary>
    public required Image[] images { get; init; }
    public required Particles removeParticle { get; init; }
    public AudioClip? removeSnd { get; init; }

    public static RemoveDeckSlotItem Make(DeckData ward)
    {
        var (paper, sign) = (new Image(), new Image());
        // Only a ScrollSO with a VisualSO fills the two images; otherwise they stay as they were
        // made.
        if (ward.SO is ScrollSO scroll) scroll.VisualSO?.Show(scroll, ward.IsUpgraded, paper, sign);
        var flames = new Particles
        {
            Pictures = [Assets.Picture("fx-spark"), Assets.Picture("fx-crumb")], Color = Color.Hex("#ff8a3c"), Glows = true,
            PlaysAtOnce = false, Duration = 0.8f, Rate = 40, Area = new(220, 260),
            Direction = (60, 120), Speed = (80, 260), Sway = 20, Life = (0.5f, 1.1f), Size = (10, 34), Growth = 0.3f,
        };
        var item = new RemoveDeckSlotItem { images = [paper, sign], removeParticle = flames, removeSnd = new("flame") };
        _ = new SceneObject("Ward") { Rect = UIRect.At(0, 0, 259, 336), Components = [item], Children = [Part("Paper", paper), Part("Sign", sign), Part("Flames", flames)] };
        return item;

        static SceneObject Part(string name, Component part) => new(name) { Rect = UIRect.Fill(), Components = [part] };
    }

    public void Burn(float duration)
    {
        AudioController.PlaySound(removeSnd, 1.2f);
        removeParticle.Restart();
        // The images dissolve together over the caller's time, 1 or 0.45 seconds, while the flames
        // keep the Duration set in Make.
        foreach (var image in images) image.DissolveTo(1, duration);
    }
}
