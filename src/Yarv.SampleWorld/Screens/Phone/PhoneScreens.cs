/*
 * Builds the phone itself, its home screen and splash pictures, and the frames that other app
 * screens start from. Phone makes the case with a clipped screen, in which RootCanvas is the place
 * for apps, and Home fills a grid from PhoneTile.All. App and NearApp are extension methods on Kit
 * that give an app its ground, title and way back, and Page builds on App for pages of the
 * servers. Home and Splash read the same tiles, so a new tile brings both a button and a splash.
 */
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The phone in the player's hand, its home screen, and apps that have no screens of their own topic.</summary>
public static class PhoneScreens
{
    /// <summary>
    /// Height of the status bar. Home starts its scrolling view this far down, so that the tiles do
    /// not begin underneath the bar.
    /// </summary>
    const float BarHeight = 42;
    const float TileSize = 84;

    /// <summary>From one tile to the next.</summary>
    static readonly Vector2 TilePitch = new(106, 144);

    public static PanelSmartPhone Phone(Kit kit)
    {
        var panel = kit.Screen<PanelSmartPhone>("PanelSmartPhone");
        panel.Depth = PanelDepths.Phone;
        // The blurred picture starts fully transparent, its white faded to 0, so nothing of it is
        // seen until the panel raises its colour.
        panel.RenderBackGround = kit.Blurred(panel);
        (panel.RenderBackGround.WithScreens, panel.RenderBackGround.Picture.Colour) = (true, Color.White.Faded(0));
        kit.Shade(panel.RenderBackGround, 0.42f);

        var phone = panel.SmartPhone = kit.Sheet(panel, "phone/case", Place.Middle().Sized(462, 803));
        kit.Picture(phone, "phone/charm", Place.TopRight(-61, 34));
        kit.Button(phone, "home", Place.Bottom(9), "phone/home", panel.OnTouchClose);
        // The margins cut the case of 462 by 803 down to its glass, 426 by 692. The clip added
        // next keeps apps from being drawn over the case.
        var screen = kit.Box(phone, "screen", Place.Fill(18, 42, 18, 69));
        screen.Add<ClipRect>();
        panel.RootCanvas = kit.Box(screen, "apps", Place.Fill());
        var bar = kit.Picture(screen, "phone/bar", Place.Strip(0, BarHeight));
        panel.TimeText = kit.Text(bar, "", Lettering.Price with { Colour = Palette.White }, Place.Fill(60, 0, 23), TextAlignment.MiddleRight);
        // Six pictures on one spot, one for each part of the day, made as templates. The index in
        // TimeImage is the number in the picture's name.
        panel.TimeImage = [.. Enumerable.Range(0, 6).Select(zone => kit.Picture(bar, $"phone/time_{zone}", Place.Left(29).Centred()).AsTemplate())];
        // A child of the panel and not of the clipped screen, so what is put here can cover the
        // whole stage.
        panel.AllScreenCanvas = kit.Box(panel, "full screen", Place.Fill());
        return panel;
    }

    public static PanelSmartPhoneHome Home(Kit kit)
    {
        var home = kit.Screen<PanelSmartPhoneHome>("PanelSmartPhoneHome");
        home.Bg = kit.Make<RawImage>(home, "wallpaper", Place.Fill());
        var view = home.ScrollRect = kit.Make<ScrollView>(home, "view", Place.Fill(0, BarHeight));
        view.Add<HitArea>();
        view.Viewport = kit.Box(view, "window", Place.Fill());
        // Starts with no height. The SizeFitter below takes the height from the grid, so the
        // scrolled area grows with the number of tiles; without it the content would stay at 0.
        view.Content = kit.Box(view.Viewport, "apps", Place.Strip(0, 0));
        // Four columns of 106 make 424, and the padding of 1 at the left centres them in the
        // screen's width of 426.
        var grid = view.Content.Grid(TilePitch, 4, 0);
        (grid.PaddingLeft, grid.PaddingTop) = (1, 12);
        view.Content.Add<SizeFitter>().Height = FitKind.Preferred;
        home.Buttons = [.. PhoneTile.All.Select(tile => AppButton(kit, home, view.Content, tile))];
        return home;
    }

    public static PanelSmartPhoneSplashImage Splash(Kit kit)
    {
        var panel = kit.Screen<PanelSmartPhoneSplashImage>("PanelSmartPhoneSplashImage");
        // Each splash is paired with the app of its tile, so the panel can find the picture by
        // app.
        panel.Pictures = [.. PhoneTile.All.Select(tile => new SmartPhoneSplash { Apps = tile.App, Picture = SplashPicture(kit, panel, tile) })];
        return panel;
    }

