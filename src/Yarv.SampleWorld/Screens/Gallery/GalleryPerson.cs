/*
 * Builds the view of a single character, with its picture, name, voices and a near view that can
 * be scrolled. Display makes the layers from back to front, and the order counts because later
 * children lie over earlier ones. AddName and AddVoices each gather their parts under one root, so
 * that either group can be moved or hidden as a whole. AddNearView lays its own group over nearly
 * all of this.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>One character of the gallery.</summary>
static class GalleryPerson
{
    /// <summary>
    /// Also places the button that hides the controls, so that it stays above the sheet.
    /// </summary>
    const float SheetHeight = 400;

    /// <summary>Whole figures are smaller than the stage.</summary>
    const float StandScale = 2.6f;

    public static GalleryCharaDisplay Display(Kit kit, PanelSmartPhoneGallery app)
    {
        var display = kit.Make<GalleryCharaDisplay>(app, "character", Place.Fill());
        (display.BlurBg, display.CharacterBaseColorSetting) = (kit.BlurredScreen(display), CharacterColours.Setting);
        display.CharaImage = kit.Make<Image>(display, "person", Place.Middle().Sized(IntroductionPictures.Width, IntroductionPictures.Height));
        // Lets taps through the figure.
        display.CharaImage.HitTest = false;
        // A tap on the free area closes the view, as the back button does.
        display.BackScreen = EventScreens.Tappable(kit, display, "back", Place.Fill(), display.OnClickClose).Object;
        // A child of the back screen, so it disappears together with it.
        var knees = kit.Picture(display.BackScreen.Transform, "introduction/strip_teal", Place.Middle(0, 360));      // where the pictures end
        knees.Transform.LocalAngles = new(0, 0, 4);
        AddName(kit, display);
        AddVoices(kit, display);
        // Left comes first, then right.
        display.Arrows =
        [
            kit.RoundButton(display, "back", Place.Around(44, 420), display.OnClickLeft, ButtonKind.Extra).Object,
            kit.RoundButton(display, "next", Place.Around(532, 420), display.OnClickRight, ButtonKind.Extra).Object,
        ];
        kit.RoundButton(display, "search", Place.TopRight(39, 37).Centred(), display.OnClickZoom, ButtonKind.Normal);
        // Made after the arrows and the search button, so it covers them. The back button follows
        // it and stays within reach.
        AddNearView(kit, display);
        kit.RoundButton(display, "back", Place.Around(39, 37), display.OnClickClose);
        return display;
    }

    static void AddName(Kit kit, GalleryCharaDisplay display)
    {
        // Fills the view, so the places below count from the screen's corner.
        display.LeftRoot = kit.Box(display, "name", Place.Fill());
        display.CharaNameBg = kit.Picture(display.LeftRoot, "ui/pill_white", Place.At(-24, 84, 290, 64));
        display.CharaName = kit.RichText(display.CharaNameBg, "", Lettering.Heading, Place.Fill(56, 0, 12, 0), TextAlignment.MiddleLeft);
        display.CharaCV = kit.Text(
            display.LeftRoot, "", Lettering.Body with { Colour = Palette.White, Outline = Palette.Ink, OutlineWidth = 3 }, Place.At(32, 154, 300, 30),
            TextAlignment.MiddleLeft);
        var job = kit.Picture(display.LeftRoot, "ui/money", Place.At(24, 194, 180, 44));
        display.JobText = kit.Text(job, "", Lettering.Body with { Size = 22, Colour = Palette.White }, Place.Fill(16, 0, 16));
    }

    static void AddVoices(Kit kit, GalleryCharaDisplay display)
    {
        display.BottomRoot = kit.Box(display, "voices", Place.Fill());
        // The sheet's top is at 14 + 400 = 414 and this button's centre at 444, just above it. It
        // belongs to the same root and goes away with the sheet.
        kit.RoundButton(display.BottomRoot, "hidden", Place.BottomRight(44, SheetHeight + 44).Centred(), display.OnClickUiOff, ButtonKind.Extra);
        var sheet = kit.Sheet(display.BottomRoot, "ui/card", Place.Bottom(14).Sized(540, SheetHeight));
        kit.Tape(sheet, "ボイス", Place.Around(96, 2), "coral_short");
        var list = kit.Column(sheet, Place.Fill(16, 36, 6, 20), 6).Content!;
        // One line is made here and handed to the display as its VoiceContent.
        var line = display.VoiceContent = kit.Make<GalleryVoiceContent>(list, "line", Place.Strip(0, 66));
        // Repeats the strip's height for the column, which lays its children out by preferred
        // height.
        line.Add<LayoutElement>().PreferredHeight = 66;
        line.Button = kit.Button(line, "paper", Place.Fill(3, 2, 3, 6), "ui/row", line.OnClick);
        line.Button.ResouceSoundName = "";      // the voice is enough
        var face = line.Button.TargetTransform!;
        line.NumberText = kit.Text(face, "", Lettering.Second, Place.Fill(18, 0, 410), TextAlignment.MiddleLeft);
        line.TitleText = kit.Text(face, "", Lettering.Body, Place.Fill(92, 0, 64), TextAlignment.MiddleLeft);
        // Kept as an object, so the whole sign can be switched.
        line.VoiceIcon = kit.Sign(face, "sound", Place.Right(34).Centred(), 30, Palette.Teal).Object;
    }

    static void AddNearView(Kit kit, GalleryCharaDisplay display)
    {
        // One alpha fades the dark ground and the figure together.
        display.CharaStandCanvasGroup = kit.Make<AlphaGroup>(display, "from near", Place.Fill());
        display.CharaStandBg = kit.Make<Image>(display.CharaStandCanvasGroup, "dark", Place.Fill());
        var view = display.CharaStandScroll = kit.Make<ScrollView>(display.CharaStandCanvasGroup, "view", Place.Fill());
        // The figure takes no hits, so this area receives the drags for the whole view.
        view.Add<HitArea>();
        view.Horizontal = true;
        view.Content = kit.Box(view, "figure", Place.Middle());
        // The scale sits on the content, so a point 100 from the figure's middle appears 260 away.
        view.Content.LocalScale = new(StandScale, StandScale, 1);
        // Drawn on the content itself, so it scrolls and scales with it. FlashShader adds the
        // image's colour: black shows the plain figure, white a white shape.
        display.CharaStandImage = view.Content.Add<Image>();
        (display.CharaStandImage.HitTest, display.CharaStandImage.Material) = (false, FlashShader.Material);
    }
}
