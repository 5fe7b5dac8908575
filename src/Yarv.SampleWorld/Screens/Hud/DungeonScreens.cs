/*
 * Builds the screen at the end of a dungeon and the dialog with what was won so far, along with
 * two helpers that other screens can use: a scrolling list of rewards and a blurred backdrop.
 * Result stacks its rows in a column whose height follows from them, and Row puts a reward list
 * and a flag into a Line. The lists stay empty here, and the panels receive them in their fields
 * to fill them. Both screens leave their buttons to methods of the panel.
 */
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What a dungeon is good for: on the way, and at its end.</summary>
public static class DungeonScreens
{
    public static PanelDungeonResult Result(Kit kit)
    {
        var panel = kit.Screen<PanelDungeonResult>("PanelDungeonResult");
        panel.Depth = PanelDepths.Window;
        // The backdrop hangs in the panel beside MainRoot, so moving or hiding MainRoot leaves it
        // in place.
        panel.Backdrop = kit.Blurred(panel);
        panel.MainRoot = kit.Box(panel, "main", Place.Fill());
        kit.Picture(panel.MainRoot, "dungeon/confetti", Place.Top(0));
        var title = Title(kit, panel.MainRoot);

        // The 600 is a mere start, since the SizeFitter sets the height from the rows: 140 + 140 +
        // 232 + 66, three gaps of 10 and a padding of 46 + 26 make 680.
        var window = kit.Box(panel.MainRoot, "window", Place.Top(250).Sized(528, 600));
        var column = window.Add<ColumnLayout>();
        (column.PaddingLeft, column.PaddingTop, column.PaddingRight, column.PaddingBottom) = (20, 46, 20, 26);
        (column.Spacing, column.FillsWidth, column.SetsHeight) = (10, true, true);
        window.Add<SizeFitter>().Height = FitKind.Preferred;
        // The paper is a child of the window but no row. Without Ignored the column would stack it
        // with the lists instead of letting it fill the window. The tape with the name hangs in it
        // for the same reason.
        var paper = kit.Box(window, "paper", Place.Fill());
        paper.Add<LayoutElement>().Ignored = true;
        kit.Picture(paper, "ui/dialog", Place.Fill()).HitTest = true;
        panel.DungeonName = kit.Tape(paper, "", Place.Top(-26), "teal_long");

        var (first, firstList) = Row(kit, window, "はじめてのクリア", "coral", 140);
        var (clear, clearList) = Row(kit, window, "クリアのごほうび", "violet", 140);
        var (drop, dropList) = Row(kit, window, "手に入れたもの", "teal", 232);
        (panel.First, panel.Clear, panel.Drop, panel.FirstRewardRoot) = (firstList, clearList, dropList, first.Object);
        var medals = Line(kit, window, "medals", 66);
        kit.Button(medals, "イベントメダルを 使いにいく", Place.Fill(), panel.OnTouchEventMedal, sign: "next");
        panel.EventMedalRoot = medals.Object;

        panel.ButtonRoot = kit.Box(panel.MainRoot, "foot", Place.Bottom(14).Sized(264, 74));
        kit.Button(panel.ButtonRoot, "もどる", Place.Fill(), panel.OnTouchClose, ButtonKind.Main);
        // From top to bottom, with the title first. The line of medals is not among them.
        panel.Rows = [title, first, clear, drop];
        return panel;
    }

    /// <summary>What was won so far in a dungeon.</summary>
    public static PanelDungeonDropDialog Drops(Kit kit)
    {
        var panel = kit.Screen<PanelDungeonDropDialog>("PanelDungeonDropDialog");
        panel.Depth = PanelDepths.Window;
        panel.Shade = kit.Shade(panel, 0);
        var window = panel.DialogRoot = kit.Sheet(panel, "ui/dialog", Place.Middle().Sized(520, 480));
        kit.Tape(window, "手に入れたもの", Place.Around(170, 4));
        // Four columns need 4 * 118 + 3 * 6 + 6 = 496, and at a scale of 0.86 about 427. The view
        // is 520 - 60 - 14 = 446 wide, so they fit.
        panel.Rewards = kit.Rewards(window, Place.Fill(30, 58, 30, 122));
        kit.Button(window, "とじる", Place.Bottom(30).Sized(240, 70), panel.OnClickYesButton, ButtonKind.Main);
        return panel;
    }

