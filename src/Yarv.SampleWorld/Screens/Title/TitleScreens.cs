/*
 * Builds the screens that come before the school: the title, the name entry, the question about
 * the download and the pictures shown during it. Each public method makes a panel through the kit,
 * fills its fields with the parts it steers and binds taps to its methods. The helpers below build
 * the logo, the call for a tap, the photos and the readings. Movement is put into clips here, on
 * ClipPlayers, while the panels receive groups and labels to change.
 */
using System;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The screens before the school.</summary>
public static class TitleScreens
{
    /// <summary>Seconds until the hanging letters begin anew.</summary>
    const float Round = 9;

    public static PanelTitle Title(Kit kit)
    {
        var panel = kit.Screen<PanelTitle>("PanelTitle");
        // Fills the screen and is made before the row of buttons, so that these lie over it and
        // get their own taps.
        kit.Make<YarvButton>(panel, "tap", Place.Fill()).OnClick.Bind(panel.OnStart);
        panel.TitleLogo = Logo(kit, panel);
        Call(kit, panel, "タップしてスタート", Place.Around(288, 866));
        // The buttons take 160 + 212 + 156 and two gaps of 8, in all 544 of the 576 wide screen. A
        // wider caption has 32 to spare.
        var row = kit.Box(panel, "buttons", Place.Strip(918, 66)).Add<RowLayout>();
        (row.Spacing, row.Alignment) = (8, TextAlignment.MiddleCentre);
        Button("お知らせ", 160, panel.OnClickInformation, "news");
        Button("キャッシュ削除", 212, panel.OnClickCacheDelete, "trash");
        panel.AdvancedLoginButton = Button("引き継ぎ", 156, panel.ToggleAdvancedForm, "link").Object;
        panel.VersionInfoText = kit.Text(panel, "Ver. ", Caption with { Size = 20 }, Place.Around(288, 1005));
        return panel;

        YarvButton Button(string text, float width, Action onClick, string sign) => kit.Button<YarvButton>(
            row, text, Place.Middle().Sized(width, 66), onClick, ButtonKind.Extra, "button", Lettering.Button with { Size = 22, Spacing = 0 }, sign);
    }

    public static PanelNameEntry NameEntry(Kit kit)
    {
        var panel = kit.Screen<PanelNameEntry>("PanelNameEntry");
        panel.CaptureBG = kit.Make<RawImage>(panel, "capture", Place.Fill());
        kit.Shade(panel, 0.4f);
        // Capture and shade stay outside this box, so moving or scaling the window leaves them in
        // place.
        var window = panel.WindowRoot = kit.Box(panel, "window", Place.Fill());
        kit.Guest(window, Place.At(436, 271));
        var sheet = kit.Sheet(window, "ui/dialog", Place.At(24, 265, 528, 494));
        kit.Tape(sheet, "名前を決めよう", Place.Around(150, 4));

        // The limit comes from UserManager, so that the field and the rule for names can't drift
        // apart.
        panel.UserNameInputField = kit.TextField(sheet, "名前を入力", Place.At(34, 56, 460, 62), UserManager.LIMIT_USER_NAME);
        panel.NameMessage = kit.Paragraph(sheet, "", Lettering.Note, Place.At(24, 136, 480, 140));

        panel.PolicyToggle = kit.Make<Toggle>(sheet, "policy", Place.At(34, 300, 270, 48));
        panel.PolicyToggle.Add<HitArea>();
        panel.PolicyToggle.OnChanged.Bind(panel.OnValueChangedPolicyToggle);
        kit.Picture(panel.PolicyToggle, "ui/tick_box", Place.Left(0));
        panel.CheckMark = kit.Sign(panel.PolicyToggle, "check", Place.Left(4), 28, Palette.White);
        // The panel gets this colour to use with the tick, which starts out white.
        panel.AgreedColour = Palette.Leaf.Shade.ToColor();
        kit.Text(panel.PolicyToggle, "利用規約に同意する", Lettering.Body, Place.Fill(48), TextAlignment.MiddleLeft);
        // Ends at 336 + 158 = 494, flush with the name field above.
        kit.SmallButton(sheet, "規約を読む", Place.At(336, 300, 158, 48), panel.OnClickPolicy);

        kit.Button(sheet, "キャンセル", Place.BottomLeft(34, 34).Sized(218, 76), panel.OnClickCancel, ButtonKind.Cancel);
        kit.Button(sheet, "決定", Place.BottomRight(34, 34).Sized(218, 76), panel.OnClickDecide, ButtonKind.Main);
        return panel;
    }

