namespace Playtest;

/// <summary>
/// Plays whole runs like somebody who knows the game, as fast as the machine can: shoots in the real battles and rooms, and asks the rules directly
/// where screens would only show what they say. The same seed gives the same run.
/// </summary>
public sealed class SkilledPlayer : IDisposable
{
    private const string Crossroads = "Crossroads";

    /// <summary>In seconds of play. Nothing takes as long.</summary>
    private const float Patience = 300;

    /// <summary>In the place of a file there can be no folder, so nothing is written: that would take longer than the play.</summary>
    internal static readonly string NoSaves = Path.Combine(typeof(SkilledPlayer).Assembly.Location, "saves");

    private readonly PlayedGame game;
    private readonly SkilledRun run;
    private readonly Skill skill;
    private readonly Random chance;
    private readonly Taste taste;
    private readonly Aim aim;

    /// <param name="experience">What the pupil has learned in earlier runs.</param>
    public SkilledPlayer(Hand hand, Skill skill, int seed, int watch = 0, int experience = 0)
    {
        (this.skill, run, chance) = (skill, new SkilledRun(hand, watch), new Random(seed));
        (taste, aim) = (new Taste(hand, skill, chance), new Aim(skill, hand, chance));
        game = new PlayedGame(() => Begin(experience), seed, NoSaves);
    }

    private static GameDataManager Game => GameDataManager.instance;

    public SkilledRun Play()
    {
        while (GoOn())
        {
            if (Game.Saves.Map!.preClearCheck) continue;
            SayStuck();
            break;
        }
        run.Faults.AddRange(game.Faults);
        return run;
    }

    public void Dispose() => game.Dispose();

    private void Begin(int experience)
    {
        Scenes.Define(Crossroads, static () => [new("Relics") { Components = [new RelicManager()] }]);
        var pupil = Game.Catalogue.Characters.First(pupil => pupil.CodeName == run.Hand.Pupil);
        Game.Saves.Select(0);
        Game.Saves.Slot.characterExp[pupil.ID] = experience;
        Game.Saves.Slot.characterTutorial[pupil.ID] = true;
        Game.Run.Begin(pupil, run.Watch);
    }

    /// <summary>Enters the next place of the map, and does what there is to do; false when the run is over.</summary>
    private bool GoOn()
    {
        if (Game.Saves.OpenMap() is not { } map) Game.Run.TakeMap(map = MapGenerator.GetMap(Game.Catalogue.Maps[Game.Run.Stage!.Act], Game.Run.Watch.RestSiteChanceDown()));
        var next = skill.KnowsGame ? Route.Next(map) : map.nodes.Where(map.IsOpen).MaxBy(_ => chance.Next())!;
        var scene = NodeScenes.SceneOf(next);
        Game.Run.EnterNode(next);
        switch (scene)
        {
            case BattleScene.Name: return Fight();
            case SchoolShopScene.Name: Shop(); return true;
            case TreasureRoomScene.Name: TakeTreasure(); return true;
            case MysteryEventScene.Name: return Meet();
            default: Visit(scene); return true;
        }
    }

    /// <summary>A room that is done may be on its way to the map. This scene comes in its place.</summary>
    private void Open(string scene)
    {
        var before = Scenes.Active;
        FadeSceneManager.Instance.LoadSceneWithFade(scene, fadeOut: 0, fadeIn: 0);
        game.RunUntil(() => Scenes.Active != before);
        Haste.Begin(game);
    }

    private bool Fight()
    {
        var act = Game.Saves.Run.currentFloor;
        Open(BattleScene.Name);
        var battle = BattleSystem.instance!;
        var (player, hp) = (battle.Player, 0);
        battle.OnStageOverHandler += isOver => hp = isOver ? player.CurrentHp : 0; // before a lord's defeat heals
        if (!aim.FightOut(game, battle)) return SayStuck();
        var isWon = battle.TurnState == eTurnState.Won;
        run.Battles.Add(new(act, battle.EnemyGroup, battle.StageEnemyData.CodeName, player.PlayerTurnCount, player.ScrollUseCounter, (float)(player.HpAtStartOfBattle - hp) / player.MaxHp, isWon));
        if (!isWon) return false;
        if (battle.EnemyGroup == eEnemyGroup.Boss && Game.Run.IsInLastAct)
        {
            run.IsWon = true;
            return false;
        }
        if (!game.RunUntil(() => HasRewards(battle), Patience)) return SayStuck();
        TakeRewards(battle.RewardUI!.Rewards!);
        if (battle.EnemyGroup == eEnemyGroup.Boss && act == 0) LookIntoSatchel();
        return true;
    }

