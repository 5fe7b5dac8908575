/*
 * Draws the parts of a pupil's card: band, photo ground, bars, ribbons, and a ground in each
 * pupil's colour. All supplies these pictures to the picture book, while AddTo ties the grounds
 * and the face icons to the asset paths of the world. AddTo finds them by name, so a pupil in
 * Pupils.All needs both a face picture and a profile/ground picture under the same name.
 */
using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>A pupil's card with its ribbon, and what stands behind pupils on their pages.</summary>
static class ProfilePictures
{
    const float RibbonWidth = 236;
    const float RibbonHeight = 50;

    public static IEnumerable<Picture> All()
    {
        yield return Picture.Sized("profile/band", 532, 56, DrawBand);
        yield return Picture.Sized("profile/photo", 180, 226, canvas => DrawRays(canvas, 180, 226, Sky.Light, White));
        yield return Picture.Sized("profile/bars", 220, 48, canvas =>
        {
            // The remainders give widths of 1.6, 3.6, 2.6, 2.6 and 1.6, then repeat. Bars start
            // 6.2 apart, so they never touch, and the last ends near 207 of 220.
            for (var i = 0; i < 34; i++)
                canvas.Fill(i * 6.2f, 0, i * 7 % 5 % 3 + 1.6f, 48, Ink);
        });
        yield return Ribbon("", Yuzu);
        yield return Ribbon("_paper", Paper);
        yield return Ribbon("_off", Off);
        foreach (var (look, tone) in new[] { (Cast.Hinata, Yuzu), (Cast.Sota, Sky), (Cast.Tsumugi, Violet), (Cast.Riku, Leaf) })
            yield return Picture.Sized($"profile/ground_{look.Name}", 512, 200, canvas => DrawRays(canvas, 512, 200, tone.Light, tone.Light.Mix(White, 0.55f)));
    }

    public static void AddTo(WorldBuilder world)
    {
        var (faces, grounds) = (AssetPath.Character.Profile.FaceIcon, AssetPath.Character.Profile.BG);
        foreach (var pupil in Pupils.All)
        {
            // One face serves each texture id that the pupil can appear with.
            foreach (var id in Looks(pupil.BaseCharacter))
                world.AddPicture(faces.Of(id), $"face/{pupil.Picture}");
            world.AddPicture(grounds.Of(pupil.BaseCharacter), $"profile/ground_{pupil.Picture}");
        }
    }

    /// <summary>Jobs can bring their own.</summary>
    static IEnumerable<int> Looks(int baseCharacter)
    {
        // A set, because several jobs may share a texture id and each path should be added once.
        HashSet<int> looks = [];
        var tables = new MasterTables();
        if (tables.BaseCharacter.Find(row => row.Id == baseCharacter) is { } person)
            looks.Add(person.TextureId);
        foreach (var job in tables.PlayerCharacterJob)
            if (tables.PlayerCharacter.Find(row => row.Id == job.PlayerCharaId)?.BaseCharaId == baseCharacter)
                looks.Add(job.TextureId);
        return looks;
    }

    static Picture Ribbon(string suffix, Tone tone) => Picture.Element($"profile/ribbon{suffix}", RibbonWidth, RibbonHeight, new(34, 20, 34, 20), canvas =>
    {
        var shape = Polygon(0, 0, RibbonWidth, 0, RibbonWidth - 13, RibbonHeight / 2, RibbonWidth, RibbonHeight, 0, RibbonHeight, 13, RibbonHeight / 2);
        new PaperPiece(shape, tone, ShadeWidth: 4).Draw(canvas);
        canvas.Fill(26, 7, RibbonWidth - 52, 2, tone.Shade.Fade(0.7f));
        canvas.Fill(26, RibbonHeight - 10, RibbonWidth - 52, 2, tone.Shade.Fade(0.7f));
    }, drop: 4);

    static void DrawBand(SKCanvas canvas) => canvas.Within(Rounded(0, 0, 532, 90, 18), c =>
    {
        c.Fill(0, 0, 532, 53, Coral);
        for (float x = -60; x < 540; x += 26)
            c.Fill(Polygon(x, 53, x + 11, 53, x + 44, 0, x + 33, 0), Rgb(0xF98579));
        c.Fill(0, 53, 532, 3, Ink);
    });

    static void DrawRays(SKCanvas canvas, float width, float height, SKColor ground, SKColor ray)
    {
        canvas.Fill(0, 0, width, height, ground);
        canvas.Fill(Star(width / 2, height * 0.7f, width, 0.02f, 11), ray.Fade(0.7f));
    }
}
