/*
 * Holds a colour as four floats and makes it from hex text, from hue, saturation and value, or
 * from a Vector4 or Color32. Nothing here clamps the channels, so products and blends may leave
 * the range until the cast to Color32 clamps them.
 */
using System;
using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>A colour with straight alpha; channels from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static Color White => new(1, 1, 1);

    public static Color Black => new(0, 0, 0);

    public static Color Clear => default;

    public Vector4 Vector => new(R, G, B, A);

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public static Color Lerp(Color a, Color b, float share) => From(Vector4.Lerp(a.Vector, b.Vector, share));

    public static Color From(Vector4 v) => new(v.X, v.Y, v.Z, v.W);

    /// <summary>From "2B2545" or "2B2545FF", with or without a leading #.</summary>
    public static Color Hex(string hex)
    {
        var digits = hex.AsSpan().TrimStart('#');
        var value = uint.Parse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        // Six digits carry no alpha, so they move up one byte and get an opaque one: 2B2545
        // becomes 2B2545FF.
        if (digits.Length <= 6)
            value = value << 8 | 0xFF;
        return new Color32((byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value);
    }

    /// <summary>From hue, saturation and value, each from 0 to 1; the hue goes round.</summary>
    public static Color FromHsv(float hue, float saturation, float value)
    {
        return new Color(Channel(5), Channel(3), Channel(1));

        float Channel(int offset)
        {
            // The offsets 5, 3 and 1 set the channels a third of the circle apart. A channel is
            // lowest in sectors 1 to 3 and full from 4 to 6: hue 0 puts red at 5 and green and
            // blue at 3 and 1, which gives red.
            var sector = (offset + (hue - MathF.Floor(hue)) * 6) % 6;
            return value - value * saturation * Math.Clamp(Math.Min(sector, 4 - sector), 0, 1);
        }
    }

    public Color Faded(float alpha) => this with { A = alpha };

    public static implicit operator Color(Color32 c) => new(c.R / 255f, c.G / 255f, c.B / 255f, c.A / 255f);
}
