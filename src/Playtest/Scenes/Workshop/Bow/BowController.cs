using System.Numerics;

namespace Playtest;

/// <summary>Shoots arrows with the pointer: press, pull back, let go.</summary>
public sealed class BowController : Component
{
    private static readonly Color far = new(1, 0.92f, 0.016f);

    private Vector3 dragStartPos;

    /// <summary>The speed of an arrow from a bow that is fully drawn.</summary>
    public float maxPower { get; init; } = 12.5f;

    /// <summary>The speed that each unit of the pull gives.</summary>
    public float powerMultiplier { get; init; } = 3;

    /// <summary>Shows the way of the arrow. It is right for a bow that is fully drawn; its colour tells how far that is.</summary>
    public required Line guideLine { get; init; }
    public int guideLineResolution { get; init; } = 10;

    /// <summary>Where arrows leave the bow.</summary>
    public required Func<Vector3> shootPoint { get; init; }

    public bool isDragging { get; private set; }
    public float currentPower { get; private set; }
    public Vector3 shootDirection { get; private set; }
    public float CurrentPowerRatio => currentPower / maxPower;

    /// <summary>Letting go now would be a shot.</summary>
    public bool IsDrawn => CurrentPowerRatio > 0.01f;

    protected override void OnUpdate()
    {
        if (GameDataManager.instance.Controls.InForce is eSelectInputType.Keyboard or eSelectInputType.Controller) return;
        var (input, pointer) = (Input, Eye.ToDepth(Screen.ToWorld(Input.Pointer)));
        if (input.PointerDown) (isDragging, dragStartPos) = (true, pointer);
        if (!isDragging) return;
        var pull = dragStartPos - pointer;
        currentPower = Math.Clamp(pull.Length() * powerMultiplier, 0, maxPower);
        guideLine.Enabled = IsDrawn;
        if (IsDrawn)
        {
            shootDirection = Vector3.Normalize(pull);
            ShowWay();
        }
        if (!input.PointerHeld) Release();
    }

    private void Release()
    {
        if (IsDrawn && !Input.IsCancelled)
        {
            Scenes.Add(Arrow.Make(shootPoint(), shootDirection * currentPower));
            ShowcaseScene.Play("bowShot");
        }
        (isDragging, currentPower, guideLine.Enabled) = (false, 0, false);
    }

    /// <summary>The last point lies 2 units below the straight line; so far an arrow falls on a way of this length.</summary>
    private void ShowWay()
    {
        const float Drop = 2;
        var (start, length) = (shootPoint(), maxPower * MathF.Sqrt(2 * Drop / Arrow.Gravity));
        guideLine.Points.Clear();
        for (var i = 0; i < guideLineResolution; i++)
        {
            var share = i / (guideLineResolution - 1f);
            guideLine.Points.Add(Eye.ToScreen(start + share * length * shootDirection - new Vector3(0, Drop * share * share, 0)));
        }
        guideLine.Gradient = new(new Color(CurrentPowerRatio, 1 - CurrentPowerRatio, 0), far);
    }
}
