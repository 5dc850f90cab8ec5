/*
 * Lays one of two curses on a free ward and gloats at the end of the player's turn if it is still
 * there. SelectPatternIndex draws the kind while planning, so that GetDescInfo announces the same
 * curse that Curse lays later. The ward is remembered in cursed, which Strike checks and TakeBack
 * cleans when the foe dies.
 */
namespace Game;

/// <summary>Talks to one ward, which then turns on the player who leaves it lying.</summary>
public sealed class DeceptiveWhisperAbility : CursingAbility
{
    private const float GloatTime = 2, StrikeTime = 1;

    private static readonly ScrollDebuff[] curses = [ScrollDebuff.Prank, ScrollDebuff.Sulkiness];

    private readonly VariedChoice choice = new();
    private ScrollDebuff curse;
    private SpawnableItem? cursed;

    private bool IsPrank => curse == ScrollDebuff.Prank;
    /// <summary>
    /// Looks for either kind, since the field curse may already hold the next draw while the ward
    /// still carries the last one.
    /// </summary>
    private bool IsCurseWaiting => cursed.Exists && Array.Exists(curses, cursed.debuffTurn.ContainsKey);

    public override int SelectPatternIndex()
    {
        curse = curses[choice.Draw(0, curses.Length)];
        return base.SelectPatternIndex();
    }

    public override DescInfo GetDescInfo(int step) => IsPrank
        ? Describe(eAbilityType.Prank, "Prank", PrankDeckDebuff.Suppression, PrankDeckDebuff.Break)
        : Describe(eAbilityType.Sulkiness, "Sulkiness", SulkinessDeckDebuff.Damage);

    protected override void Prepare()
    {
        _battleSystem.OnMyTurnEnded += Strike; // before the curse itself, which goes when it has struck
        _selfEnemy.OnDeadHandler += TakeBack;
    }

    protected override void Curse()
    {
        if (PickFreeWards(1) is not [var ward]) return;
        cursed = ward;
        ShowSkill(IsPrank ? 1 : 2, WorkTime);
        AudioController.PlaySound(new(IsPrank ? "voice-2" : "voice-3"));
        Lay(curse, 0, LightStroke.Ink, ward);
    }

    private void Strike()
    {
        if (IsCurseWaiting) _selfEnemy.Act(Gloat());

        Steps Gloat()
        {
            // The action is opened on the player, though the foe plays the step. It ends after
            // StrikeTime, 1 second, while the pose is set for 2.
            using var action = Player.BeginAction();
            ShowSkill(1, GloatTime);
            AudioController.PlaySound(new("curse"));
            CameraMoxa.Shake();
            yield return Wait.Seconds(StrikeTime);
        }
    }

    private void TakeBack()
    {
        foreach (var kind in curses) cursed.Alive()?.OffDebuff(kind);
    }
}
