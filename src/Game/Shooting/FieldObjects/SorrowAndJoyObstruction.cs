using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>A mask that weeps at the end of each of the player's turns, and hurts with it. A touch is enough to be rid of it.</summary>
[method: SetsRequiredMembers]
public sealed class SorrowAndJoyObstruction(ObstacleBody body) : Obstruction(body)
{
    /// <summary>Between the tears of two masks.</summary>
    private const float Interval = 0.12f;

    private BattleSystem? battle;

    /// <summary>What its tears do.</summary>
    public eSorrowAndJoyType Face
    {
        get;
        set
        {
            field = value;
            spawnSpriteRenderer.Picture = Assets.Picture($"item-sorrow-and-joy-{value.ToString().ToLowerInvariant()}");
        }
    }

    /// <summary>What they lay on the player; nothing where they cost HP.</summary>
    public eDebuffType? Tears => Face switch
    {
        eSorrowAndJoyType.Damage => null,
        eSorrowAndJoyType.Chills => eDebuffType.Chills,
        eSorrowAndJoyType.Break => eDebuffType.Break,
        _ => eDebuffType.Vulnerable,
    };

    public override void Setup(DeckData deckData)
    {
        base.Setup(deckData);
        if (BattleSystem.instance.Alive() is not { } running) return;
        battle = running;
        battle.OnMyTurnEnded += Weep;
        OnDissolved += Calm;
    }

    protected override Description Describe() => new(Texts["PatternNameDesc/Keyword_SorrowAndJoy"],
        Texts.Format("DescKeyword/Keyword_SorrowAndJoy", Numbers.Strength, Numbers.Strength, Numbers.Strength, Numbers.Strength));

    protected override void Struck(Entity? shooter, Vector2 place)
    {
        AudioController.PlaySound(new("flaskBreak"), 0.7f);
        Pools.Show(Blows.Clay, Object.Position, 1);
        Leave();
    }

    protected override void OnDestroy()
    {
        Calm();
        base.OnDestroy();
    }

    private void Weep() => battle!.Player.Act(Hurt(battle.Player, Interval * battle.ScrollSpawner.spawnedEnemyObs.IndexOf(this)));

    private Steps Hurt(Player player, float delay)
    {
        using var action = player.BeginAction();
        yield return Wait.Seconds(delay);
        AudioController.PlaySound(new("drain"), 0.6f);
        picture.PunchScale(new(0.3f), 0.3f);
        LightStroke.Show(LightStroke.Ink, Object.Position, player.Middle);
        if (Tears is { } debuff) player.StatusMgr.AddBuff(debuff, Numbers.Strength);
        else player.DebuffTakeDamage(Numbers.Strength);
        yield return Wait.Seconds(0.2f);
    }

    private void Calm()
    {
        if (battle.Exists) battle.OnMyTurnEnded -= Weep;
    }
}

/// <summary>The faces of the masks, by what their tears do.</summary>
public enum eSorrowAndJoyType { Damage, Chills, Break, Vulnerable }
