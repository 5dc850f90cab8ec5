/*
 * Checks what can be read off a combatant: status icons, planned actions, the HP bar and the
 * numbers that leap from a hit. A Duel is enough where a widget is driven directly, while clicks,
 * a row of enemies and the fall of a lord use a PlayedBattle. Status icons are found below the
 * bearer's BuffParent, plans in the enemy's ActionIconList, which a Duel fills only when
 * EnemyPatternSetup is called. Values are mostly read right after a change, but icons need some
 * game time to leave. AssertApart is the shared check for overlaps.
 */
namespace Game.Tests;

/// <summary>What combatants show of themselves: statuses, plans, HP, and the numbers of a hit.</summary>
public class IconTests
{
    [Fact]
    public void EveryBearerHasItsOwnIconForAsLongAsTheStatusLasts()
    {
        using var duel = new Duel(40, 40);
        var (one, other) = (duel.Enemy, duel.Battle.Enemies[1]);
        one.Give(eDebuffType.Poison, 3);
        one.Give(eDebuffType.Poison, 1);
        other.Give(eDebuffType.Poison, 9);
        one.StartTurn();
        // The grants of 3 and 1 share one icon, and the start of the turn lowers 4 to 3. The other
        // enemy's 9 is untouched, as its turn has not begun.
        Assert.Equal("3 9", Numbers());

        one.StatusMgr.RemoveSpecificDebuff(eDebuffType.Poison);
        duel.Game.Run(0.6f);
        Assert.Equal("9", Numbers());

        string Numbers() => string.Join(" ", new[] { one, other }.SelectMany(bearer => bearer.BuffParent!.GetAllInChildren<UIEntityBuffItem>()).Select(icon => icon.GetValue()));
    }

    [Fact]
    public void AStatusThatBeginsAnewAtOnceKeepsItsIcon()
    {
        using var duel = new Duel(40);
        var player = duel.Player;
        player.Give(eBuffType.Counter, 3);
        duel.Game.Run(1);
        player.StatusMgr.RemoveBuff(eBuffType.Counter);
        // Far less than the 0.6 that other tests give an icon to leave, so the new grant arrives
        // while the old icon may still be on its way out.
        duel.Game.RunFrames(2);
        player.Give(eBuffType.Counter, 5);
        // Looks twice, 1 apart: a late removal begun for the old status would take the icon away
        // only by the second look.
        for (var look = 0; look < 2; look++)
        {
            Assert.Equal(5, Assert.Single(player.BuffParent!.GetAllInChildren<UIEntityBuffItem>()).GetValue());
            duel.Game.Run(1);
        }
    }

    /// <summary>Signs wait for each other, and some of them for longer than their bearer lives.</summary>
    [Fact]
    public void NoSignOfAStatusComesToTheFallen()
    {
        using var duel = new Duel(40, 40);
        duel.Enemy.Give(eDebuffType.Poison, 2);
        duel.Enemy.Give(eDebuffType.Bleeding, 2);
        duel.Enemy.ConsumeHP(40, null);
        duel.Enemy.Give(eDebuffType.Bleeding, 2); // many wards strike first, and then give something
        duel.Game.Run(1);
        // Three grants leave one sign: what was still waiting at the fall, or was given after it,
        // is not shown.
        Assert.Single(duel.Game.Session.Scenes.FindAll<StatusSign>());
    }

    /// <summary>A lord takes its time to fall, and its plan has gone by then.</summary>
    [Fact]
    public void NobodyAsksWhatTheFallenHadPlanned()
    {
        using var battle = new PlayedBattle(new BattleSetup { Node = NodeType.Boss, Enemies = "TheQuarryChief" }).AtAim();
        // Taken before the blow, because the plan's icon is gone by the time of the click.
        var plan = battle.Enemies[0].ActionIconList[0].Object.Rect!.PixelBounds.Center;
        battle.Enemies[0].TakeDamage(9999, battle.Player);
        battle.Game.Run(1);
        battle.Game.Click(Screen.ToWorld(plan));
        Assert.False(GameDataManager.instance.DescManager.Object.Active);
    }

