/*
 * Adds to the Kit the pieces that several dungeon screens use: names on pictures, stars, time
 * limits, pictures loaded later, recruiting marks, reward trays and goals. Each method builds its
 * objects under the given parent, links them to the component that will drive them and returns
 * what the caller must store in its panel; Goals stores its results in the panel itself. Values
 * are left empty here, and marks that aren't always wanted start hidden.
 */
using System;
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What the screens about dungeons share.</summary>
static class DungeonParts
{
    static readonly Lettering OnPicture = Lettering.Heading with { Colour = Palette.White, Outline = Palette.Ink, OutlineWidth = 4 };

    /// <summary>A show's name on its picture.</summary>
    public static Label ShowName(this Kit kit, Component parent, float size, Place place) =>
        kit.Text(parent, "", OnPicture with { Size = size }, place, TextAlignment.MiddleLeft);

    /// <summary>
    /// The scale goes into width, positions and each star, while the root itself stays unscaled. At
    /// 1.2 the whole is 10 * 22 * 1.2 = 264 wide.
    /// </summary>
    public static DifficultyStars Difficulty(this Kit kit, Component parent, Place place, float scale = 1)
    {
        const int count = 10;
        const float step = 22;
        var stars = kit.Make<DifficultyStars>(parent, "difficulty", place, step * count * scale, 24 * scale);
        var outlines = kit.Box(stars, "outlines", Place.Fill());
        var halves = kit.Box(stars, "halves", Place.Fill());
        for (var i = 0; i < count; i++)
            kit.Figure(outlines, "dungeon/star", Place.Left((i * step + 11) * scale)).RectTransform.LocalScale = new Vector3(scale, scale, 1);
        // Two images for each star, left half first, so a rating in half stars is the number of
        // images to light from the start: 3.5 stars are the images 0 to 6. Whole-number division
        // gives both halves one place: 6 and 7 both yield star 3, centred at (3 * 22 + 11) * scale
        // = 77 * scale.
        stars.StarImages = [.. Enumerable.Range(0, count * 2).Select(i =>
        {
            var half = kit.Figure(halves, i % 2 == 0 ? "dungeon/star_left" : "dungeon/star_right", Place.Left((i / 2 * step + 11) * scale));
            half.RectTransform.LocalScale = new Vector3(scale, scale, 1);
            return half;
        })];
        return stars;
    }

    /// <summary>How long something is still there.</summary>
    public static LimitTimer Limit(this Kit kit, Component parent, Place place)
    {
        // Replaces any size in the given place, so callers only decide where it goes.
        var pill = kit.Picture(parent, "ui/pill_white", place.Sized(140, 32));
        var timer = pill.Add<LimitTimer>();
        var colour = Palette.Coral.Shade;
        kit.Sign(pill, "clock", Place.Left(17).Centred(), 22, colour);
        timer.TargetText = kit.Text(pill, "", Lettering.Note with { Colour = colour, Size = 20 }, Place.Fill(30, 0, 8));
        return timer;
    }

    /// <summary>The picture that is loaded for a dungeon.</summary>
    public static LoadAsyncImage Loaded(this Kit kit, Component parent, string picture, Place place)
    {
        // The named picture serves only to set the image up. Its sprite is taken away and the
        // image disabled at once, so nothing is drawn in its place until one is loaded.
        var image = kit.Picture(parent, picture, place);
        (image.Sprite, image.Enabled) = (null, false);
        var loaded = image.Add<LoadAsyncImage>();
        loaded.Image = image;
        return loaded;
    }

    /// <summary>Turns a ticket's stub yuzu while somebody looks for companions.</summary>
    public static RecruitMark Recruiting(this Kit kit, Component parent, Place place)
    {
        var stub = kit.Picture(parent, "dungeon/stub", place);
        var mark = stub.Add<RecruitMark>();
        // A box of its own, so that icon and words can be turned together while the stub stays
        // still.
        mark.Sign = kit.Box(stub, "sign", Place.Fill());
        kit.Icon(mark.Sign, "party", Place.Top(20), 58);
        kit.Text(mark.Sign, "募集中！", Lettering.Body with { Size = 20 }, Place.Bottom(16).Sized(84, 26));
        // The mark sits on the stub, so this hides both; the stub has to be activated to show
        // them.
        stub.Object.Active = false;
        return mark;
    }

