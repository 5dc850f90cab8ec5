/*
 * Plays whole runs by random choices and checks that no place holds the pupil up. The loop waits
 * in Arrives for the map, clicks one of the open places, then sees which system the new scene has
 * and hands it to the local function that gets through it and out again. It ends when the title
 * comes up instead of the map. The seed goes to the game and to the test's own Random, and the
 * local functions share both.
 */
namespace Game.Tests;

/// <summary>From the first place of a run to its last lord, by whatever way chance takes.</summary>
public sealed class RoadTests
{
    [Theory]
    [InlineData(1, "Wren")]
    [InlineData(2, "Clover")]
    public void NobodyGetsStuckOnTheRoad(int seed, string pupil)
    {
        using var game = new PlayedGame(new MapSetup { Pupil = pupil }.Open, seed);
        var chance = new Random(seed);
        List<string> road = [];
        while (Arrives())
        {
            var places = GameDataManager.instance.publicMapView.View.OpenNodes.ToArray();
            var place = places[chance.Next(places.Length)];
            // Serves the count at the end, and the message in Arrives, which lists the way taken
            // when a run gets stuck.
            road.Add($"{place.Node.nodeType} {place.Node.point}");
            game.Click(place.Object.Position);
            game.Run(3);
            // These checks are not joined by else, so a later one still catches a scene that an
            // earlier one has led to.
            if (Scenes.FindFirst<MysteryEventManager>() is { Event: { } met } meeting) Talk(meeting, chance.Next(met.Choices.Count));
            if (BattleSystem.instance is { Exists: true } battle) Win(battle);
            if (Scenes.FindFirst<RestSiteSystem>() is { } spring) Leave(spring);
            if (Scenes.FindFirst<UpgradeSystem>() is { } whetstones) Sharpen(whetstones);
            if (Scenes.FindFirst<TreasureRoomManager>() is { } treasure) Play(treasure);
            if (Scenes.FindFirst<UISchoolShopPanel>() is { } shop) Pass(shop);
        }
        // Three acts of sixteen places each, from layer 0 to the boss on 15. The count rules out
        // an early end, and the empty Runs tells a finished run from one merely left for the
        // title.
        Assert.Equal((3 * 16, true), (road.Count, GameDataManager.instance.Saves.Runs.Count == 0));
        Assert.Empty(game.Faults);

        // False at the title, where a run ends.
        bool Arrives()
        {
            Assert.True(game.RunUntil(() => Scenes.Active.Name is GameDataManager.MapScene or GameDataManager.TitleScene), string.Join('\n', road));
            game.Run(1);
            if (!Scenes.FindFirst<MapManager>().Exists) return false;
            // A new act begins with a journey over its map. It is cut short here, and the map gets
            // a second to settle before a place on it is clicked.
            if (GameDataManager.instance.publicMapView.ScrollNonUi.EndJourney()) game.Run(1);
            return true;
        }

        void Win(BattleSystem battle)
        {
            Assert.True(game.RunUntil(() => battle.Player.CanAim));
            while (!battle.IsDecided)
            {
                foreach (var enemy in battle.AliveEnemies) enemy.TakeDamage(999, battle.Player); // some come back once or twice
                game.Run(0.5f);
            }
            // The upper bound is left out, so the choice runs from -1 to 3.
            Assert.True(game.LeaveRewards(chance.Next(-1, 4)));
            if (battle.Exists) Assert.True(game.LeaveResult(again: false));
        }

        void Talk(MysteryEventManager meeting, int answer)
        {
            Assert.True(game.AnswerMeeting(answer));
            meeting.Onward!.Click();
            Assert.True(game.RunUntil(() => !meeting.Exists));
        }

        // One key plays every game, and keeps what comes out.
        void Play(TreasureRoomManager treasure)
        {
            // Sixty tries of half a second bound the loop at about thirty seconds. A treasure that
            // is still there afterwards makes the next Arrives fail, as the map does not come.
            for (var tries = 0; treasure.Exists && tries < 60; tries++)
            {
                game.Tap(Key.Space);
                game.Run(0.5f);
            }
        }

        void Pass(UISchoolShopPanel shop)
        {
            Assert.True(game.RunUntil(() => shop.LeaveBtn.Object.Active));
            game.Run(1);
            game.Click(shop.LeaveBtn.Object.Position);
            Assert.True(game.RunUntil(() => !shop.Exists));
        }

        void Leave(RestSiteSystem spring)
        {
            Assert.True(game.RunUntil(() => spring.Player.CanAim));
            spring.Skip();
            Assert.True(game.RunUntil(() => !spring.Exists));
        }

        void Sharpen(UpgradeSystem whetstones)
        {
            Assert.True(game.RunUntil(() => whetstones.Player.CanAim));
            var (aim, list, leave) = (whetstones.Player.GlobalClickHandler!, whetstones.uiDeckListPanel, whetstones.uiResultDeckListPanel.leaveBtn);
            aim.StartAiming();
            aim.AimingKeyBoard(chance.Next(200, 340), power: 1);
            aim.ReleaseAiming();
            // The shot may end the visit without a list, or open one to choose from. Waiting for
            // the list alone would get stuck in the first case.
            Assert.True(game.RunUntil(() => !whetstones.Exists || list.IsOpen));
            if (!whetstones.Exists) return;
            list.Choose();
            Assert.True(game.RunUntil(() => leave.CanInteract));
            leave.Click();
            Assert.True(game.RunUntil(() => !whetstones.Exists));
        }
    }
}
