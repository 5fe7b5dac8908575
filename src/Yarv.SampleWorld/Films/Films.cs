/*
 * Draws short films picture by picture from cut-out pieces and packs each with its music into a
 * movie file. AddTo gets the folder of finished films through the build cache and adds a file to
 * the world for each entry of All. The private Make fills that folder: it sets up one stage with
 * the pieces and has each film's Arrange function draw every picture. Those functions work from
 * the seconds alone and keep nothing between calls, so pictures can be drawn in any order. Part
 * and Bounce give them their easing.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Engine;
using SkiaSharp;
using static Yarv.SampleWorld.Band;

namespace Yarv.SampleWorld;

/// <summary>Short films of the paper theatre.</summary>
public static class Films
{
    /// <summary>Pictures each second, as many as hands that move paper would manage.</summary>
    const float Rate = 12;

    /// <summary>Of films that show a job, each named by its number.</summary>
    const string OfJobs = "Job";

    /// <summary>As loud as all other music.</summary>
    const float Level = -20;

    /// <summary>
    /// The name serves both as the path in the cache folder and in the address in the world. Chords
    /// and melody have the same number of bars, such as five each for the festival, and more bars
    /// make a longer film.
    /// </summary>
    static readonly IReadOnlyList<Film> All =
    [
        new("festival", Parade("F G | Am G | F G | C | C |", "C6 - A5 C6 D6 - B5 D6 | E6 - - C6 D6 - B5 - | A5 C6 F6 - B5 D6 G6 - | E6 - - G6 C7 - - - | C7 - - - . . . . |"),
            ArrangeFestival),
        new("king", Parade("Am | F | Dm | E7 | Am |", "A5 - E5 - A5 - C6 - | F5 - A5 - C6 - A5 - | D6 - - F6 D6 - A5 - | G#5 - B5 - E6 - - - | A6 - - - . . . . |"),
            ArrangeKing),
        new("fishing", Parade("F | Am | F |", "A5 - - - C6 - - - | E6 - - - C6 - - - | A5 - - - . . . . |"), ArrangeFishing),
        new($"{OfJobs}/{Jobs.FirstOf(Pupils.Riku):D8}", Parade("C | G | C |", "C6 - - - E6 - - - | D6 - - - B5 - - - | C6 - - - . . . . |"), ArrangeClub),
    ];

    static readonly SKColor[] Scraps = [Palette.Yuzu, Palette.Coral, Palette.Leaf, Palette.Sky];

    /// <summary>The folder with all films, by their names.</summary>
    public static string Make(BuildCache cache) => cache.Folder("Films", Make);

    public static void AddTo(WorldBuilder world)
    {
        var folder = Make(world.Cache);
        foreach (var film in All)
            world.AddFile(AssetPath.Movie.GetAssetPath(film.Name + AssetPath.Movie.Extension), File.ReadAllBytes(Path.Combine(folder, film.Name)));
    }

    static void Make(string folder)
    {
        // File.Create makes no folders, and the job films have one in their names. This makes the
        // outer folder as well.
        Directory.CreateDirectory(Path.Combine(folder, OfJobs));
        // The stage finds pieces by name, so two with the same name in these lists would make it
        // throw.
        var stage = new FilmStage([.. TitlePictures.All(), .. HubPictures.All(), .. FishingPictures.All(), .. LessonPictures.All(), King, Scissors]);
        foreach (var film in All)
        {
            // Drawn on several threads, but AsOrdered hands the pictures on in the order of time.
            // Picture i shows the moment i / 12, and a last fraction of a picture is dropped:
            // 126.6 gives 126.
            var pictures = Enumerable.Range(0, (int)(film.Music.Seconds * Rate)).AsParallel().AsOrdered()
                .Select(i => (ReadOnlyMemory<byte>)stage.Take(canvas => film.Arrange(stage, canvas, i / Rate)));
            using var file = File.Create(Path.Combine(folder, film.Name));
            new MovieFile(Rate, [.. pictures], VorbisFile.Encode(Mixdown.Play(film.Music).Levelled(Level))).Write(file);
        }
    }

    static Picture King => new("film/king", new(-240, -800, 240, 20), canvas => MonsterBook.Get(2901).Whole.Draw(canvas, 0, 0));

    static Picture Scissors => new("film/scissors", new(-70, -200, 70, 60), canvas => ToolCutouts.Scissors.Draw(canvas, 0, 0, 2.6f));

    /// <summary>
    /// A bar has eight steps, so each bar of a melody needs eight entries. Brass and recorder share
    /// the melody, the brass an octave lower; the other parts are written as a single bar.
    /// </summary>
    static Tune Parade(string chords, string melody) => new(300, Steps: 8, Key: 0, Swing: 0, new Section(chords,
    [
        new Part(Brass, melody, 0.6f, -0.1f, Up: -12),
        new Part(Recorder, melody, 0.5f, 0.1f),
        new Part(Strings, "123 - - - 123 - - - |", 0.3f, Low: 57),
        new Part(Bass, "r - - - r - - - |", 0.8f, Low: 38),
        new Part(Drum, "x . . . x . . . |", 0.5f),
        new Part(Snare, "o . o o o . x . |", 0.25f),
    ]));

    /// <summary>The sun rises, the school unfolds, and everybody runs out of it.</summary>
    static void ArrangeFestival(FilmStage stage, SKCanvas canvas, float time)
    {
        // Pieces are put down from back to front, so the order of these calls decides what covers
        // what.
        Put("sky");
        // An offset shrinks to 0 as the easing reaches 1. The sun starts 330 below its place, is
        // 165 below after one second and arrives after two.
        Put("sun", y: 330 * (1 - Part(0, 2)));
        Put("cloud_left", x: -8 * time);
        Put("cloud_right", x: 10 * time);
        Put("hills_far");
        // Bounce goes up to about 1.1, so the school rises some 24 above its place before it
        // settles.
        Put("school", y: 240 * (1 - Bounce(0.8f)));
        Put("hills_middle", y: 60 * (1 - Part(0.3f, 1)));
        Put("hills_near", y: 40 * (1 - Part(0.1f, 1)));
        Put("ground");
        Put("snail", x: 260 * (1 - Part(2.2f, 4.5f)));
        // Part takes a length but Hop takes an end: 2 and 1.4 there mean 3.4 here, so the hopping
        // stops on arrival.
        Put("sota", x: -260 * (1 - Part(2, 1.4f)), y: -Hop(2, 3.4f));
        Put("hinata", x: -420 * (1 - Part(2.6f, 1.2f)), y: -Hop(2.6f, 3.8f));
        Put("crow", x: 300 * (1 - Part(3, 2)), y: 14 * MathF.Sin(time * 5));
        // The letters drop one after another from 4 seconds on, a quarter of a second apart; the
        // last one starts at 4.75 and rests at 5.45.
        foreach (var (i, letter) in "yarv".Index())
            Put($"logo_{letter}", y: -420 * (1 - Bounce(4 + 0.25f * i)));

        void Put(string name, float x = 0, float y = 0)
        {
            var piece = stage["title/" + name];
            stage.Put(canvas, piece.Name, TitlePictures.PlaceOf(piece) + new SKPoint(x, y));
        }

        float Part(float start, float length) => Films.Part(time, start, length);

        float Bounce(float start) => Films.Bounce(time, start);

        // Each hop is 18 high and takes about 0.29 seconds, as the sine passes zero every pi / 11.
        float Hop(float start, float end) => time > start && time < end ? 18 * MathF.Abs(MathF.Sin((time - start) * 11)) : 0;
    }

    /// <summary>The curtain opens, and there he hangs.</summary>
    static void ArrangeKing(FilmStage stage, SKCanvas canvas, float time)
    {
        stage.Put(canvas, "hub/stage", new(288, 512));
        var swing = MathF.Sin(time * 2.4f);
        // He drops from -80 to 740 when the curtain is nearly open, and he is put down before it
        // so that it covers him until then. Place and turn use the same swing with opposite signs,
        // so he sways like something hung from above.
        stage.Put(canvas, "film/king", new(288 + 16 * swing, -80 + 820 * Bounce(time, 2.4f)), 1.15f, -3 * swing);
        var open = 300 * Part(time, 0.8f, 1.8f);
        stage.Put(canvas, "hub/curtain_left", new(-open, 0));
        stage.Put(canvas, "hub/curtain_right", new(256 + open, 0));
        // Last, so that it covers the upper ends of the curtain.
        stage.Put(canvas, "hub/valance", new(288, 55));
    }

    /// <summary>A fish comes and bites; a tap at once, and it is caught. All happens around the middle, as the help shows no more.</summary>
    static void ArrangeFishing(FilmStage stage, SKCanvas canvas, float time)
    {
        const float bite = 1.8f, tap = 2.6f;
        var water = new SKPoint(288, 560);
        canvas.Fill(0, 0, FilmStage.Width, FilmStage.Height, Palette.Sky);
        // The remainder scatters the glints over seven columns: 0, 5, 3, 1, 6, 4, 2, and again. As
        // it depends on i alone, each stays in its place but for a sway of 6.
        for (var i = 0; i < 12; i++)
            canvas.Fill(90 * (i * 5 % 7) + 6 * MathF.Sin(time * 2 + i), 360 + 28 * i, 46, 5, Palette.Sky.Light);
        // From here on only the catch is seen, growing from nothing.
        if (time > tap)
        {
            stage.Put(canvas, "fishing/catch1", new(288, 520), 1.4f * Bounce(time, tap));
            return;
        }

        // Comes from 364 to the right and stops at 34, just as it bites.
        stage.Put(canvas, "fishing/fish1", water + new SKPoint(330 * (1 - Part(time, 0, bite)) + 34, 14));
        stage.Put(canvas, "fishing/lure", water + new SKPoint(0, time < bite ? 3 * MathF.Sin(time * 5) : 10), 1.6f);
        if (time > bite)
            stage.Put(canvas, "fishing/bite", water - new SKPoint(0, 110), 0.7f * Bounce(time, bite));
        // Rises from 316 below the water's point to 76 below it, and arrives 0.1 seconds before
        // the tap.
        stage.Put(canvas, "lesson/hand", water + new SKPoint(0, 76 + 240 * (1 - Part(time, bite, tap - bite - 0.1f))));
    }

    /// <summary>Scissors cut through card, and stars fall out of it. Of this only the middle is seen, behind a pupil and his values.</summary>
    static void ArrangeClub(FilmStage stage, SKCanvas canvas, float time)
    {
        canvas.Fill(0, 0, FilmStage.Width, FilmStage.Height, Palette.Teal.Shade);
        for (var i = 0; i < 24; i++)
        {
            // Star i is cut loose at 0.13 * i seconds. The later ones are younger still, so the
            // first with a negative age ends the loop.
            var age = time - 0.13f * i;
            if (age < 0)
                break;
            // Where the scissors were when this star came loose, not where they are now, so the
            // cut stays in place behind them.
            var cut = Way(time - age);
            canvas.Dot(cut.X, cut.Y, 5, Palette.White.Fade(0.7f - 0.3f * age));
            // Stars fall faster with age and at three starting speeds: one with speed 90 is 150
            // down after one second and 420 after two.
            var fall = new SKPoint(16 * MathF.Sin(4 * age + i), (90 + i % 3 * 50 + 60 * age) * age);
            canvas.Fill(Shapes.Star(0, 0, 18 + i * 5 % 12, 0.5f).At(cut.X + fall.X, cut.Y + fall.Y, 1, 80 * age), Scraps[i % Scraps.Length]);
        }

        stage.Put(canvas, "film/scissors", Way(time), 0.9f, 70 + 14 * MathF.Sin(time * 16));

        // Crosses the picture at 200 a second from just outside the left edge, and passes the
        // right edge, at 576, after almost three seconds.
        static SKPoint Way(float time) => new(200 * time - 20, 350 - 16 * MathF.Sin(time * 3));
    }

    /// <summary>From 0 to 1, slower at both ends.</summary>
    static float Part(float time, float start, float length) => Math.Clamp((time - start) / length, 0, 1) is var t ? t * t * (3 - 2 * t) : 0;

    /// <summary>From 0 to 1 and a little beyond, within 0.7 seconds.</summary>
    static float Bounce(float time, float start) =>
        Math.Clamp((time - start) / 0.7f, 0, 1) - 1 is var t ? 1 + t * t * (2.7f * t + 1.7f) : 0;
}
