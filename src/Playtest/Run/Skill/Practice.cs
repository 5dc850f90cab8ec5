/*
 * Measures what a ward is worth to a hand by playing whole battles with it and averaging the HP
 * they cost. CostWith puts the satchel together, and Fight opens each battle in the one game that
 * all of them share, lets Aim fight it out and counts the loss. Foes and shots draw on the same
 * Random, so a result depends on the seed and on the calls made before.
 */
namespace Playtest;

/// <summary>Fights hard battles with one hand, to learn which wards it needs.</summary>
public sealed class Practice : IDisposable
{
    private const string Start = "InkDart*5 PaperScreen*4 ";

    private static readonly (int Act, eEnemyGroup Foes)[] battles = [(0, eEnemyGroup.Elite), (1, eEnemyGroup.Elite), (2, eEnemyGroup.Hard)];

    private readonly Hand hand;
    private readonly PlayedGame game;
    private readonly Random chance;
    private readonly Aim aim;

    public Practice(Hand hand, int seed)
    {
        (this.hand, chance) = (hand, new Random(seed));
        // Without knowledge of the game Aim just counts wards, so what Experience already holds
        // cannot sway the measurement.
        aim = new Aim(new Skill(Skill.Good.Lines, KnowsGame: false), hand, chance);
        game = new PlayedGame(static () => { }, seed, SkilledPlayer.NoSaves);
    }

    /// <summary>All that can come into the satchel of the hand's pupil.</summary>
    public IReadOnlyList<ScrollSO> Wards =>
    [
        .. from ward in GameDataManager.instance.Catalogue.Wards
           where ward.Pool is not ScrollPool.Curse && (ward.Character is null ? ward.Pool is ScrollPool.Basic or ScrollPool.Neutral : ward.Character.CodeName == hand.Pupil)
           select ward,
    ];

    /// <summary>The HP that a battle costs with three of this ward, or with none, beside the hand's usual ones. Who loses pays for what the foes have left.</summary>
    public double CostWith(string? ward, int count)
    {
        var usual = GameDataManager.instance.Catalogue.Wards.Where(ward => ward.Pool == ScrollPool.Neutral && hand.Wards.Contains(ward.ID)).Select(static ward => ward.CodeName);
        var satchel = Start + string.Join(' ', usual) + (ward is null ? "" : $" {ward}*3");
        // The battles come in turn, so only a multiple of three weighs them evenly. A count of 0
        // throws, as nothing can be averaged.
        return Enumerable.Range(0, count).Average(i => Fight(satchel, battles[i % battles.Length]));
    }

    public void Dispose() => game.Dispose();

    private float Fight(string satchel, (int Act, eEnemyGroup Foes) battle)
    {
        new BattleSetup
        {
            Pupil = hand.Pupil,
            Act = battle.Act,
            Node = battle.Foes == eEnemyGroup.Elite ? NodeType.EliteEnemy : NodeType.Enemy,
            Deck = satchel,
            Arrange = game =>
            {
                var stage = game.Run.Stage!;
                var met = chance.GetItems((battle.Foes == eEnemyGroup.Elite ? stage.EliteEnemyDataList : stage.HardEnemyDataList).ToArray(), 1)[0];
                BattleSetup.Meet(game, met.IsAttackLimit, met.EnemyList);
            },
        }.Open();
        // The cost is reckoned from this HP, so it must be set before the fight begins.
        game.RunUntil(static () => BattleSystem.instance.Alive() is { Player.HpAtStartOfBattle: > 0 });
        Haste.Begin(game);
        var (fought, player) = (BattleSystem.instance!, BattleSystem.instance!.Player);
        aim.FightOut(game, fought);
        // A win from 60 HP down to 45 costs 15; a defeat with 40 HP left among the foes costs 60 +
        // 20 = 80. A battle that FightOut gives up is counted the same way.
        return player.HpAtStartOfBattle - player.CurrentHp + fought.AliveEnemies.Sum(static foe => foe.CurrentHp) / 2f;
    }
}
