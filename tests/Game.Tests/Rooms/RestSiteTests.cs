/*
 * Plays the rest site through PlayedRoom: a single shot hits items, their effects heal, and the
 * room then clears its node and goes to the map. Enter swaps the catalogue's items for one soup
 * that heals 10 percent, so that with 80 as the highest health each hit is worth 8. Results are
 * read from the saved run as well as from the live one. Disposing a room asserts that the game met
 * no faults, so even a test with few assertions fails on an error along the way.
 */
namespace Game.Tests;

public sealed class RestSiteTests
{
    private static PlayedRoom Enter(int hp = 40, int watch = 0) => new(RestSiteScene.Name, NodeType.RestSite, hp, watch, arrange: game =>
    {
        // Runs before the scene is loaded, so the field is laid out from this list alone.
        var items = game.Catalogue.Rooms.RestSite;
        items.Clear();
        items.Add(new ScrollSO { ID = 16001, CodeName = "Soup", levelEffects = [new() { Effects = [new HealPercentageEffect { value = 10 }] }] }, 12);
    });

    /// <summary>What is left in the tray could heal nobody.</summary>
    [Fact]
    public void WhoIsWholeAgainGoesOn()
    {
        using var room = Enter();
        // The handler below overwrites the time at each effect, so in the end it holds the moment
        // of the last one that healed.
        var (used, end) = (0, 0f);
        room.Player.OnEffectExecutedHandler += () => (used, end) = (used + 1, Time.Now);
        // From 40 of 80 health five soups of 8 are enough, so two of the seven remain in the tray.
        room.Hit(7);
        Assert.True(room.Game.RunUntil(() => room.Player.IsFullHealth));
        Assert.True(room.Game.RunUntil(() => room.IsCleared));
        // The node is cleared about one and a half seconds after the last effect, not after the
        // time that the two others would have taken.
        Assert.Equal(1.5f, Time.Now - end, 0.05f);
        ((RestSiteSystem)room.Room).Skip(); // nobody leaves twice
        Assert.True(room.UntilLeft());

        var run = GameDataManager.instance.Saves.Run;
        Assert.Equal((5, 80, 80), (used, room.SavedRun.saveStats!.CurrentHp, run.saveStats!.CurrentHp));
        // Counts the health really gained, 80 - 40, and not the 56 that seven soups are worth.
        Assert.Equal(40, room.SavedRun.expQuestData.restSiteHeal);
        // The report tells what was hit, so here it is seven although five were used.
        Assert.Equal([7], HitCounts());
    }

    [Fact]
    public void ATrayThatIsEmptyEndsTheRest()
    {
        using var room = Enter();
        room.Hit(2);
        Assert.True(room.UntilLeft());
        // Two soups heal 16, and 40 + 16 is 56: the rest ends below full health because nothing is
        // left to use.
        Assert.Equal(56, room.SavedRun.saveStats!.CurrentHp);
    }

    [Theory]
    [InlineData(8, "10%", 48)]
    [InlineData(9, "7%", 46)]
    public void LateWatchesHealLessAndSaySo(int watch, string said, int hp)
    {
        using var room = Enter(watch: watch);
        room.Hit(1);
        Assert.Contains(said, ((Scroll)room.Field[0].CurrentItem!).GetDescItemList()[0].descTxt);
        Assert.True(room.UntilLeft());
        // From watch 9 on a soup gives 7 percent: 80 * 0.07 is 5.6, which is rounded to 6, and 40
        // + 6 is 46.
        Assert.Equal(hp, room.SavedRun.saveStats!.CurrentHp);
    }

    [Theory]
    [InlineData(10, 9)]
    [InlineData(11, 6)]
    public void LateWatchesLayOutLess(int watch, int items)
    {
        using var room = Enter(watch: watch);
        // The items are counted only once the player can aim, when the field has been laid out.
        Assert.True(room.UntilAim());
        Assert.Equal(items, room.Field.Count);
    }

