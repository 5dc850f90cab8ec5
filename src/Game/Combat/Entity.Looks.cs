namespace Game;

// How a combatant looks, and what its tooltip says.
public abstract partial class Entity
{
    protected const string attackAnimTrigger = "Attack", deadAnimTrigger = "Dead", positiveAnimTrigger = "Positive";
    private const string damageAnimTrigger = "Damage", SkillAnimBool = "Skill";

    private const float DeathPause = 0.4f;

    /// <summary>How long those stand still between whom a blow was the last one.</summary>
    private const float HeldBreath = 0.08f;

    /// <summary>How long a combatant hops that gets ready.</summary>
    protected const float HopTime = 0.3f;
    private const float HopHeight = 0.22f;

    /// <summary>How far combatants step back into the fog while a shot is aimed, and how long they take.</summary>
    private const float AimingFog = 0.3f, FogTime = 0.2f;

    /// <summary>How much of a body a flash covers at first.</summary>
    private const float FlashStrength = 0.85f;

    /// <summary>The least time from one flash to the next. A lord is so large that more than three in a second can harm those who look at it.</summary>
    public const float FlashPause = 1 / 3f;

    private readonly Queue<QueuedStatusEffectRequest> queuedStatusGiveEffects = [];
    private Routine? statusGiveEffects, skillEnd;
    private Tween? leap;
    private float nextStatusGiveEffectTime;
    private float flashEnd, flashTime, nextFlash;
    private float fog;
    private Tween? fogTween;

    /// <summary>Where effects on this combatant appear.</summary>
    public SceneObject? EffectTrs { get; private set; }
    public Vector2 Middle => (EffectTrs ?? Object).Position + Away;

    /// <summary>How far the combatant has gone from its place, to strike.</summary>
    public virtual Vector2 Away => Vector2.Zero;

    /// <summary>The parent of the status icons.</summary>
    public SceneObject? BuffParent { get; private set; }

    public CanvasGroup? uiCanvasGroup { get; private set; }
    public UIEntityStatPanel? UiEntityStatPanel { get; private set; }
    public EntityMessagePanel? entityMessage { get; private set; }
    public DescriptionHandler? _descHandler { get; private set; }
    public FocusableBase? entityFocusDesc { get; private set; }

    public Renderer? chracterRenderer { get; protected set; }

    /// <summary>The body with all its parts; they fade and flash together.</summary>
    public List<Renderer> costumeRenderers { get; protected set; } = [];

    public Animator? EntityAnimator { get; protected set; }
    public float deathFadeTime { get; protected set; } = 1;

    /// <summary>The signs of what abilities do to this combatant for more than a moment. They have rows in its tooltip.</summary>
    public List<UIEntityBuffItem> BuffAbilityList { get; } = [];

    protected List<Description> _descList { get; } = [];

    /// <summary>Takes what its template hangs on the combatant.</summary>
    /// <param name="middle">Where effects on it appear.</param>
    public void Wear(CombatantHud hud, SceneObject middle)
    {
        EffectTrs = middle;
        BuffParent = hud.Statuses;
        (uiCanvasGroup, UiEntityStatPanel) = (hud.Group, hud.Stats);
        (entityMessage, _descHandler) = (hud.Speech, hud.Tooltip);
    }

    /// <summary>Shows what an ability does to this combatant, until <see cref="HideAbility"/>.</summary>
    public UIEntityBuffItem ShowAbility(int value, Func<DescInfo> describe, bool showZero = false)
    {
        var sign = EnemyActionManager.instance.ShowAbilityItem(BuffParent!, value, describe, showZero);
        BuffAbilityList.Add(sign);
        return sign;
    }

    public void HideAbility(UIEntityBuffItem sign)
    {
        if (BuffAbilityList.Remove(sign)) sign.HideBuffItem();
    }

    /// <summary>Shows the combatant at its special work for some seconds. A later work ends at its own time.</summary>
    public virtual void ShowSkill(float time)
    {
        skillEnd?.Stop();
        EntityAnimator?.SetBool(SkillAnimBool, true);
        skillEnd = After(time, EndSkill);
    }

