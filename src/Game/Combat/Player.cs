namespace Game;

/// <summary>The player's combatant: aims, shoots, and uses what the shot collected.</summary>
public sealed partial class Player : Entity
{
    public override eEntityControlType controlType => eEntityControlType.Player;

    public DeckEffectManager? DeckEffectManager { get; init; }

    /// <summary>Where shots start.</summary>
    public SceneObject? LaunchPoint { get; init; }
    public Vector2 headOffset { get; init; }
    public Vector2 HeadPosition => Object.Position + headOffset;

    public CharacterGraphics? Graphics { get; private set; }

    public int PlayerTurnCount { get; private set; }
    public int PlayerShotCount { get; private set; }
    public int HpAtStartOfBattle { get; private set; }

    /// <summary>Between the preparation of a shot and its release.</summary>
    public bool CanAim { get; set; }

    /// <summary>The current drag is strong enough to shoot.</summary>
    public bool IsAiming { get; set; }

    /// <summary>Dragging aims the other way round.</summary>
    public bool IsBackwardControll { get; private set; }
    public bool IsTransparentExpectedPathLine { get; set; }
    public int TurnBounceCount { get; private set; }

    /// <summary>The HP damage of the last hit that was survived.</summary>
    public int LastHpDamageTaken { get; set; }
    public bool HasTakenDamage { get; set; }
    public bool HasTakenDamageMyTurn { get; set; }
    public bool HasLostHpMyTurn { get; set; }

    /// <summary>Scrolls begun in this battle.</summary>
    public int ScrollUseCounter { get; private set; }

    /// <summary>Nothing of the last shot is left in the air.</summary>
    public bool IsShootingActionFinished => throw new NotImplementedException();
    public bool IsBattleContext => BattleSystem.Exists;

    public void PrepareForShot(bool isDisarrayed) => throw new NotImplementedException();
    public void StartAutoAiming() => throw new NotImplementedException();
    public void EndOfShoot() => throw new NotImplementedException();

    public void OnStartAiming(float aimThreshold, float powerThreshold) => throw new NotImplementedException();
    public void OnUpdateAiming(float dragPower) => throw new NotImplementedException();
    public void DrawExpectedLine(float power) => throw new NotImplementedException();
    public void OnReleaseAiming(float angleZ, float dragPower) => throw new NotImplementedException();
    public void OnCanceledAiming() => throw new NotImplementedException();
    public void OnUpdateAimingForCasting() => throw new NotImplementedException();

    public void AddTotalBounceCount(int count) => throw new NotImplementedException();

    /// <summary>Strikes back after a moment.</summary>
    public void PerformReflectOrCounterDamage(Entity target, int damage) => throw new NotImplementedException();

    /// <summary>Damage in the player's name that nothing of the player's changes.</summary>
    public void DealDamageAsEffect(Entity? target, int damage) => throw new NotImplementedException();

    /// <summary>HP that the player gives up itself.</summary>
    public void SelfConsumeHP(int damage) => throw new NotImplementedException();
    public void SetBackwardControll(bool isOn) => throw new NotImplementedException();

    public void ReleaseAnim() => throw new NotImplementedException();
    public void SuccessAnim() => throw new NotImplementedException();
}