    /// <param name="columns">Tilted frames side by side.</param>
    internal static RewardList Rewards(this Kit kit, Component window, Place place, int columns = 4, float scale = 0.86f)
    {
        // Contents is where the frames go, and NonItemText is a separate object over the well, so
        // the list can show one or the other. More columns call for a smaller scale, since the
        // cells keep their 118 units.
        var list = kit.Make<RewardList>(window, "rewards", place);
        kit.Picture(list, "ui/well", Place.Fill());
        var view = kit.ScrollView(list, Place.Fill(10, 10, 4, 10));
        list.Contents = view.Content!;
        (list.Contents.Pivot, list.Contents.LocalScale) = (new Vector2(0, 1), new Vector3(scale, scale, 1));
        var grid = list.Contents.Grid(new Vector2(118), columns, 6);
        (grid.PaddingLeft, grid.PaddingTop, grid.PaddingBottom) = (6, 20, 6);
        // The content grows with its rows, which gives the view something to scroll.
        list.Contents.Add<SizeFitter>().Height = FitKind.Preferred;
        list.NonItemText = kit.Text(list, "まだ、何も手に入れていません", Lettering.Second, Place.Fill()).Object;
        return list;
    }

    /// <summary>A blurred picture of what lies behind.</summary>
    internal static BlurredStage Blurred(this Kit kit, Component parent)
    {
        var picture = kit.Make<RawImage>(parent, "stage", Place.Fill());
        var stage = picture.Add<BlurredStage>();
        stage.Picture = picture;
        return stage;
    }

    /// <summary>Letters that have been cut out one by one, between two paper flowers.</summary>
    static RectTransform Title(Kit kit, Component parent)
    {
        const string word = "クリア！";
        const float size = 104, step = 88;
        var title = kit.Box(parent, "title", Place.Strip(100, 130));
        // The side is -1 or 1 and gives both place and tilt, so the flowers mirror each other: at
        // -236 turned by 14 degrees, at 236 by -14.
        foreach (var side in (int[])[-1, 1])
            kit.Picture(title, "icon/paper_flower", Place.Middle(side * 236, 26), 1.3f).Transform.LocalAngles = new Vector3(0, 0, -14 * side);
        // The white layer is finished for the whole word before the coloured one begins. Letters
        // of 104 stand just 88 apart, so drawn letter by letter, the wide white edge of one would
        // cover its neighbour.
        for (var layer = 0; layer < 2; layer++)
            for (var i = 0; i < word.Length; i++)
            {
                var style = new Lettering(size, 0.08f, layer == 0 ? Palette.White : Palette.Yuzu)
                {
                    Outline = layer == 0 ? Palette.White : Palette.Ink, OutlineWidth = layer == 0 ? 15 : 7,
                };
                // Centred around the middle of the word: four letters stand at -132, -44, 44 and
                // 132. Both layers must compute the same place and tilt, or the edge would slip
                // from its letter.
                var place = Place.Middle((i - (word.Length - 1) / 2f) * step, i % 2 == 0 ? 4 : -6);
                kit.Text(title, word[i].ToString(), style, place).Transform.LocalAngles = new Vector3(0, 0, i % 2 == 0 ? 6 : -5);
            }

        return title;
    }

    static (RectTransform Row, RewardList List) Row(Kit kit, Component window, string title, string flag, float height)
    {
        var row = Line(kit, window, flag, height);
        // The upper 18 are left to the flag. At a scale of 0.7 a row height of 140 shows one line
        // of frames, and 232 shows two.
        var list = kit.Rewards(row, Place.Fill(0, 18), 5, 0.7f);
        list.NonItemText.Get<Label>()!.Text = "ありません";
        // The flag names both the row and its picture, so a new one needs a picture called
        // "dungeon/title_" and that name.
        var words = kit.Picture(row, $"dungeon/title_{flag}", Place.At(-20, 0));
        kit.Text(words, title, Lettering.Body with { Size = 23, Colour = Palette.White }, Place.Fill(10, 0, 18));
        return (row, list);
    }

    static RectTransform Line(Kit kit, Component window, string name, float height)
    {
        var line = kit.Box(window, name, Place.Strip(0, height));
        // The column sets the heights and goes by what a row prefers, so the height of the box
        // alone would not hold.
        line.Add<LayoutElement>().PreferredHeight = height;
        return line;
    }
}
