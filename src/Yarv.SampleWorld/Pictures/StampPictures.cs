/*
 * Makes twelve round chat stamps, eight with a person and four with a monster. All names the
 * figure, emotion and ground colour; Person and Monster supply a callback that places the figure,
 * and Stamp wraps it in the sheet and its emotion sign. Figures and signs are looked up while
 * painting, so the books must be able to supply them by then.
 */
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Twelve stamps for the chat: a face, a feeling, no words.</summary>
static class StampPictures
{
    const float Half = 80;

    public static IEnumerable<Picture> All()
    {
        yield return Person(1, Cast.Hinata, Mood.Joy, "sparkle", Yuzu);
        yield return Person(2, Cast.Hinata, Mood.Sad, "tears", Sky);
        yield return Person(3, Cast.Sota, Mood.Joy, "star", Leaf);
        yield return Person(4, Cast.Sota, Mood.Angry, "anger", Coral);
        yield return Person(5, Cast.Tsumugi, Mood.Normal, "silence", Violet);
        yield return Person(6, Cast.Tsumugi, Mood.Joy, "heart", Coral);
        yield return Person(7, Cast.Riku, Mood.Normal, "idea", Teal);
        yield return Person(8, Cast.Riku, Mood.Surprise, "surprise", Yuzu);
        yield return Monster(9, 2010, "anger", Coral);
        yield return Monster(10, 2001, "note", Leaf);
        yield return Monster(11, 2007, "question", Sky);
        yield return Monster(12, 2002, "sweat", Violet);
    }

    /// <summary>
    /// The figure is placed at y 236, far below the sheet's edge at 70, so the sheet cuts it off
    /// and only its upper part shows.
    /// </summary>
    static Picture Person(int number, Look look, Mood mood, string emotion, Tone ground) => Stamp(number, emotion, ground, canvas =>
        HumanDrawing.Build(look, Pose.Wave, mood).Draw(canvas, -6, 236, 0.98f));

    static Picture Monster(int number, int id, string emotion, Tone ground) => Stamp(number, emotion, ground, canvas =>
    {
        var figure = MonsterBook.Get(id).Whole;
        var bounds = figure.Bounds;
        // The longer side becomes 116 units: a figure of 200 by 100 gets the scale 0.58 and
        // measures 116 by 58. The bounds must not be empty, since their larger side is the
        // divisor.
        float scale = 116 / System.MathF.Max(bounds.Width, bounds.Height);
        // Taking off the scaled bounds centres the figure on x 0 and sets its lowest point at y
        // 60, wherever its own origin lies.
        figure.Draw(canvas, -bounds.MidX * scale, 60 - bounds.Bottom * scale, scale);
    });

    static Picture Stamp(int number, string emotion, Tone ground, System.Action<SKCanvas> figure) =>
        new($"stamp/stamp_{number:00}", new(-Half, -Half, Half, Half), canvas =>
        {
            var sheet = Disc(0, 0, 70);
            // The wide dark line goes under the pale one, so a dark rim remains outside it.
            canvas.Line(sheet, Ink, 12);
            canvas.Outlined(sheet, ground.Base.Mix(White, 0.45f), 3.5f, Paper);
            canvas.Within(sheet, c =>
            {
                c.Fill(Polygon(-80, 80, 80, 80, 80, -20), ground.Base.Fade(0.4f));
                figure(c);
            });
            // The sign is placed outside the clipped part, so it may overlap the sheet's rim.
            canvas.Place(48, -46, 1.25f, 8, PictureBook.Get($"emotion/{emotion}").Paint);
        });
}
