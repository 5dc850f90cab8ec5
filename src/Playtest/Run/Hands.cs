namespace Playtest;

/// <summary>What somebody plays with.</summary>
internal abstract class Hands(PlayedGame game, Random chance)
{
    protected PlayedGame Game => game;
    protected Random Chance => chance;

    public static Hands On(InputDevice device, PlayedGame game, Random chance) =>
        device == InputDevice.Mouse ? new MouseHands(game, chance) : new FocusHands(game, chance, device == InputDevice.Pad);

    /// <summary>What these hands found wrong with the game.</summary>
    public virtual IReadOnlyList<string> Faults => [];

    /// <summary>Aims somewhere into the fog and lets go.</summary>
    public abstract void Shoot(Player shooter);

    /// <summary>Presses something that can be seen; false when there was no way to it.</summary>
    public abstract bool Press(Component target);

    /// <summary>Presses one of the keys that lead back or into the pause menu.</summary>
    public abstract void TurnBack();

    /// <summary>Presses what it should not need now: a list, a question, a key that means something only elsewhere.</summary>
    public abstract void Meddle();
}