    /// <summary>Somebody may fall by it who still has signs to come.</summary>
    [Fact]
    public void ABlastIsSeenOnAllWhomItStrikes()
    {
        using var duel = new Duel(40, 4);
        duel.Enemy.Give(eDebuffType.DelayedBlast, 1);
        duel.Battle.Enemies[1].Give(eDebuffType.Poison, 2);
        duel.Enemy.TakeDamage(1, duel.Player);
        duel.Game.Run(1);
        Assert.Equal(0, duel.Battle.Enemies[1].CurrentHp);
        // Counts flares that are roots of the scene, one for each of the two enemies. The second
        // had 4 HP and falls to the blast, with its Poison sign perhaps still waiting.
        Assert.Equal(2, Scenes.Active.Roots.ToArray().Count(static it => it.Get<Flare>().Exists)); // other lights are part of something
    }

    /// <summary>A press may also become an aim, and must not move what lies under it before that.</summary>
    [Fact]
    public void AnUnhurriedClickOnAStatusExplainsIt()
    {
        using var battle = new PlayedBattle(new BattleSetup { Relics = "" }).AtAim();
        var (game, poison) = (battle.Game, battle.Player.Give(eDebuffType.Poison, 3)!);
        game.Run(1);
        // Points 3 pixels inside the corner of the icon, so a small shift of the icon during the
        // press would make the click miss.
        game.Input.MovePointer(battle.Player.BuffParent!.GetInChildren<UIEntityBuffItem>()!.Object.Rect!.PixelBounds.Min + new Vector2(3));
        // Input is taken in by frames, so the pointer gets one to arrive before the press, and the
        // release gets one to take effect.
        game.RunFrames(1);
        game.Input.Press();
        game.Run(0.3f);
        game.Input.Release();
        game.RunFrames(1);
        Assert.Contains(poison.Describe()!.descTxt, GameDataManager.instance.DescManager.Object.GetAllInChildren<Label>().Select(static label => label.Text));
    }

    /// <summary>Each can be made out, and none lies over the tray. Pupils have more room beside them.</summary>
    [Theory]
    [InlineData(false, 3, 1)]
    [InlineData(false, 8, 2)]
    [InlineData(false, 14, 3)]
    [InlineData(true, 6, 1)]
    public void ManyStatusesLeaveEachOtherFree(bool isPupil, int count, int rows)
    {
        using var duel = new Duel(40);
        Entity bearer = isPupil ? duel.Player : duel.Enemy;
        // Takes the first debuffs of the enum, all different, since equal ones would merge into
        // one icon and spoil the count.
        foreach (var type in Enum.GetValues<eDebuffType>().Take(count)) bearer.Give(type, 2);
        duel.Game.Run(1);
        var icons = bearer.BuffParent!.GetAllInChildren<UIEntityBuffItem>().ConvertAll(static icon => icon.entityBuffIconImg.Object.Rect!.WorldBounds);
        // Rows are told apart by their lower edges, rounded to two places so that tiny differences
        // do not count as further rows.
        Assert.Equal((count, rows), (icons.Count, icons.DistinctBy(static icon => MathF.Round(icon.Min.Y, 2)).Count()));
        Assert.All(icons, icon => Assert.True(icon.Min.Y > bearer.Object.Position.Y - 1.05f));
        AssertApart(icons);
    }

    [Theory]
    [InlineData(12)]
    [InlineData(112)]
    public void LongNumbersLeaveTheNextPlanFree(int damage)
    {
        using var battle = new PlayedBattle(new BattleSetup { Enemies = "BroomImp*4" }).AtAim();
        foreach (var enemy in battle.Enemies) battle.Plan(enemy, (EnemyPattern.Attack, damage), (EnemyPattern.Attack, damage));
        battle.Game.Run(1);
        // Joins each icon with the bounds of its text, as a number like 112 may reach beyond the
        // icon itself.
        AssertApart([.. battle.Enemies.SelectMany(static enemy => enemy.ActionIconList).Select(static icon => icon.entityBuffIconImg.Object.Rect!.WorldBounds.With(icon.entityBuffTxt.Bounds))]);
    }

