/*
 * Plays a real battle against two enemies and drives the player's deck effect manager directly, to
 * check lanterns, mats, queued attacks, removed wards and use counts. xUnit builds a new instance
 * for each test, so each has its own battle, which the constructor has already brought to the aim.
 * Dispose asserts that the battle raised no faults, then tears it down.
 */
namespace Game.Tests;

/// <summary>What wards leave behind in a battle.</summary>
public sealed class SummonTests : IDisposable
{
    private readonly PlayedBattle battle = new(new BattleSetup { Enemies = "JarImp SandalImp", Relics = "" });

    public SummonTests() => Assert.True(battle.UntilAim());

    private DeckEffectManager Effects => battle.Player.DeckEffectManager!;

    public void Dispose()
    {
        Assert.Empty(battle.Faults);
        battle.Dispose();
    }

    [Fact]
    public void ALanternStrikesOnceATurnAndLeavesItsEmbers()
    {
        Effects.SummonWisp(battle.Player, duration: 2, damage: 3);
        var lantern = (Wisp)Effects.ActiveSummons.Single();
        lantern.AddEmbersEffect(3);
        // Embers add up: 3 + 1 = 4, the amount that both enemies lose at the end.
        lantern.AddEmbersEffect(1);
        var (front, back) = (battle.Enemies[0].CurrentHp, battle.Enemies[1].CurrentHp);
        foreach (var enemy in battle.Enemies) battle.Plan(enemy);

        battle.EndTurn();
        Assert.True(battle.Game.RunUntil(() => battle.Battle.TurnState == eTurnState.EnemyTurn));
        // The first strike takes 3 from the front enemy alone; the embers do not burn yet.
        Assert.Equal((front - 3, back), (battle.Enemies[0].CurrentHp, battle.Enemies[1].CurrentHp));

        Assert.True(battle.UntilAim());
        battle.EndTurn();
        Assert.True(battle.Game.RunUntil(() => battle.Battle.TurnState == eTurnState.EnemyTurn));
        // The second strike brings the front enemy to 6 lost. The duration of 2 is then used up,
        // so the lantern goes and its 4 embers hit front and back alike.
        Assert.Equal((front - 6 - 4, back - 4), (battle.Enemies[0].CurrentHp, battle.Enemies[1].CurrentHp));
        Assert.Empty(Effects.ActiveSummons);
        Assert.False(lantern.Exists);
    }

    /// <summary>Three hang on a side; a place that becomes free is taken again.</summary>
    [Fact]
    public void EachSideHasRoomForThree()
    {
        // Five calls for three places: the last two find no room. The second lantern gets duration
        // 0, so that it is the one to go at the next EndAttack.
        for (var i = 0; i < 5; i++) Effects.SummonWisp(battle.Player, duration: i == 1 ? 0 : 2, damage: 1);
        Effects.SummonWisp(battle.Enemies[0], 2, 1);
        Assert.Equal(3, Effects.ActiveSummons.Count(summon => summon.IsOwnerPlayer));
        // Read before EndAttack, because index 1 is the lantern about to disappear.
        var free = Effects.ActiveSummons[1].Object.Position;
        Effects.EndAttack();
        // Two of the player's and the enemy's one are left of four.
        Assert.Equal(3, Effects.ActiveSummons.Count);
        Effects.SummonWisp(battle.Player, 2, 1);
        Assert.Equal(free, Effects.ActiveSummons[^1].Object.Position);
    }

    [Fact]
    public void AnEnemysLanternStrikesThePlayer()
    {
        Effects.SummonWisp(battle.Enemies[0], duration: 1, damage: 4);
        ((Wisp)Effects.ActiveSummons.Single()).AddShieldOnAttackEffect(5);
        var hp = battle.Player.CurrentHp;
        battle.EndTurn();
        Assert.True(battle.Game.RunUntil(() => battle.Player.CurrentHp < hp));
        // The lantern hits the side opposite its owner, and the shield of 5 goes to the owner.
        Assert.Equal((hp - 4, 5), (battle.Player.CurrentHp, battle.Enemies[0].ShieldPoint));
    }

    [Fact]
    public void MatsTakeEveryFreePlaceOnce()
    {
        Effects.SpawnReflectMat(5);
        Assert.Contains("matIn", battle.Game.Session.Audio.Sources.ToArray().Where(source => source.IsPlaying).Select(source => source.Clip?.Name));
        Assert.Equal(5, Effects.ActiveReflectMatCount);
        Effects.SpawnReflectMat(50);
        var mats = battle.Game.Session.Scenes.FindAll<ReflectMat>();
        // Five places are taken already, so just 7 of the 50 mats asked for appear.
        Assert.Equal(12, Effects.ActiveReflectMatCount);
        // Twelve different parents for twelve mats mean that no place holds two.
        Assert.Equal(12, mats.Select(mat => mat.Object.Parent).Distinct().Count());
        Assert.All(mats, mat => Assert.StartsWith(mat.MatSide.ToString(), mat.Object.Parent!.Name));
    }

    /// <summary>They land one after another, the first at once.</summary>
    [Fact]
    public void DelayedAttacksQueueUp()
    {
        var enemy = battle.Enemies[0];
        // Three strikes of 20 have to leave both enemies alive: 90, 70, 50, 30.
        enemy.Stats.SetMaxHp(90);
        enemy.Stats.SetCurrentHp(90);
        battle.Enemies[1].Stats.SetMaxHp(90);
        battle.Enemies[1].Stats.SetCurrentHp(90);
        // Three grants of 1 stay three separate attacks, all due at the next start of the turn.
        for (var i = 0; i < 3; i++) battle.Player.Give(eBuffType.Storm, 1);
        battle.Player.StatusMgr.OnMyTurnStart();
        Assert.Equal(70, enemy.CurrentHp);
        battle.Game.Run(0.21f);
        Assert.Equal(50, enemy.CurrentHp);
        battle.Game.Run(0.21f);
        Assert.Equal(30, enemy.CurrentHp);
    }

    /// <summary>Wards that act when an effect takes them away act one after another.</summary>
    [Fact]
    public void RemovedWardsAct()
    {
        var cards = battle.Battle.ScrollSpawner.SpawnedList.Select(card => card.deckData).Where(deck => deck.SO.CodeName == "PaperScreen").Take(2).ToList();
        var shield = ((ScrollSO)cards[0].SO).GetEffectsByLevel(0)[0].value;
        // This is a routine: the first ward gives its shield as soon as it starts, the second
        // while the game runs on.
        battle.Player.Start(Effects.ProcessRemovedScrolls(battle.Player, cards));
        Assert.Equal(shield, battle.Player.ShieldPoint);
        battle.Game.Run(1);
        Assert.Equal(2 * shield, battle.Player.ShieldPoint);
    }

    [Fact]
    public void UsesAreCountedUntilTheBattleIsDecided()
    {
        var card = GameDataManager.instance.Satchel.Wards.DeckList[0];
        Effects.IncrementScrollUseCount(card);
        Effects.IncrementScrollUseCount(card);
        // A null card is accepted and not counted.
        Effects.IncrementScrollUseCount(null);
        // With enemies still alive, this check must leave the counts as they are.
        battle.Battle.CheckEntityStatus();
        Assert.Equal((2, 0), (Effects.GetScrollUseCount(card), Effects.GetScrollUseCount(null)));
        // The loop walks a copy, so a death that changes the enemy list cannot break it.
        foreach (var enemy in battle.Enemies.ToArray()) enemy.TakeDamage(999, battle.Player);
        Assert.Equal(0, Effects.GetScrollUseCount(card));
    }
}
