/*
 * Builds the exhibits for lists and for rows of pages, along with the templates that the lists
 * copy. Lists registers the templates before it shows its panel; ListPanel then asks for them by
 * name in its first frame and fills in the data. Leaves makes its pages right away, without
 * templates, and hands the page row, the map and the finger area to LeafPanel.
 */
using Dravik;
using Yarv;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>Lists that load a template and make their items from it.</summary>
static class ListExhibits
{
    public static void Lists(Stage stage)
    {
        var kit = stage.Kit;
        CommonExhibits.StartUI(stage, content =>
        {
            // ListPanel passes these three names to its lists, so a name that is changed here has
            // to be changed there as well.
            content.AddBuiltIn("Sample/Subject", Subject(new Kit()));
            content.Add("Sample/Row", Row(kit));
            content.Add("Sample/Cell", Cell(kit));
        });

        var panel = kit.Screen<ListPanel>("Lists");
        kit.Ground(panel);
        kit.Header(panel, "いろいろな一覧");
        panel.CheapOnly = kit.SmallButton(panel, "500まで", Place.TopRight(20, 14).Sized(150, 48), panel.SwitchCheap, ButtonKind.Cancel);
        // The item size repeats that of the Row template, 512 by 78, as the bag below repeats the
        // 84 by 116 of Cell. Change each pair together.
        panel.Shelf = kit.TabList(panel, Place.At(20, 108, 536, 446), new(512, 78), 4, 1);
        var bag = kit.Card(panel, Place.At(20, 576, 320, 420));
        panel.Bag = kit.LoadedList(bag, Place.Fill(12, 12, 12, 18), new(84, 116), 3, 11);
        var day = kit.Card(panel, Place.At(356, 576, 200, 420));
        kit.Tape(day, "時間割", Place.Top(-14), "teal_short");
        panel.Subjects = kit.Stack<SubjectList, string>(day, Place.At(12, 52, 176, 340));
        // ListPanel finds an icon by the place of the goods in its stock, so there must be at
        // least 11, in the same order.
        panel.Icons = WidgetExhibits.Goods(kit);
        stage.Show(panel).Open();
    }

    /// <summary>The upper row stops at every page; the lower one flies on when it is flicked. The map can be zoomed, too.</summary>
    public static void Leaves(Stage stage)
    {
        var kit = stage.Kit;
        var panel = kit.Screen<LeafPanel>("Leaves");
        kit.Ground(panel);
        panel.Title = kit.Header(panel, "めくる");
        var icons = WidgetExhibits.Goods(kit);

        var leaves = kit.Card(panel, Place.At(20, 108, 536, 260));
        panel.Leaves = kit.PageRow<ScrollSnapSelector>(leaves, Place.Fill(12, 12, 12, 18), new(512, 230));
        // As many pages as LeafCount in LeafPanel, which sets up the row with that number. The two
        // have to change together.
        foreach (var icon in icons[..4])
            Leaf(kit, panel.Leaves.Content!, icon, 130);
        // The buttons hang on the card and not on the content of the row, so they stay in place
        // while the pages move.
        panel.Leaves.LeftButon = kit.RoundButton(leaves, "back", Place.Left(20), panel.Leaves.PrevPage, ButtonKind.Normal).Object;
        panel.Leaves.RightButon = kit.RoundButton(leaves, "next", Place.Right(20), panel.Leaves.NextPage, ButtonKind.Normal).Object;

        var strip = kit.Card(panel, Place.At(20, 392, 536, 190));
        var pages = kit.PageRow<PageScrollRect>(strip, Place.Fill(12, 12, 12, 18), new(160, 160), 16);
        // Every leaf gets a notifier of its own. LeafPanel looks for them among its children and
        // writes the direction into the title.
        foreach (var icon in icons)
            Leaf(kit, pages.Content!, icon, 90).Add<UISwipeNotifier>();

        var map = kit.Box(kit.Card(panel, Place.At(20, 606, 536, 390)), "window", Place.Fill(12, 12, 12, 18));
        // Cuts the map off at the window's edge, as it can be dragged about and enlarged to three
        // times its size.
        map.Add<ClipRect>();
        panel.Map = kit.Picture(map, "title/school", Place.Middle()).RectTransform;
        // Fills the window instead of the picture, so that fingers are noticed wherever the map
        // has been moved to.
        panel.Fingers = kit.Make<Scroller>(map, "fingers", Place.Fill());
        stage.Show(panel).Open();
    }

    static Image Leaf(Kit kit, Component pages, Sprite icon, float size)
    {
        var leaf = kit.Picture(pages, "ui/well", Place.Middle());
        // Lets the leaf itself be touched, so that a stroke can begin on it.
        leaf.HitTest = true;
        kit.Make<Image>(leaf, "icon", Place.Middle(), size, size).Sprite = icon;
        return leaf;
    }

    /// <summary>
    /// The texts stay empty here; GoodsRow.Show fills them in for each copy, through the fields
    /// that are set below.
    /// </summary>
    static GoodsRow Row(Kit kit)
    {
        var root = Template("Row", 512, 78).Object.Add<GoodsRow>();
        var row = kit.Row(root, "ink", "", "", "", Place.Fill());
        (root.Icon, root.Title, root.Note, root.Price) = (row.Item.Icon, row.Title, row.Note, row.Price);
        return root;
    }

    /// <summary>
    /// Leaves Note and Price at null, which GoodsRow.Show passes over.
    /// </summary>
    static GoodsRow Cell(Kit kit)
    {
        var root = Template("Cell", 84, 116).Object.Add<GoodsRow>();
        root.Icon = kit.Item(root, "ink", Place.Top(0), size: 82).Icon;
        root.Title = kit.Text(root, "", Lettering.Note, Place.Bottom(0).Sized(84, 26));
        return root;
    }

    /// <summary>Stands at the upper left of its place, as wide as the card.</summary>
    static RectTransform Subject(Kit kit)
    {
        var row = Template("Subject", 176, 48);
        row.Pivot = new(0, 1);
        kit.Picture(row, "ui/row", Place.Fill());
        // ListPanel takes a label from among the row's children by type alone, so a second label
        // here could receive the subject instead.
        kit.Text(row, "", Lettering.Body, Place.Fill(8, 0, 8));
        return row;
    }

    static RectTransform Template(string name, float width, float height)
    {
        var rect = SceneObject.Template(name).MakeRect();
        rect.SizeDelta = new(width, height);
        return rect;
    }
}
