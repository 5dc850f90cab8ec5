/*
 * Checks, in whole battles, what the things on the field do to one another and to a shot. Begin
 * brings a battle to the aim, when the wards of the deck already lie there. Put then moves such a
 * ward to a chosen place, so a deck has to name each ward that its test wants. InTheWay gives the
 * spot above the launch point, where a shot at 90 degrees is sure to pass. The tests then let the
 * game run and read the tray, the bonuses or the field itself.
 */
namespace Game.Tests;

/// <summary>What lies on the field and acts there, in real battles. Shots go straight up, through whatever hangs above the pupil's hand.</summary>
public sealed class FieldItemTests
{
    [Fact]
    public void AFirepotTakesItsNeighboursAlong()
    {
        using var battle = Begin(new() { Deck = "Firepot InkDart PaperScreen*2" });
        var place = InTheWay(battle);
        Put(battle, "Firepot", place);
        Put(battle, "InkDart", place + new Vector2(1.7f, 0));
        Put(battle, "PaperScreen", new(3, 2));
        battle.Shoot(90);
        Assert.True(battle.Game.RunUntil(() => battle.Player.IsShootingActionFinished, 10));
        // Exactly two entries in this order: the pot that the shot struck, then the dart 1.7
        // beside it. A screen in the tray would mean that the blast reaches too far.
        Assert.Equal(["Firepot", "InkDart"], battle.Player.ScrollCollector!.CollectedScrolls.Select(ward => ward.scrollSO.CodeName));
        Assert.Equal(1, battle.Player.PlayerStateManager!.ExplosionCountThisTurn);
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void ABonfireStrengthensTheAttacksAroundItUntilItIsTaken()
    {
        using var battle = Begin(new() { Deck = "Bonfire InkDart MercyNeedle PaperScreen" });
        var place = InTheWay(battle);
        Put(battle, "Bonfire", place);
        var near = Put(battle, "InkDart", place + new Vector2(2, 0));
        var far = Put(battle, "MercyNeedle", new(4, 2));
        var shield = Put(battle, "PaperScreen", place + new Vector2(-1.5f, 0));
        battle.Game.Run(0.5f);
        // The screen lies nearer than the dart, 1.5 against 2, and still gets nothing, so being
        // close is not enough. The needle at (4, 2) shows that the reach has an end.
        Assert.Equal((StrengthAt(0), 0, 0), (near.GetAmplifyBonus(), far.GetAmplifyBonus(), shield.GetAmplifyBonus()));
        // Four upgrades for the four wards of the deck, so the random choice cannot pass over the
        // bonfire.
        battle.Battle.ScrollSpawner.UpgradeRandomSpawnedScrolls(4);
        battle.Game.Run(0.1f);
        Assert.Equal(StrengthAt(1), near.GetAmplifyBonus());

        battle.Shoot(90);
        Assert.True(battle.Game.RunUntil(() => battle.Player.IsShootingActionFinished, 10));
        // The shot went through the bonfire, so the bonus has to leave the dart together with its
        // source.
        Assert.Equal(0, near.GetAmplifyBonus());
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void ABonfireStrengthensWhatHasBecomeAnAttackBesideIt()
    {
        using var battle = Begin(new() { Deck = "Bonfire PaperScreen*7" });
        var bonfire = Put(battle, "Bonfire", new(0, 2.5f));
        Scroll[] around = [.. battle.Battle.ScrollSpawner.SpawnedList.Select(card => (Scroll)card.CurrentItem!).Where(ward => ward != bonfire)];
        // All seven share one place, a single unit below the bonfire, so whichever the random
        // change picks is within its reach.
        foreach (var ward in around) ward.SetInitPosition(new(0, 1.5f));
        battle.Game.Run(0.5f);

        while (!around.Any(IsAttack)) battle.Battle.ScrollSpawner.TurnIntoBasics(1, amplification: 2);
        // The random change could have struck the bonfire too, and then the sum below would prove
        // nothing.
        Assert.Equal("Bonfire", bonfire.ScrollSO.CodeName);
        // The 2 that came with the change and the bonfire's own share add up. No frame is run in
        // between, so the bonus must be there at once.
        Assert.Equal(2 + StrengthAt(0), around.Single(IsAttack).GetAmplifyBonus());

        static bool IsAttack(Scroll ward) => ward.ScrollSO.CodeName == "InkDart";
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ASpareFlaskBurstsWhenOneOfItsKindReachesIt(bool isOfItsKind)
    {
        using var battle = Begin(new() { Pupil = "Clover" });
        var spare = battle.Battle.ScrollSpawner.Object.GetInChildren<SupportPotion>()!;
        spare.SetInitPosition(InTheWay(battle));
        battle.Game.RunFrames(2);
        var lit = ((PotionWeaponBehavior)battle.Player.WeaponBehavior!).potionIcons.Single(icon => icon.iconSpriteRenderer.Color == Color.White).potionType;
        // The remainder keeps the other kind among the values 0 to 2: a lit 2 gives 0, a lit 0
        // gives 1.
        spare.SetPotionType(isOfItsKind ? lit : (ePotionType)(((int)lit + 1) % 3));

        battle.Shoot(90);
        battle.Game.Run(0.6f);
        Assert.Equal(!isOfItsKind, spare.Exists);
        Assert.Equal(isOfItsKind ? 1 : 0, battle.Player.PlayerStateManager!.ExplosionCountThisTurn);
        Assert.True(battle.UntilNext());
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void AFullFieldLeavesTheIntentsOfATallFoeReadable()
    {
        using var battle = new PlayedBattle(new BattleSetup { Enemies = "TheQuarryChief" }).AtAim();
        var boulder = ((OgreChiefAbility)battle.Enemies[0].AbilityBase!).Boulder;
        // Spawn returns null once it finds no more room, which ends the loop with a full field.
        List<SpawnableItem> boulders = [];
        while (battle.Battle.ScrollSpawner.Spawn(new(new DeckData(boulder, 0))) is { } placed) boulders.Add(placed);

        // With no boulder at all the check below would pass without having looked at anything.
        Assert.NotEmpty(boulders);
        Assert.All(
            battle.Enemies[0].ActionIconList,
            icon => Assert.DoesNotContain(boulders, item => Vector2.Distance(item.Object.Position, icon.Object.Position) < item.Room.X / 2));
    }

    /// <summary>It would shine through the result.</summary>
    [Fact]
    public void AWonBattleLeavesNothingOnTheField()
    {
        using var battle = Begin(new BattleSetup { Pupil = "Clover", Enemies = "TheQuarryChief" });
        var field = battle.Battle.ScrollSpawner;
        Assert.NotNull(field.Spawn(new(new DeckData(((OgreChiefAbility)battle.Enemies[0].AbilityBase!).Boulder, 0))));
        Assert.True(field.Object.GetInChildren<SupportPotion>().Exists);

        battle.Enemies[0].TakeDamage(999, battle.Player);
        Assert.True(battle.Game.RunUntil(() => battle.IsOver, 20));
        // One more second after the end, so that whatever is still leaving the field has gone when
        // it is counted.
        battle.Game.Run(1);
        Assert.Empty(field.Object.GetAllInChildren<SpawnableItem>());
        Assert.Empty(battle.Faults);
    }

    private static PlayedBattle Begin(BattleSetup setup) => new PlayedBattle(setup).AtAim();

    private static Vector2 InTheWay(PlayedBattle battle) => new(battle.Player.LaunchPoint!.Position.X, 2.5f);

    /// <summary>What a bonfire gives.</summary>
    private static int StrengthAt(int level) =>
        GameDataManager.instance.Catalogue.Wards.Single(ward => ward.CodeName == "Bonfire").GetEffectsByLevel(level).OfType<AttackEffect>().Single().value;

    private static Scroll Put(PlayedBattle battle, string ward, Vector2 place)
    {
        // Takes the first of several with the same name, and throws when none lies on the field.
        // Cards are cast to Scroll on the way, so this is for fields that hold wards.
        var item = battle.Battle.ScrollSpawner.SpawnedList.Select(card => (Scroll)card.CurrentItem!).First(item => item.ScrollSO.CodeName == ward);
        item.SetInitPosition(place);
        // Two frames let the new place take effect before a test shoots or measures.
        battle.Game.RunFrames(2);
        return item;
    }
}
