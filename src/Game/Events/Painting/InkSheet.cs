namespace Game;

/// <summary>A sign on paper, and the ink that comes over it. Places and lengths are those of the sign's drawing, from its lower left corner.</summary>
public sealed class InkSheet
{
    /// <summary>How far beside the sign it still draws a brush in.</summary>
    private const int Pull = 15;

    /// <summary>The share of the sign that has to be filled, and that of the empty paper which spoils the ward.</summary>
    private const float Enough = 0.7f, TooMuch = 0.3f;

    private const float SecondsToDry = 1.4f;

    /// <summary>Not all hairs of a brush are as long and carry as much ink.</summary>
    private const int Hairs = 64, HairWidth = 2, Tones = 8;

    private static readonly uint[] colours = Mix(dry: Color.Hex("#d4432f"), wet: Color.Hex("#9c2431"));

    private readonly float scale;
    private readonly int signSize;
    private readonly bool[] isSign;
    private readonly byte[] cover, wetness, tones, hairs = new byte[Hairs];
    private readonly List<(Vector2 Place, float Way)> drips = [];
    private int filled, spilled;
    private float drying;

    /// <param name="sign">The name of its drawing.</param>
    public InkSheet(string sign)
    {
        var drawing = Assets.ReadPixels(sign);
        Ink = new Texture(drawing.Width, drawing.Height);
        Size = Assets.Picture(sign).Size;
        scale = drawing.Width / Size.X;
        isSign = [.. drawing.Pixels.Select(static pixel => pixel >> 24 > 25)];
        signSize = isSign.Count(static isPart => isPart);
        (cover, wetness, tones) = (new byte[isSign.Length], new byte[isSign.Length], new byte[isSign.Length]);
        for (var i = 0; i < Hairs; i++) hairs[i] = (byte)Rng.Looks.Range(0, Tones);
    }

    public Texture Ink { get; }
    public Vector2 Size { get; }

    /// <summary>Shares of the sign, and of the paper around it.</summary>
    public float Filled => (float)filled / Math.Max(signSize, 1);
    public float Spilled => (float)spilled / Math.Max(isSign.Length - signSize, 1);

    public bool IsRight => Holds(Filled, Spilled);

    /// <summary>A ward that is painted like this works.</summary>
    public static bool Holds(float filled, float spilled) => filled >= Enough && spilled < TooMuch;

    public bool IsOnSign(Vector2 place)
    {
        var (x, y) = ((int)MathF.Floor(place.X * scale), (int)MathF.Floor(place.Y * scale));
        return x >= 0 && y >= 0 && x < Ink.Width && y < Ink.Height && isSign[x + y * Ink.Width];
    }

    /// <summary>Where a brush comes down that is held over this place: there if it is on the sign, else on the nearest part of it that is near enough.</summary>
    public Vector2 Guide(Vector2 place)
    {
        if (IsOnSign(place)) return place;
        var (nearest, found) = (Pull * Pull + 1, place);
        for (var x = -Pull; x <= Pull; x++)
        for (var y = -Pull; y <= Pull; y++)
        {
            if (x * x + y * y >= nearest || !IsOnSign(place + new Vector2(x, y))) continue;
            (nearest, found) = (x * x + y * y, place + new Vector2(x, y));
        }
        return found;
    }

    /// <summary>Draws a straight piece of a stroke with round ends.</summary>
    /// <param name="ink">How well it covers. What lets half of the paper through does not count.</param>
    public void Draw(Vector2 from, Vector2 to, float radius, byte ink = 255)
    {
        (from, to, radius) = (from * scale, to * scale, radius * scale);
        var length = Vector2.Distance(from, to);
        var ahead = length > 0 ? (to - from) / length : Vector2.UnitX;
        var (low, high) = (Vector2.Min(from, to) - new Vector2(radius), Vector2.Max(from, to) + new Vector2(radius));
        var (left, right) = (Math.Max((int)low.X, 0), Math.Min((int)high.X, Ink.Width - 1));
        var (bottom, top) = (Math.Max((int)low.Y, 0), Math.Min((int)high.Y, Ink.Height - 1));
        if (left > right || bottom > top) return;
        for (var y = bottom; y <= top; y++)
        for (var x = left; x <= right; x++)
        {
            var way = new Vector2(x + 0.5f, y + 0.5f) - from;
            var (along, aside) = (Vector2.Dot(way, ahead), ahead.X * way.Y - ahead.Y * way.X);
            if (Math.Abs(aside) >= radius) continue;
            var hair = hairs[(int)(aside + radius) / HairWidth % Hairs];
            var beyond = (along - Math.Clamp(along, 0, length)) * (1 + 0.02f * hair);
            var inside = radius - MathF.Sqrt(aside * aside + beyond * beyond);
            if (inside > 0) Soak(x + y * Ink.Width, (byte)(ink * Math.Min(inside, 1)), hair);
        }
        Ink.Changed(bottom, top - bottom + 1);
    }

    /// <summary>Too much ink has come to this place and runs down.</summary>
    public void Drip(Vector2 place) => drips.Add((place, Rng.Looks.Range(10f, 28f)));

    /// <summary>Lets drips run and ink dry for a frame.</summary>
    public void Settle()
    {
        for (var i = drips.Count - 1; i >= 0; i--)
        {
            var (place, left) = drips[i];
            var way = (4 + 2 * left) * Time.Delta;
            var next = place - new Vector2(0, way);
            Draw(place, next, 1.4f + left / 20, ink: 127);
            if (left > way) drips[i] = (next, left - way);
            else drips.RemoveAt(i);
        }
        drying += 255 * Time.Delta / SecondsToDry;
        var dried = (int)drying;
        drying -= dried;
        for (var row = 0; row < Ink.Height && dried > 0; row++)
            if (wetness.AsSpan(row * Ink.Width, Ink.Width).ContainsAnyExcept((byte)0)) Dry(row, dried);
    }

    private void Dry(int row, int by)
    {
        for (var i = row * Ink.Width; i < (row + 1) * Ink.Width; i++)
        {
            if (wetness[i] == 0) continue;
            wetness[i] = (byte)Math.Max(wetness[i] - by, 0);
            Colour(i);
        }
        Ink.Changed(row, 1);
    }

    private void Soak(int pixel, byte ink, byte tone)
    {
        if (cover[pixel] < 128 && ink >= 128) _ = isSign[pixel] ? filled++ : spilled++;
        cover[pixel] = Math.Max(cover[pixel], ink);
        (wetness[pixel], tones[pixel]) = (255, tone);
        Colour(pixel);
    }

    private void Colour(int pixel)
    {
        var (colour, ink) = (colours[tones[pixel] << 8 | wetness[pixel]], (uint)cover[pixel]);
        if (ink < 255) colour = ((colour & 0xff00ff) * ink >> 8 & 0xff00ff) | ((colour >> 8 & 0xff00ff) * ink & 0xff00ff00);
        Ink.Pixels[pixel] = colour;
    }

    private static uint[] Mix(Color dry, Color wet)
    {
        var colours = new uint[Tones << 8];
        for (var i = 0; i < colours.Length; i++)
        {
            var light = 1 - 0.12f * (i >> 8) / Tones;
            colours[i] = (Color.Between(dry, wet, (i & 255) / 255f) * new Color(light, light, light)).Packed;
        }
        return colours;
    }
}
