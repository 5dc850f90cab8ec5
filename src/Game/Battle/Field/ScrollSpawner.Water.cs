namespace Game;

// The water that can rise over the field.
public sealed partial class ScrollSpawner
{
    /// <summary>The water band; its height is the share of the field that it fills.</summary>
    public SceneObject? waterZone { get; init; }
    public AudioClip? waterSnd { get; init; }
    public AudioClip? waterSparkleSnd { get; init; }

    /// <summary>Lets the water rise to a share of the field.</summary>
    public void FillWater(float value)
    {
        if (!waterZone.Exists) return;
        waterZone.Active = true;
        waterZone.ScaleYTo(value, 0.5f);
        waterZone.Get<WaterZone>()!.surface.Get<Particles>()?.Play();
        AudioController.PlaySound(waterSnd);
        AudioController.PlaySound(waterSparkleSnd);
    }
}