    public static PanelFirstDownloadDialog FirstDownloadDialog(Kit kit)
    {
        var panel = kit.Screen<PanelFirstDownloadDialog>("PanelFirstDownloadDialog");
        kit.Shade(panel);
        // The shade is not in this box, so the panel can move the dialog without it.
        panel.Window = kit.Box(panel, "window", Place.Fill());
        var dialog = kit.Dialog(panel.Window, "ダウンロード", "はじめに必要なデータを\nダウンロードします", 338, "title/crow");
        // Empty here, since the size is known to the panel at run time.
        panel.DownloadSizeLabel = kit.Text(dialog.Window, "", Lettering.Heading, Place.Top(188));
        kit.Button(dialog.Window, "OK", Place.Bottom(30).Sized(230, 76), panel.OnPressOk, ButtonKind.Main);
        return panel;
    }

    public static PanelFirstDownloading FirstDownloading(Kit kit)
    {
        var panel = kit.Screen<PanelFirstDownloading>("PanelFirstDownloading");
        kit.Ground(panel, "hub/cork");
        // All photos fill this one box and lie on top of each other, so one at a time is to be
        // seen.
        var pile = kit.Box(panel, "pictures", Place.Around(288, 345).Sized(460, 470));
        panel.Pics =
        [
            Photo(kit, pile, "hub/stage", "title/hinata"), Photo(kit, pile, "hub/craft", "title/sota"),
            Photo(kit, pile, "title/sky", "title/crow"), Photo(kit, pile, "hub/dungeon", "title/snail"),
        ];
        // Starts at 1: the first photo stays visible and matches the first dot, which is lit
        // below.
        for (var i = 1; i < panel.Pics.Length; i++)
            panel.Pics[i].Object.Active = false;

        panel.PagingGroup = kit.Box(panel, "pages", Place.Top(610).Sized(200, 24)).Add<AlphaGroup>();
        (panel.OnDot, panel.OffDot) = (kit.Sprites["ui/page_dot_on"], kit.Sprites["ui/page_dot"]);
        // One dot for each photo, in the same order; a fifth photo needs a fifth index here. They
        // stand at 55, 85, 115 and 145, evenly about the middle of the 200 wide group.
        panel.Dots = System.Array.ConvertAll([0, 1, 2, 3], i =>
            kit.Picture(panel.PagingGroup, i == 0 ? "ui/page_dot_on" : "ui/page_dot", Place.Around(55 + 30 * i, 12)));
        // Lies far below its 24 high group, at 610 + 238 = 848, just under the card that ends at
        // 826. As a child of the group it fades together with the dots.
        kit.Text(panel.PagingGroup, "タップで つぎへ", Caption, Place.Around(100, 238).Sized(300, 30));
        var card = kit.Card(panel, Place.At(38, 656, 500, 170));
        panel.PicMessage = kit.Paragraph(card, "", Lettering.Dialog, Place.Fill(20, 12, 20, 18), TextAlignment.MiddleCentre);
        // Placed by hand above the signs they belong to. A change to that page's text, its size or
        // the card's padding means placing them anew.
        panel.PageThreeRuby = [Ruby(kit, card, "さんぜん", 117, 61), Ruby(kit, card, "あまた", 102, 103)];

        var progress = kit.Box(panel, "progress", Place.At(38, 866, 500, 90));
        panel.DownloadingProgressGroup = progress.Add<AlphaGroup>();
        panel.StatusLabel = kit.Text(progress, "", Caption, Place.At(0, 0, 200, 30), TextAlignment.MiddleLeft);
        panel.DownloadingCount = kit.Text(progress, "", Caption, Place.At(230, 0, 150, 30), TextAlignment.MiddleRight);
        panel.DownloadingPercent = kit.Text(progress, "", Caption, Place.At(400, 0, 100, 30), TextAlignment.MiddleRight);
        var gauge = kit.Gauge(progress, "", "leaf", Place.At(0, 40, 500, 28));
        (gauge.Fill.FillAmount, gauge.Lost.FillAmount) = (0, 0);
        panel.DownloadProgressBar = gauge.Fill;
        // Stands at 906, within the progress box that reaches from 866 to 956, so the two overlap
        // while both are visible.
        panel.TapToStartLabel = kit.Text(panel, "タップしてスタート", Lettering.ScreenTitle, Place.Around(288, 906));
        return panel;
    }

