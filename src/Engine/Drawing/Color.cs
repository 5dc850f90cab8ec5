/*
 * Holds a colour as four floats that nothing here clamps, so tints and blends may leave 0 to 1
 * until packing. Pack alone rounds and limits them to bytes. It does not multiply by the cover;
 * DrawList does that before it calls Pack.
 */
using System.Globalization;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>Red, green, blue and cover, each from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    /// <summary>
    /// White without cover, so a blend from here to White stays white: halfway is 1, 1, 1, 0.5.
    /// </summary>
    public static readonly Color Clear = new(1, 1, 1, 0);

    /// <summary>Reads <c>#RRGGBB</c> or <c>#RRGGBBAA</c>.</summary>
    public static Color Hex(string text)
    {
        var digits = text.TrimStart('#');
        if (digits.Length == 6) digits += "ff";
        var number = uint.Parse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return new Color((number >> 24) / 255f, (number >> 16 & 255) / 255f, (number >> 8 & 255) / 255f, (number & 255) / 255f);
    }

    public static Color Between(Color from, Color to, float share) => new(
        float.Lerp(from.R, to.R, share), float.Lerp(from.G, to.G, share), float.Lerp(from.B, to.B, share), float.Lerp(from.A, to.A, share));

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>Hue, saturation and value, each from 0 to 1.</summary>
    public (float Hue, float Saturation, float Value) ToHsv()
    {
        var high = Math.Max(R, Math.Max(G, B));
        var span = high - Math.Min(R, Math.Min(G, B));
        // Greys leave here, as they would divide by a span of zero below.
        if (span <= 0) return (0, 0, high);
        var hue = high == R ? (G - B) / span : high == G ? 2 + (B - R) / span : 4 + (R - G) / span;
        // Adding 1 before the remainder wraps a negative hue: 1, 0, 0.5 gives -0.5 / 6, which
        // becomes about 0.917.
        return ((hue / 6 + 1) % 1, span / high, high);
    }

    public static Color FromHsv(float hue, float saturation, float value, float alpha = 1)
    {
        return new Color(Part(5), Part(3), Part(1), alpha);

        float Part(float n)
        {
            // For hue 0 red gets k = 5 and keeps the full value, while green (3) and blue (1) lose
            // value * saturation.
            var k = (n + hue * 6) % 6;
            return value - value * saturation * Math.Clamp(Math.Min(k, 4 - k), 0, 1);
        }
    }

    /// <summary>Four bytes in the order red, green, blue, cover, as the graphics card wants them.</summary>
    public uint Packed => Pack(AsVector);

    /// <summary>
    /// Relies on the record having exactly these four floats in this order.
    /// </summary>
    internal Vector4 AsVector => Unsafe.BitCast<Color, Vector4>(this);

    internal static uint Pack(Vector4 parts)
    {
        // Negatives must become 0 here, since read as unsigned below they would end as 255. Too
        // large ones are capped by the narrowing: 1.2 gives 306, then 255.
        var whole = Vector128.Max(Vector128.ConvertToInt32Native(parts.AsVector128() * 255 + Vector128.Create(0.5f)), Vector128<int>.Zero);
        var halves = Vector128.NarrowWithSaturation(whole, whole).AsUInt16();
        return Vector128.NarrowWithSaturation(halves, halves).AsUInt32().ToScalar();
    }
}
