/*
 * Yields the face icons and standing figures of people, and the face icons of monsters. All only
 * names and frames the pictures; the figures are built inside the draw actions, each time one is
 * painted. Face icons share a square of 96 units around the origin and the thinner lines of
 * FaceStyle, and their figures are scaled to suit it. Standing figures are drawn at full size with
 * their feet at y = 0.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>People as whole pictures: face icons for every mood, and standing figures.</summary>
static class PeoplePictures
{
    const float FaceRadius = 48;
    static readonly CutoutStyle FaceStyle = new() { Line = 2.6f, InnerLine = 1.6f };

    public static IEnumerable<Picture> All()
    {
        foreach (var look in Cast.All)
        {
            // Normal gets no suffix, so the plain name face/{Name} is the calm face.
            foreach (var mood in Enum.GetValues<Mood>())
                yield return Face(look, mood, mood == Mood.Normal ? "" : "_" + FaceDrawing.NameOf(mood));
            yield return RoundFace(look);
            yield return Standing($"person/{look.Name}", look, Pose.Front, Mood.Normal);
        }

        // The phone's gallery shows these from near.
        foreach (var look in Cast.All.Append(Cast.Cutter).Append(Cast.Reporter))
            yield return Standing($"person/{look.Name}_wave", look, Pose.Wave, Mood.Joy) with { Scale = 4 };
        // The weapon is passed on to Standing, which then widens the frame.
        foreach (var (look, weapon) in new[] { (Cast.Hinata, "sword"), (Cast.Sota, "spear"), (Cast.Tsumugi, "rod"), (Cast.Riku, "glove") })
            yield return Standing($"person/{look.Name}_fight", look, Pose.Slash, Mood.Angry, weapon);
        foreach (int id in MonsterBook.Ids)
            yield return MonsterFace(id);
    }

    static Picture Face(Look look, Mood mood, string suffix) => new(
        $"face/{look.Name}{suffix}", new(-FaceRadius, -FaceRadius, FaceRadius, FaceRadius), canvas => DrawFace(canvas, look, mood));

    // Hair and hat fit in; the neck is cut off by the lower edge.
    static void DrawFace(SKCanvas canvas, Look look, Mood mood)
    {
        // Kept free above the head and, at the least, on both sides.
        const float margin = 4;
        var figure = HumanDrawing.Build(look, Pose.Front, mood);
        var head = figure.Only("face", "hair", "hair_back", "hair_tail", "hat").Bounds;
        // A head 200 wide is scaled by 88 / 200 = 0.44 to fit between the margins; one 120 wide
        // would allow 0.73 but stops at 0.57, so narrow heads aren't blown up.
        float scale = MathF.Min(0.57f, (FaceRadius - margin) * 2 / head.Width);
        // Centres the head sideways and puts its top at y = -44. The whole figure is drawn, and
        // whatever reaches below the square is lost.
        figure.Draw(canvas, -head.MidX * scale, margin - FaceRadius - head.Top * scale, scale, FaceStyle);
    }

    // For rings, larger than the ring is wide.
    static Picture RoundFace(Look look) => new(
        $"face/{look.Name}_round",
        new(-FaceRadius, -FaceRadius, FaceRadius, FaceRadius),
        canvas => canvas.Within(Disc(0, 0, 46), c => HumanDrawing.Build(look, Pose.Front).Draw(c, 0, 174, 0.7f, FaceStyle)));

    /// <summary>
    /// A weapon needs room on the right, where side views face: 210 instead of 110.
    /// </summary>
    static Picture Standing(string name, Look look, Pose pose, Mood mood, string? weapon = null) => new(
        name, new(weapon is null ? -110 : -120, look == Cast.Reporter ? -404 : -370, weapon is null ? 110 : 210, 12),       // a helmet with horns
            canvas => HumanDrawing.Build(look, pose, mood, weapon).Draw(canvas, 0, 0));

    static Picture MonsterFace(int id)
    {
        var monster = MonsterBook.Get(id);
        return new($"face/{monster.Name}", new(-FaceRadius, -FaceRadius, FaceRadius, FaceRadius), canvas =>
        {
            var figure = monster.Whole;
            var bounds = figure.Bounds;
            // Fits the longer side into 84 units, which leaves 6 at each edge; a monster 200 high
            // and 150 wide is scaled by 0.42.
            float scale = (FaceRadius * 2 - 12) / MathF.Max(bounds.Width, bounds.Height);
            figure.Draw(canvas, -bounds.MidX * scale, -bounds.MidY * scale, scale, FaceStyle);
        });
    }
}
