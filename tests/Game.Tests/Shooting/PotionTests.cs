/*
 * These tests play whole battles and steer them through the simulated pointer and keys. Most begin
 * with Throw, which waits for the aim, shoots at 60 degrees and returns the flask in flight;
 * pressing then slows time and holds the flask, and letting go bursts it. Time.Scale tells the two
 * states apart: 2 in the normal run of this battle, 0.15 while a flask is held. The later tests
 * watch the icons from which the flask is chosen before the throw.
 */
namespace Game.Tests;

/// <summary>Clover's flasks in a real battle.</summary>
public sealed class PotionTests : IDisposable
{
    private readonly PlayedBattle battle = new(new BattleSetup { Pupil = "Clover", Arrange = game => game.Saves.Slot.speedIndex = 1 });

    /// <summary>
    /// Looks the flask up anew at each call and throws when no shot is alive, so tests that outlast
    /// the burst keep the reference from Throw.
    /// </summary>
    private PotionProjectile Flask => (PotionProjectile)battle.Player.WeaponBehavior!.AliveDragProjectiles[0];

    public void Dispose() => battle.Dispose();

    /// <summary>Whatever happens meanwhile, the game then runs as it did before, at its speed of 1.5.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AFlaskIsHeldInBulletTimeAndBurstsWhereThePlayerLetsGo(bool opensMenu)
    {
        var flask = Throw();
        var isSlow = false;
        BulletTimeHandler.OnBulletTimeChanged += on => isSlow = on;
        Assert.Equal((2, 0.02f), (Time.Scale, Time.PhysicsStep));

        battle.Game.Input.Press();
        battle.Game.RunFrames(20);
        // The physics step shrinks along with time, 0.02 * 0.15 = 0.003, so slow motion is not
        // computed in coarser steps.
        Assert.Equal((0.15f, 0.003f), (Time.Scale, Time.PhysicsStep));
        Assert.True(isSlow && flask.Exists);
        if (opensMenu)
        {
            // The claim pauses the game while the flask is held. Letting go during the pause must
            // not burst it yet.
            var menu = Time.Claim(TimeRank.Settings, 0, battle.Battle);
            battle.Game.RunFrames(5);
            battle.Game.Input.Release();
            battle.Game.RunFrames(5);
            Assert.True(Time.IsPaused && flask.Exists);
            menu.Dispose();
        }
        // Taken before the burst, since the flask is gone one frame later. After the menu the
        // button is already up, and the burst has to follow from the release made during the
        // pause.
        var place = flask.Object.Position;
        battle.Game.Input.Release();
        battle.Game.RunFrames(1);

        Assert.False(isSlow || flask.Exists);
        Assert.Equal((2, 0.02f), (Time.Scale, Time.PhysicsStep));
        Assert.All(battle.Player.WeaponBehavior!.AliveCollectTriggers, burst => Assert.InRange(Vector2.Distance(place, burst.Object.Position), 0, 0.3f));

        Assert.False(battle.Player.IsShootingActionFinished);
        // Scrolls may be used only after the shooting has ended, so the check sits in the event
        // and runs at each change of the count.
        battle.Player.OnScrollUseCountChanged += _ => Assert.True(battle.Player.IsShootingActionFinished);
        Assert.True(battle.UntilNext());
        Assert.InRange(battle.Player.ScrollUseCounter, 1, 8);
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void WhoTurnsToAnotherWindowNeitherThrowsTheFlaskNorLetsItBurst()
    {
        Assert.True(battle.UntilAim());
        battle.Game.Input.Press();
        battle.Game.RunFrames(1);
        // Drags the pointer far enough from the press for an aim to begin, which the assert below
        // makes sure of before the cancel.
        battle.Game.Input.MovePointer(Vector2.Zero);
        battle.Game.RunFrames(30);
        Assert.True(battle.Player.GlobalClickHandler!.IsAiming);
        battle.Game.Input.Controls.Cancel();
        battle.Game.RunFrames(5);
        // A cancel ends the aim without a shot, and the player may still aim again.
        Assert.Equal((true, false, 0), (battle.Player.CanAim, battle.Player.GlobalClickHandler.IsAiming, battle.Player.PlayerShotCount));

        var flask = Throw();
        battle.Game.Input.Press();
        battle.Game.RunFrames(5);
        // For a held flask a cancel is not a release: it stays held in slow time until a new press
        // and release.
        battle.Game.Input.Controls.Cancel();
        battle.Game.RunFrames(20);
        Assert.True(flask.Exists);
        Assert.Equal(0.15f, Time.Scale);
        battle.Game.Input.Press();
        battle.Game.Input.Release();
        battle.Game.RunFrames(2);
        Assert.False(flask.Exists);
        Assert.Empty(battle.Faults);
    }

    /// <summary>Nothing is left that it could take: it bursts in the hand, and time runs on.</summary>
    [Fact]
    public void AHeldFlaskThatHasSweptTheFieldHoldsNobodyUp()
    {
        var flask = Throw();
        battle.Game.Input.Press();
        battle.Game.RunFrames(10);
        Assert.Equal(0.15f, Time.Scale);
        battle.Battle.ScrollSpawner.RemoveSpawnedObjects(-1);
        // The support potion is taken away separately, because the flask could still collect it.
        battle.Battle.ScrollSpawner.Object.GetInChildren<SupportPotion>()!.Object.Destroy();
        battle.Game.RunFrames(2);
        // The button is still down here, so it is the empty field that bursts the flask and gives
        // time its speed back.
        Assert.Equal((false, 2), (flask.Exists, Time.Scale));
        battle.Game.Input.Release();
        Assert.True(battle.UntilNext());
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void APressOnAButtonIsNotForTheFlaskButAKeyIs()
    {
        var flask = Throw();
        // The pointer stays over the button for the rest of the test. The click there leaves time
        // at 2, while the space key holds the flask all the same.
        battle.Game.Input.MovePointer(battle.Battle.turnoverBtn!.Object.Rect!.PixelBounds.Center);
        battle.Game.RunFrames(1);
        battle.Game.Input.Press();
        battle.Game.RunFrames(2);
        Assert.Equal(2, Time.Scale);
        battle.Game.Input.Release();
        battle.Game.Input.Press(Key.Space);
        battle.Game.RunFrames(2);
        Assert.Equal(0.15f, Time.Scale);
        battle.Game.Input.Release(Key.Space);
        battle.Game.RunFrames(1);
        Assert.False(flask.Exists);
    }

    [Fact]
    public void AnUntouchedFlaskBurstsAtItsLastWallOnly()
    {
        var flask = Throw();
        var bursts = battle.Player.PlayerStateManager!;
        // Stops at the burst or at the loss of the flask, whichever comes first, so an early end
        // would show as a collision count below the maximum.
        Assert.True(battle.Game.RunUntil(() => !flask.Exists || bursts.ExplosionCountThisTurn > 0, 10));
        Assert.Equal((battle.Player.WeaponBehavior!.MaxCollisions, 1), (flask.CurrentCollisionCount, bursts.ExplosionCountThisTurn));
    }

    [Fact]
    public void AFlaskThatStrikesAnEnemyOnlyBreaks()
    {
        Assert.True(battle.UntilAim());
        var enemy = battle.Enemies[0];
        // Kept from before the shot: the enemy must lose just the weapon's damage, with no
        // explosion on top.
        var hp = enemy.CurrentHp;
        battle.Shoot(0);
        Assert.True(battle.Game.RunUntil(() => battle.Player.IsShootingActionFinished, 5));
        Assert.Equal((hp - battle.Player.WeaponBehavior!.WeaponData.damage, 0), (enemy.CurrentHp, battle.Player.PlayerStateManager!.ExplosionCountThisTurn));
    }

    /// <summary>The lit flask changes until the aim begins; a cancelled aim lets it change again.</summary>
    [Fact]
    public void TheFlaskThatIsLitIsThrown()
    {
        Assert.True(battle.UntilAim());
        var (weapon, aim) = ((PotionWeaponBehavior)battle.Player.WeaponBehavior!, battle.Player.GlobalClickHandler!);
        var lit = Lit();
        battle.Game.Run(0.7f);
        // Arguments are evaluated from left to right, so the old value is compared with the new
        // one, and lit holds the new one afterwards.
        Assert.NotEqual(lit, lit = Lit());
        aim.StartAiming();
        battle.Game.Run(2);
        // Two seconds are longer than a change takes, so a single active icon of the same type
        // shows that the choice is frozen.
        Assert.Equal([lit], weapon.potionIcons.Where(icon => icon.Object.Active).Select(icon => icon.potionType));

        aim.CancelAiming();
        battle.Game.Run(1);
        Assert.All(weapon.potionIcons, icon => Assert.True(icon.Object.ActiveInTree));
        // Read again right before the shot, because the light has moved on since the cancel.
        lit = Lit();
        battle.Shoot(60);
        Assert.Equal(lit, Flask.PotionType);
        Assert.False(weapon.canvas.Active);

        ePotionType Lit() => LitOf(weapon);
    }

    [Fact]
    public void AFastBattleLeavesAsMuchTimeToChooseAFlask()
    {
        Assert.True(battle.UntilAim());
        var weapon = (PotionWeaponBehavior)battle.Player.WeaponBehavior!;
        // The first call only brings the test to the moment of a change, so that the frames
        // counted after it span one whole interval.
        UntilTheNext();
        var frame = Time.Frame;
        UntilTheNext();
        // If the interval ran in scaled time, a scale of 2 would halve the number of frames.
        Assert.Equal((2, 42), (Time.Scale, Time.Frame - frame));

        void UntilTheNext()
        {
            var lit = LitOf(weapon);
            Assert.True(battle.Game.RunUntil(() => LitOf(weapon) != lit));
        }
    }

    [Fact]
    public void AClickOnAFlaskExplainsIt()
    {
        Assert.True(battle.UntilAim());
        foreach (var icon in ((PotionWeaponBehavior)battle.Player.WeaponBehavior!).potionIcons)
        {
            battle.Game.Click(icon.Object.Position);
            var tooltip = GameDataManager.instance.DescManager.Object;
            Assert.Contains(Texts[$"WeaponSO/MainPotion_{icon.potionType}_Name"], tooltip.GetAllInChildren<Label>().Select(label => label.Text));
        }
        // The clicks on the icons must not count as throws.
        Assert.Equal(0, battle.Player.PlayerShotCount);
    }

    [Fact]
    public void ADisarrayedPlayerCannotHoldTheFlask()
    {
        battle.Player.Give(eDebuffType.Disarray, 1);
        // No input is given up to here: the disarrayed player shoots without it.
        Assert.True(battle.Game.RunUntil(() => battle.Player.PlayerShotCount == 1));
        battle.Game.Input.Press();
        battle.Game.RunFrames(2);
        Assert.False(Flask.CanTouch);
        Assert.Equal(2, Time.Scale);
    }

    /// <summary>
    /// The lit icon is the white one. Single throws if there is none or more than one, so each call
    /// also checks that just one is lit.
    /// </summary>
    private static ePotionType LitOf(PotionWeaponBehavior weapon) => weapon.potionIcons.Single(icon => icon.iconSpriteRenderer.Color == Color.White).potionType;

    /// <summary>
    /// The 0.3 seconds bring the flask clear of the hand while it is still flying.
    /// </summary>
    private PotionProjectile Throw()
    {
        Assert.True(battle.UntilAim());
        battle.Shoot(60);
        battle.Game.Run(0.3f);
        return Flask;
    }
}
