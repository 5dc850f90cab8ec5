/*
 * Prints what each ward says and what it changes in a trial battle, at level 0 and at level 1.
 * Print gathers the names and has Entry put together the text of each; Entry plays every way of
 * taking the ward through its local Try. Each try has a WardTrial of its own, so none starts from
 * what another has left. The first way in the table is the measure for all others, which are
 * printed only where they differ from it.
 */
using System.Text.RegularExpressions;
using Game;
using Playtest;

/// <summary>What every ward says, and what comes of it.</summary>
internal static partial class WardListing
{
    private const int LaterTurns = 4;

    /// <summary>The ways in which a ward is taken. They answer the one that lay there.</summary>
    private static readonly (string How, Func<WardTrial, DeckData, Scroll> Take)[] tries =
    [
        ("alone", static (trial, card) => trial.Take(card)),
        ("with all that it may ask for", static (trial, card) => Prepare(trial).Take(card)),
        ("twice", static (trial, card) => { trial.Take(card); return trial.Take(card); }),
        ("with 3 more damage and 2 more shield", static (trial, card) => trial.Take(card, damage: 3, shield: 2)),
        ("under water", static (trial, card) => trial.Take(card, damage: -1, shield: -1)),
    ];

    /// <param name="name">Lists this ward alone.</param>
    public static void Print(string? name)
    {
        // The game is open only to read the catalogue, and is closed before the trials begin. A
        // ward whose first effect at level 0 is a combo effect is left out; one without effects
        // stays in.
        string[] wards;
        using (var game = new PlayedGame(static () => { }))
            wards = [.. GameDataManager.instance.Catalogue.Wards.Where(static ward => ward.GetEffectsByLevel(0) is not [IComboEffect, ..]).Select(static ward => ward.CodeName)];
        // A given name replaces the list without the filter above, so a combo ward can be listed
        // too.
        if (name is not null) wards = [name];
        var entries = new string[wards.Length];
        // Each text goes to the index of its ward, so the listing keeps its order whichever trial
        // ends first.
        Parallel.For(0, wards.Length, new() { MaxDegreeOfParallelism = 2 }, i => entries[i] = Entry(wards[i], level: 0) + Entry(wards[i], level: 1));
        foreach (var entry in entries) Console.Write(entry);
    }

    /// <summary>The first line has the sentence; another one follows only where it or the outcome is different.</summary>
    private static string Entry(string ward, int level)
    {
        // The first way must stay the plain one, as the next line calls it "alone".
        var usual = Try(tries[0].Take);
        var entry = $"{ward}{(level > 0 ? "+" : "")}: {usual.Sentence}\n  alone: {usual.Outcome}\n";
        foreach (var (how, take) in tries[1..])
        {
            var now = Try(take);
            if (now != usual) entry += $"  {how}: {now.Outcome}{(now.Sentence == usual.Sentence ? "" : $"  \"{now.Sentence}\"")}\n";
        }
        return entry + '\n';

        (string Sentence, string Outcome) Try(Func<WardTrial, DeckData, Scroll> take)
        {
            using var trial = new WardTrial();
            trial.LetWait(6);
            var taken = take(trial, new(trial.WardNamed(ward), level));
            // The tray comes first, then the later turns, one entry each. Quiet turns at the end
            // are trimmed: "a", "", "b", "", "" becomes "a |  | b".
            List<string> changes = [trial.UseTray()];
            for (var turn = 0; turn < LaterTurns; turn++) changes.Add(trial.WhatChanges(trial.PassTurn));
            // The sentence is read only now, after all the turns have been played.
            return (Tags.Replace(taken.ScrollSO.GetFieldEffectDesc(taken), ""), string.Join(" | ", changes).TrimEnd(' ', '|'));
        }
    }

    /// <summary>A quiet turn, bounces, other wards, wounds, shield, power, Counter, poison, a lantern, and something that broke.</summary>
    private static WardTrial Prepare(WardTrial trial)
    {
        // The turn passes before all else, so nothing that is set up below has been through the
        // end of a turn when the ward is taken.
        trial.PassTurn();
        trial.Player.SetStat(new(50, 20));
        trial.Player.TakeDamage(3, trial.Enemies[0]);
        trial.Player.AddShield(10);
        trial.Player.AddPower(2);
        trial.Player.StatusMgr.AddBuff(eBuffType.Counter, 4);
        trial.Enemies[0].ApplyPoisonDamage(3);
        trial.Enemies[0].StatusMgr.AddBuff(eDebuffType.Chills, 1);
        trial.Player.DeckEffectManager!.SummonWisp(trial.Player, duration: 2, damage: 1);
        trial.TouchAfter(bounces: 3);
        trial.Fill(5);
        BattleSystem.NotifyObstacleDestroyed();
        return trial;
    }

    /// <summary>
    /// From each "&lt;" to the next "&gt;": "&lt;b&gt;3&lt;/b&gt; damage" becomes "3 damage".
    /// </summary>
    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tags { get; }
}
