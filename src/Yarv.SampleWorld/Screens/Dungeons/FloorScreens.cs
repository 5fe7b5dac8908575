/*
 * Builds the two lists of dungeons that are made of floors. Cellar shows drawers in front of a
 * cupboard, Tower shows tickets in front of a second column that holds the tower's picture. Both
 * get their scrolling list from Floors, the time and restriction labels from AddLabels and the
 * foot with the way back from AddFoot, and each gives its panel one entry as a template. The foot
 * is added after the list, whose lower edge it covers.
 */
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Dungeons of many floors: a cupboard whose drawers lead down, and a tower of books.</summary>
public static class FloorScreens
{
    const int Depth = 60;
    const float FootHeight = 96;
    const float DrawerHeight = 112;
    /// <summary>
    /// The height of a whole entry in the tower's list. DungeonPictures.BannerHeight, used for the
    /// locked shade, is the picture's own and a different value to maintain.
    /// </summary>
    const float BannerHeight = 128;

    public static PanelDailyDungeonList Cellar(Kit kit)
    {
        var panel = kit.Screen<PanelDailyDungeonList>("PanelDailyDungeonList");
        panel.Depth = Depth;
        kit.Ground(panel, "dungeon/cupboard");
        // Lies over a ground with the same picture, which stays in view until this one is loaded.
        panel.BgImage = kit.Loaded(panel, "dungeon/cupboard", Place.Fill());
        panel.TitleImage = kit.Loaded(panel, "dungeon/cellar_title", Place.Top(30));
        var name = Lettering.ScreenTitle with { Size = 36, Outline = Palette.Violet.Shade };
        // Made after the title's image, so it lies on it, tilted by 2 degrees.
        kit.Text(panel, "わすれもの地下室", name, Place.Top(44).Sized(360, 50)).Transform.LocalAngles = new Vector3(0, 0, 2);
        AddLabels(kit, panel, 104);
        // The list ends 100 above the bottom and the foot is 104 high, so they overlap by 4 and no
        // gap shows between them.
        panel.ScrollRect = Floors(kit, panel, Place.Fill(8, 232, 10, FootHeight + 4), 30);
        panel.ItemTemplate = Drawer(kit, panel.ScrollRect.Content!);
        AddFoot(kit, panel);
        return panel;
    }

    public static PanelTowerDungeonList Tower(Kit kit)
    {
        var panel = kit.Screen<PanelTowerDungeonList>("PanelTowerDungeonList");
        panel.Depth = Depth;
        kit.Ground(panel, "ui/sheet");
        // No space between entries, so that the levels join into one unbroken tower.
        panel.TowerScrollRect = kit.Column(panel, Place.Fill(bottom: FootHeight), 0);
        // Switched off so that the player can't drag the tower itself; touches are meant for the
        // list of floors in front.
        panel.TowerScrollRect.Enabled = false;
        panel.TowerScrollRect.VerticalBar!.Object.Active = false;
        // Takes back the room that the viewport leaves for the bar, which is hidden, so the
        // picture reaches the right edge.
        panel.TowerScrollRect.Viewport!.OffsetMax = Vector2.Zero;
        var level = kit.Box(panel.TowerScrollRect.Content!, "level", Place.Strip(0, 360));
        // Must equal the height of the strip, because the column goes by this value.
        level.Add<LayoutElement>().PreferredHeight = 360;
        kit.Picture(level, "dungeon/tower", Place.Fill());
        panel.TowerLevelTemplate = level.Object;

        panel.ScrollRect = Floors(kit, panel, Place.Fill(0, 150, 0, FootHeight + 4), 24);
        // The panel hears of each movement of the floors here, which is its link between this list
        // and the tower behind.
        panel.ScrollRect.OnScrolled.Bind(panel.OnScrollViewValueChanged);
        panel.ItemTemplate = Floor(kit, panel.ScrollRect.Content!);
        kit.Header(panel, "教科書の塔", "dungeon");
        AddLabels(kit, panel, 96);
        AddFoot(kit, panel);
        return panel;
    }

    /// <summary>
    /// The left padding differs because the cellar's list is itself set in by 8: its drawers start
    /// at 8 + 30 = 38, the tower's tickets at 24.
    /// </summary>
    static ScrollView Floors(Kit kit, Component panel, Place place, float left)
    {
        var view = kit.Column(panel, place, 20);
        var column = view.Content!.Get<ColumnLayout>()!;
        (column.PaddingLeft, column.PaddingTop, column.PaddingBottom) = (left, 14, 24);
        return view;
    }

    /// <summary>
    /// Both labels stand in one row, 66 to 274 and 284 to 524. Each component sits on its pill, so
    /// hiding that object removes the pill and its text together.
    /// </summary>
    static void AddLabels(Kit kit, FloorListBase panel, float top)
    {
        var schedule = kit.Picture(panel, "ui/pill_white", Place.At(66, top, 208, 36));
        panel.ScheduleLabel = schedule.Add<DungeonScheduleLabel>();
        kit.Sign(schedule, "clock", Place.Left(20).Centred(), 24, Palette.Ink);
        panel.ScheduleLabel.RemainLabel = kit.Text(schedule, "のこり", Lettering.Body with { Size = 21 }, Place.Left(40).Sized(70, 30));
        panel.ScheduleLabel.TimeLabel = kit.Text(schedule, "", Lettering.Body with { Size = 21 }, Place.Fill(110, 0, 12), TextAlignment.MiddleLeft);
        var forbidden = kit.Picture(panel, "ui/pill_coral", Place.At(284, top, 240, 36));
        panel.RestrictionLabel = forbidden.Add<DungeonRestrictionLabel>();
        // The outer name is the component on the panel, the inner one the text it writes.
        panel.RestrictionLabel.RestrictionLabel =
            kit.Text(forbidden, "", Lettering.Body with { Size = 20, Colour = Palette.White }, Place.Fill(14, 0, 14));
    }

