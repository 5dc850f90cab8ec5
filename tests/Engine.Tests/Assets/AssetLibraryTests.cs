/*
 * Tests how pictures and atlases get from the small content folder of TestArt into a session.
 * Sizes come from the index at once, while pixels are read later and arrive as the session runs,
 * so tests that need them use WaitFor or Complete first. Handles from Load report the progress and
 * release what they hold. Damaged or missing art must end as a single named fault in the session,
 * never as an exception out of Picture.
 */
namespace Engine.Tests;

public sealed class AssetLibraryTests : IDisposable
{
    private readonly TestArt art = new();

    public void Dispose() => art.Dispose();

    [Fact]
    public void WithoutAWindowSizesAreKnownAndPixelsNeverRead()
    {
        // With the atlas file gone, an attempt to read pixels would show up among the faults.
        File.Delete(art.AtlasFile);
        using var session = art.Play();
        var picture = session.Assets.Picture("hero/body");
        var handle = session.Assets.Load<Picture>("hero/body");
        session.Assets.Preload(["heroes"]);
        session.Run(10);
        Assert.Equal((new Vector2(20, 10), null, 1f), (picture.Size, picture.Texture, session.Assets.PreloadProgress));
        Assert.Equal((AssetStatus.Succeeded, picture), (handle.Status, handle.Result));
        Assert.Empty(session.Faults());
    }

    [Fact]
    public void APageIsReadWhenSomethingOnItIsFirstDrawnAndHandlesEndOnTheMainThread()
    {
        var window = new TestWindow();
        using var session = art.Play(window);
        var picture = session.Assets.Picture("hero/arm");
        var handle = session.Assets.Load<Atlas>("heroes");
        Assert.Equal((null, AssetStatus.None), (picture.Texture, handle.Status));

        var thread = 0;
        // Writes down the thread on which the code after the await continues; the test compares it
        // with its own.
        async void Follow()
        {
            await handle;
            thread = Environment.CurrentManagedThreadId;
        }
        Follow();
        session.WaitFor(() => handle.Status == AssetStatus.Succeeded);
        Assert.Equal(Environment.CurrentManagedThreadId, thread);

        var texture = picture.Texture!;
        // The sheet is 32 pixels wide and the arm starts at x = 10, so x = 12 lies in it and x = 9
        // in the gap beside the body. Green 128 multiplied by its alpha of 128 / 255 gives 64, the
        // 40 in 0x80004000.
        Assert.Equal((0x80004000, 0u), (texture.Pixels[3 * 32 + 12], texture.Pixels[3 * 32 + 9]));
        // The arm is 8 by 8 on a sheet of 32 by 16. Its lower edge lies at 8 / 16 and its upper
        // edge at 0, as rows count from the top of the sheet.
        Assert.Equal(new Bounds(new(10 / 32f, 0.5f), new(18 / 32f, 0)), picture.Cut);

        handle.Release();
        Assert.False(handle.IsValid);
        Assert.Same(texture, Assert.Single(window.Forgotten));
        Assert.Null(picture.Texture); // the pixels have gone, and come again for whoever draws on
        // A handle can be given back once.
        Assert.Throws<InvalidOperationException>(handle.Release);

        var tooLate = session.Assets.Load<Atlas>("heroes");
        // Released before the reading is done: the handle still reaches Succeeded, but has no
        // result and leaves no texture behind.
        tooLate.Release();
        session.WaitFor(() => tooLate.Status == AssetStatus.Succeeded);
        Assert.Equal((null, false), (tooLate.Result, session.Assets.IsReading));
        Assert.Null(picture.Texture);
    }

    [Fact]
    public void WhatWasReadBehindTheCurtainReachesWhoeverWaitsForIt()
    {
        using var session = art.Play(new TestWindow());
        var handle = session.Assets.Load<Atlas>("heroes");
        // Complete finishes the reading without a frame having run; the handle learns of it in the
        // one frame that follows.
        session.Screen.Complete();
        session.Run(1);
        Assert.Equal(AssetStatus.Succeeded, handle.Status);
    }

    /// <summary>From its own edges, not from those of its parts.</summary>
    [Fact]
    public void APanelBurnsAsOneSheet()
    {
        using var session = art.Play(new TestWindow());
        var panel = new Image("hero/body");
        session.Scenes.Add(new SceneObject { Rect = new() { Size = new(40, 20) }, Components = [new Canvas(CanvasKind.Overlay), panel] });
        session.Screen.Complete();
        // The body has ends in the index and is stretched here from 20 by 10 to 40 by 20, so it is
        // drawn in several quads. Dissolving must still give one look for the whole.
        var parts = session.Screen.Compose().Vertices.Length / 4;
        panel.Look = new() { Dissolve = 0.5f };
        var list = session.Screen.Compose();
        Assert.Equal((true, 1), (parts > 1, list.Looks.Length));
    }