    /// <summary>Shows what was given to this combatant, one after another and at the same pace at any game speed.</summary>
    /// <param name="waitTime">How long the effect stays.</param>
    /// <param name="interval">How long the next one waits.</param>
    public void EnqueueStatusGiveEffect(Template? effect, AudioClip? sound, float waitTime, float interval)
    {
        if ((effect is null && sound is null) || !IsRunning || !CanAct) return;
        var request = new QueuedStatusEffectRequest(effect, sound, waitTime, interval);
        if (queuedStatusGiveEffects.Contains(request)) return; // many hits in a row are seen as one gift
        queuedStatusGiveEffects.Enqueue(request);
        if (statusGiveEffects is not { IsRunning: true }) statusGiveEffects = Start(PlayStatusGiveEffects());
    }

    public void ClearStatusGiveEffectQueue()
    {
        statusGiveEffects?.Stop();
        queuedStatusGiveEffects.Clear();
        nextStatusGiveEffectTime = 0;
    }

    /// <summary>Something good happens to the combatant, or it does something good.</summary>
    /// <param name="answer">What is seen and heard of it, where it is more than a common gain.</param>
    public void PlayPositiveAnim(PhaseEffect? answer = null)
    {
        EntityAnimator?.SetTrigger(positiveAnimTrigger);
        PlayAnswer(answer);
    }

    /// <summary>Something has come to the combatant, good or not.</summary>
    public void PlayAnswer(PhaseEffect? answer)
    {
        var sound = AudioController.GetRandomClip(AudioController.Sounds.buff);
        if (answer?.prefab is { } effect) PlayEffect(effect, answer.lifeTime > 0 ? answer.lifeTime : 1);
        AudioController.PlaySound(answer is null ? sound : answer.OverlapAudioClip(sound));
    }

    public virtual void PlayEffect(Template effect, float waitTime) => Pools.Show(effect, Middle, waitTime);

    /// <summary>Lets what the combatant has lost or gained fly up from where it stands.</summary>
    protected void ShowNumber(int value, TextEventKind kind) => TextEventManager.instance.PoolingTextObj(Object.Position + Away, value, kind);

    /// <summary>Shows the sign of something that the combatant refuses: it flies back to where it came from.</summary>
    public void ThrowBack(Template sign)
    {
        var thrown = Pools.Take(sign, Middle);
        thrown.MoveTo(Middle + new Vector2(IsPlayer ? 1.8f : -1.8f, 0.9f), 0.35f).Ease(Ease.OutCubic);
        Pools.Return(thrown, 1);
    }

    /// <summary>The combatant strikes back at somebody.</summary>
    public abstract void CounterAnim(Entity target);

    /// <summary>How long it moves for that before it strikes.</summary>
    public virtual float CounterTime => 0;

    /// <summary>Lights the body up for some seconds of real time, unless it has just done so.</summary>
    /// <returns>Whether it does.</returns>
    public bool Flash(float time)
    {
        if (Time.RealNow < nextFlash) return false;
        nextFlash = Time.RealNow + FlashPause;
        flashEnd = Time.RealNow + time;
        flashTime = time;
        ShowFlash();
        return true;
    }

    /// <summary>The combatant gets ready, with a small hop: its turn comes next.</summary>
    public void TakeStance(float delay = 0)
    {
        if (!IsDead) Leap(new(0, HopHeight), HopTime, delay);
    }

    /// <summary>The body leaps and comes home. The next leap may begin before that.</summary>
    public void Leap(Vector2 by, float time, float delay = 0)
    {
        if (EntityAnimator?.Object.PunchPosition(by, time, vibrato: 3, elasticity: 0) is not { } next) return;
        next.Delay(delay).OnStart(() =>
        {
            leap?.Kill(complete: true);
            leap = next;
        });
    }

    /// <summary>Makes room for what matters now, or comes forward again.</summary>
    public virtual void FadeInFog(bool onFade)
    {
        if (!IsDead) GoIntoFog(onFade ? AimingFog : 0, FogTime);
    }

    public virtual void ShowEntity(bool showCharacter, float fadeTime) { }

    public void ShowEntityStatUI(bool showUI)
    {
        UiEntityStatPanel?.Object.Active = showUI;
    }

    /// <summary>Lets the combatant say something, for a moment or until it is hidden.</summary>
    public void SetMassageActive(string key, bool isAuto)
    {
        if (!entityMessage.Exists) return;
        if (isAuto) entityMessage.Start(entityMessage.Cor_MassageActive(key));
        else entityMessage.ShowMessage(key);
    }

