using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;

namespace Yarv.SampleWorld;

/// <summary>Eyes and mouths that all monsters share, and the sign that goes before a blow.</summary>
static class MonsterFace
{
    /// <summary>The usual face and the one of a monster that was hit; only one of them shows.</summary>
    public static BodyPart[] Parts(SKPoint joint, SKPath area, Action<SKCanvas> face, Action<SKCanvas> hurt) =>
    [
        new("face", new Cutout().Draw(area, face), joint),
        new("face_hurt", new Cutout().Draw(area, hurt), joint) { IsAlternative = true },
    ];

    /// <summary>A face on the part that carries it, and those that take its place, each called by its moment.</summary>
    public static IEnumerable<BodyPart> On(
        string carrier, SKPoint joint, SKPath area, Action<SKCanvas> face, params (string Moment, Action<SKCanvas> Draw)[] others) =>
    [
        new("face", new Cutout().Draw(area, face), joint) { On = carrier },
        .. others.Select(other =>
            new BodyPart($"face_{other.Moment}", new Cutout().Draw(area, other.Draw), joint) { On = carrier, IsAlternative = true, InPlaceOf = "face" }),
    ];

    /// <summary>Three ticks where the blow will come from. All monsters warn by them.</summary>
    /// <param name="turn">0 points up.</param>
    public static BodyPart Ticks(float x, float y, float turn, float scale = 1.1f)
    {
        var ticks = new SKPath();
        foreach (var angle in new[] { -42f, 0, 42 })
        {
            float tip = angle == 0 ? -50 : -43;
            ticks = ticks.With(Shapes.Polygon(-4.6f, -16, 4.6f, -16, 7.4f, tip, -7.4f, tip).Turned(angle));
        }

        var placed = ticks.At(x, y, scale, turn);
        return new("ticks_tell", new Cutout().Draw(placed.Inked(16), canvas => canvas.Outlined(placed, Coral, 4.5f, White)), new(x, y))
        {
            IsAlternative = true, On = BodyPart.Floor,
        };
    }

    public static void Eye(SKCanvas canvas, float x, float y, float width = 6.4f, float height = 10)
    {
        canvas.Dot(x, y, width, height, Ink);
        canvas.Dot(x - width * 0.3f, y - height * 0.4f, width * 0.38f, height * 0.3f, White);
    }

    /// <summary>Round eyes that stand out, looking ahead.</summary>
    public static void RoundEye(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Dot(x, y, size, size * 1.06f, White);
        canvas.Dot(x + size * 0.26f, y + size * 0.09f, size * 0.58f, size * 0.75f, Ink);
        canvas.Dot(x + size * 0.07f, y - size * 0.2f, size * 0.2f, size * 0.24f, White);
    }

    /// <summary>Angry brows over two eyes.</summary>
    public static void Brows(SKCanvas canvas, float left, float right, float y, float size = 9)
    {
        canvas.Line(left - size, y - 5, left + size * 0.8f, y + 3, Ink, 5.4f);
        canvas.Line(right + size, y - 5, right - size * 0.8f, y + 3, Ink, 5.4f);
    }

    /// <summary>Two eyes pressed shut and, without a beak, a round mouth.</summary>
    public static void Hurt(SKCanvas canvas, float left, float right, float y, float size, float? mouthY = null)
    {
        canvas.Line($"M{left - size},{y - size} L{left + size * 0.7f},{y} L{left - size},{y + size}", Ink, 5);
        canvas.Line($"M{right + size},{y - size} L{right - size * 0.7f},{y} L{right + size},{y + size}", Ink, 5);
        if (mouthY is not { } mouth)
            return;

        float middle = (left + right) / 2;
        canvas.Dot(middle, mouth, size * 0.8f, size * 0.7f, Ink);
        canvas.Dot(middle, mouth + size * 0.3f, size * 0.5f, size * 0.35f, Coral);
    }

    /// <summary>A mouth wide open.</summary>
    public static void Mouth(SKCanvas canvas, string svg)
    {
        using var mouth = Shapes.Svg(svg);
        canvas.Fill(mouth, Rgb(0xA8323F));
        canvas.Line(mouth, Ink, 3.8f);
    }

    public static void Cheek(SKCanvas canvas, float x, float y, float width = 7) =>
        canvas.Dot(x, y, width, width * 0.6f, Coral.Base.Fade(0.45f));
}