    /// <summary>The template of an app that fills the stage, with its name on a header whose button leads back.</summary>
    /// <param name="icon">That of its tile.</param>
    public static T App<T>(this Kit kit, string title, string icon, string ground = "ui/ground") where T : PanelSmartPhoneBase, new()
    {
        // The screen is named after the type, so two apps need two types to have different names.
        var app = kit.Screen<T>(typeof(T).Name);
        kit.Ground(app, ground);
        var header = kit.Picture(app, "ui/header", Place.Top(0));
        header.HitTest = true;
        kit.RoundButton(header, "back", Place.Around(39, 37), app.OnTouchClose);
        kit.Picture(header, $"icon/{icon}_sticker", Place.Around(102, 37), 0.7f).Transform.LocalAngles = new(0, 0, 4);
        var style = Lettering.ScreenTitle with { Outline = Palette.Teal.Shade };
        kit.Text(header, title, style, Place.At(136, 14, 300, 44), TextAlignment.MiddleLeft);
        return app;
    }

    /// <summary>
    /// The template of an app that has much to show: the phone is held so near that its screen takes the stage's whole width. The button on
    /// its case leads back.
    /// </summary>
    /// <param name="icon">That of its tile.</param>
    public static (T App, RectTransform Screen) NearApp<T>(this Kit kit, string title, string icon) where T : PanelSmartPhoneBase, new()
    {
        var app = kit.Screen<T>(typeof(T).Name);
        kit.Make<Image>(app, "dark", Place.Fill()).Colour = Palette.Ink.ToColor();
        var phone = kit.Sheet(app, "phone/case", Place.Fill(8, 13, 8, 13));
        kit.Button(phone, "home", Place.Bottom(9), "phone/home", app.OnTouchClose);
        // The margins fit the case's glass, as in Phone, and what the app adds to the returned
        // Screen is clipped to it. Content put on the app itself would lie outside the clip.
        var screen = kit.Box(phone, "screen", Place.Fill(17, 40, 17, 68));
        screen.Add<ClipRect>();
        kit.Picture(screen, "phone/sheen", Place.Fill());
        kit.Icon(screen, icon, Place.Around(34, 32), 44);
        kit.Text(screen, title, Lettering.Heading with { Outline = Palette.White, OutlineWidth = 3 }, Place.At(64, 14, 260, 38), TextAlignment.MiddleLeft);
        return (app, screen);
    }

    /// <summary>An app that shows a page of the servers.</summary>
    public static T Page<T>(Kit kit, string title, string icon) where T : PanelSmartPhoneWebView, new()
    {
        var app = kit.App<T>(title, icon);
        var card = kit.Card(app, Place.Fill(20, 96, 20, 24));
        // The page and the error message lie in the same card, and the message starts empty, so it
        // does not show over a page that loads.
        app.PageRoot = kit.Box(card, "page", Place.Fill(12, 12, 12, 18));
        app.ErrorMessageText = kit.Paragraph(card, "", Lettering.Body, Place.Fill(24, 24, 24, 24), TextAlignment.MiddleCentre);
        return app;
    }

    /// <summary>
    /// Makes one tile. The picture and badge hang under root, so they move together when ImageRoot
    /// is animated, while the shadow and the name stay still. In a cell of 144 the picture covers
    /// 20 to 104 and the name 112 to 134.
    /// </summary>
    static SmartPhoneHomeButton AppButton(Kit kit, PanelSmartPhoneHome home, Component grid, PhoneTile tile)
    {
        var cell = kit.Box(grid, tile.Name, Place.At(0, 0), TilePitch.X, TilePitch.Y);
        kit.Picture(cell, "phone/app_shadow", Place.Top(TileSize + 25));
        var root = kit.Box(cell, "image", Place.Top(20), TileSize, TileSize);
        // No handler yet: the click has to pass the SmartPhoneHomeButton, which is made further
        // down and bound at the end.
        var button = kit.Button(root, tile.Icon, Place.Fill(), tile.Picture, null);
        var style = Lettering.Note with { Size = 19, Colour = Palette.White, Outline = Palette.Ink, OutlineWidth = 3.4f };
        kit.Text(cell, tile.Name, style, Place.Top(112).Sized(TilePitch.X, 22));

        var app = cell.Add<SmartPhoneHomeButton>();
        (app.Type, app.ImageRoot) = (tile.App, root);
        app.BadgeText = kit.Badge(root, "", Place.TopRight(-9, -9));
        // The label's parent is the badge as a whole. It starts hidden, so a tile shows no empty
        // badge before there is something to count.
        app.Badge = app.BadgeText.Transform.Parent!.Object;
        app.Badge.Active = false;
        button.OnClick.Bind(home.OnTouchApp, app);
        return app;
    }

    static SceneObject SplashPicture(Kit kit, Component panel, PhoneTile tile)
    {
        var picture = kit.Make<Image>(panel, tile.Name, Place.Fill());
        picture.Colour = tile.Tone.Light.ToColor();
        kit.Picture(picture, tile.Picture, Place.Middle(0, -30), 1.6f);
        kit.Text(picture, tile.Name, Lettering.Heading, Place.Middle(0, 76));
        // Starts hidden, since all the splashes fill the same panel and would cover one another.
        picture.Object.Active = false;
        return picture.Object;
    }
}