    static void AddFoot(Kit kit, FloorListBase panel)
    {
        kit.Sheet(panel, "ui/menu", Place.Foot(FootHeight + 8));
        kit.Button(panel, "もどる", Place.Bottom(14).Sized(260, 66), panel.OnClickClose, ButtonKind.Cancel);
    }

    /// <summary>
    /// Holds the parts for an open and for a locked drawer at once. Lock and condition lie over
    /// floor and name, 80 to 296 against 134 to 298, and nothing is hidden here, so the item has to
    /// show one set or the other.
    /// </summary>
    static DailyDungeonListItem Drawer(Kit kit, Component content)
    {
        var drawer = kit.Make<DailyDungeonListItem>(content, "drawer", Place.Strip(0, DrawerHeight));
        drawer.Add<LayoutElement>().PreferredHeight = DrawerHeight;
        drawer.BaseImage = kit.Picture(drawer, "dungeon/drawer", Place.At(0, 0));
        drawer.FloorLabel = kit.Text(drawer, "", Lettering.Heading with { Size = 25 }, Place.At(38, 34, 92, 40), TextAlignment.MiddleLeft);
        drawer.DungeonName = kit.Text(drawer, "", Lettering.Body with { Size = 21 }, Place.At(134, 34, 164, 40), TextAlignment.MiddleLeft);
        drawer.LockedIcon = kit.Icon(drawer, "lock", Place.Around(54, 53), 38);
        drawer.UnlockDesc = kit.Text(drawer, "", Lettering.Note with { Size = 20, Colour = Palette.White }, Place.At(80, 30, 216, 46), TextAlignment.MiddleLeft);
        drawer.PickupItemRoot = kit.Box(drawer, "finds", Place.Around(434, 52), 76, 76);
        // Sits in a smaller box of its own, so that the finds can be hidden as a whole without
        // touching the component that turns them.
        drawer.PickupItemIconRoot = kit.Make<PickupIcons>(drawer.PickupItemRoot, "turning", Place.Middle(), 92, 92);
        drawer.PickupItemIconRoot.IconScale = 0.8f;
        drawer.NewIcon = kit.New(drawer, Place.Around(14, 8), 0.8f);
        drawer.Touchable(drawer.OnClick);
        return drawer;
    }

    static TowerDungeonListItem Floor(Kit kit, Component content)
    {
        const float width = DungeonPictures.TicketWidth, stub = DungeonPictures.StubWidth;
        var floor = kit.Make<TowerDungeonListItem>(content, "floor", Place.Strip(0, BannerHeight));
        floor.Add<LayoutElement>().PreferredHeight = BannerHeight;
        kit.Picture(floor, "dungeon/ticket", Place.At(0, 0));
        floor.BannerImage = kit.Loaded(floor, "dungeon/banner", Place.At(6, 6));
        floor.DungeonName = kit.ShowName(floor, 27, Place.At(18, 10, width - stub - 40, 40));
        floor.UnlockedRoot = kit.Box(floor, "open", Place.Fill());
        // Covers just the banner. Rewards, stub and floor number are made later and so stay clear
        // of the shade.
        floor.LockedRoot = kit.Box(floor, "shut", Place.At(6, 6, DungeonPictures.BannerWidth, DungeonPictures.BannerHeight));
        kit.Picture(floor.LockedRoot, "ui/shade", Place.Fill()).Colour = Palette.Ink.ToColor().Faded(0.6f);
        kit.Icon(floor.LockedRoot, "lock", Place.Middle(), 54);
        floor.FirstRewardItemsRoot = kit.Box(floor, "rewards", Place.At(16, 70, 300, 92));
        var row = floor.FirstRewardItemsRoot.Add<RowLayout>();
        (row.Spacing, row.Alignment) = (6, TextAlignment.UpperLeft);
        // The pivot in the upper left corner keeps that corner at 16, 70 when the row is halved.
        // The 300 by 92 then take 150 by 46 and end at 116, inside the entry's 128.
        floor.FirstRewardItemsRoot.Pivot = new Vector2(0, 1);
        floor.FirstRewardItemsRoot.LocalScale = new Vector3(0.5f, 0.5f, 1);
        floor.MatchingIcon = kit.Recruiting(floor, Place.At(width - stub, 0));
        // Ends 12 before the stub: it starts 92 to the left of it and is 80 wide.
        floor.FloorBase = kit.Picture(floor, "ui/pill_white", Place.At(width - stub - 92, 78, 80, 36));
        floor.FloorBase.Colour = Palette.Off.ToColor();
        floor.FloorLabel = kit.Text(floor.FloorBase, "", Lettering.Body with { Size = 22 }, Place.Fill());
        // Stands in the middle of the stub, in front of the recruiting mark made before it.
        floor.ClearedIcon = kit.Icon(floor, "mark_done", Place.Around(width - stub / 2, 64), 56);
        floor.NewIcon = kit.New(floor, Place.Around(14, 8), 0.8f);
        floor.Touchable(floor.OnClick);
        return floor;
    }
}