    /// <summary>An aim that is going on ends with it.</summary>
    [Theory]
    [InlineData(InputDevice.Mouse)]
    [InlineData(InputDevice.Keyboard)]
    [InlineData(InputDevice.Pad)]
    public void SkippingHealsNothing(InputDevice device)
    {
        using var room = Enter();
        var skip = ((RestSiteSystem)room.Room).skipButton.Object;
        // The button is not there from the first frame; it shows up by the time the player has
        // been able to aim for a second.
        Assert.False(skip.Active);
        Assert.True(room.UntilAim());
        room.Game.Run(1);
        Assert.True(skip.Active);
        if (device == InputDevice.Keyboard) room.Game.Tap(Key.Backspace);
        if (device == InputDevice.Pad) room.Game.Tap(PadButton.North);
        if (device == InputDevice.Mouse)
        {
            // With the mouse an aim is already under way when the button is clicked, so skipping
            // has to break it off.
            room.Player.GlobalClickHandler!.StartAiming();
            room.Game.Click(skip.Position);
        }
        // Checked without running on: skipping takes away the aim and the button at once, which
        // leaves no time for a late shot or a second skip.
        Assert.Equal((false, false), (room.Player.CanAim, skip.Active));
        Assert.True(room.UntilLeft());
        // The node counts as cleared although nothing was healed, so a later start does not offer
        // the rest again.
        Assert.Equal((40, true, 0), (room.SavedRun.saveStats!.CurrentHp, room.IsCleared, GameDataManager.instance.Saves.Run.expQuestData.restSiteHeal));
        Assert.Empty(HitCounts());
    }

    /// <summary>Nobody fights here, but everything can be asked about.</summary>
    [Fact]
    public void KeysAimAndAskAsInABattle()
    {
        using var room = Enter();
        Assert.True(room.UntilAim());
        room.Game.Run(1);
        var (game, focus, tooltip) = (room.Game, UIFocusManager.Instance!, GameDataManager.instance.DescManager.Object);
        game.Tap(Key.Tab);
        Assert.Same(room.Player.entityFocusDesc, focus.CurrentFocus);
        game.Tap(Key.Right);
        // The focus sits on a part of the item, so the scroll is looked for among its parents.
        Assert.NotNull(focus.CurrentFocus!.GetRectTransform()!.Object.GetInParents<Scroll>());
        Assert.True(tooltip.Active);
        game.Tap(Key.Q);
        Assert.Equal(eUIFocusType.Sub, focus.CurrentFocusType);
        game.Tap(Key.Backspace);
        // Backspace gives up the focus altogether, and only the return of the aim lets the next
        // keys shoot.
        Assert.Equal((eUIFocusType.Null, true), (focus.CurrentFocusType, room.Player.CanAim));

        game.Tap(Key.Up);
        Assert.True(room.Player.GlobalClickHandler!.IsAiming);
        game.Tap(Key.Space);
        Assert.Equal(1, room.Player.PlayerShotCount);
        Assert.True(room.UntilLeft());
    }

    /// <summary>What belongs to battles must not miss one here.</summary>
    [Theory]
    [InlineData("Wren")]
    [InlineData("Flint")]
    [InlineData("Clover")]
    [InlineData("Pebble")]
    public void WhateverThePlayerOwnsMayComeAlong(string pupil)
    {
        foreach (var angle in new[] { 210, 250, 290 })
        {
            // Does not use Enter, so the catalogue's own items are laid out, and with 1 of 80
            // health there is much to heal while every relic is owned.
            using var room = new PlayedRoom(RestSiteScene.Name, NodeType.RestSite, hp: 1, pupil: pupil, arrange: static game =>
            {
                foreach (var relic in game.Catalogue.Relics) game.Satchel.Add(relic);
            });
            Assert.True(room.UntilAim());
            var aim = room.Player.GlobalClickHandler!;
            aim.StartAiming();
            aim.AimingKeyBoard(angle, power: 1);
            aim.ReleaseAiming();
            // The pointer is held down for a second while the shot is on its way, so input in that
            // time must not stop the room from ending.
            room.Game.Input.Press();
            room.Game.Run(1);
            room.Game.Input.Release();
            Assert.True(room.UntilLeft());
        }
    }

    /// <summary>
    /// Single throws if a report lacks its count or has it twice, so a malformed event fails the
    /// test too.
    /// </summary>
    private static IEnumerable<object> HitCounts() =>
        from note in XeltAnalyticsManager.instance.Events
        where note.Name == "vq_HitDeckCount"
        select note.Parameters.Single(static part => part.Name == "vq_hitCount").Value;
}