    public void HideMessage() => entityMessage?.HideMessage();

    protected virtual void EndSkill() => EntityAnimator?.SetBool(SkillAnimBool, false);

    protected override void OnUpdate()
    {
        if (flashEnd > 0) ShowFlash();
    }

    protected virtual void OnLanguageChanged() { }

    /// <summary>Reads name and description in the player's language.</summary>
    public virtual void GetEntityDesc() { }

    /// <summary>Opens the tooltip. Who puts rows before these has cleared the list first.</summary>
    public virtual void SetDescItemList()
    {
        if (PowerPoint != 0) _descList.Add(new(Texts["PatternNameDesc/Keyword_Power"], Texts.Format("PatternInfoDesc/Action_Power", PowerPoint), eEntityPattern.Attack));
        if (ShieldPoint != 0) _descList.Add(new(Texts["PatternNameDesc/Keyword_Shield"], Texts.Format("PatternInfoDesc/Action_Defense", ShieldPoint), eEntityPattern.Shield));
        foreach (var item in BuffAbilityList) _descList.Add(Description.Of(item.DescInfo));

        foreach (var status in StatusMgr.ActiveStatus)
            if (status.Describe() is { } row) _descList.Add(row);
        GameDataManager.instance.DescManager.OpenDescriptionPopup(_descHandler!, _descHandler!.Object, _descList);
    }

    /// <summary>The combatant is there no more: nobody asks about it, nor about the signs around it.</summary>
    protected void Retire()
    {
        if (entityFocusDesc.Exists) UIFocusManager.Instance?.Unregister(entityFocusDesc);
        _descHandler?.Retire();
        uiCanvasGroup?.CatchesPointer = false;
    }

    /// <summary>The combatant has lost its last HP: it says so, fades, and rests.</summary>
    protected virtual Steps Death()
    {
        OnDeadHandler?.Invoke();
        Retire();
        yield return Start(LastMoments());
        uiCanvasGroup?.FadeTo(0, deathFadeTime);
        Vanish(deathFadeTime);
        yield return Wait.Seconds(deathFadeTime);
        Object.Active = false;
    }

    /// <summary>What is seen of the fallen before they fade.</summary>
    protected virtual Steps LastMoments()
    {
        yield return Wait.Seconds(DeathPause);
    }

    protected virtual void Vanish(float time)
    {
        foreach (var part in costumeRenderers) part.FadeTo(0, time).Ease(Ease.InQuad);
        GoIntoFog(1, time);
    }

    private void HoldBreath()
    {
        if (EntityAnimator is not { } body) return;
        body.Speed = 0;
        After(HeldBreath, () => body.Speed = 1);
    }

    private void GoIntoFog(float depth, float time)
    {
        fogTween?.Kill();
        fogTween = TweenKinds.Number(this, time, () => fog, Show, depth).Ease(Ease.InOutSine);

        void Show(float value)
        {
            fog = value;
            ChangeLook(static (look, fog) => look with { Fog = fog }, value);
        }
    }

    private void ShowFlash()
    {
        var left = Math.Max(0, (flashEnd - Time.RealNow) / flashTime);
        if (left == 0) flashEnd = 0;
        ChangeLook(static (look, light) => look with { Flash = Color.White.WithAlpha(light) }, FlashStrength * left);
    }

    private void ChangeLook(Func<Look, float, Look> change, float amount)
    {
        foreach (var part in costumeRenderers) part.Look = change(part.Look, amount);
    }

    private Steps PlayStatusGiveEffects()
    {
        while (queuedStatusGiveEffects.TryDequeue(out var request))
        {
            if (nextStatusGiveEffectTime > Time.RealNow) yield return Wait.RealSeconds(nextStatusGiveEffectTime - Time.RealNow);
            if (request.Sound is not null) AudioController.PlaySound(request.Sound, 1);
            if (request.Effect is not null) PlayEffect(request.Effect, request.DespawnTime);
            nextStatusGiveEffectTime = Time.RealNow + request.Interval;
        }
    }

    private readonly record struct QueuedStatusEffectRequest(Template? Effect, AudioClip? Sound, float DespawnTime, float Interval);
}
