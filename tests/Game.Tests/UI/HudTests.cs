namespace Game.Tests;

public class HudTests
{
    /// <summary>The banner of a turn starts that turn, once. One that is cut short starts nothing, and an extra shot no turn.</summary>
    [Fact]
    public void ABannerStartsItsTurnOnce()
    {
        using var game = EmptyScreen.Open();
        var banner = Banners.Turn();
        EmptyScreen.Show(banner.Object);
        var (turns, shots) = (0, 0);
        banner.onTurnSequenceComplete = () => turns++;

        banner.OpenTurnPanel(eTurnState.EnemyTurn);
        game.Run(1);
        banner.OpenTurnPanel(eTurnState.PlayerTurn);
        game.Run(1.3f);
        Assert.Equal(0, turns);
        game.Run(0.2f);
        Assert.Equal((1, false), (turns, banner.Object.Active));

        banner.OpenExtraShotPanel(() => shots++);
        game.Run(2);
        Assert.Equal((1, 1), (turns, shots));
    }

    /// <summary>At three times the speed the battle goes on after half a second, and the words stay until they are read.</summary>
    [Fact]
    public void ACleanSweepCanBeReadAtAnySpeed()
    {
        using var game = EmptyScreen.Open();
        var banner = Banners.CleanSweep();
        EmptyScreen.Show(banner.Object);
        banner.OpenCleanSweepGold(15);
        Time.Claim(TimeRank.GameSpeed, 3, banner);
        game.Run(0.6f);
        Assert.False(banner.IsInTheWay);
        game.Run(0.5f);
        Assert.Equal((Vector2.One, true), (banner.cspBox.LocalScale, banner.Object.Active));
        game.Run(0.3f);
        Assert.False(banner.Object.Active);
    }

    /// <summary>The choice is kept in the slot, holds where the button is, and nowhere else.</summary>
    [Theory]
    [InlineData(0, 1, "×1", 2)]
    [InlineData(1, 2, "×2", 3)]
    [InlineData(2, 3, "×3", 1)]
    [InlineData(7, 1, "×1", 2)]
    public void TheSpeedIsThatOfItsButton(int saved, float scale, string text, float afterClick)
    {
        using var game = EmptyScreen.Open();
        GameDataManager.instance.Saves.Slot.speedIndex = saved;
        var speed = GameSpeedBtn.Make();
        EmptyScreen.Show(speed.Object);
        Assert.Equal((scale, text), (Time.Scale, speed.gameSpeedTxt.Text));

        speed.gameSpeedBtn.Click();
        Assert.Equal(afterClick, Time.Scale);
        speed.Object.Active = false;
        Assert.Equal(1, Time.Scale);
        speed.Object.Active = true;
        Assert.Equal(afterClick, Time.Scale);
    }

    /// <summary>Whoever has got used to a speed throws by it.</summary>
    [Theory]
    [InlineData(BattleScene.Name)]
    [InlineData(RestSiteScene.Name)]
    [InlineData(UpgradeRoomScene.Name)]
    public void EveryShotFliesAtTheChosenSpeed(string scene)
    {
        using var game = new PlayedGame(new BattleSetup { Scene = scene, Arrange = game => game.Saves.Slot.speedIndex = 2 }.Open);
        Assert.True(game.RunUntil(() => Scenes.FindFirst<Player>() is { CanAim: true }));
        Assert.Equal(3, Time.Scale);
    }

    /// <summary>Bullet time, the settings and the speed never multiply, and whoever leaves takes nothing away from the others.</summary>
    [Fact]
    public void OneClaimToTheTimeIsInForce()
    {
        using var game = EmptyScreen.Open();
        GameDataManager.instance.Saves.Slot.speedIndex = 1;
        var speed = GameSpeedBtn.Make();
        EmptyScreen.Show(speed.Object);
        using (Time.Claim(TimeRank.BulletTime, 0.15f, speed))
        {
            Assert.Equal(0.15f, Time.Scale);
            speed.gameSpeedBtn.Click();
            Assert.Equal(0.15f, Time.Scale);
        }
        Assert.Equal(3, Time.Scale);
    }

    /// <summary>What is new appears at once; what changes counts to its new value, and a second change goes on from the last value that was reached.</summary>
    [Fact]
    public void CoinsAndHpCount()
    {
        using var game = EmptyScreen.Open();
        var run = GameDataManager.instance.Saves.Run;
        run.gold = 120;
        run.saveStats = new SaveStats(50, 10);
        var strip = InfoStrip.Make(new RelicManager()).Object;
        EmptyScreen.Show(strip);
        var panel = strip.Get<UIStageInfoPanel>()!;
        game.RunFrames(1);
        Assert.Equal(("Act 1-1", "120", "10/50"), (panel.stageTxt.Text, panel.goldTxt.Text, panel.hpTxt!.Text));

        GameDataManager.instance.Purse.TrySpend(25);
        run.saveStats.SetCurrentHp(35);
        InfoUIEventDispatcher.NotifyHpChanged();
        game.Run(0.2f);
        Assert.InRange(int.Parse(panel.goldTxt.Text), 96, 119);
        Assert.InRange(int.Parse(panel.hpTxt.Text.Split('/')[0]), 11, 34);
        game.Run(0.3f);
        Assert.Equal(("95", "35/50"), (panel.goldTxt.Text, panel.hpTxt.Text));

        // Hurt and healed again before the count is over.
        foreach (var hp in new[] { 20, 35 })
        {
            run.saveStats.SetCurrentHp(hp);
            InfoUIEventDispatcher.NotifyHpChanged();
            game.Run(0.2f);
        }
        game.Run(0.5f);
        Assert.Equal("35/50", panel.hpTxt.Text);
    }

    [Theory]
    [InlineData(5, true)]
    [InlineData(6, false)]
    public void TheFrameReddensWhenFewHpAreLeft(int hp, bool reddens)
    {
        using var game = EmptyScreen.Open();
        var frame = BloodFramePanel.Make();
        EmptyScreen.Show(frame.Object);
        game.RunFrames(1);
        frame.BloodPulse(new SaveStats(50, hp));
        game.RunFrames(1);
        Assert.Equal(reddens, frame.bloodImg.Color.A > 0.5f);
        game.Run(1.1f);
        Assert.Equal(0, frame.bloodImg.Color.A);

        frame.LoopPulse();
        game.Run(3);
        Assert.InRange(frame.bloodImg.Color.A, 0.9f, 1);
    }

    /// <summary>Yes acts once and closes, unless the answer is another question.</summary>
    [Fact]
    public void AQuestionIsAnsweredOnce()
    {
        using var game = EmptyScreen.Open();
        var question = UIConfirmPopup.Make();
        EmptyScreen.Show(question.Object);
        var answers = 0;
        question.Open("Sure?", () => question.Open("Really?", () => answers++));
        question.confirmBtn.Click();
        Assert.Equal((true, "Really?", 0), (question.panel.Active, question.messageText.Text, answers));
        question.confirmBtn.Click();
        question.confirmBtn.Click();
        Assert.False(question.panel.Active);
        Assert.Equal(1, answers);

        question.Open("Sure?", () => answers++);
        question.xCancelBtn.Click();
        Assert.Equal((false, 1), (question.panel.Active, answers));
    }
}
