/*
 * Plays two battles against AuntieRusset. One walks through the numbers of collected wards and
 * checks the fine at both limits, the other checks which wards start to move. In both the first
 * turn is passed before anything is measured, because she uses it to teach.
 */
namespace Game.Tests;

public class MannersTests
{
    /// <summary>She teaches first; from then on she counts what the last shot took, and slips a ward that nobody wants into the satchel.</summary>
    [Fact]
    public void AuntieRussetPunishesTooFewWardsAndTooMany()
    {
        // So much HP lets the player outlast all the fines, and 999 is also the value expected
        // after the harmless first turn.
        using var battle = new PlayedBattle(new BattleSetup { Enemies = "AuntieRusset", Arrange = game => game.Saves.Run.saveStats = new SaveStats(999, 999) });
        battle.UntilAim();
        var (aunt, player) = (battle.Enemies[0], battle.Player);
        var manners = (ElderlyFoxDemonAbility)aunt.AbilityBase!;
        Assert.Equal(eAbilityType.ElderlyFoxIllusion, Assert.Single(aunt.ActionIconList).DescInfo.Type);
        battle.PassTurn();
        Assert.Equal(999, player.CurrentHp);
        Assert.Contains(manners.illusionDamageValue.ToString(), Assert.Single(player.BuffAbilityList).DescInfo.Description);

        // Both limits are already rude. With limits of 1 and 4, collecting 1 or 4 would cost HP
        // and add a ward, while 2 and 3 would be free.
        for (var collected = manners.illusionMinValue; collected <= manners.illusionMaxValue; collected++)
        {
            // Clears her planned steps, so that the fine is the only thing that can cost HP this
            // turn.
            aunt.PatternDelete();
            var isPolite = collected > manners.illusionMinValue && collected < manners.illusionMaxValue;
            var (hp, nagging) = (player.CurrentHp, Nagging(battle));
            foreach (var card in battle.Battle.ScrollSpawner.SpawnedList.Take(collected)) player.ScrollCollector!.Collect((Scroll)card.CurrentItem!);
            battle.PassTurn();
            Assert.Equal(isPolite ? (0, 0) : (manners.illusionDamageValue, 1), (hp - player.CurrentHp, Nagging(battle) - nagging));
        }
        Assert.Empty(battle.Faults);

        int Nagging(PlayedBattle battle)
        {
            var field = battle.Battle.ScrollSpawner;
            // A ward slipped in may still wait or already lie on the field, so both lists are
            // counted.
            return field.WaitingSpawnList.Concat(field.SpawnedList).Count(card => card.deckData.SO.ID == manners.distractionSO.ID);
        }
    }

    /// <summary>Of three wards one is sealed, so only two can wander. They do, as long as they lie there.</summary>
    [Fact]
    public void AuntieRussetLetsFreeWardsWander()
    {
        using var battle = new PlayedBattle(new BattleSetup { Enemies = "AuntieRusset", Deck = "InkDart*3" });
        battle.UntilAim();
        battle.PassTurn();
        var wards = battle.Battle.ScrollSpawner.SpawnedList.Select(card => card.CurrentItem!).ToArray();
        // The seal has to be there before her plan runs, since it decides which wards she can
        // pick.
        wards[0].SetDebuff(ScrollDebuff.Seal, 9);
        battle.Plan(battle.Enemies[0], 0);
        battle.PassTurn();
        Assert.Equal([false, true, true], wards.Select(ward => ward.debuffTurn.ContainsKey(ScrollDebuff.ElderlyFoxTrick)));

        var places = wards[1..].Select(ward => ward.Object.Position).ToArray();
        battle.Game.Run(1);
        Assert.All(wards[1..].Zip(places), pair => Assert.True(Vector2.Distance(pair.First.Object.Position, pair.Second) > 0.5f));
        Assert.Empty(battle.Faults);
    }
}
