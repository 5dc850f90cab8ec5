/*
 * Checks the game's content and the reader that loads it. One test reads the real data through
 * Catalogue and tests the rules that other code depends on. The tests for faults damage a
 * ContentFolderCopy, read it through FaultsOf, and compare the messages collected in the
 * ContentFaults exception. The last test covers Clone, which decides what a copied object owns and
 * what it shares.
 */
using System.Runtime.CompilerServices;

namespace Game.Tests;

public class ContentTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each case, so each has a game of its own, which
    /// Dispose ends.
    /// </summary>
    private readonly PlayedGame game = new(() => { });

    public void Dispose() => game.Dispose();

    /// <summary>What the code relies on in the content of the game, beyond what every file must keep to.</summary>
    [Fact]
    public void TheContentFitsTogether()
    {
        var content = Catalogue.Read(Path.Combine(game.Session.Platform.ContentFolder, "data"));

        // Saves and the shop know wards and relics by their numbers alone.
        var ids = content.Wards.Concat<IdentifiedObject>(content.Relics).GroupBy(one => one.ID).ToList();
        // Wards and relics are grouped together, so a number that a ward shares with a relic is
        // caught too. Flattening the groups makes a failure list the objects themselves.
        Assert.Empty(ids.Where(id => id.Key < 0 || id.Count() > 1).SelectMany(id => id));
        // Single also fails if one of these numbers is missing or given twice.
        Assert.Equal(["InkDart", "PaperScreen"], new[] { 10000, 10001 }.Select(id => content.Wards.Single(ward => ward.ID == id).CodeName));
        Assert.All(content.Wards, ward => Assert.NotEmpty(ward.levelEffects));
        Assert.NotEmpty(content.WardsOf(ScrollPool.Curse));

        // Foes and other wards know an attack by its kind.
        Assert.Empty(content.Wards.Where(ward => !ward.IsAttack && ward.GetEffectsByLevel(0).SelectMany(Open).Any(effect => effect is AttackEffect)).Select(ward => ward.CodeName));

        // Offers have no place for other rarities, and whatever is lent says for how long.
        Assert.All(content.RelicsOf(RelicPool.Ordinary, RelicPool.Level2, RelicPool.Level4),
            relic => Assert.InRange(relic.Rarity, eObjectRarity.Common, eObjectRarity.Rare));
        Assert.All(content.RelicsOf(RelicPool.EventReward, RelicPool.EventChallenge), relic => Assert.True(relic is TemporaryRelicSO { Effect: IMysteryRelicCounter }));
        // There must be exactly one reward relic for each ending of the event, so adding an ending
        // means adding a relic, and the other way round.
        Assert.Equal(new MysteryEvent_GiveBuff().Endings, content.RelicsOf(RelicPool.EventReward).Count);

        // What pays for every so many of something must not pay for none.
        var effects = content.Relics.SelectMany(relic => relic.Effect is CompoundRelicEffect { subEffects: var parts } ? parts : [relic.Effect]);
        // The parts of a compound effect are checked one by one, since the compound itself does
        // not show their numbers.
        Assert.All(effects, effect => Assert.DoesNotContain(0, RequiredNumbersOf(effect)));

        // The number of a character is its place, and the result has room for three rewards.
        Assert.Equal(Enumerable.Range(0, content.Characters.Count), content.Characters.Select(character => character.ID));
        Assert.All(content.Characters, character => Assert.NotNull(character.StartRelicSO));
        Assert.All(content.Characters.SelectMany(RewardCounts), count => Assert.InRange(count, 0, 3));

        // The result counts the quests by their order. A goal that every run reaches would pay for nothing.
        Assert.Equal(5, content.Experience.LevelNeedExp.Count);
        // The quests must stand in the order of the enum, without gaps. The lookups by
        // (int)eExpQuest below rely on this.
        Assert.Equal(Enum.GetValues<eExpQuest>(), content.Experience.Quests.Select(quest => quest.QuestType));
        Assert.All(content.Experience.Quests.SelectMany(quest => quest.GoalScore), goal => Assert.True(goal > 0));
        Assert.All(content.Experience.Quests[(int)eExpQuest.GetMultipleDeck].GoalScore, goal => Assert.True(goal > 1));
        var startWards = content.Characters.Min(character => character.GetStartDeckList().Count);
        // The limit is the smallest starting deck of all characters. If that has 10 wards, a goal
        // of 10 passes and 11 fails.
        Assert.All(content.Experience.Quests[(int)eExpQuest.MinDeck].GoalScore, goal => Assert.True(goal < startWards + 1));

        // The top floor is included. Each floor needs at least one stage, and the name of a stage
        // must begin with the number of its floor, such as "2_".
        for (var floor = 0; floor <= content.Floors.TopFloor; floor++)
        {
            Assert.NotEmpty(content.Floors.StagesOf(floor));
            Assert.All(content.Floors.StagesOf(floor), stage => Assert.StartsWith($"{floor}_", stage.FloorName));
            Assert.All(content.Floors.StagesOf(floor), HasEnemies);
        }

        // Opens one layer only: a wrapper is replaced by its nested effects, and any other effect
        // stands for itself.
        static IEnumerable<BaseDeckEffect> Open(BaseDeckEffect effect) => effect is WrapperEffect outer ? outer.nestedEffects : [effect];

        // Whoever stands in no encounter is brought by somebody else.
        var met = content.Stages.SelectMany(stage => stage.Encounters).SelectMany(encounter => encounter.EnemyList).Concat(content.Enemies.SelectMany(foe => NamedBy(foe.Ability)));
        // Subset takes the larger set first. Foes of the kind Summon must be found in an encounter
        // or in the ability of some foe; one that is in neither could not appear.
        Assert.Subset(met.ToHashSet(), content.Enemies.Where(foe => foe.EnemyKind == EnemyKind.Summon).ToHashSet());

        // Finds the foes an ability names by looking through its properties, whether they hold one
        // foe or a list. Properties without a setter are not read. A foe without an ability names
        // nobody.
        static IEnumerable<EnemySO> NamedBy(EnemyAbilityBase? ability) =>
            ability?.GetType().GetProperties().Select(member => member.CanWrite ? member.GetValue(ability) : null).SelectMany(value => value as IEnumerable<EnemySO> ?? (value is EnemySO one ? [one] : [])) ?? [];

        // The map has a node for each of three lords, and four places for who stands together.
        static void HasEnemies(StageSO stage)
        {
            // None of the five groups may be empty, whichever stage it belongs to.
            IReadOnlyList<StageEnemySO>[] groups = [stage.WeaklyEnemyDataList, stage.NormalEnemyDataList, stage.HardEnemyDataList, stage.EliteEnemyDataList, stage.BossEnemyDataList];
            Assert.All(groups, Assert.NotEmpty);
            Assert.All(groups.SelectMany(group => group), encounter => Assert.InRange(encounter.EnemyList.Count, 1, 4));
            Assert.Equal(3, stage.BossEnemyDataList.Count);
        }

        // The compiler marks required properties with RequiredMemberAttribute, which is how they
        // are found here. Only whole numbers are kept, so a required number of another type is not
        // checked. An effect's number must be marked required to come under this rule.
        static IEnumerable<int> RequiredNumbersOf(BaseRelicEffect effect) =>
            effect.GetType().GetProperties().Where(member => member.IsDefined(typeof(RequiredMemberAttribute), false)).Select(member => member.GetValue(effect)).OfType<int>();

        // One count for each of the five levels, which are separate properties and not a list.
        static int[] RewardCounts(PlayerCharacterSO of) => [of.Level1Reward.Count, of.Level2Reward.Count, of.Level3Reward.Count, of.Level4Reward.Count, of.Level5Reward.Count];
    }

    [Theory]
    [InlineData("\"speed\": 3", "ScrollSO has no \"speed\"")]
    [InlineData("\"Rarity\": \"Rare\"", "ScrollSO has no \"Rarity\"")]
    [InlineData("\"rarity\": \"Epic\"", "There is no eObjectRarity named \"Epic\"")]
    [InlineData("\"rarity\": 3", "This is no eObjectRarity")]
    [InlineData("\"cooldown\": 1.5", "This is no Int32")]
    [InlineData("\"cooldown\": null", "This is no Int32")]
    [InlineData("\"character\": \"Nobody\"", "There is no PlayerCharacterSO named \"Nobody\"")]
    [InlineData("\"family\": \"Bow\"", "There is no EffectSet named \"Bow\"")]
    [InlineData("\"character\": \"InkDart\"", "There is no PlayerCharacterSO named \"InkDart\"")]
    [InlineData("\"spawnSprite\": \"no-such-picture\"", "There is no Picture named")]
    [InlineData("\"spawnableObject\": \"Nothing.Here\"", "There is no Template named")]
    [InlineData("\"levelEffects\": [{ \"effects\": [{ \"value\": 3 }] }]", "Say with \"type\" which BaseDeckEffect this is")]
    [InlineData("\"levelEffects\": [{ \"effects\": [{ \"type\": \"Nonsense\" }] }]", "There is no BaseDeckEffect named \"Nonsense\"")]
    [InlineData("\"levelEffects\": [{ \"effects\": [{ \"type\": \"GameDataManager\" }] }]", "There is no BaseDeckEffect named")]
    [InlineData("\"levelEffects\": [{ \"effects\": [{ \"type\": \"EmptyEffect\", \"emptyDeckDescKey\": \"Nobody_Wrote_This\" }] }]", "Nobody has written \"DeckDesc/Nobody_Wrote_This\"")]
    [InlineData("\"levelEffects\": [{ \"effects\": [{ \"type\": \"GiveBuffEffect\", \"buffType\": \"Dash\", \"value\": 3, \"customDescKey\": \"Deck_Give_Dash\" }] }]", "Dash cannot begin with nothing")]
    [InlineData("\"levelEffects\": [{ \"effects\": [{ \"type\": \"GiveBuffEffect\", \"buffType\": \"Overdose\", \"value\": 3, \"amount\": 2, \"customDescKey\": \"Deck_Give_Overdose\" }] }]", "Overdose cannot begin with Int32 2")]
    [InlineData("\"cooldown\": 1, \"cooldown\": 2", "\"cooldown\" stands here twice")]
    [InlineData("\"cooldown\" 1", "':'")]
    public void AFaultIsNamedWithItsPlace(string member, string message)
    {
        using var content = new ContentFolderCopy();
        // The member under test stands on the fifth line of the file, which is why the message
        // must say "(5,". Moving lines in this text changes that number. With two dollar signs
        // only double braces are filled in, so the single ones stay JSON.
        File.WriteAllText(content.PathOf("data/wards/new.json"), $$"""
            [
              {
                "id": 10001,
                "codeName": "NewWard",
                {{member}}
              }
            ]
            """);
        // Single demands that one mistake gives one message, with none that merely follows from
        // it.
        var fault = Assert.Single(FaultsOf(content));
        Assert.StartsWith(content.PathOf("data/wards/new.json") + "(5,", fault);
        // The message has the form that build tools read as an error: file(line,column): error
        // CODE: text.
        Assert.Contains("): error CONTENT: ", fault);
        Assert.Contains(message, fault);
    }

    /// <summary>Nobody should have to build once for each fault, or to read through those that only follow from another.</summary>
    [Fact]
    public void OneReadingFindsAllFaults()
    {
        using var content = new ContentFolderCopy();
        content.Replace("data/wards/basic.json", "\"id\": 10001, ", "\"id\": 10001 "); // pupils name wards of this file
        content.Replace("data/enemies/hillSchool.json", "\"codeName\": \"BroomImp\",", "\"codeName\": \"BroomImp\", \"type\": \"Imp\","); // and stages this foe
        content.Replace("data/enemies/hillSchool.json", "\"enemy-jar\"", "\"enemy-jug\"");
        content.Replace("data/looks.json", "\"#6fa4f2\"", "\"bluish\"");
        content.Replace("data/relics/common.json", "\"id\": 21001,", "\"id\": 98765,");
        content.Replace("data/relics/common.json", ", \"triggerEvents\": [\"PlayerTurnEnd\"]", ""); // and so the effect would never act
        content.Replace("data/wards/ricochet.json", "\"id\": 11002,", "\"id\": 98764,");
        content.Replace("data/relics/levels.json", "\"type\": \"StrengthOnBattleEffect\", \"addStrength\": 4", "\"type\": \"MaxHpUpEffect\", \"bonusMaxHp\": 4");
        content.Replace("data/relics/rare.json", "\"HideEnemyPatternEffect\"", "\"GoldBonusEffect\""); // nobody would look for it there
        content.Replace("data/relics/rare.json", "\"conditionCount\": 4", "\"conditionCount\": 0");
        content.Replace("data/wards/forEveryHand.json", ", \"family\": \"Frost\"", ""); // and so nothing would fly
        // A file that is missing and a list that is empty count as one fault each, so floors.json
        // and pupils.json stand once in the list below.
        File.Delete(content.PathOf("data/floors.json"));
        File.WriteAllText(content.PathOf("data/pupils.json"), "[]");
        File.WriteAllText(content.PathOf("data/enemies/new.json"), """
            {
              "codeName": "NewFoe", "id": 30020, "figure": "enemy-broom",
              "skillEffectObjList": ["Blows.Nothing", "Blows.Straw", "Blows.Nobody"],
              "idleSpriteList": ["idle", "asleep"],
              "planList": [
                { "patternList": [{ "patternName": "Attack" }] }
              ]
            }
            """);
        // Each message is cut down to its file below the data folder. For new.json the line number
        // is kept, so a place such as "new.json(3,5)" becomes "new.json(3". A file is listed once
        // for each of its faults, which need not equal the number of edits: relics/common.json is
        // edited twice and listed three times. Sorting by ordinal value makes the order of reading
        // irrelevant, so new entries must be put in that order.
        Assert.Equal(
            [
                "enemies/hillSchool.json", "enemies/hillSchool.json", "enemies/new.json(1", "enemies/new.json(3", "enemies/new.json(3", "enemies/new.json(6",
                "floors.json", "looks.json", "pupils.json", "relics/common.json", "relics/common.json", "relics/common.json", "relics/levels.json", "relics/rare.json", "relics/rare.json", "wards/basic.json", "wards/forEveryHand.json", "wards/ricochet.json", "wards/ricochet.json",
            ],
            FaultsOf(content).Select(fault => fault[content.PathOf("data/").Length..fault.IndexOf(fault.Contains("new.json") ? ',' : '(')]).Order(StringComparer.Ordinal));
    }

    [Fact]
    public void AFoeThatNobodyMeetsIsAFault()
    {
        using var content = new ContentFolderCopy();
        File.WriteAllText(content.PathOf("data/enemies/new.json"), """{ "codeName": "NewFoe", "id": 30020, "figure": "enemy-broom" }""");
        // The foe can be read and is wrong in two ways: its number is taken, and no encounter or
        // foe brings it. Collection demands exactly these two messages, in this order.
        Assert.Collection(FaultsOf(content), fault => Assert.Contains("BroomImp has the number 30020", fault), fault => Assert.Contains("Nobody meets NewFoe", fault));
    }

    [Fact]
    public void TextsThatCannotBeReadAreOneFault()
    {
        using var content = new ContentFolderCopy();
        // The comma before the last brace makes the file invalid JSON.
        content.Replace("texts/en.json", "\n}", ",\n}");
        // FaultsOf passes on only the data folder, while the texts lie beside it. So a second game
        // is started with the whole copy as its content; its name hides the field here.
        using var game = new PlayedGame(() => { }, contentFolder: content.Path);
        Assert.StartsWith(content.PathOf("texts/en.json") + "(", Assert.Single(FaultsOf(content)));
    }

    /// <summary>
    /// Reading must fail: if the content is accepted, Throws fails the test, and so does an
    /// exception of any other type.
    /// </summary>
    private static IEnumerable<string> FaultsOf(ContentFolderCopy content) =>
        Assert.Throws<ContentFaults>(() => Catalogue.Read(content.PathOf("data"))).All.Select(fault => fault.Message);

    [Fact]
    public void ACopyChangesAloneAndSharesWhatIsNotItsOwn()
    {
        var character = new PlayerCharacterSO { CodeName = "Wren" };
        var ward = new ScrollSO { ID = 7, Character = character, levelEffects = [new LevelEffect { Effects = [new BasicAttackEffect { value = 6 }] }] };
        var copy = (ScrollSO)ward.Clone();
        copy.GetEffectsByLevel(0)[0].value = 99;
        // The effects belong to the ward, so changing the copy's 6 to 99 must not reach the ward.
        // The number is copied along.
        Assert.Equal((6, 7), (ward.GetEffectsByLevel(0)[0].value, copy.ID));
        // A character is an object with an identity of its own, so the copy refers to the same one
        // and does not get a second.
        Assert.Same(character, copy.Character);
        // Area can be set only from inside its class, and the copy must still have it: 3 x 3 = 9.
        Assert.Equal(9, ((Field)new Field { Side = 3 }.Clone()).Area);
    }

    /// <summary>
    /// Setting Side writes two values at once, which tests Clone on a property whose setter does
    /// more than store.
    /// </summary>
    private sealed class Field : IdentifiedObject
    {
        public int Side
        {
            get;
            set => (field, Area) = (value, value * value);
        }

        public int Area { get; private set; }
    }
}
