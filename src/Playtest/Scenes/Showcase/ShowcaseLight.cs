namespace Playtest;

/// <summary>A picture that is dark until a shot strikes the wall beside it.</summary>
internal sealed class ShowcaseLight(Sprite light) : Component
{
    protected override void OnCreate() => light.Color = Color.White.WithAlpha(0);

    protected override void OnSolidEnter(Contact contact)
    {
        light.Color = Color.White;
        light.FadeTo(0, 0.7f);
    }
}
