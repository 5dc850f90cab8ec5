namespace Game;

/// <summary>Pebble's shot-put: remembers how far the last ball flew, and celebrates each that flies farther.</summary>
public sealed class ShotputWeaponBehavior : BaseWeaponBehavior
{
    private const float showTweenDuration = 0.5f, FeedbackTime = 0.5f;

    private static readonly Color newRecordTextColor = new(1, 0.92f, 0.016f);

    private float lastTurnDistance;

    /// <summary>How large the ball's blow to a wall is; known once the ball was looked at.</summary>
    private float? impactRadius;

    public required SceneObject recordBox { get; init; }
    public required Image recordBoxImage { get; init; }

    /// <summary>The way of the last ball.</summary>
    public required Label distanceText { get; init; }
    public required Particles recordUpdateParticle { get; init; }
    public AudioClip? recordUpdateSnd { get; init; }

    /// <summary>The last ball flew farther than the one before.</summary>
    public bool IsRecordUpdatedThisTurn { get; private set; }

    /// <summary>A distance as players read it.</summary>
    public static string Metres(float distance) => distance.ToString("0.00m", Texts.Numbers);

    public override void ResetWeapon()
    {
        IsRecordUpdatedThisTurn = false;
        MarkWalls(false);
        distanceText.Color = distanceText.Style.Color;
        distanceText.Text = Metres(lastTurnDistance);
        if (recordBox.Active) return;
        recordBox.Active = true;
        Show();
    }

    public override void StartAiming() => MarkWalls(true);

    public override void ReleaseAiming(float angleZ, float power, bool targetingEnemy)
    {
        MarkWalls(false);
        base.ReleaseAiming(angleZ, power, targetingEnemy);
    }

    public override void TurnOffWeapon()
    {
        MarkWalls(false);
        recordBox.Active = false;
    }

    /// <summary>Takes the way of a ball; true when it is longer than that of the last one.</summary>
    public bool TryUpdateRecord(float distance)
    {
        distance = Math.Max(0, distance);
        IsRecordUpdatedThisTurn = distance > lastTurnDistance;
        lastTurnDistance = distance;
        distanceText.Text = Metres(distance);
        distanceText.Color = IsRecordUpdatedThisTurn ? newRecordTextColor : distanceText.Style.Color;
        if (IsRecordUpdatedThisTurn) Celebrate();
        else Show();
        return IsRecordUpdatedThisTurn;
    }

    private void Show()
    {
        Session.Current.Tweens.KillAllOf(recordBox);
        recordBox.LocalScale = Vector2.Zero;
        recordBox.ScaleTo(1, showTweenDuration).Ease(Ease.OutBack);
    }

    private void Celebrate()
    {
        Session.Current.Tweens.KillAllOf(recordBox);
        recordBox.LocalScale = new(1.3f);
        recordBox.ScaleTo(1, FeedbackTime).Ease(Ease.OutBack);
        recordBoxImage.Flash(Color.White, FeedbackTime);
        recordUpdateParticle.Restart();
        AudioController.PlaySound(recordUpdateSnd);
    }

    /// <summary>Shows on the path line where the ball will shake the walls.</summary>
    private void MarkWalls(bool isEnabled) => Owner.ExpectedPathLine?.SetReflectiveWallIndicators(isEnabled, isEnabled ? impactRadius ??= FindImpactRadius() : 0);

    private float FindImpactRadius()
    {
        var ball = defaultDragEffectSet?.TryGet(eEffectPhase.Projectile)?.prefab?.Invoke().Get<ShotputProjectile>();
        return ball.Exists && ball.explosionFactory.TryGetIndicatorRadius(out var radius) ? radius : 0;
    }
}
