namespace Playtest;

/// <summary>
/// Compares what the foes announce when the player ends its turn with the blows that follow. The player does whatever comes to its mind, and
/// never falls. When a battle ends too early, another one like it follows.
/// </summary>
public static class IntentTrial
{
    /// <summary>More than anybody loses in a trial.</summary>
    private const int Health = 1_000_000;

    /// <summary>Some turns against a foe that is alone.</summary>
    public static List<Surprise> Run(string foe, int watch, int turns, int seed) => Run(Alone(foe, watch), turns, seed);

    /// <summary>A battle against one foe, for lords where their act ends. Who only joins others has one of them beside it.</summary>
    public static BattleSetup Alone(string foe, int watch) =>
        new()
        {
            Watch = watch,
            Arrange = game =>
            {
                var enemies = game.Catalogue.Enemies;
                var met = enemies.Find(enemy => enemy.CodeName == foe)!;
                if (game.Catalogue.Stages.Find(stage => stage.BossEnemyDataList.Any(lord => lord.EnemyList.Contains(met))) is { } stage)
                {
                    while (game.Saves.Run.currentFloor < stage.Act) game.Run.EndAct();
                    game.Run.Node = NodeType.Boss;
                }
                BattleSetup.Meet(game, isAttackLimit: false, met.EnemyKind == EnemyKind.Summon ? [met, enemies[0]] : [met]);
            },
        };

    /// <summary>The same against foes that appear together in a run, with any wards and relics, and with statuses on both sides.</summary>
    public static List<Surprise> RunTogether(int turns, int seed)
    {
        var chance = new Random(seed);
        var setup = RandomBattle.Draw(RandomBattle.Pupils[seed % RandomBattle.Pupils.Length], speed: 0, chance);
        return Run(setup with { Statuses = Some(), EnemyStatuses = Some() }, turns, seed);

        string Some() => string.Join(' ', ((string[])["Vulnerable*3", "Chills*3", "Suppression*2", "Strength*3"]).Where(_ => chance.Next(4) == 0));
    }

    private static List<Surprise> Run(BattleSetup setup, int turns, int seed)
    {
        List<Surprise> surprises = [];
        using var battle = new PlayedBattle(setup, seed);
        var witness = new Witness(battle.Battle);
        for (var turn = 0; turn < turns; turn++)
        {
            if (!battle.UntilAim())
            {
                battle.UntilOver();
                battle.LeaveFor(setup);
                witness = new Witness(battle.Battle);
                if (!battle.UntilAim()) throw new InvalidOperationException("The battle does not begin.");
            }
            battle.Player.SetStat(new SaveStats(Health, Health));
            battle.PlayAtRandom();
            battle.UntilNext();
            surprises.AddRange(witness.Judge());
        }
        return surprises;
    }

    /// <summary>Reads what the icons say, and sees what comes.</summary>
    private sealed class Witness
    {
        private readonly BattleSystem battle;
        private readonly List<Announcement> announcements = [];
        private readonly List<(Enemy Foe, int Damage)> blows = [];

        public Witness(BattleSystem battle)
        {
            this.battle = battle;
            battle.OnMyTurnEnded += Read;
            battle.Player.OnDamagedValueHandler += damage =>
            {
                if (battle is { TurnState: eTurnState.EnemyTurn, Player.LastAttacker: Enemy foe }) blows.Add((foe, damage));
            };
        }

        /// <summary>What the last turn of the foes had in store that they had not announced.</summary>
        public IEnumerable<Surprise> Judge()
        {
            foreach (var (foe, plan, single, repeated) in announcements)
            {
                List<int> dealt = [.. blows.Where(blow => blow.Foe == foe).Select(static blow => blow.Damage)];
                List<int> missing = [.. single.Where(damage => !dealt.Remove(damage)), .. repeated.Where(damage => dealt.RemoveAll(blow => blow == damage) == 0)];
                if (foe.IsDead) missing.RemoveRange(0, Math.Max(0, missing.Count - dealt.Count));
                for (var i = 0; i < Math.Max(missing.Count, dealt.Count); i++)
                    yield return new(foe.EnemySO.CodeName, plan, missing.ElementAtOrDefault(i), dealt.ElementAtOrDefault(i));
            }
            announcements.Clear();
            blows.Clear();
        }

        private void Read()
        {
            blows.Clear(); // the foes may have opened the battle
            if (battle.Player.RelicMgr.HasRelic<HideEnemyPatternEffect>()) return;
            foreach (var foe in battle.AliveEnemies)
            {
                var announcement = new Announcement(foe, string.Join(", ", foe.ActionIconList.Select(static icon => icon.DescInfo.Title)), [], []);
                var deeds = 0;
                foreach (var (step, icon) in foe.SetPatternList.Zip(foe.ActionIconList))
                {
                    if (step.patternName == EnemyPattern.Attack) announcement.Single.Add(icon.GetValue());
                    else if (step.patternName == EnemyPattern.Ability && foe.AbilityBase!.GetBlow(deeds++) is not null) announcement.Repeated.Add(icon.GetValue());
                }
                announcements.Add(announcement);
            }
        }
    }

    /// <param name="Single">The numbers of the blows that come once.</param>
    /// <param name="Repeated">Those of deeds that may strike several times, each time with this number.</param>
    private sealed record Announcement(Enemy Foe, string Plan, List<int> Single, List<int> Repeated);
}

/// <summary>A blow that did not come as it was announced.</summary>
/// <param name="Plan">The names of all that the foe announced.</param>
/// <param name="Announced">The number on the icon; 0 when there was none.</param>
/// <param name="Dealt">0 when the blow did not come.</param>
public sealed record Surprise(string Foe, string Plan, int Announced, int Dealt);