    /// <summary>What counts down may do so once more after its sign has gone, such as with its bearer.</summary>
    [Fact]
    public void ANumberThatComesTooLateDisturbsNobody()
    {
        using var duel = new Duel(40);
        var sign = duel.Enemy.ShowAbility(3, static () => default);
        duel.Enemy.HideAbility(sign);
        duel.Game.Run(1);
        // The reference outlives the sign, which has had time to go. Setting its number must then
        // pass without a fault.
        sign.SetBuffValueText(2);
        Assert.Empty(duel.Game.Faults);
    }

    [Fact]
    public void AnIntentTellsTheNumberAndTheLanguageOfTheMoment()
    {
        using var duel = new Duel(40);
        duel.Enemy.EnemyPatternSetup(duel.Player);
        // The plan was set up before the power came, so its 6 has to become 9 without another
        // setup.
        duel.Enemy.AddPower(3);
        var icon = duel.Enemy.ActionIconList[0];
        Assert.Equal((9, "Attack", "Strikes for 9."), (icon.GetValue(), icon.DescInfo.Title, icon.DescInfo.Description));

        duel.Game.Session.Texts.Language = "de";
        Assert.Equal(duel.Game.Session.Texts["PatternNameDesc/Keyword_Attack"], icon.DescInfo.Title);
        // Makes sure that the language really changed the text. Otherwise the comparison above
        // could hold with the English word on both sides.
        Assert.NotEqual("Attack", icon.DescInfo.Title);
    }

    [Fact]
    public void AnIntentFollowsWhatIsTakenFromThePlayer()
    {
        using var duel = new Duel(40);
        duel.Player.Give(eDebuffType.Vulnerable, 2);
        duel.Enemy.EnemyPatternSetup(duel.Player);
        var icon = duel.Enemy.ActionIconList[0];
        Assert.Equal(8, icon.GetValue());

        // Two ways to lose a debuff are tried, this one and RemoveSpecificDebuff. After both, the
        // plan must fall from 8 back to 6 with no frame run in between.
        duel.Player.StatusMgr.RemoveOneDebuff(1);
        Assert.Equal(6, icon.GetValue());

        duel.Player.Give(eDebuffType.Vulnerable, 2);
        duel.Player.StatusMgr.RemoveSpecificDebuff(eDebuffType.Vulnerable);
        Assert.Equal(6, icon.GetValue());
    }

    /// <summary>Also when the second grant merges into the first.</summary>
    [Fact]
    public void AnIntentFollowsEveryDebuffAtOnce()
    {
        using var duel = new Duel(40);
        duel.Enemy.EnemyPatternSetup(duel.Player);
        List<int> shown = [];
        for (var grant = 0; grant < 2; grant++)
        {
            duel.Enemy.Give(eDebuffType.Suppression, 2);
            shown.Add(duel.Enemy.ActionIconList[0].GetValue());
        }
        duel.Enemy.StatusMgr.RemoveSpecificDebuff(eDebuffType.Suppression);
        duel.Enemy.ApplyDamageReduction(1, ratio: 0.5f, duel.Player);
        shown.Add(duel.Enemy.ActionIconList[0].GetValue());
        // The plan starts at 6. One grant of Suppression leaves 4, the merged 4 leave 2, and once
        // it is removed the reduction by half gives 3.
        Assert.Equal([4, 2, 3], shown);
    }

    [Theory]
    [InlineData(eDebuffType.PoisonContagion)]
    [InlineData(eDebuffType.PoisonExplosion)]
    public void IconAndTooltipTellOneNumber(eDebuffType type)
    {
        using var duel = new Duel(40);
        duel.Enemy.Give(type, 50);
        // The second grant returns the merged status, so its description must speak of 50 + 25 =
        // 75, as the icon does.
        var status = duel.Enemy.Give(type, 25)!;
        Assert.Equal(75, duel.Enemy.BuffParent!.GetInChildren<UIEntityBuffItem>()!.GetValue());
        Assert.Contains("75%", status.Describe()!.descTxt);
    }

