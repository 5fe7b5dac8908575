/*
 * Draws the pictures of the job screens: frames, ribbons, stars, the ground of the detail page,
 * and a card and a large figure for each look. Looks joins the pupils' own jobs with those in
 * Jobs.Won, and All turns them into pictures one after another as it is enumerated. The picture
 * names are the link to the rest: JobScreens asks for the fixed ones, and JobContents ties those
 * with a look's name to asset paths.
 */
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Pupils in what they wear for a job, as a whole on a card and large on the page that tells about it.</summary>
static class JobPictures
{
    /// <summary>
    /// JobScreens makes the window of a card this large, and takes PageHeight as the height of the
    /// picture on its detail page.
    /// </summary>
    public const float CardWidth = 278;
    public const float CardHeight = 524;
    public const float PageWidth = 528;
    public const float PageHeight = 460;

    static readonly CutoutStyle Large = new() { Line = 3.4f, InnerLine = 1.9f };

    /// <summary>By the number of their looks.</summary>
    public static IEnumerable<(int TextureId, Look Look, string Weapon, Tone Tone)> Looks =>
    [
        .. Pupils.All.Select(pupil => (pupil.BaseCharacter, Cast.Pupils.First(look => look.Name == pupil.Picture), TypeOf(pupil.Weapon), Teal)),
        .. Jobs.Won.Select(job => (job.TextureId, job.Look, TypeOf(job.Weapon), job.Id == Jobs.Cutter ? Violet : Coral)),
    ];

    public static IEnumerable<Picture> All()
    {
        // Both are white: the game gives them their colours.
        yield return Picture.Element("job/line", 64, 64, new(28), canvas => canvas.Outlined(Rounded(0, 0, 64, 64, 24), White));
        // The border of 20 is wider than the corner radius of 18, so the round corners stay whole
        // when the paper is stretched to the size of a card.
        yield return Picture.Sized("job/paper", 48, 48, canvas => canvas.Fill(Rounded(0, 0, 48, 48, 18), White)) with { Border = new(20) };
        yield return Picture.Element("job/window", 40, 40, new(16), canvas => canvas.Line(Rounded(0, 0, 40, 40, 12), Ink, 5), drop: 0);
        // The lower edge rises from 44 to 33 in the middle, which cuts the notch of a ribbon's
        // end.
        foreach (var (name, tone) in new[] { ("teal", Teal), ("coral", Coral), ("violet", Violet) })
            yield return Picture.Element(
                $"job/ribbon_{name}", 84, 44, default, canvas => new PaperPiece(Polygon(0, 0, 84, 0, 84, 44, 42, 33, 0, 44), tone, ShadeWidth: 0).Draw(canvas));
        yield return Star("job/star_on", Ink, Yuzu);
        yield return Star("job/star_off", Rgb(0xA79EAF), new(0xE9E0D2, 0xD3C7B6));
        // The clipping shape is 60 taller than the picture, so its lower round corners fall
        // outside: the top is rounded and the bottom stays straight.
        yield return Picture.Sized("job/page", PageWidth, PageHeight, canvas => canvas.Within(Rounded(0, 0, PageWidth, PageHeight + 60, 24), c =>
        {
            Rays(c, PageWidth, PageHeight, Violet.Light, 0.16f);
            c.Fill(Polygon(0, 330, PageWidth, 230, PageWidth, PageHeight, 0, PageHeight), Violet);
            // This line takes the lowest 3 of the page; the detail screen ends its figure 3
            // earlier to leave it free.
            c.Fill(0, PageHeight - 3, PageWidth, 3, Ink);
        }));
        foreach (var (_, look, weapon, tone) in Looks)
        {
            yield return Picture.Sized($"job/card_{look.Name}", CardWidth, CardHeight, canvas => canvas.Within(Rounded(0, 0, CardWidth, CardHeight, 12), c =>
            {
                Rays(c, CardWidth, CardHeight, tone.Light.Mix(White, 0.4f), 0.25f);
                // A flat shadow centred on the very point, 490 down, at which the figure is then
                // drawn.
                c.Dot(CardWidth / 2, 490, 116, 22, tone.Light.Mix(tone, 0.3f));
                HumanDrawing.Build(look, Pose.Wave, Mood.Joy, weapon).Draw(c, CardWidth / 2, 490, 1.3f, Large);
            }));
            // The figure is placed at 640, well below the picture's height of 460, so its lower
            // part is cut off and the upper body fills the page.
            yield return Picture.Sized($"job/large_{look.Name}", PageWidth, PageHeight, canvas =>
                HumanDrawing.Build(look, Pose.Slash, Mood.Joy, weapon).Draw(canvas, 240, look == Cast.Reporter ? 676 : 640, 1.85f, Large));      // her helmet has horns
        }
    }

    /// <summary>
    /// Weapon types count from 1 and the list from 0, so type 1 gives the first name. A value of 0
    /// would ask for index -1 and throw.
    /// </summary>
    static string TypeOf(WebAPI.Model.WeaponType weapon) => WeaponCutouts.Types.ElementAt((int)weapon - 1);

    /// <summary>
    /// The box runs from -26 to 26, so the star of radius 21 keeps room for its line.
    /// </summary>
    static Picture Star(string name, SKColor line, Tone tone) => new(name, new(-26, -26, 26, 26), canvas =>
        new PaperPiece(Shapes.Star(0, 1, 21, 0.55f), tone, ShadeWidth: 5).Draw(canvas, 2.6f, line));

    /// <summary>
    /// Fills the ground, then lays 14 pale wedges around a point a little above the middle, about
    /// 25.7 degrees apart and turned by 8. They are 640 long, more than the distance to a corner
    /// (about 366 on the page), so they run past the edges and callers draw them inside a clip.
    /// </summary>
    static void Rays(SKCanvas canvas, float width, float height, SKColor ground, float strength)
    {
        canvas.Fill(0, 0, width, height, ground);
        for (var i = 0; i < 14; i++)
            canvas.Place(width / 2, height * 0.45f, 1, i * 360f / 14 + 8, c => c.Fill(Polygon(0, 0, -46, -640, 46, -640), White.Fade(strength)));
    }
}