    [Fact]
    public void ADamagedPictureIsNamedAndTheOthersAreThere()
    {
        var bytes = File.ReadAllBytes(art.AtlasFile);
        // The atlas holds two PNGs of equal length. Losing a quarter of the file cuts the second,
        // the arm, in half and leaves the body whole.
        File.WriteAllBytes(art.AtlasFile, bytes[..^(bytes.Length / 4)]);
        using var session = art.Play(new TestWindow());
        session.WaitFor(() => session.Assets.Picture("hero/body").Texture is not null);
        Assert.Contains("\"hero/arm\"", Assert.Single(session.Faults()));
    }

    [Fact]
    public void AMissingPictureIsNamedOnceAndAnsweredByAnEmptyOne()
    {
        using var session = art.Play(new TestWindow());
        Assert.Equal(Vector2.Zero, session.Assets.Picture("nobody").Size);
        // Unknown names are answered with the same empty picture each time, and several requests
        // leave one fault.
        Assert.Same(session.Assets.Picture("nobody"), session.Assets.Picture("nobody"));
        Assert.Contains("\"nobody\"", Assert.Single(session.Faults()));
        var handle = session.Assets.Load<Picture>("nobody");
        Assert.Equal((AssetStatus.Failed, true, true), (handle.Status, handle.Task.IsCompleted, handle.Error!.Message.Contains("nobody")));
    }

    [Fact]
    public void ThePixelsOfAPictureComeWithItsAir()
    {
        using var session = art.Play();
        var texture = session.Assets.ReadPixels("hero/body");
        Assert.Equal((20, 10), (texture.Width, texture.Height));
        // The drawn 8 by 8 square sits in a picture of 20 by 10 whose pivot is at column 10. Its
        // area from -4 to 4 fills columns 6 to 13, and from 0 to 8 rows 0 to 7, counted from the
        // bottom.
        Assert.Equal([0u, 0x80004000, 0x80004000, 0u], new[] { 5, 6, 13, 14 }.Select(x => texture.Pixels[7 * 20 + x]));
        Assert.Equal([0x80004000, 0u], new[] { 7, 8 }.Select(y => texture.Pixels[y * 20 + 6]));
    }

    [Fact]
    public void APictureLaidOnAnotherHasItsRectangle()
    {
        using var session = art.Play();
        var (sign, ward) = (session.Assets.Picture("hero/arm"), session.Assets.Picture("hero/body"));
        // The spot (2, 4, 10) gives a scale of 10 / 20. The middle is that of the whole picture
        // with its air, 5 above the pivot: the lower edge is 4 - 5 * 0.5 = 1.5 and the upper 1.5 +
        // 8 * 0.5 = 5.5.
        var laid = sign.On(ward);
        Assert.Equal((ward.Size, ward.Pivot), (laid.Size, laid.Pivot));
        // Half as large as drawn, with its middle on the spot.
        Assert.Equal(new Bounds(new(0, 1.5f), new(4, 5.5f)), laid.Area);
    }

    [Fact]
    public void ATableauLaysItsLayersWhereTheFileSays()
    {
        art.Write("meeting.json", """
            { "about": "Somebody waits.", "layers": [ { "drawing": "hero", "parts": ["body", "arm"] },
              { "drawing": "$guest", "at": [5, 8], "scale": 2, "turn": 30, "flip": true, "window": [0, 5, 10, 5] } ] }
            """);
        using var session = art.Play();
        // The name $guest in the file is filled in here with a picture.
        var tableau = session.Scenes.Add(Tableau.Of("meeting", ("$guest", "hero/arm")));
        Assert.Equal((new Vector2(20, 10), 3), (tableau.Rect!.Size, tableau.Children.Length));
        Assert.Equal(new Bounds(new(-10, -5), new(10, 5)), tableau.Children[1].Rect!.WorldBounds);

        // Because the layer has a window, the guest is one level deeper, inside the child that
        // stands for that window.
        var guest = tableau.Children[2].Children[0];
        Assert.Equal((new Vector2(40, 20), -30f, new Vector2(-1, 1)), (guest.Rect!.Size, guest.LocalRotation, guest.LocalScale));
        // The file measures from the upper left corner with y downwards, the tableau from its
        // middle: 5 - 10 = -5 and 5 - 8 = -3.
        Assert.Equal(new Vector2(-5, -3), guest.Position);
        Assert.Empty(session.Faults());
    }
}