    /// <summary>What is given, icon beside icon, behind a flag that says what for.</summary>
    /// <param name="flag">"coral" or "violet".</param>
    public static (RectTransform Root, RectTransform Items) Tray(this Kit kit, Component parent, string name, string flag, Place place)
    {
        var tray = kit.Box(parent, "tray", place);
        kit.Picture(tray, "ui/well", Place.Fill());
        var words = kit.Picture(tray, $"dungeon/flag_{flag}", Place.At(0, 0));
        kit.Paragraph(words, name, Lettering.Body with { Size = 20, Colour = Palette.White }, Place.Fill(4, 0, 16), TextAlignment.MiddleCentre);
        var items = kit.Box(tray, "items", Place.At(142, 49, 420, 92));
        // With the pivot at the middle of the left edge, 49 is the centre of a tray 98 high, and
        // scaling shrinks the row towards the flag. At 0.78 the 420 become about 328, so the row
        // ends near 470.
        items.Pivot = new Vector2(0, 0.5f);
        var row = items.Add<RowLayout>();
        (row.Spacing, row.Alignment) = (18, TextAlignment.MiddleLeft);
        items.LocalScale = new Vector3(0.78f, 0.78f, 1);
        return (tray, items);
    }

    /// <summary>What has to be done, and in which time or against how many waves.</summary>
    public static void Goals(this Kit kit, PanelDungeonDetailBase panel, Component parent)
    {
        // Time and waves fill the same parent and neither is hidden here, so the panel has to show
        // only the one that applies.
        panel.GoalTime = Goal<DungeonGoalTime>(out var time, out var timePill);
        panel.GoalTime.LimitTime = time.Add<TimeDisplay>();
        // The display sits on the very label it writes to.
        panel.GoalTime.LimitTime.TimeText = time;
        kit.Sign(timePill, "clock", Place.Left(18).Centred(), 22, Palette.White);
        panel.GoalWave = Goal<DungeonGoalWave>(out var waves, out var wavePill);
        panel.GoalWave.WaveNum = waves;
        kit.Text(wavePill, "WAVE", Lettering.Body with { Size = 20, Colour = Palette.White }, Place.Left(12).Sized(60, 30), TextAlignment.MiddleLeft);

        // Makes what both kinds of goal have in common and hands out pill and number, because the
        // caller still adds a clock or a word to the pill and links the number in its own way.
        T Goal<T>(out Label number, out Image pill) where T : DungeonGoalBase, new()
        {
            var goal = kit.Make<T>(parent, "goal", Place.Fill());
            kit.Text(kit.Picture(goal, "dungeon/goal", Place.Left(0).Sized(74, 34)), "目標", Lettering.Body with { Size = 22, Colour = Palette.White }, Place.Fill(0, 0, 8));
            // The right margin of 134 is the pill's 118, its distance of 6 from the edge and 10 of
            // space.
            goal.TargetText = kit.Text(goal, "", Lettering.Body with { Size = 25 }, Place.Fill(88, 0, 134), TextAlignment.MiddleLeft);
            pill = kit.Picture(goal, "ui/pill_dark", Place.Right(6).Sized(118, 34));
            number = kit.Text(pill, "", Lettering.Body with { Size = 22, Colour = Palette.White }, Place.Fill(40, 0, 10));
            return goal;
        }
    }

    /// <summary>Lets any part of a screen be touched.</summary>
    public static YarvButton Touchable(this Component part, Action onClick)
    {
        // The button goes on the part itself, so the part's whole area answers and no extra child
        // is needed.
        var button = part.Add<YarvButton>();
        button.ResouceSoundName = Buttons.Click;
        button.OnClick.Bind(onClick);
        return button;
    }

    /// <summary>Behind a window, blurred, with the screens that are there.</summary>
    public static BlurredStage BlurredScreen(this Kit kit, Component parent)
    {
        var stage = kit.Blurred(parent);
        // Plain kit.Blurred leaves this unset; windows that open over other screens need those in
        // the blur too.
        stage.WithScreens = true;
        return stage;
    }
}