    static Lettering Caption => Lettering.Body with { Colour = Palette.White, Outline = Palette.Ink, OutlineWidth = 3 };

    /// <summary>The letters come down one after another, hang from their threads and never quite come to rest.</summary>
    static AlphaGroup Logo(Kit kit, Component parent)
    {
        var logo = kit.Box(parent, "logo", Place.Fill());
        string[] letters = ["title/logo_y", "title/logo_a", "title/logo_r", "title/logo_v"];
        for (var i = 0; i < letters.Length; i++)
        {
            // Two boxes, one inside the other: the outer one falls and the inner one swings, so
            // the two clips don't write to the same object.
            var letter = kit.Box(logo, "letter", Place.Fill());
            // Starts are 0.4, 0.52, 0.64 and 0.76 seconds; the last letter is at rest after 1.46.
            letter.Add<ClipPlayer>().Clips = [Landing(0.4f + 0.12f * i)];
            var threads = kit.Box(letter, "threads", Place.Fill());
            var clip = new Clip("hanging", Round, loops: true);
            kit.Hang(threads, clip, letters[i], TitlePictures.PlaceOf(PictureBook.Get(letters[i])), 0.8f, 2, i * 0.14f);
            threads.Add<ClipPlayer>().Clips = [clip];
        }

        return logo.Add<AlphaGroup>();
    }

    /// <param name="start">In seconds. Until then it waits above the stage.</param>
    static Clip Landing(float start)
    {
        // Two equal keys hold the letter up until its start. Then it falls past its place to -14,
        // springs back to 5 and settles at 0. For a start of 0.4 the keys lie at 0, 0.4, 0.8, 0.95
        // and 1.1 seconds.
        const float above = 320;
        return new Clip("landing", start + 0.7f).Move("", y: Clip.Smooth(
            (0, above), (start, above), (start + 0.4f, -14), (start + 0.55f, 5), (start + 0.7f, 0)));
    }

    /// <summary>Calls for a tap, and breathes so that it is seen.</summary>
    static void Call(Kit kit, Component parent, string text, Place place)
    {
        var call = kit.Box(parent, "call", place);
        kit.Tape(call, text, Place.Middle(), "yuzu_long");
        var clip = new Clip("breathing", 2, loops: true);
        // The scale runs between 1 and 1.04, alike in both directions. The curves last as long as
        // the clip and end at their first value, so the loop has no jump.
        clip.Scale("", Sway.Curve(2, 1.02f, 0.02f), Sway.Curve(2, 1.02f, 0.02f));
        call.Add<ClipPlayer>().Clips = [clip];
    }

    static AlphaGroup Photo(Kit kit, Component parent, string place, string who)
    {
        var card = kit.Card(parent, Place.Fill());
        // Cuts the picture and the figure off at the photo's edge, with a broader margin of 60 at
        // the foot. The pin belongs to the card instead, so it may stick out.
        var window = kit.Box(card, "window", Place.Fill(20, 20, 20, 60)).Add<ClipRect>();
        kit.Picture(window, place, Place.Middle(), 0.75f);
        kit.Figure(window, who, Place.Bottom(24));
        kit.Icon(card, "gold_pin", Place.Top(4).Centred(), 52);
        return card.Add<AlphaGroup>();
    }

    /// <summary>Tells how the signs below it are read.</summary>
    static Label Ruby(Kit kit, Component parent, string reading, float x, float y)
    {
        var ruby = kit.Text(parent, reading, Lettering.Note with { Size = 12 }, Place.Around(x, y));
        // Invisible through its alpha alone: the object stays active, and the panel can fade it
        // in.
        ruby.Colour = ruby.Colour with { A = 0 };
        return ruby;
    }
}
