/*
 * Plays the cup game as one sequence. Play draws and lays out the relics, lowers the cups one by
 * one, waits for Mix to finish, and then makes the buttons interactable. Mix slides two cups at a
 * time and starts the fog at top speed. A press leads to Choose, which locks the buttons, stops
 * the fog, lifts the cup and opens the result for its relic.
 */
namespace Playtest;

/// <summary>The earlier cup game: three relics are covered and change places twenty times, two at a time. When they are at their fastest, dust rises.</summary>
internal sealed class SellGame : EarlierTreasureGame
{
    /// <summary>The middle of a cup above the ground: over its relic, and lifted.</summary>
    private const float Down = 70, Up = 320;

    public required Particles Fog { get; init; }

    public static EarlierTreasureGame Make()
    {
        var fog = new Particles
        {
            Pictures = [Assets.Picture("fx-dust")], PlaysAtOnce = false, Loops = true, Rate = 30, Area = new(1100, 60), Direction = (60, 120), Speed = (20, 90), Sway = 20,
            Life = (0.8f, 1.6f), Size = (90, 220), Color = Color.Hex("#fff4d8").WithAlpha(0.6f),
        };
        var game = new SellGame { Fog = fog };
        _ = new SceneObject("Sell game") { Rect = UIRect.Fill(), Components = [game], Children = [new("Fog") { Rect = UIRect.At(0, -320, 0, 0), Components = [fog] }] };
        return game;
    }

    protected override void OnStart() => Start(Play());

    private Steps Play()
    {
        var relics = Draw(3);
        // Places count from the middle: three relics get -1, 0 and 1, which Lay turns into X -320,
        // 0 and 320.
        var cups = relics.Select((relic, i) => Lay(relic, i - (relics.Count - 1) / 2f)).ToArray();
        yield return Wait.Seconds(1);
        foreach (var cup in cups)
        {
            cup.Object.Rect!.MoveYTo(Down, 0.5f);
            yield return Wait.Seconds(0.5f);
        }
        yield return Wait.Seconds(1.8f);
        yield return Start(Mix(cups));
        foreach (var cup in cups) cup.Button.IsInteractable = true;
    }

    private Steps Mix(Cup[] cups)
    {
        const int Swaps = 20, Fastest = 2;
        // Time is kept in whole tenths, so the comparison with Fastest is exact. Entry i of places
        // is where cup i now belongs: the entries are swapped, while the cups keep their index.
        var (tenths, places) = (8, cups.Select(static cup => cup.Place.Position.X).ToArray());
        for (var swap = 0; swap < Swaps; swap++)
        {
            var time = tenths / 10f;
            var one = Rng.Range(0, cups.Length);
            // A step of 1 or 2 with wrapping never lands on the same cup: from cup 2, a step of 2
            // gives 4 % 3 = 1.
            var other = (one + Rng.Range(1, cups.Length)) % cups.Length;
            (places[one], places[other]) = (places[other], places[one]);
            cups[one].Place.MoveXTo(places[one], time);
            cups[other].Place.MoveXTo(places[other], time);
            yield return Wait.Seconds(time);
            // Swaps take 0.8 seconds, then 0.7 and so on. The seventh is the first to take 0.2,
            // and the fog starts when it ends.
            if (tenths > Fastest) tenths--;
            else if (!Fog.IsPlaying) Fog.Play();
        }
    }

    /// <param name="place">From the middle.</param>
    private Cup Lay(RelicSO relic, float place)
    {
        var item = MiddleSelectItem.Make(130);
        item.SetItem(relic, transparent: true);
        var cup = Cup.Make(relic, item.Object, new(320 * place, -335));
        cup.Enabled = false; // it would sound under the pointer
        cup.Object.Add(new HoverEffectButton());
        cup.Button.Clicked = () => Choose(cup);
        Object.Add(cup.Place);
        // A newly added cup would come after the fog among the children, so the fog is made the
        // last again and stays in front.
        Fog.Object.SiblingIndex = Object.Children.Length;
        return cup;
    }

    private void Choose(Cup chosen)
    {
        // Locks the other cups too, since lifting takes a second in which another could be chosen.
        foreach (var button in Object.GetAllInChildren<Button>()) button.IsInteractable = false;
        Fog.Stop();
        chosen.Object.Rect!.MoveYTo(Up, 1).OnComplete(() => OpenResult(chosen.Relic));
    }
}
