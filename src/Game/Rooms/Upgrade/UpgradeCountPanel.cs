/*
 * Shows how far the player has come towards upgrades, as a number and a row of stars. Make builds
 * the panel together with its scene object, and OnStart sets both displays to zero. From then on
 * AddStep moves the stars by the panel's own count of hits, while SetCountText shows a total that
 * the caller has worked out.
 */
namespace Game;

/// <summary>How many upgrades the shot has earned, and how near the next one is.</summary>
public sealed class UpgradeCountPanel : Component
{
    private const float StarTime = 0.35f;

    private static readonly Color upgradeCountColor = TextStyles.PaleGold;

    private int preUpgradeCount, hits;
    private Sequence? upgradeCountSeq;

    public required Label upgradeCountText { get; init; }
    public required Image upagradeCountImg { get; init; }

    /// <summary>As many as an upgrade takes; each hit lights one.</summary>
    public required Image[] steps { get; init; }
    public AudioClip? upgradeCountSnd { get; init; }
    public float duration { get; init; } = 0.3f;

    public static UpgradeCountPanel Make()
    {
        var (icon, count) = (new Image("sym-16004") { KeepsShape = true }, new Label { Style = TextStyles.Figure with { Size = 40 }, Align = TextAlign.Left, Wraps = false });
        // Must be as many as upgradeUnit in UpgradeSystem, or the row fills at another hit than
        // the one that raises the number. The panel and the scene objects share these images, so
        // Light changes what is on screen.
        Image[] stars = [new(), new(), new()];
        var panel = new UpgradeCountPanel { upgradeCountText = count, upagradeCountImg = icon, steps = stars, upgradeCountSnd = new("count") };
        _ = new SceneObject("Upgrades")
        {
            Rect = UIRect.Box(1548, 958, 340, 112, Anchors.BottomRight), // beside a tray that holds all whetstones
            Components = [new Image("hud-tip"), panel, Stage.Rise()],
            Children =
            [
                new("Icon") { Rect = UIRect.At(-114, 0, 72, 72), Components = [icon] },
                new("Count") { Rect = UIRect.At(-18, 4, 100, 60), Components = [count] },
                .. stars.Select(static (star, i) => new SceneObject($"Star {i + 1}") { Rect = UIRect.At(50 + 40 * i, 0, 38, 38), Components = [star] }),
            ],
        };
        return panel;
    }

    public void SetCountText(int upgradeCount)
    {
        upgradeCountText.Text = $"× {upgradeCount}";
        // The caller passes the total at every hit, so an unchanged one ends here without sound or
        // animation, as does the first zero from OnStart.
        if (upgradeCount == preUpgradeCount) return;
        preUpgradeCount = upgradeCount;
        AudioController.PlayUISound(upgradeCountSnd);
        // A sequence still running would pull scale and colours against the new one.
        upgradeCountSeq?.Kill();
        Object.LocalScale = new(1.3f);
        upgradeCountText.Color = upagradeCountImg.Color = upgradeCountColor;
        upgradeCountSeq = new Sequence(this).Append(Object.ScaleTo(1, duration).Ease(Ease.OutBack))
            .Join(upgradeCountText.ColorTo(upgradeCountText.Style.Color, 0.5f)).Join(upagradeCountImg.ColorTo(Color.White, 0.5f));
    }

    /// <summary>Lights the next star. A full row stays for a moment, and begins anew.</summary>
    public void AddStep()
    {
        // With three stars, hits of 0, 1, 2 and 3 light 1, 2, 3 and again 1.
        var lit = hits++ % steps.Length + 1;
        Light(lit);
        steps[lit - 1].Object.LocalScale = new(1.8f);
        steps[lit - 1].Object.ScaleTo(1, StarTime).Ease(Ease.OutBack);
        // Reads hits when the delay ends: 3 % 3 empties the row, but after a fourth hit in the
        // meantime 4 % 3 keeps its star lit.
        if (lit == steps.Length) After(StarTime, () => Light(hits % steps.Length));
    }

    protected override void OnStart()
    {
        SetCountText(0);
        Light(0);
    }

    private void Light(int count)
    {
        for (var i = 0; i < steps.Length; i++) steps[i].Picture = Assets.Picture(i < count ? "hud-star" : "hud-star-empty");
    }
}
