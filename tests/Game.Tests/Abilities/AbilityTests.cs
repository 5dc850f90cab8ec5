/*
 * Checks that foes take their body, ability and tray from their definition without sharing state,
 * and that the icons over each foe of the catalogue are complete. The first test builds its own
 * foe from Hoarder and HoardAbility; the ability subscribes to the foe's ability event and counts
 * its runs in Deeds. Two foes come from that one definition, and one of them is kept from acting.
 * The second test reads the catalogue, goes through the plans of each foe in a battle of its own,
 * and gathers what is lacking in a list that must be empty at the end.
 */
namespace Game.Tests;

public class AbilityTests
{
    /// <summary>Two of a kind know nothing of each other, and nothing comes back to their definition.</summary>
    [Fact]
    public void EveryFoeHasTheBodyTheAbilityAndTheTrayOfItsEntry()
    {
        var umbrella = new ObstructionSO { CodeName = "Umbrella", spawnableObject = Obstacles.OldUmbrella };
        var hoarder = new EnemySO
        {
            CodeName = "Hoarder",
            Id = 30009,
            Figure = "enemy-tally-crow",
            MinHp = 60,
            MaxHp = 60,
            Body = new Hoarder(),
            HasTray = true,
            Ability = new HoardAbility { Seals = 2, Obstacle = umbrella },
            PlanList = [new() { patternList = [new() { patternName = EnemyPattern.Ability }] }],
        };
        using var battle = new PlayedBattle(new BattleSetup { Arrange = game => BattleSetup.Meet(game, isAttackLimit: false, hoarder, hoarder) }).AtAim();
        var (idle, busy) = (battle.Enemies[0], battle.Enemies[1]);
        var icon = busy.ActionIconList[0];
        Assert.Equal("The Bill", icon.DescInfo.Title);
        Assert.NotNull(icon.BuffIcon.colorIcon);

        // Fainting keeps this foe from its turn, so what differs afterwards was done by the other
        // alone.
        idle.Give(eDebuffType.Fainting, 1);
        battle.PassTurn();

        Assert.IsType<Hoarder>(busy);
        // The third number is the definition's own ability: an instance shared by all would show 1
        // there and in the idle foe too.
        Assert.Equal([0, 1, 0], new[] { idle.AbilityBase, busy.AbilityBase, hoarder.Ability }.Select(ability => ((HoardAbility)ability!).Deeds));
        Assert.Equal((0, 1), (idle.ScrollCollector!.TotalCollectCount, busy.ScrollCollector!.TotalCollectCount));
        var field = battle.Battle.ScrollSpawner;
        Assert.Equal(umbrella.CodeName, Assert.Single(field.spawnedEnemyObs).DeckData.SO.CodeName);
        Assert.Equal(2, field.SpawnedList.Count(card => card.CurrentItem!.debuffTurn.ContainsKey(ScrollDebuff.Seal)));
        Assert.Empty(battle.Faults);
    }

    /// <summary>Players plan by the icons over a foe: each of them has a drawing, a name and a text, in every plan, and so has every lasting sign.</summary>
    [Fact]
    public void EveryFoeSaysWhatItHasInStore()
    {
        List<string> silent = [];
        Catalogue foes;
        // This game is opened just to learn the content folder, and is disposed before the first
        // battle starts.
        using (var game = new PlayedGame(static () => { })) foes = Catalogue.Read(Path.Combine(game.Session.Platform.ContentFolder, "data"));
        foreach (var name in foes.Enemies.Select(static foe => foe.CodeName))
        {
            using var battle = new PlayedBattle(IntentTrial.Alone(name, watch: 0)).AtAim();
            var foe = battle.Enemies[0];
            Read("at first");
            for (var plan = 0; plan < foe.EnemyPatternList.Count; plan++)
            {
                battle.Plan(foe, plan);
                Read($"plan {plan}");
            }
            // Gathered and not asserted on the spot, so one run names the gaps of all foes.
            silent.AddRange(battle.Faults.Select(fault => $"{name}: {fault}"));

            void Read(string moment) => silent.AddRange(foe.ActionIconList.Concat(foe.BuffAbilityList)
                .Where(static icon => icon.BuffIcon.colorIcon is null || icon.DescInfo is not { Title.Length: > 0, Description.Length: > 0 })
                .Select(icon => $"{name}, {moment}: {icon.DescInfo.Type} has no drawing, no name or no text"));
        }
        Assert.Empty(silent);
    }

    private sealed class Hoarder : Enemy;

    /// <summary>Takes a ward from the field, seals others, and leaves its umbrella.</summary>
    private sealed class HoardAbility : EnemyAbilityBase
    {
        public int Seals { get; init; }
        public required SpawnableSO Obstacle { get; init; }
        public int Deeds { get; private set; }

        protected override void SetAbility() => _selfEnemy.OnAbilityHandler += Hoard;

        public override DescInfo GetDescInfo(int step) => Describe(eAbilityType.AccumulatedResentment, "AccumulatedResentment");

        private void Hoard()
        {
            Deeds++;
            var field = _battleSystem.ScrollSpawner;
            // ConvertAll makes a list of its own, so collecting the first ward cannot change it.
            var wards = field.SpawnedList.ConvertAll(card => (Scroll)card.CurrentItem!);
            _selfEnemy.ScrollCollector!.Collect(wards[0]);
            // A seal of 2 turns is still on both wards when the test counts them after the passed
            // turn.
            foreach (var ward in PickFreeWards(Seals)) ward.SetDebuff(ScrollDebuff.Seal, 2);
            field.Spawn(new SpawnObjectInfo(new DeckData(Obstacle, 0)));
        }
    }
}
