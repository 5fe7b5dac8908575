/*
 * Cuts one drawn person into the named parts of a puppet. Build draws the whole figure once and
 * makes a part from each distinct tag of its pieces. Directly after the face part come the loose
 * features from Features, which draws each eye, brow and mouth variant into a cutout of its own
 * over that feature's area. Variants of a feature share one area and differ in name and in the
 * IsAlternative mark.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>A person cut into parts: hair, clothes and skin of each limb, and every feature of the face.</summary>
public static class HumanPuppet
{
    /// <param name="hasFeatures">Else eyes, brows and mouth are left out.</param>
    public static Puppet Build(Look look, bool isSide, bool hasFeatures = true)
    {
        var body = HumanDrawing.Build(look, isSide ? Pose.Side : Pose.Front, null, headScale: 1);
        var parts = new List<BodyPart>();
        foreach (string tag in body.Pieces.Select(p => p.Tag).Distinct())
        {
            parts.Add(new(tag, body.Only(tag)));
            // A body without a piece tagged "face" gets no features, whatever hasFeatures says.
            if (tag == "face" && hasFeatures)
                parts.AddRange(Features(look, isSide));
        }
        return new($"{look.Name}_{(isSide ? "side" : "front")}", parts);
    }

    static IEnumerable<BodyPart> Features(Look look, bool isSide)
    {
        foreach (string eye in FaceDrawing.Eyes)
            foreach (var (name, side) in new[] { ("eye_left", -1), ("eye_right", 1) })
                yield return Feature($"{name}_{eye}", FaceDrawing.EyeArea(isSide, side), eye,
                    canvas => FaceDrawing.DrawEye(canvas, look, isSide, side, eye));
        // Both brows go into one part, while each eye has its own: a brow called "normal" gives
        // just brows_normal.
        foreach (string brow in FaceDrawing.Brows)
            yield return Feature($"brows_{brow}", FaceDrawing.BrowArea(isSide), brow, canvas =>
            {
                FaceDrawing.DrawBrow(canvas, look, isSide, -1, brow);
                FaceDrawing.DrawBrow(canvas, look, isSide, 1, brow);
            });
        foreach (string mouth in FaceDrawing.Mouths)
            yield return Feature($"mouth_{mouth}", FaceDrawing.MouthArea(isSide), mouth,
                canvas => FaceDrawing.DrawMouth(canvas, look, isSide, mouth));
    }

    /// <summary>
    /// The variant called "normal" is the one left unmarked; the others are alternatives to it.
    /// </summary>
    static BodyPart Feature(string name, SKRect area, string variant, Action<SKCanvas> draw) =>
        new(name, new Cutout().Draw(Rounded(area.Left, area.Top, area.Width, area.Height, 0), draw)) { IsAlternative = variant != "normal" };
}
