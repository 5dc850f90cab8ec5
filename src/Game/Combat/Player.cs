namespace Game;

/// <summary>The player's combatant. This file: what it is made of, its turn and its looks.</summary>
public sealed partial class Player : Entity
{
    private string _playerName = "", _playerDesc = "", _maxCollisionTxt = "";

    /// <summary>A loss of HP was asked for.</summary>
    public event Action<SaveStats>? OnDamagedHP;
    public event Action<Entity>? OnHeal;

    public override eEntityControlType controlType => eEntityControlType.Player;

    public RelicManager RelicMgr { get; private set; } = null!;
    public DeckEffectManager? DeckEffectManager { get; init; }
    public Vector2 headOffset { get; init; }
    public Vector2 HeadPosition => Object.Position + headOffset;

    public CharacterGraphics? Graphics { get; private set; }

    /// <summary>A copy of the chosen character's definition, free to change.</summary>
    public PlayerCharacterSO CharacterSO { get; private set; } = null!;

    /// <summary>The player's turns in this battle, the running one included.</summary>
    public int PlayerTurnCount { get; private set; }
    public int HpAtStartOfBattle { get; private set; }

    /// <summary>The HP damage of the last hit that was survived.</summary>
    public int LastHpDamageTaken { get; private set; }

    /// <summary>HP damage came in this battle, even if a relic took it.</summary>
    public bool HasTakenDamage { get; private set; }

    /// <summary>The player fights, and is not at rest or in the upgrade room.</summary>
    public bool IsBattleContext => BattleSystem.Exists;

    /// <summary>Puts the figure of a character in the place of the present one.</summary>
    public void SetCharacter(PlayerCharacterSO characterSO)
    {
        Graphics?.Object.Destroy();
        CharacterSO = (PlayerCharacterSO)characterSO.Clone();
        Graphics = Object.Add(Pupils.Figure(CharacterSO.Figure)).Get<CharacterGraphics>()!;
        EntityAnimator = Graphics.Animator;
        chracterRenderer = EntityAnimator.Object.Get<Renderer>();
        costumeRenderers = EntityAnimator.Object.GetAllInChildren<Renderer>(includeInactive: true);
    }

    public override void SetStat(SaveStats saveStats)
    {
        base.SetStat(saveStats);
        HpAtStartOfBattle = CurrentHp;
    }

    public override void StartTurn()
    {
        TurnBounceCount = 0;
        base.StartTurn();
        if (!CanAct) return;
        PlayerTurnCount++;
        PlayerStateManager?.ResetStateThisTurn();
        if (IsBattleContext) RelicMgr.RunPostTurnStartHandlers();
        reticle?.SetRandomFixedAnglesForTurn();
        DeckEffectManager?.OnTurnStart();
    }

    public override void TurnOver()
    {
        GlobalClickHandler?.SetActiveDrag(false, false);
        WeaponBehavior?.TurnOffWeapon();
        AllowTooltips(true);
        StatusMgr.OnMyTurnOver();
    }

    public override void ShowEntity(bool showCharacter, float fadeTime) => Graphics?.ShowGraphics(showCharacter, fadeTime);
    public override void CounterAnim(Entity target) => Graphics?.OnCounterAttack();
    public override float CounterTime => 0.2f;
    public void ReleaseAnim() => Graphics?.OnRelease();
    public void SuccessAnim() => Graphics?.OnSuccess();

    public override void GetEntityDesc()
    {
        if (CharacterSO is not null)
        {
            _playerName = Texts["CharacterSO/PlayerCharacter_Name_" + CharacterSO.CodeName];
            _playerDesc = Texts["CharacterSO/PlayerCharacter_Desc_" + CharacterSO.CodeName];
        }
        if (WeaponBehavior.Exists)
            _maxCollisionTxt = $"\n<sprite name=Resilience> {Texts.Format("CharacterSO/PlayerCharacter_MaxCollisionTitle", WeaponBehavior.MaxCollisions - 1)}";
    }

    public override void SetDescItemList()
    {
        _descList.Clear();
        _descList.Add(new(_playerName, _playerDesc + _maxCollisionTxt));
        base.SetDescItemList();
    }

    protected override void OnLanguageChanged() => GetEntityDesc();

    protected override void OnCreate()
    {
        base.OnCreate();
        RelicMgr = Object.Get<RelicManager>()!;
        ListenToReticle();
    }

    protected override void OnDestroy() => AllowTooltips(true);

    protected override Steps Death()
    {
        AudioController.PlaySound(AudioController.Sounds.playerDeath, 1);
        Graphics?.OnDeath();
        AchievementManager.Unlock(eAchievement.Battle_Death_14);
        deathFadeTime = 2.5f;
        return base.Death();
    }
}
