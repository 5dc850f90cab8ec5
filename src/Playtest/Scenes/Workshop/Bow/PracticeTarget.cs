/*
 * Make builds the drawing, its shadow and a Solid whose Body lets arrows find the target. An arrow
 * that hits calls TakeDamage, which only plays effects, as no health is kept. Each update sets the
 * Solid's place, and arrows stuck in it follow.
 */
using System.Numerics;

namespace Playtest;

/// <summary>A foe that came to be shot at. It walks up and down, and never falls.</summary>
internal sealed class PracticeTarget(Animator animator) : Component, IDamageable
{
    private Solid solid = null!;
    private Vector3 home;

    /// <summary>How far it walks to either side.</summary>
    public float Stroll { get; init; }

    public static SceneObject Make(string drawing, Vector3 place, float stroll = 0)
    {
        var (figure, animator) = (new FigureSprite(drawing), new Animator());
        // Gives figure and animator their object, which the shadow and the children below need.
        _ = new SceneObject("Figure") { Components = [figure, animator] };
        return new(drawing)
        {
            Components = [new Solid { Place = place, Body = figure.Bounds.Size * new Vector2(0.7f, 0.95f) }, new PracticeTarget(animator) { Stroll = stroll }],
            Children = [Game.Shadow.Of(figure).Object, figure.Object],
        };
    }

    public void TakeDamage(float damage)
    {
        animator.SetTrigger("Damage");
        ShowcaseScene.Play("blowStraw");
        // The number shown loses its fraction: 10.9 would read 10.
        TextEventManager.instance.Alive()?.PoolingTextObj(Object.Position, (int)damage, TextEventKind.Damage);
    }

    protected override void OnCreate()
    {
        solid = Object.Get<Solid>()!;
        home = solid.Place;
    }

    /// <summary>
    /// Reckoned from home each time, so errors do not add up. A stroll of 2 leads from 2 left of
    /// home to 2 right of it; 0 stands still.
    /// </summary>
    protected override void OnUpdate() => solid.Place = home + new Vector3(Stroll * MathF.Sin(Time.Now), 0, 0);
}
