/*
 * Presses things by moving the pointer and clicking, but shoots by calling the shooter's aim
 * handler directly, without pointer input.
 */
namespace Playtest;

/// <summary>A mouse, and now and then a key that leads back.</summary>
internal sealed class MouseHands(PlayedGame game, Random chance) : Hands(game, chance)
{
    public override void Shoot(Player shooter)
    {
        var aim = shooter.GlobalClickHandler!;
        aim.StartAiming();
        // Angles run from 195 to 344, as the upper bound is excluded; the second call draws a new
        // one.
        aim.AimingKeyBoard(Chance.Next(195, 345), 0);
        aim.AimingKeyBoard(Chance.Next(195, 345), 0.5f + Chance.NextSingle() / 2);
        aim.ReleaseAiming();
        Game.RunFrames(1);
    }

    public override bool Press(Component target)
    {
        Game.Input.MovePointer(target.Object.Rect!.PixelBounds.Center);
        Game.RunFrames(1);
        Game.Input.Press();
        Game.RunFrames(1);
        Game.Input.Release();
        Game.RunFrames(Chance.Next(1, 60));
        // Takes effect with the next frame that runs, so the pointer does not stay on the target.
        Game.Input.MovePointer(Screen.ToPixels(Reach.FreePlace));
        return true;
    }

    public override void Meddle()
    {
        var aside = Reach.All().FindAll(Reach.IsAside);
        if (aside.Count > 0) Press(aside[Chance.Next(aside.Count)]);
        else TurnBack();
    }

    public override void TurnBack() => Game.Tap(Chance.Next(2) == 0 ? Key.Escape : Key.Backspace);
}
