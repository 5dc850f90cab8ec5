/*
 * Checks the curses that foes lay on wards: which wards they choose, what the player reads there
 * and what a curse does at the end of the turn. Meet starts a battle with a deck of eight equal
 * cards and hands out the first foe; Wards then reads the field, and debuffTurn on a ward tells
 * which curses it bears. Curses come either from a planned foe turn or straight from SetDebuff and
 * LineObstruction.Grow, where the foe's choice does not matter. Where the battle must outlive the
 * cursing foe, a second one stands behind it.
 */
namespace Game.Tests;

/// <summary>Foes that lay something on the wards of the field.</summary>
public class CurseAbilityTests
{
    /// <summary>Only on wards that bear nothing yet, and on all of them where there are few.</summary>
    [Theory]
    [InlineData("CandleRat", ScrollDebuff.Seal, 6, 3)]
    [InlineData("CandleRat", ScrollDebuff.Seal, 2, 2)]
    [InlineData("BlankGuest", ScrollDebuff.Question, 7, 5)]
    [InlineData("BlankGuest", ScrollDebuff.Question, 3, 3)]
    public void ACurseTakesSomeFreeWards(string foe, ScrollDebuff curse, int free, int cursed)
    {
        using var battle = Meet(foe, out var enemy);
        // The wards after the first few get another mark, so just that many are free. The rat
        // takes up to 3 of them and the guest up to 5: of 6 free wards the rat curses 3, of 2
        // both.
        foreach (var ward in Wards(battle).Skip(free)) ward.SetDebuff(ScrollDebuff.WaterArea);
        battle.Plan(enemy, 0);
        battle.PassTurn();
        Assert.Equal(cursed, Wards(battle).Count(ward => ward.debuffTurn.ContainsKey(curse)));
        // A curse on a ward that was already marked would show as a second entry.
        Assert.All(Wards(battle), static ward => Assert.True(ward.debuffTurn.Count <= 1));
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void NobodyCanDescribeAWardWithABlankFace()
    {
        using var battle = Meet("BlankGuest", out var guest);
        battle.Plan(guest, 0);
        battle.PassTurn();
        var ward = Wards(battle).First(static ward => ward.debuffTurn.ContainsKey(ScrollDebuff.Question));
        // The whole list is compared, so the blank face must hide every other explanation of the
        // ward.
        Assert.Equal(["Blank Face"], Explain(ward));
        ward.OffDebuff(ScrollDebuff.Question);
        Assert.DoesNotContain("Blank Face", Explain(ward));
        Assert.Empty(battle.Faults);

        static string[] Explain(Scroll ward)
        {
            ward.DescHandler!.Open();
            // Rows that are not active are left out, as they are not part of what the player sees.
            return [.. GameDataManager.instance.DescManager.Object.GetAllInChildren<DescriptionItem>().Where(static row => row.Object.Active).Select(static row => row.Object.GetInChildren<Label>()!.Text)];
        }
    }

    /// <summary>Who takes the ward, or silences the voice, hears no more of it.</summary>
    [Theory]
    [InlineData(ScrollDebuff.Prank, Way.Leave, true)]
    [InlineData(ScrollDebuff.Sulkiness, Way.Leave, true)]
    [InlineData(ScrollDebuff.Prank, Way.Take, false)]
    [InlineData(ScrollDebuff.Sulkiness, Way.Take, false)]
    [InlineData(ScrollDebuff.Sulkiness, Way.Remove, false)]
    [InlineData(ScrollDebuff.Sulkiness, Way.Kill, false)]
    public void AWardThatTheKeyholeVoiceTalkedToPunishesWhoLeavesItLying(ScrollDebuff curse, Way way, bool isPunished)
    {
        using var battle = Meet("KeyholeVoice BroomImp", out var voice);
        var player = battle.Player;
        while (voice.AbilityBase!.GetDescInfo(0).Type is not eAbilityType deed || deed.ToString() != curse.ToString()) voice.AbilityBase.SelectPatternIndex();
        // The loop before this has the voice pick again until its deed has the same name as the
        // wanted curse. The two enums are matched by name only, so a curse without a deed of that
        // name would keep it running for ever.
        battle.Plan(voice, (EnemyPattern.Ability, 0));
        battle.Plan(battle.Enemies[1], (EnemyPattern.Shield, 1));
        battle.PassTurn();
        var ward = Assert.Single(Wards(battle), ward => ward.debuffTurn.ContainsKey(curse));

        // With nothing but shields planned, hit points lost in the coming turn can be put down to
        // the curse.
        foreach (var enemy in battle.Enemies) battle.Plan(enemy, (EnemyPattern.Shield, 1));
        var hp = player.CurrentHp;
        if (way == Way.Take) ward.HitEvent(null, eCollectionSource.DirectProjectileHit);
        // -1 clears the whole field, so the cursed ward goes without being hit.
        if (way == Way.Remove) battle.Battle.ScrollSpawner.RemoveSpawnedScrolls(-1);
        if (way == Way.Kill) voice.TakeDamage(999, player);
        // Looked at before the turn ends: taking the ward, clearing the field or killing the voice
        // lifts the curse at once.
        Assert.Equal(isPunished, ward.debuffTurn.ContainsKey(curse));
        battle.PassTurn();

        // Sulkiness costs hit points, Prank brings Suppression and Break. Each case also checks
        // that the effects of the other curse stay at 0.
        Assert.Equal(isPunished && curse == ScrollDebuff.Sulkiness ? SulkinessDeckDebuff.Damage : 0, hp - player.CurrentHp);
        Assert.Equal(isPunished && curse == ScrollDebuff.Prank ? PrankDeckDebuff.Suppression : 0, player.StatusMgr.GetDebuffValue(eDebuffType.Suppression));
        Assert.Equal(isPunished && curse == ScrollDebuff.Prank ? PrankDeckDebuff.Break : 0, player.StatusMgr.GetDebuffValue(eDebuffType.Break));
        // The curse is gone after the turn in any case, also from a ward that was left lying and
        // has punished the player.
        Assert.Empty(ward.debuffTurn);
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void WhoDiesOfACurseHasLost()
    {
        using var battle = Meet("KeyholeVoice", out _, hp: 1);
        Wards(battle)[0].SetDebuff(ScrollDebuff.Sulkiness);
        battle.EndTurn();
        Assert.True(battle.UntilOver());
        Assert.Equal(eResultState.Lost, battle.Battle.CurrentResultState);
        Assert.Empty(battle.Faults);
    }

    /// <summary>A root outlives the one who grew it, and a ward on two roots stays hard until both are gone.</summary>
    [Fact]
    public void OldKnotwoodTiesTwoWardsUntilOneIsTaken()
    {
        using var battle = Meet("OldKnotwood BroomImp", out var knotwood);
        battle.Plan(knotwood, 0);
        battle.PassTurn();
        var tied = Wards(battle).FindAll(IsTied);
        Assert.Equal(2, tied.Count);
        knotwood.TakeDamage(999, battle.Player);
        Assert.All(tied, static ward => Assert.True(IsTied(ward)));

        var third = Wards(battle).First(static ward => !IsTied(ward));
        // The second root shares tied[1] with the first, so that ward now hangs on two.
        LineObstruction.Grow(tied[1], third);
        tied[0].HitEvent(null, eCollectionSource.DirectProjectileHit);
        // Taking one end removes the first root only. The ward in the middle is still held by the
        // second, until the far end of that one is taken too.
        Assert.Equal([false, true, true], new[] { tied[0], tied[1], third }.Select(IsTied));
        third.HitEvent(null, eCollectionSource.DirectProjectileHit);
        Assert.False(IsTied(tied[1]));
        battle.Game.Run(2);
        Assert.Empty(battle.Faults);
    }

    [Fact]
    public void AShotAcrossARootFeedsTheFirstFoe()
    {
        using var battle = Meet("OldKnotwood BroomImp", out var knotwood);
        var (from, to) = (Wards(battle)[0].Object.Position, Wards(battle)[1].Object.Position);
        LineObstruction.Grow(Wards(battle)[0], Wards(battle)[1]);
        foreach (var ward in Wards(battle).Skip(2)) ward.SetDebuff(ScrollDebuff.Seal); // so that nothing else is in the way
        var across = Angle.Of(to - from) + 90;
        // The arrow starts 0.8 before the middle of the root and flies at a right angle to it, so
        // it has to cross.
        var arrow = Scenes.Add(Shots.Arrow(), (from + to) / 2 - Angle.Direction(across) * 0.8f, across).Get<DragProjectile>()!;
        arrow.Initialise(battle.Player, 1, battle.Player.WeaponBehavior!.WeaponData);
        arrow.Shoot(20);
        battle.Game.Run(0.1f);
        Assert.Equal((1, 0), (knotwood.PowerPoint, battle.Enemies[1].PowerPoint));
        // The root feeds the foe, but it does not count as a collision for the arrow.
        Assert.Equal(0, arrow.CurrentCollisionCount);
        Assert.Empty(battle.Faults);
    }

    /// <summary>The root runs under it, and the pointer reads what it sees. Keys and pad find the root beside it, unless it is too short for that.</summary>
    [Fact]
    public void AWardThatLiesOnARootIsRead()
    {
        using var battle = Meet("OldKnotwood", out _);
        var (wards, place) = (Wards(battle), new Vector2(0, 10)); // where no other ward is
        (wards[0].Object.Position, wards[1].Object.Position) = (place - new Vector2(3, 0), place + new Vector2(3, 0));
        // The root runs 6 units from end to end, with the tested point in its middle.
        var root = LineObstruction.Grow(wards[0], wards[1]);
        var pixels = Screen.ToPixels(place);
        Assert.True(Pointer.At(pixels)!.GetInParents<LineObstruction>().Exists);
        wards[2].SetTransform(place, 0, 1);
        Assert.Same(wards[2], Pointer.At(pixels)!.GetInParents<Scroll>());
        battle.Game.RunFrames(1);
        Assert.Same(root, Pointer.At(root.Object.GetInChildren<FocusableDescription>()!.GetRectTransform()!.PixelBounds.Center)!.GetInParents<LineObstruction>());

        wards[0].SetTransform(place - new Vector2(3, 0), 0, 1);
        // Now the ends are only 1.3 apart, which is too short for the spot that keys and pad can
        // reach.
        wards[1].SetTransform(place - new Vector2(1.7f, 0), 0, 1);
        battle.Game.RunFrames(2);
        // The search has to include inactive objects, or it would not find the very thing that is
        // expected to be switched off.
        Assert.False(root.Object.GetInChildren<FocusableDescription>(includeInactive: true)!.Object.ActiveInTree);
    }

    /// <summary>
    /// What becomes of the cursed ward before the turn ends: nothing, a hit, the clearing of the
    /// field, or the death of the voice.
    /// </summary>
    public enum Way { Leave, Take, Remove, Kill }

    /// <summary>
    /// There is one key however many roots hold the ward, so this cannot tell one root from two.
    /// </summary>
    private static bool IsTied(Scroll ward) => ward.debuffTurn.ContainsKey(ScrollDebuff.Line);

    /// <summary>
    /// Each call builds a new list, so a list that was kept does not follow later changes of the
    /// field. The cast demands that each card's current item is a Scroll.
    /// </summary>
    private static List<Scroll> Wards(PlayedBattle battle) => battle.Battle.ScrollSpawner.SpawnedList.ConvertAll(static card => (Scroll)card.CurrentItem!);

    private static PlayedBattle Meet(string enemies, out Enemy first, int hp = 70)
    {
        var battle = new PlayedBattle(new BattleSetup { Deck = "InkDart*8", Enemies = enemies, Hp = hp }).AtAim();
        first = battle.Enemies[0];
        return battle;
    }
}
