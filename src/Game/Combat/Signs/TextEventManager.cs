namespace Game;

/// <summary>Lets numbers rise from whoever is hurt or healed. They keep their pace at any speed of the game.</summary>
public sealed class TextEventManager : Singleton<TextEventManager>
{
    /// <summary>How far from the middle a number begins, so that two at once can be told from each other.</summary>
    private const float Apart = 0.2f;
    private const float AtOnce = 0.5f;

    /// <summary>From the place in the world to the number, in canvas units.</summary>
    private static readonly Vector2 offset = new(0, 120);

    /// <summary>A blow that breaks a shield has two numbers.</summary>
    private static readonly Vector2 belowOthers = new(0, 60);

    private static readonly Color damageColor = TextStyles.Worse, criticalColor = TextStyles.PaleGold;
    private static readonly Color shieldDamageColor = Color.Hex("#8fc0ff"), healingColor = TextStyles.Better;

    /// <summary>When a number of this kind last went to the left, for each unit of the ground.</summary>
    private readonly Dictionary<(int Column, TextEventKind Kind), float> leftwards = [];

    /// <summary>The canvas of the numbers. Without one, a scene shows none.</summary>
    public SceneObject? itemParent { get; init; }

    public static SceneObject Make()
    {
        var canvas = new SceneObject("Numbers") { Rect = UIRect.Fill(), Components = [new Canvas(CanvasKind.Camera) { Order = 1 }] };
        return new("Numbers") { Components = [new TextEventManager { itemParent = canvas }], Children = [canvas] };
    }

    public void PoolingTextObj(Vector2 target, int value, TextEventKind kind)
    {
        if (!itemParent.Exists) return;
        var number = Pools.Take(TextEventItem.Make, itemParent);
        number.Get<TextEventItem>()!.SetItem(value, ColorOf(kind), kind == TextEventKind.Critical);
        number.LocalPosition = itemParent.ToLocal(target) + offset - (kind == TextEventKind.ShieldDamage ? belowOthers : Vector2.Zero);
        number.LocalScale = new(1.5f);
        number.ScaleTo(1, 0.15f).OnRealTime();
        if (kind == TextEventKind.Heal) JustUpMove(number);
        else TextMove(number, kind);
    }

    private static Color ColorOf(TextEventKind kind) => kind switch
    {
        TextEventKind.Critical => criticalColor,
        TextEventKind.ShieldDamage => shieldDamageColor,
        TextEventKind.Heal => healingColor,
        _ => damageColor,
    };

    /// <summary>
    /// The number leaps up and falls: to the left, and one that follows at once to the right. So the numbers of neighbours who are struck together
    /// do not meet.
    /// </summary>
    private void TextMove(SceneObject number, TextEventKind kind)
    {
        var place = number.Position;
        var column = ((int)MathF.Round(place.X), kind);
        var side = leftwards.Remove(column, out var time) && Time.RealNow - time < AtOnce ? 1 : -1;
        if (side < 0) leftwards[column] = Time.RealNow;
        number.Position = place + new Vector2(side * Apart, 0);
        number.MoveXTo(place.X + side * Rng.Looks.Range(0.8f, 1.5f), 1).OnRealTime();
        number.MoveYTo(place.Y + 1.8f, 0.3f).OnRealTime().OnComplete(() =>
        {
            number.MoveYTo(number.Position.Y - 2.6f, 0.7f).Ease(Ease.InQuad).OnRealTime();
            FadeAway(number, 0.7f);
        });
    }

    private static void JustUpMove(SceneObject number)
    {
        number.MoveYTo(number.Position.Y + 1.8f, 1).OnRealTime();
        FadeAway(number, 1);
    }

    private static void FadeAway(SceneObject number, float time) =>
        number.Get<Label>()!.FadeTo(0, time).Ease(Ease.InQuad).OnRealTime().OnComplete(() => Pools.Return(number));
}

public enum TextEventKind { Damage, Critical, ShieldDamage, Heal }
