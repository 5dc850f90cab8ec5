namespace Game;

/// <summary>
/// The last lamp on the road. It was made to be struck: hits fill its bar in place of emptying it, and each full bar counts. It lives until
/// somebody puts it out. Shots can strike it, explosions cannot.
/// </summary>
public sealed class LampLightEnemy : Enemy
{
    private static readonly Color glow = Color.Hex("#e59a2e");

    /// <summary>The fuller it is, the higher it rings: d g a, and d again.</summary>
    private static readonly float[] notes = [1, 4 / 3f, 1.5f, 2];

    private bool isOut;

    /// <summary>The bar was filled that many times by one hit.</summary>
    public event Action<int>? OnFilled;

    public override bool IsDead => isOut;

    public override void SetStat(SaveStats enemyStat)
    {
        enemyStat.SetCurrentHp(0);
        base.SetStat(enemyStat);
        if (UiEntityStatPanel?.StatHealthBar is not { } bar) return;
        bar.Setup(MaxHp, 0, neverDie: true, overMax: true);
        bar.mainFillImage.Look = new() { Flash = glow };
    }

    public override void ConsumeHP(int damage, Entity? attacker)
    {
        if (damage > 0) Heal(this, damage);
    }

    public override void Heal(Entity target, int amount)
    {
        if (isOut) return;
        Log.Info($"Heal {amount}");
        ShowNumber(amount, TextEventKind.Heal);
        EntityAnimator?.SetTrigger(positiveAnimTrigger);
        var bar = UiEntityStatPanel?.StatHealthBar;
        bar?.Heal(amount);
        var fill = Stats.AddCurrentHpOverMax(amount);
        AudioController.PlaySound(new("lampStruck"), pitch: notes[Math.Min(notes.Length * fill / MaxHp, notes.Length - 1)]);
        if (fill < MaxHp) return;

        var fullBars = fill / MaxHp;
        Stats.AddCurrentHpOverMax(-fullBars * MaxHp);
        bar?.TakeDamage(fullBars * MaxHp);
        OnFilled?.Invoke(fullBars);
    }

    public void GoOut()
    {
        if (isOut) return;
        isOut = true;
        Start(Death());
    }
}
