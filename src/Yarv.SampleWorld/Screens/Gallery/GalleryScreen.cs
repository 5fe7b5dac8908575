/*
 * Assembles the gallery app: a menu of three frames, a list page for each of them, the record
 * player, the character view and the picture viewer. Build makes each part and stores it in the
 * panel, whose handlers are bound to the buttons here. The list pages share Heading and Grid and
 * lie on the same stretch of wall. Parts made later lie over earlier ones, so the full-screen
 * views come last.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The phone's gallery: frames on a wall, and a record player on the board below.</summary>
public static class GalleryScreen
{
    /// <summary>
    /// Kept free for the header above the list pages.
    /// </summary>
    const float Top = 92;

    /// <summary>Of what shows above the board with the record player.</summary>
    static readonly Place Wall = Place.Fill(0, Top, 0, 1024 - GalleryPictures.BoardTop);

    public static PanelSmartPhoneGallery Build(Kit kit)
    {
        var app = kit.App<PanelSmartPhoneGallery>("ギャラリー", "frame", "gallery/wall");
        AddMenu(kit, app);
        app.IllustMenuRoot = Entries(kit, app, "イラスト");
        app.MovieMenuRoot = Entries(kit, app, "ムービー");
        app.CharaMenuRoot = Characters(kit, app);
        app.SoundSelectPanel = GalleryMusic.Player(kit, app);
        app.CharaDisplayRoot = GalleryPerson.Display(kit, app);
        AddViewer(kit, app);
        // Made last, so it covers the whole gallery, the viewer included.
        app.MovieDisplayBg = kit.Make<Image>(app, "dark", Place.Fill());
        return app;
    }

    static void AddMenu(Kit kit, PanelSmartPhoneGallery app)
    {
        var menu = app.TopMenuRoot = kit.Box(app, "menu", Place.Fill());
        // The app's own parts exist before the menu, which would otherwise lie over them. Index 1
        // leaves only the first child beneath it.
        menu.SiblingIndex = 1;      // the header covers the cords' ends
        kit.Picture(menu, "gallery/room", Place.Top(0));
        app.IllustMenu = Frame("illust", "イラスト", Place.At(28, 132), -1, app.OnClickIllust);
        app.CharaMenu = Frame("chara", "キャラ", Place.At(22, 474), 1.5f, app.OnClickChara);
        app.MovieMenu = Frame("movie", "ムービー", Place.At(298, 482), -1.5f, app.OnClickMovie);

        GalleryMenuButton Frame(string name, string text, Place place, float turn, System.Action onClick)
        {
            // The name also picks the picture: "illust" shows gallery/frame_illust.
            var button = kit.Button(menu, name, place, $"gallery/frame_{name}", onClick);
            // The sign is reversed, so a turn of -1 gives an angle of 1 and 1.5 gives -1.5.
            button.Transform.LocalAngles = new(0, 0, -turn);
            (button.PressScale, button.ClockScale) = (0.97f, 1.03f);
            // Hangs on the button's target, so the plate and its texts move with the frame when it
            // is pressed.
            var plate = kit.Box(button.TargetTransform!, "plate", Place.Foot(58));
            kit.Text(plate, text, Lettering.Body with { Weight = 0.067f }, Place.Fill(30, 0, 100, 14), TextAlignment.MiddleLeft);
            // Sits on the button's own object; the panel reaches the frame through it.
            var entry = button.Add<GalleryMenuButton>();
            entry.ReleaseText = kit.Text(
                plate, "", Lettering.Body with { Colour = Palette.Ink.Shade }, Place.Fill(120, 0, 30, 14), TextAlignment.MiddleRight);
            entry.NewObject = kit.New(button.TargetTransform!, Place.TopRight(24, 8).Centred(), 1).Object;
            return entry;
        }
    }

    /// <summary>Cards with pictures, two in a row.</summary>
    static GalleryEntryList Entries(Kit kit, PanelSmartPhoneGallery app, string title)
    {
        // The title serves as the page's object name and as its heading.
        var page = kit.Make<GalleryEntryList>(app, title, Wall);
        page.ReleaseNumText = Heading(kit, page, title);
        var list = Grid(kit, page, new(258, 270));
        // A single card with the grid's cell size; change both together.
        var card = page.Button = kit.Make<GalleryButtonBase>(list, "entry", Place.At(0, 0, 258, 270));
        var face = kit.Button(card, "card", Place.Fill(), "ui/card_white", card.OnClick).TargetTransform!;
        // The well is the thumbnail's size, and the picture inside leaves 3 on each side for its
        // rim.
        var window = kit.Picture(face, "ui/well", Place.At(12, 12, GalleryPictures.ThumbnailWidth, GalleryPictures.ThumbnailHeight));
        card.Image = kit.Make<Image>(window, "picture", Place.Fill(3, 3, 3, 3));
        // Without this the picture could take the press meant for the card.
        card.Image.HitTest = false;
        card.LockObject = kit.Icon(window, "lock", Place.Middle(), 72).Object;
        card.Number = kit.Text(face, "", Lettering.Note, Place.At(14, 222, 60, 32), TextAlignment.MiddleLeft);
        card.Title = kit.Text(face, "", Lettering.Body with { Size = 22 }, Place.Fill(74, 222, 12, 16), TextAlignment.MiddleLeft);
        // Belongs to the window, so it lies over the picture's lower corner.
        card.Diff = kit.Text(window, "", Lettering.Count, Place.BottomRight(10, 6).Sized(80, 28), TextAlignment.MiddleRight);
        card.NewObject = kit.New(face, Place.TopRight(30, 16).Centred()).Object;
        return page;
    }

    static GalleryCharaList Characters(Kit kit, PanelSmartPhoneGallery app)
    {
        var page = kit.Make<GalleryCharaList>(app, "characters", Wall);
        page.ReleaseNumText = Heading(kit, page, "キャラ");
        // The face is the one that ProfileScreens makes, here with a name.
        page.Button = ProfileScreens.Face(kit, Grid(kit, page, new(250, 250)), hasName: true);
        return page;
    }

    /// <summary>
    /// Returns the empty label on the right, not the title: the pages keep it as their
    /// ReleaseNumText.
    /// </summary>
    static Label Heading(Kit kit, Component page, string title)
    {
        kit.Tape(page, title, Place.At(20, 14));
        return kit.Text(page, "", Lettering.Heading, Place.TopRight(28, 20).Sized(160, 40), TextAlignment.MiddleRight);
    }

    static RectTransform Grid(Kit kit, Component page, System.Numerics.Vector2 cell)
    {
        // The top margin of 76 leaves room for the heading.
        var list = kit.ScrollView(page, Place.Fill(16, 76, 4, 6)).Content!;
        // Two cells of 258, the gap of 16 and the left padding of 5 need 537 in width; check this
        // before widening a cell.
        var grid = list.Grid(cell, 2, 16);
        (grid.PaddingLeft, grid.PaddingTop, grid.PaddingBottom) = (5, 8, 12);
        // Lets the content grow with its rows; at a fixed height the scroll view could not reach
        // the later ones.
        list.Add<SizeFitter>().Height = FitKind.Preferred;
        return list;
    }

    static void AddViewer(Kit kit, PanelSmartPhoneGallery app)
    {
        // The alpha group holds the dark ground, the picture and the back button, so they fade as
        // one.
        app.IllustDisplayRoot = kit.Make<AlphaGroup>(app, "picture", Place.Fill());
        kit.Make<Image>(app.IllustDisplayRoot, "dark", Place.Fill()).Colour = Palette.Ink.ToColor();
        var view = app.IllustDisplay = kit.Make<GalleryScaling>(app.IllustDisplayRoot, "view", Place.Fill());
        // The picture takes no hits, so drags and taps land here, also beside the picture.
        view.Add<HitArea>();
        view.Limit = ScrollLimit.Clamped;
        // The picture is itself the content, so what the view moves is the sheet and not a box
        // around it.
        view.Picture = kit.Make<Image>(view, "sheet", Place.Middle());
        (view.Picture.HitTest, view.Content) = (false, view.Picture.RectTransform);
        // A tap turns to the next sheet. The back button is made later and lies over the view, so
        // its taps do not count as this.
        view.OnTap.Bind(app.OnClickNextImage);
        kit.RoundButton(app.IllustDisplayRoot, "back", Place.Around(39, 37), app.OnTouchClose);
    }
}
