/*
 * Plays the cup game from the dice to the reveal. Play makes one cup per relic, shows the dice,
 * covers them after the next button, and lets Mix move the cups about. A cup carries its relic
 * with it, so mixing changes only where it stands; the click on a cup decides, and no roll follows
 * it. Reveal then reports that cup's relic and lifts it before the others.
 */
namespace Game;

/// <summary>Three cups over three dice change their places, faster and faster. Whoever keeps an eye on one of them gets what is under it.</summary>
public sealed class ThreeCups : TreasureGame
{
    private const float Ground = -335, Pitch = 320, StepTime = 0.3f;

    public override string Title => "CommonUI/TurnPanel_Title_Treasure_Trickery";
    public override int Places => 3;

    /// <summary>The cups, drawn from the far ones to the near ones.</summary>
    public required SceneObject Table { get; init; }

    public static TreasureGame Make()
    {
        var (next, table) = (NextButton(), new SceneObject("Table") { Rect = UIRect.Fill() });
        var game = new ThreeCups { StartButton = next, Table = table };
        _ = new SceneObject("Three cups") { Rect = UIRect.Fill(), Components = [game], Children = [table, next.Object] };
        return game;
    }

    /// <summary>
    /// Fills the caller's own list up to three by repeating relics, so it needs at least one. With
    /// a single relic, all three cups hide the same one.
    /// </summary>
    public override Steps Play(List<RelicSO> relics)
    {
        while (relics.Count < Places) relics.Add(Rng.Pick(relics));
        var cups = relics.Select((relic, i) => Cup.Make(relic, Show(relic, "game-die", 150), new(XOf(i), Ground))).ToArray();
        foreach (var cup in cups)
        {
            Table.Add(cup.Place);
            cup.Die.LocalScale = Vector2.Zero;
        }
        yield return Wait.Seconds(StepTime);
        for (var i = 0; i < cups.Length; i++)
        {
            AudioController.PlaySound(new("dice"), pitch: 0.9f + 0.1f * i);
            cups[i].Stars.Play();
            cups[i].Die.ScaleTo(1, StepTime).Ease(Ease.OutBack);
            yield return Wait.Seconds(StepTime);
        }
        UIFocusManager.Instance!.OfferMainFocus();
        foreach (var cup in cups)
        {
            cup.Appear();
            yield return Wait.Seconds(StepTime);
        }
        yield return Start(WaitForNext());

        for (var i = 0; i < cups.Length; i++) yield return Start(cups[i].Cover(pitch: 1.1f - 0.1f * i));
        yield return Start(Mix(cups));
        yield return Wait.Seconds(0.5f);

        Cup? lifted = null;
        foreach (var cup in cups) cup.Offer(() => lifted = cup);
        UIFocusManager.Instance.OfferMainFocus();
        yield return Wait.Until(() => lifted.Exists);
        yield return Start(Reveal(lifted!, cups));
    }

    private static float XOf(int place) => Pitch * (place - 1);

    private static Steps Mix(Cup[] cups)
    {
        const float Slowest = 0.75f, Fastest = 0.3f;
        foreach (var cup in cups) cup.Figure.Clip = "mixed";
        // places[i] is where cup i stands, not which cup stands at i. There are 5 to 9 rounds, so
        // the division by rounds - 1 below is never by zero.
        var (places, rounds) = (new List<int> { 0, 1, 2 }, Rng.Range(5, 10));
        for (var round = 0; round < rounds; round++)
        {
            // A copy, because Shuffle works in place. Shuffling repeats until the order differs,
            // so at least two cups move in each round.
            var before = places.ToArray();
            while (places.SequenceEqual(before)) places.Shuffle();
            // With five rounds the times are 0.75, 0.64, 0.53, 0.41 and 0.3 seconds.
            var time = float.Lerp(Slowest, Fastest, round / (rounds - 1f));
            for (var i = 0; i < cups.Length; i++)
            {
                var way = Math.Sign(places[i] - before[i]);
                // Cups that go opposite ways get opposite sides, and the sides swap each round. If
                // cups 0 and 1 trade places in round 0, cup 0 goes right on the near side and cup
                // 1 left on the far one.
                if (way != 0) cups[i].Slide(XOf(places[i]), isNear: way > 0 == (round % 2 == 0), time);
            }
            yield return Wait.Seconds(time);
            // Finds the cup that has just come to the middle place.
            cups[places.IndexOf(1)].Knock(pitch: 0.9f + 0.05f * round);
        }
    }

    private Steps Reveal(Cup lifted, Cup[] cups)
    {
        // All buttons go off before anything is shown, so that no other cup can be chosen during
        // the reveal.
        foreach (var cup in cups)
        {
            cup.Button.IsInteractable = false;
            cup.Light.FadeTo(0, Cup.LiftTime);
        }
        UIFocusManager.Instance!.ClearFocus(eUIFocusType.Main);
        Decided!(lifted.Relic);
        lifted.Lift();
        yield return Wait.Seconds(Cup.LiftTime);
        AudioController.PlayUISound(new("good"));
        Log.Info($"항아리 선택 완료: {lifted.Relic.CodeName}");
        lifted.Stars.Play();
        lifted.Light.FadeTo(0.8f, 0.3f);
        yield return Wait.Seconds(0.4f);
        foreach (var other in cups.Except([lifted])) other.Lift();
        yield return Wait.Seconds(0.6f);
    }
}
