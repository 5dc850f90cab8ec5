/*
 * Uses one ward with the game's sound running and writes down which known sounds are heard, in
 * order of their first appearance. The expected string thus fixes both the choice of sounds and
 * their sequence, for hits as well as for dodged shots.
 */
namespace Game.Tests;

public class FamilyTests
{
    /// <summary>Whoever listens knows what was read, and never hears a weapon in its place.</summary>
    [Theory]
    [InlineData("InkDart", "inkShot inkHit")]
    [InlineData("PaperFlock", "calls birdsShot birdsHit")]
    [InlineData("OneNightCandle", "rareWard-3 fireShot fireHit burnt")]
    [InlineData("SecondWall", "shieldOfWood")]
    [InlineData("CallWind", "calls shieldOfPaper")]
    [InlineData("FrostBreath", "frostShot frostHit")]
    [InlineData("GreenVial", "brew")]
    [InlineData("CrackedCup", "backwards")]
    [InlineData("CleanSlate", "brushed lettersShot lettersHit")]
    [InlineData("InkDart", "inkShot uiSwish", true)]
    [InlineData("FallingLanterns", "mothShot uiSwish", true)]
    public void AWardIsKnownWithClosedEyes(string ward, string sounds, bool isDodged = false)
    {
        using var trial = new WardTrial();
        var catalogue = GameDataManager.instance.Catalogue;
        var known = catalogue.Families.SelectMany(static family => family.phaseEffects).SelectMany(static phase => phase.audioClips).Select(static clip => clip.Name).ToHashSet();
        // The weapon's own sounds are listened for as well: if one played in place of the ward's,
        // it would turn up in the string and fail the case.
        known.UnionWith(["bowShot", "arrowHit", "uiSwish", "buff-1", "buff-2", "buff-3"]);
        List<string> heard = [];
        if (isDodged) trial.Enemies.ForEach(static enemy => enemy.Give(eBuffType.Avoidance, 1));
        trial.Take(new(trial.WardNamed(ward), 0));
        trial.Player.UseDeck();
        // The condition is asked again as the game runs, so it also serves to collect the sounds.
        // It ends the run once the tray holds nothing usable.
        trial.Game.RunUntil(() =>
        {
            foreach (var source in trial.Game.Session.Audio.Sources)
                if (source is { IsPlaying: true, Clip.Name: var name } && (known.Contains(name) || name.StartsWith("rareWard")) && !heard.Contains(name)) heard.Add(name);
            return !trial.Player.ScrollCollector!.HasUsableScrolls;
        }, 20);
        Assert.Equal(sounds, string.Join(' ', heard));
    }
}
