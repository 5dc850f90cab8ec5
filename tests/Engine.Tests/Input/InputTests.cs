/*
 * Checks what a game sees of keys, pad, pointer, wheel and motors. Scripted hands report changes
 * between updates; Session.Run then makes them visible in the input state, so every check follows
 * an update. Edges such as IsDown last for a single update, whereas held keys and sticks stay
 * until they change.
 */
namespace Engine.Tests;

public sealed class InputTests : IDisposable
{
    private readonly ScriptedInput hands = new();
    private readonly Session session;

    public InputTests() => session = TestSession.New(input: hands);

    private InputState Input => session.Input;

    public void Dispose() => session.Dispose();

    /// <summary>What happens before each update, and what the game sees of Space in it: d(own), h(eld), u(p).</summary>
    [Theory]
    [InlineData("+ . - .", "dh h u _")]
    [InlineData("+- . .", "dh u _")] // a tap between two updates is not lost
    [InlineData("+ -+ . .", "dh u dh h")] // nor is letting go for a moment
    [InlineData("+-+- . . .", "dh u dh u")] // nor is the second of two quick taps
    [InlineData("++ . - -", "dh h u _")] // a repeated report is no new press
    public void AnEdgeLivesForOneUpdate(string actions, string expected)
    {
        List<string> seen = [];
        // An update takes in one change of a key, and further ones wait their turn: "+-+-" before
        // the first update is seen as down, up, down, up over four.
        foreach (var gap in actions.Split(' '))
        {
            // A '.' does nothing; it stands for an update without any report.
            foreach (var action in gap)
                if (action == '+') hands.Press(Key.Space);
                else if (action == '-') hands.Release(Key.Space);
            session.Run(1);
            var sight = (Input.IsDown(Key.Space) ? "d" : "") + (Input.IsHeld(Key.Space) ? "h" : "") + (Input.IsUp(Key.Space) ? "u" : "");
            seen.Add(sight == "" ? "_" : sight);
        }
        Assert.Equal(expected, string.Join(" ", seen));
    }

    [Fact]
    public void TheWheelCountsAllNotchesOnce()
    {
        hands.Controls.TurnWheel(1);
        hands.Controls.TurnWheel(0.5f);
        session.Run(1);
        // Notches add up until an update takes them, 1 + 0.5, and the next one starts from 0.
        Assert.Equal(1.5f, Input.Wheel);
        session.Run(1);
        Assert.Equal(0, Input.Wheel);
    }

    [Fact]
    public void SticksAndTriggersAreButtonsFromThePressPointOn()
    {
        hands.Controls.Pad = PadKind.Xbox;
        hands.Controls.LeftStick = new Vector2(-0.49f, 0.8f);
        hands.Controls.LeftTrigger = 0.4f;
        session.Run(1);
        Assert.True(Input.IsDown(PadButton.LeftStickUp));
        // The stick leans to 0.49, just short of a press, while 0.8 upwards is one.
        Assert.False(Input.IsHeld(PadButton.LeftStickLeft));
        Assert.False(Input.IsHeld(PadButton.LeftTrigger));
        hands.Controls.LeftTrigger = 0.8f;
        session.Run(1);
        Assert.True(Input.IsDown(PadButton.LeftTrigger));
        // Still leaning at 0.8, the stick is held, but no longer newly pressed.
        Assert.False(Input.IsDown(PadButton.LeftStickUp));

        // A pad that goes away lets go of its buttons and brings its stick and trigger back to
        // rest.
        hands.Controls.Pad = PadKind.None;
        session.Run(1);
        Assert.True(Input.IsUp(PadButton.LeftStickUp) && Input.IsUp(PadButton.LeftTrigger));
        Assert.Equal((Vector2.Zero, 0f), (Input.LeftStick, Input.LeftTrigger));
    }

    [Fact]
    public void TheDeviceThatWasTouchedLastIsKnown()
    {
        AssertLast(InputDevice.None);
        hands.Press(PadButton.South);
        AssertLast(InputDevice.Pad);
        hands.MovePointer(new(5, 5));
        AssertLast(InputDevice.Mouse);
        // Letting go of a pad button is no touch, so the mouse stays the last device.
        hands.Release(PadButton.South);
        AssertLast(InputDevice.Mouse);
        hands.Press(Key.A);
        AssertLast(InputDevice.Keyboard);

        void AssertLast(InputDevice device)
        {
            session.Run(1);
            Assert.Equal(device, Input.LastDevice);
        }
    }

    /// <summary>What was pressed just before still counts; what was held goes up, marked as nobody's will.</summary>
    [Fact]
    public void WhoTurnsToAnotherWindowHoldsNothingAnyMore()
    {
        hands.Press(PadButton.South);
        hands.Lean(new(1, 0));
        hands.Press();
        session.Run(1);
        hands.Press(Key.Space);
        // Space is pressed and cancelled before the same update. The press is seen in the first
        // update, and the release of everything held, with IsCancelled, in the second.
        hands.Controls.Cancel();

        session.Run(1);
        Assert.True(Input.IsDown(Key.Space) && Input.PointerHeld && !Input.IsCancelled);
        session.Run(1);
        Assert.True(Input.IsUp(Key.Space) && Input.PointerUp && Input.IsUp(PadButton.South) && Input.IsUp(PadButton.LeftStickRight) && Input.IsCancelled);
        Assert.Equal(Vector2.Zero, Input.LeftStick);
        session.Run(1);
        Assert.False(Input.IsUp(Key.Space) || Input.IsCancelled);
    }

    /// <summary>However fast the game runs. While it stands, the motors rest, and then go on.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void ANewRumbleReplacesTheRunningOneAndLastsAsLongAsItIsTold(float speed)
    {
        hands.Controls.Pad = PadKind.Xbox;
        var owner = session.Scenes.Add(new SceneObject { Components = [new Owner()] }).Get<Owner>()!;
        session.Time.Claim(1, speed, owner);
        Input.Rumble(0.5f, 0.2f, 0.1f);
        session.Run(3);
        Input.Rumble(0, 1, 0.1f);
        // A tenth of a second is 6 updates at either speed. The first rumble would be over by now,
        // and the second has had 4.
        session.Run(4);
        Assert.Equal((0, 1), hands.Motors);
        using (session.Time.Claim(0, 0, owner))
        {
            // These 60 updates do not count towards the rumble, which has 2 left afterwards.
            session.Run(60);
            Assert.Equal((0, 0), hands.Motors);
        }
        session.Run(1);
        Assert.Equal((0, 1), hands.Motors);
        // The sixth update of the second rumble is its last.
        session.Run(1);
        Assert.Equal((0, 0), hands.Motors);
    }

    [Fact]
    public void TheMotorsRestWhenTheGameEnds()
    {
        Input.Rumble(1, 1, 10);
        // Dispose of the test class runs afterwards as well, so the session must bear being
        // disposed twice.
        session.Dispose();
        Assert.Equal((0, 0), hands.Motors);
    }
}
