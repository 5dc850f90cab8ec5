namespace Game.Tests;

public class QuillTests
{
    /// <summary>The first shot only strikes the quill out, the second one takes the ward.</summary>
    [Theory]
    [InlineData("Wren")]
    [InlineData("Flint")]
    [InlineData("Clover")]
    [InlineData("Pebble")]
    public void QuillRocPinsWardsUntilTheirQuillsAreStruck(string pupil)
    {
        using var battle = Meet("InkDart", pupil);
        var ward = (Scroll)battle.Battle.ScrollSpawner.SpawnedList.Single().CurrentItem!;
        ward.SetTransform(new(battle.Player.Object.Position.X, 3), 20, 1);
        Pin(battle);
        var quill = Assert.Single(ward.Object.GetAllInChildren<FeatherObject>());
        Assert.True(Vector2.Distance(ward.Object.Position, quill.Object.Position) < 0.01f);

        battle.Shoot(90);
        Assert.True(battle.Game.RunUntil(() => !quill.Exists, 3));
        Assert.Equal((false, false), (ward.IsCollected, ward.debuffTurn.ContainsKey(ScrollDebuff.FeatherSeal)));
        Assert.Equal(1, battle.Battle.DestroyedObjectCountThisTurn);
        Assert.True(battle.UntilNext());
        battle.Shoot(90);
        Assert.True(battle.Game.RunUntil(() => ward.IsCollected, 3));
        Assert.Empty(battle.Faults);
    }

    /// <summary>Each quill that comes home makes the bird stronger, and then it strikes. Only one that never got stronger leaves a feat behind.</summary>
    [Fact]
    public void QuillRocGainsPowerForEveryQuillThatComesBack()
    {
        using var battle = Meet("InkDart*8");
        var bird = battle.Enemies[0];
        Assert.Equal(1, bird.PlanIndex); // there is nothing to call back yet, and nothing to be proud of
        Pin(battle);
        var pinned = battle.Battle.ScrollSpawner.SpawnedList.Select(card => card.CurrentItem!).Where(ward => ward.debuffTurn.ContainsKey(ScrollDebuff.FeatherSeal)).ToArray();
        Assert.Equal(((GiantCarnivorousBirdAbility)bird.AbilityBase!).featherSealCount, pinned.Length);
        pinned[0].DissolveAnim();

        battle.Plan(bird, 0);
        battle.PassTurn();
        Assert.Equal((pinned.Length - 1, 2), (bird.PowerPoint, bird.PlanIndex));
        Assert.DoesNotContain(pinned, ward => ward.debuffTurn.Count > 0);
        Assert.Null(battle.Game.Session.Scenes.FindFirst<FeatherObject>());
        Assert.Empty(battle.Faults);
    }

    private static PlayedBattle Meet(string deck, string pupil = "Wren")
    {
        var battle = new PlayedBattle(new BattleSetup { Pupil = pupil, Enemies = "QuillRoc", Deck = deck, Hp = 60 }, seed: 3);
        battle.UntilAim();
        return battle;
    }

    private static void Pin(PlayedBattle battle)
    {
        battle.Plan(battle.Enemies[0], 1);
        battle.PassTurn();
    }
}
