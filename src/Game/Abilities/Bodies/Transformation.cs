namespace Game;

/// <summary>
/// How a foe becomes something else: it trembles between two looks, quicker and quicker, and then stands there in a third one. All looks are
/// places in <see cref="EnemySO.IdleSpriteList"/>. Whatever else changes with it is up to its ability, which also lets both sides wait.
/// </summary>
public sealed class Transformation
{
    private const int Beats = 14;
    private const float FirstBeat = 0.6f, Haste = 0.8f;

    /// <summary>The beat with which the second look comes to stay, unless the two alternate.</summary>
    private const int Turning = 9;

    private const float ShakeTime = 3.2f, EffectTime = 4;

    /// <summary>How long a foe may take to end what it is doing.</summary>
    private const float Patience = 2;

    public int First { get; init; }
    public int Second { get; init; }
    public bool Alternates { get; init; }

    /// <summary>The new look, and that of its attacks in <see cref="EnemySO.SkillSpriteList"/>.</summary>
    public int Result { get; init; }
    public int AttackLook { get; init; }

    public Template Effect { get; init; } = Changes.Gathering;
    public AudioClip Sound { get; init; } = new("rage");

    /// <summary>Until the foe stands there as what it has become.</summary>
    public Steps Show(Enemy foe)
    {
        var (figure, animator) = (foe.SpriteController!, foe.EntityAnimator!);
        figure.IdleIndex = First;
        var end = Time.Now + Patience;
        yield return Wait.Until(() => animator.IsInState("Enemy_Idle") || Time.Now > end);

        // A lord shakes the ground; others only themselves.
        if (foe.EnemySO.EnemyKind == EnemyKind.Boss) CameraMoxa.Shake(ShakeTime, 0.1f, fadeOut: false);
        else figure.Object.ShakePosition(ShakeTime, new(0.5f, 0), vibrato: 5);
        GameDataManager.instance.KeyManager.VibrationController(0.5f, 0.5f, ShakeTime / Time.Scale);
        AudioController.PlaySound(Sound);
        foe.PlayEffect(Effect, EffectTime);
        var (pause, glows) = (FirstBeat, false);
        for (var beat = 0; beat < Beats; beat++, pause *= Haste)
        {
            Take((Alternates ? beat % 2 > 0 : beat >= Turning) ? Second : First);
            if (!glows)
            {
                var isQuick = pause / Time.Scale < Entity.FlashPause;
                glows = foe.Flash((isQuick ? pause / (1 - Haste) : pause) / Time.Scale) && isQuick; // one light then lasts to the end of the beats
            }
            AudioController.PlaySound(new("heart"), pitch: 1 + 0.05f * beat);
            yield return Wait.Seconds(pause);
        }

        AudioController.PlaySound(new("transformed"));
        foe.PlayEffect(Changes.Burst, EffectTime);
        foe.Flash(0.4f);
        foe.attackSpriteIndex = AttackLook;
        Take(Result);

        void Take(int look)
        {
            figure.IdleIndex = look;
            figure.IdleSprite();
        }
    }
}
