using System;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;

namespace Yarv.SampleWorld;

/// <summary>Eyes and mouths that all monsters share.</summary>
static class MonsterFace
{
    /// <summary>The usual face and the one of a monster that was hit; only one of them shows.</summary>
    public static BodyPart[] Parts(SKPoint joint, SKPath area, Action<SKCanvas> face, Action<SKCanvas> hurt) =>
    [
        new("face", new Cutout().Draw(area, face), joint),
        new("face_hurt", new Cutout().Draw(area, hurt), joint) { IsAlternative = true },
    ];

    public static void Eye(SKCanvas canvas, float x, float y, float width, float height)
    {
        canvas.Dot(x, y, width, height, Ink);
        canvas.Dot(x - width * 0.3f, y - height * 0.4f, width * 0.38f, height * 0.3f, White);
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

    public static void Cheek(SKCanvas canvas, float x, float y, float width = 8) =>
        canvas.Dot(x, y, width, width * 0.6f, Coral.Base.Fade(0.45f));
}