    [Fact]
    public void WhatHasBeenCarriedOutShowsNoNumberAnyMore()
    {
        using var duel = new Duel(40);
        duel.Enemy.EnemyPatternSetup(duel.Player);
        var icon = duel.Enemy.ActionIconList[0];
        icon.HidePatternItem();
        // A change of power refreshes the numbers of open plans, as seen above. Here it must not
        // write one back into a plan that is already hidden.
        duel.Enemy.AddPower(3);
        Assert.Equal("", icon.entityBuffTxt.Text);
        Assert.Equal((default, false), (icon.DescInfo, icon.descHandler.CanBeClicked)); // or one reads "Strikes for 0."
        duel.Game.Run(0.6f);
        Assert.Empty(duel.Enemy.PatternParent!.Children.ToArray());
    }

    [Fact]
    public void TheBarShowsALossAtOnceAndLetsItsShadowFollow()
    {
        using var duel = new Duel(40);
        var bar = duel.Enemy.UiEntityStatPanel!.StatHealthBar;
        bar.Setup(40, 25, neverDie: false, overMax: false);
        bar.TakeDamage(4);
        bar.TakeDamage(6);
        duel.Game.RunFrames(1);
        // The bar starts at 25 of 40, and both losses count at once: 25 - 4 - 6 = 15, and 15 / 40
        // = 0.375.
        Assert.Equal(("15/40", 0.375f), (bar.hpValueTxt.Text, bar.mainFillImage.Fill));
        duel.Game.Run(0.1f);
        // The shadow is on its way from 25 / 40 = 0.625 down to 0.375, so shortly afterwards it
        // lies between the two.
        Assert.InRange(bar.delayedFillImage.Fill, 0.4f, 0.6f);
        bar.Heal(100);
        // Healing stops at the full 40, and the shadow jumps there with no delay.
        Assert.Equal(1, bar.delayedFillImage.Fill);

        bar.TakeDamage(99);
        bar.Heal(5); // nobody comes back from nothing
        duel.Game.RunFrames(1);
        Assert.Equal(("0/40", 0), (bar.hpValueTxt.Text, bar.mainFillImage.Fill));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(1.5f)]
    public void NumbersLeapToBothSidesAtTheSamePaceInEveryGame(float speed)
    {
        using var duel = new Duel(40);
        // The duel has nothing that shows numbers, so their manager is added before the first hit.
        Scenes.Add(TextEventManager.Make());
        // Sets the game's speed for this test and gives it back at the end. The places checked
        // below are the same for 1 and 1.5.
        using var claim = Time.Claim(0, speed, duel.Player);
        var place = duel.Enemy.Object.Position;
        duel.Player.Attack(duel.Enemy, 5);
        duel.Player.Attack(duel.Enemy, 7);
        duel.Player.Heal(duel.Player, 1);
        // Keeps the same items for the later checks of place, in the order in which they appeared:
        // two hits and one healing.
        var numbers = Scenes.FindAll<TextEventItem>();
        Assert.Equal(["5", "7", "1"], numbers.Select(number => number.text.Text));

        duel.Game.Run(0.3f);
        // The first hit goes to the left and the second to the right, whereas the healing stays
        // above the player.
        Assert.Equal([-1, 1], numbers.Take(2).Select(number => Math.Sign(number.Object.Position.X - place.X)));
        Assert.All(numbers.Take(2), number => Assert.Equal(place.Y + 1.2f + 1.8f, number.Object.Position.Y, 0.1f));
        Assert.Equal(duel.Player.Object.Position.X, numbers[2].Object.Position.X, 0.01f);

        duel.Game.Run(3);
        Assert.Empty(Scenes.FindAll<TextEventItem>());
    }

    /// <summary>
    /// Compares each pair once and fails where two rectangles overlap in width and height together.
    /// An overlap of up to 0.01 is forgiven, so neighbours may touch: a right edge at 1.00 and a
    /// left edge at 0.995 still pass. A list with fewer than two passes too, so callers that need a
    /// certain number must count for themselves.
    /// </summary>
    private static void AssertApart(List<Bounds> things)
    {
        for (var i = 0; i < things.Count; i++)
            for (var j = 0; j < i; j++)
                Assert.False(things[i].Min.X < things[j].Max.X - 0.01f && things[j].Min.X < things[i].Max.X - 0.01f && things[i].Min.Y < things[j].Max.Y - 0.01f && things[j].Min.Y < things[i].Max.Y - 0.01f);
    }
}
