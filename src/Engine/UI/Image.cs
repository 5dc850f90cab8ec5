namespace Engine;

/// <summary>From where an <see cref="Image"/> fills up.</summary>
public enum FillFrom { Left, Right, Bottom, Top, Clock, CounterClock }

/// <summary>Draws a picture in a rectangle. One with fixed borders (a panel, a button) keeps them whatever its size.</summary>
public sealed class Image : Renderer
{
    public Image() { }
    public Image(string picture) => Picture = Running.Assets.Picture(picture);
    public Image(Picture? picture) => Picture = picture;

    /// <summary>Without a picture the whole rectangle has the image's colour.</summary>
    public Picture? Picture { get; set; }

    /// <summary>The share that is shown, 0 to 1.</summary>
    public float Fill { get; set; } = 1;

    /// <summary>May change at any time. The clock starts at twelve.</summary>
    public FillFrom FillFrom { get; set; }

    /// <summary>Repeats the picture at its own size in place of stretching it.</summary>
    public bool IsTiled { get; set; }

    /// <summary>Fits the picture into the rectangle without changing its shape.</summary>
    public bool KeepsShape { get; set; }

    public bool FlipX { get; set; }

    /// <summary>Gives the rectangle the size of the picture.</summary>
    public void TakeNativeSize() => throw new NotImplementedException();

    public override Bounds Bounds => throw new NotImplementedException();
    internal override void Draw(DrawList list) => throw new NotImplementedException();
}