    /// <returns>False: the run can't go on.</returns>
    private bool SayStuck()
    {
        run.Faults.Add($"Stuck in {Scenes.Active.Name}.");
        return false;
    }

    private static bool HasRewards(BattleSystem battle)
    {
        if (battle.endingCutsceneManager!.nextStepBtn is { Object.ActiveInTree: true } next) next.Click();
        return battle.RewardUI!.Rewards is not null;
    }

    private void TakeRewards(BattleRewards rewards)
    {
        rewards.Pay();
        if (taste.Choose(rewards.DrawWards()) is { } ward) rewards.Take(ward);
        if (taste.Choose(rewards.Relics) is { } relic) rewards.Take(relic);
        for (var i = 0; i < rewards.Prizes; i++)
            if (taste.Choose(rewards.DrawPrize()) is { } prize) rewards.Take(prize);
        rewards.Leave();
    }

    private void LookIntoSatchel()
    {
        run.Wards.AddRange(Game.Satchel.Wards.DeckList.Select(static ward => ward.SO.CodeName).Distinct());
        run.Relics.AddRange(Game.Satchel.Relics.Select(static relic => relic.CodeName));
    }

    private void Shop()
    {
        Open(Crossroads);
        var relics = Scenes.FindFirst<RelicManager>()!;
        relics.SetupForShop();
        var wares = new ShopWares(Game, relics);
        wares.LayOut();
        relics.Trigger(RelicEffectTrigger.OnShopVisit, target: null);
        taste.Buy(wares);
        wares.Leave();
    }

    /// <summary>Whatever game it is, the player cannot know what comes out.</summary>
    private void TakeTreasure()
    {
        var draw = RelicDraw.For(Game);
        if (draw.Take(1) is not [var relic])
        {
            Visit(UpgradeRoomScene.Name);
            return;
        }
        Open(Crossroads);
        _ = new FoundRelic(relic, Scenes.FindFirst<RelicManager>()!);
    }

    /// <summary>A room where one shot decides.</summary>
    private void Visit(string scene)
    {
        Open(scene);
        var player = Scenes.FindFirst<Player>()!;
        game.RunUntil(() => player.CanAim, Patience);
        aim.Shoot(player);
        game.RunUntil(() =>
        {
            if (Scenes.FindFirst<UIDeckListPanel>() is { Exists: true, IsOpen: true } list) Choose(list);
            return Game.Saves.Map!.preClearCheck;
        }, Patience);
    }

    /// <returns>Whether the pupil has come through.</returns>
    private bool Meet()
    {
        Open(MysteryEventScene.Name);
        var meeting = Scenes.FindFirst<MysteryEventManager>()!;
        if (meeting.Event is not { } tale) return true;
        game.RunUntil(() => meeting.Answers is [.., { Button.CanInteract: true }], Patience);
        var answer = Answers.Choose(tale, chance);
        run.Answers.Add($"{tale.CodeName} {answer}");
        meeting.Answers[answer].Button.Click();
        game.RunUntil(() =>
        {
            if (meeting.WardList.IsOpen) Choose(meeting.WardList, isCopied: tale.Choices[answer].Effects.Any(static effect => effect is EventEffect_CloneDeck));
            return Game.Saves.Map!.preClearCheck || meeting.Onward.Exists || Game.Saves.Run.saveStats!.CurrentHp <= 0;
        }, Patience);
        if (Game.Saves.Run.saveStats!.CurrentHp <= 0) return false;
        return !Game.Run.IsEliteChallenge || Fight();
    }

    /// <summary>Sharpens what gains most by it, copies the best, and gives the worst for everything else.</summary>
    private void Choose(UIDeckListPanel list, bool isCopied = false)
    {
        list.Choose(list.Object.GetAllInChildren<UIDeckItemSlot>().OrderByDescending(card =>
            list.CurrentMode == DeckListMode.Upgrade ? taste.GainOf(card.GetDeckData()) : isCopied ? taste.Of(card.GetDeckData()) : -taste.Of(card.GetDeckData())));
    }
}
