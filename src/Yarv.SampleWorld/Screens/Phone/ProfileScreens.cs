/*
 * Builds the widget trees of the phone's player card, its character list with a page about one
 * character, and a small text popup. Profile, Characters and Popup each create a panel, hang
 * widgets below it and store what the panel has to reach later in the panel's own fields; the
 * private methods build one section apiece. Labels made with "" get no wording here, and taps are
 * bound to methods of the panel or of the row they belong to. No state is kept between calls, so
 * what ties the parts together is the kit and the panel passed along.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The player's card, and the pages of those who can be played.</summary>
public static class ProfileScreens
{
    /// <summary>
    /// The card starts at 112, so with this height it ends at 512, 22 above the row that starts at
    /// 534. A taller card needs that row and the grid below it moved too.
    /// </summary>
    const float CardHeight = 400;

    /// <summary>What pages tell about somebody.</summary>
    static readonly string[] Lines =
        ["学年", "誕生日", "血液型", "所属", "身長", "年れい", "しゅみ", "いいところ", "家族", "ゆめ", "ひみつ 1", "ひみつ 2", "ひみつ 3", "ひみつ 4", "ひみつ 5"];

    /// <summary>
    /// Builds from the card downwards and adds the sheet of titles last, so that it lies over the
    /// card, the grid and the face once it is drawn up.
    /// </summary>
    public static PanelSmartPhoneProfile Profile(Kit kit)
    {
        var app = kit.App<PanelSmartPhoneProfile>("プロフィール", "card");
        app.Depth = PanelDepths.Phone + 1;
        AddCard(kit, app);
        kit.Text(app, "キャラクター", Lettering.Body, Place.At(30, 534, 150, 32), TextAlignment.MiddleLeft);
        app.CharacterCount = kit.Text(app, "", Lettering.Price, Place.At(184, 534, 60, 32), TextAlignment.MiddleLeft);
        app.PageNum = kit.Text(app, "", Lettering.Price, Place.Around(452, 550).Sized(70, 32));
        // One row of four cells: 4 × 134 gives exactly the 536 of the grid's width, so a wider
        // cell would no longer fit four on a page.
        app.CharacterList = kit.PagingGrid(app, Place.At(20, 570, 536, 124), new(134, 124), 1, 4);
        // The arrows stand 60 to the left and right of the page number, whose middle is at 452.
        kit.PageArrows(app.CharacterList, app, Place.Around(392, 550), Place.Around(512, 550), app.OnClickPrevPage, app.OnClickNextPage);
        app.CharacterIcon = Face(kit, app, hasName: false);
        // Face makes a square of 100; this widens it to 122 by 112, which leaves 12 free each way
        // in a cell of 134 by 124.
        app.CharacterIcon.Object.MakeRect().SizeDelta = new(122, 112);
        AddFace(kit, app);
        AddTitles(kit, app);
        return app;
    }

    /// <summary>
    /// The list and the page fill the same area below the top 92 and are both left as they are
    /// made; the panel holds both boxes, to show one or the other. The page has a ground of its
    /// own, as it lies over the list.
    /// </summary>
    public static PanelSmartPhoneCharacterInfo Characters(Kit kit)
    {
        var app = kit.App<PanelSmartPhoneCharacterInfo>("なかま", "face");
        app.CharacterListUI = kit.Box(app, "list", Place.Fill(0, 92));
        app.CharacterNumText = kit.Text(app.CharacterListUI, "", Lettering.Price, Place.TopRight(24, 12).Sized(160, 34), TextAlignment.MiddleRight);
        var list = kit.ScrollView(app.CharacterListUI, Place.Fill(16, 56, 4, 12));
        var grid = list.Content!.Grid(new(250, 250), 2, 20);
        (grid.PaddingLeft, grid.PaddingTop, grid.PaddingBottom) = (5, 8, 12);
        // Lets the content grow with its rows, which gives the scroll view something to scroll.
        // Five characters make three rows: 8 + 3 × 250 + 2 × 20 + 12 = 810.
        list.Content!.Add<SizeFitter>().Height = FitKind.Preferred;
        app.CharacterListIcon = Face(kit, list.Content!, hasName: true);

        app.MainPage = kit.Box(app, "page", Place.Fill(0, 92));
        kit.Ground(app.MainPage);
        var view = app.ContentScrollRect = kit.Column(app.MainPage, Place.Fill(20, 14, 4, 12), 16);
        // The column stacks its children as they are added, so the order of these three calls is
        // the order on the page: head, status, then the lines about the character.
        app.ProfileParams = Head(kit, view.Content!);
        app.StatusParams = kit.StatusView(view.Content!, app.MainPage);
        app.Lines = About(kit, view.Content!);
        return app;
    }

    static void AddCard(Kit kit, PanelSmartPhoneProfile app)
    {
        var card = kit.Card(app, Place.At(22, 112, 532, CardHeight));
        kit.Picture(card, "profile/band", Place.Strip(0, 56));
        kit.Text(card, "きりえ学園 生徒証", Lettering.Price.On(Palette.Coral), Place.At(24, 8, 400, 40), TextAlignment.MiddleLeft);
        var photo = kit.Sheet(card, "ui/card_white", Place.At(22, 76, 196, 242));
        kit.Picture(photo, "profile/photo", Place.Fill(7, 7, 7, 13));
        // The photo is a picture without a handler, so an area laid over the whole of it takes the
        // tap.
        var tap = kit.Make<TapArea>(photo, "tap", Place.Fill());
        tap.Add<HitArea>();
        tap.OnTap.Bind(app.OnClickCharacter);
        app.ModelTargetPos = kit.Box(photo, "pupil", Place.Bottom(34));

        var title = kit.Picture(card, "profile/ribbon", Place.At(234, 78, 236, 56));
        app.HonoraryTitle = kit.Text(title, "", Lettering.Body with { Size = 22 }, Place.Fill(24, 0, 24, 6));
        // The name stands on the white card, so the title style is used in ink and without its
        // outline. "with" makes a copy, and the shared style stays as it is.
        app.UserName = kit.Text(card, "", Lettering.ScreenTitle with { Colour = Palette.Ink, Outline = null }, Place.At(238, 146, 232, 48), TextAlignment.MiddleLeft);
        app.UserComment = kit.Paragraph(card, "", Lettering.Second, Place.At(238, 204, 232, 84));
        var time = kit.Text(card, "プレイ時間", Lettering.Note, Place.At(238, 292, 100, 26), TextAlignment.MiddleLeft);
        // Kept as a scene object because it has to go into ShowButton below.
        var played = PlayTime(kit, card, Place.At(340, 284, 130, 42));
        kit.Text(card, "ユーザーID", Lettering.Note, Place.At(24, 326, 130, 22), TextAlignment.MiddleLeft);
        app.UserId = kit.Text(card, "", Lettering.Price, Place.At(24, 348, 190, 34), TextAlignment.MiddleLeft);
        kit.Picture(card, "profile/bars", Place.At(234, 334));
        var copy = kit.RoundButton(card, "share", Place.Around(490, 356), app.OnClickCopyPlayerId, ButtonKind.Extra);
        // Holds more than buttons: the label and the value of the play time are in it too, so
        // whatever the panel does to this array happens to them as well. The pens are 64 apart, to
        // stand beside the title, the name and the comment.
        app.ShowButton =
        [
            Pen(108, app.OnClickOpenAttachTitle), Pen(172, app.OnClickChangeName), Pen(236, app.OnClickEditComment), copy.Object, time.Object, played,
        ];

        // Fixes x at 500, so the pens line up in one column and a caller chooses just the height
        // and the handler.
        SceneObject Pen(float y, System.Action onClick) => kit.RoundButton(card, "pen", Place.Around(500, y), onClick, ButtonKind.Normal).Object;
    }

    /// <summary>The pupil greets from the lower edge, which cuts the picture.</summary>
    static void AddFace(Kit kit, PanelSmartPhoneProfile app)
    {
        kit.Picture(app, "introduction/strip_coral", Place.Bottom(10)).Transform.LocalAngles = new(0, 0, 4);
        // One factor for both sides keeps the picture's proportions. As these are constants, the
        // sizes in IntroductionPictures have to be constants too.
        const float width = 0.62f * IntroductionPictures.Width, height = 0.62f * IntroductionPictures.Height;
        // Placed by its upper edge at 706, so a change of the factor moves the lower end and
        // leaves the head where it is.
        app.FaceImage = kit.LoadedPicture<LoadAsyncImage>(app, Place.Top(706).Sized(width, height));
    }

    /// <summary>
    /// Puts the tap area and the timer on one object, so that a tap on the time calls the timer's
    /// OnClickCopy. The object is returned for AddCard to list it in ShowButton.
    /// </summary>
    static SceneObject PlayTime(Kit kit, Component card, Place place)
    {
        var area = kit.Make<TapArea>(card, "played", place);
        area.Add<HitArea>();
        var time = area.Add<DebugPlayTimerUI>();
        time.Target = kit.Text(area, "", Lettering.Body with { Size = 22 }, Place.Fill(), TextAlignment.MiddleLeft);
        area.OnTap.Bind(time.OnClickCopy);
        return area.Object;
    }

    /// <summary>A sheet that is drawn up from below.</summary>
    static void AddTitles(Kit kit, PanelSmartPhoneProfile app)
    {
        var sheet = app.AttachTitleListRoot = kit.Sheet(app, "ui/card", Place.Foot(336));
        // The sheet is 336 high and is pushed 350 down, so its upper edge waits 14 below the lower
        // edge of the screen. If the sheet gets higher, this has to grow with it, or a strip of it
        // will show.
        sheet.AnchoredPosition = new(0, -350);
        kit.Icon(sheet, "title", Place.Around(44, 42), 44);
        kit.Text(sheet, "称号をえらぶ", Lettering.Heading, Place.At(76, 22, 260, 40), TextAlignment.MiddleLeft);
        app.AttachHonoraryTitleNum = kit.Text(sheet, "", Lettering.Price, Place.TopRight(84, 24).Sized(120, 36), TextAlignment.MiddleRight);
        kit.RoundButton(sheet, "close", Place.TopRight(14, 12), app.OnClickCloseAttachTitle);
        var list = kit.ScrollView(sheet, Place.Fill(20, 78, 4, 14));
        var grid = list.Content!.Grid(new(250, 56), 2, 10);
        (grid.PaddingLeft, grid.PaddingTop, grid.PaddingBottom) = (5, 5, 10);
        list.Content!.Add<SizeFitter>().Height = FitKind.Preferred;

        var button = app.AttachTitleButton = kit.Make<AttachTitleButton>(list.Content!, "title", Place.At(0, 0, 256, 56));
        button.Button = kit.Button(button, "ribbon", Place.Fill(), "profile/ribbon", button.OnClick);
        var face = button.Button.TargetTransform!;
        // The button's own ground is switched off, because the three looks below take its place.
        button.Button.ButtonBg!.Object.Active = false;
        // The order counts: a look has the same index in ButtonBgs and in Texts. The cast gives
        // the collection expression the type that "var" can't supply.
        var looks = ((string, Tone)[])[("profile/ribbon", Palette.Yuzu), ("profile/ribbon_paper", Palette.Paper), ("profile/ribbon_off", Palette.Off)];
        // ToArray is needed, since the result is walked twice below. Without it, Select would run
        // again for the texts and make three more pictures, and the texts would hang on those
        // instead of the ones in ButtonBgs.
        var parts = looks.Select(look => kit.Picture(face, look.Item1, Place.Fill())).ToArray();
        button.ButtonBgs = [.. parts.Select(static part => part.Object)];
        // Each text is a child of its own picture, so it appears and disappears together with that
        // look. Ink is used for the first two; the third, whose tone is Palette.Off, gets the
        // lighter Off.
        button.Texts = [.. parts.Zip(looks, (part, look) => kit.Text(
            part, "", Lettering.Body with { Size = 21, Colour = look.Item2 == Palette.Off ? Palette.Off.Light : Palette.Ink }, Place.Fill(22, 0, 22, 6)))];
    }

    /// <summary>
    /// Makes the tappable portrait for both panels. With hasName the picture is 176 wide and a name
    /// is added; without it the picture is 92 wide and CharacterName is not set here, so code that
    /// writes the name must allow for that.
    /// </summary>
    internal static CharacterParameterUI Face(Kit kit, Component parent, bool hasName)
    {
        var face = kit.Make<CharacterParameterUI>(parent, "character", Place.Middle().Sized(100, 100));
        var button = face.MyButton = kit.Button(face, "card", Place.Fill(), "ui/card_white", face.OnClickButton);
        var inside = button.TargetTransform!;
        // With a name, the picture reaches from 14 to 190, and the name's strip begins at 194.
        face.CharacterFaceIcon = kit.Make<Image>(inside, "face", hasName ? Place.Top(14).Sized(176, 176) : Place.Top(7).Sized(92, 92));
        // The picture lies on the button, and would catch the taps meant for it if it took hits.
        face.CharacterFaceIcon.HitTest = false;
        if (hasName)
            face.CharacterName = kit.Text(inside, "", Lettering.Price, Place.Strip(194, 40, 10, 10));
        face.ActivateMask = kit.Picture(inside, "ui/sold", Place.Fill(3, 3, 3, 8)).Object;
        return face;
    }

    /// <summary>
    /// Makes the top of a character's page. The ground stops 82 above the card's lower edge, and
    /// the name and its reading fill the space from 38 to 78 below it.
    /// </summary>
    static CharacterProfileParams Head(Kit kit, Component column)
    {
        var head = kit.Make<CharacterProfileParams>(column, "head", Place.Strip(0, 300));
        var card = kit.Card(head, Place.Fill(2, 2, 2, 8), "ui/card_white");
        head.CharacterTopBg = kit.Make<Image>(card, "ground", Place.Fill(8, 8, 8, 82));
        head.CharacterFaceImage = kit.Make<Image>(card, "face", Place.Top(12).Sized(200, 200));
        head.CharacterName = kit.Text(card, "", Lettering.Heading, Place.BottomLeft(24, 38).Sized(230, 40), TextAlignment.MiddleLeft);
        head.RubyName = kit.Text(card, "", Lettering.Second, Place.BottomRight(24, 38).Sized(240, 40), TextAlignment.MiddleRight);
        return head;
    }

    /// <summary>A window with a text, as small as can be.</summary>
    public static ProfileInfoPopup Popup(Kit kit)
    {
        var popup = kit.Screen<ProfileInfoPopup>("ProfileInfoPopup");
        popup.Depth = PanelDepths.Window;
        kit.Shade(popup);
        var window = popup.MyWindow = kit.Sheet(popup, "ui/dialog", Place.Middle().Sized(460, 270));
        // The lower 110 are kept free for the button, which takes up 30 + 70 = 100 from the
        // bottom.
        popup.ConditionText = kit.Paragraph(window, "", Lettering.Body, Place.Fill(24, 30, 24, 110), TextAlignment.MiddleCentre);
        kit.Button(window, "とじる", Place.Bottom(30).Sized(220, 70), popup.OnClickClose, ButtonKind.Cancel);
        return popup;
    }

    /// <summary>A card as high as what is told on it.</summary>
    static ProfileParamData[] About(Kit kit, Component column)
    {
        var card = kit.Stack(column, "about", 0);
        (card.PaddingLeft, card.PaddingRight, card.PaddingTop, card.PaddingBottom) = (14, 14, 16, 22);
        // The height follows from the rows: fifteen of 56 with a padding of 16 and 22 make 16 +
        // 840 + 22 = 878.
        card.Add<SizeFitter>().Height = FitKind.Preferred;
        // The paper is a child of the stack like the rows. Ignored keeps it out of the layout, so
        // it fills the card and does not take a place as the first row.
        kit.Picture(card, "ui/card", Place.Fill(2, 2, 2, 8)).Add<LayoutElement>().Ignored = true;
        // Rows come back in the order of the names above, so result i belongs to name i. Code that
        // goes by index is affected when a name is inserted or moved.
        return [.. Lines.Select(name =>
        {
            var line = kit.Make<ProfileParamData>(card, name, Place.Strip(0, 56));
            // The stack asks for a preferred height, and the row has no content of its own that
            // would give one.
            line.Add<LayoutElement>().PreferredHeight = 56;
            var tap = kit.Make<TapArea>(line, "tap", Place.Fill());
            tap.Add<HitArea>();
            tap.OnTap.Bind(line.OnClick);
            var pair = line.LabelAndText = line.Add<LabelAndText>();
            pair.Label = kit.Text(line, name, Lettering.Second, Place.Fill(10, 0, 380), TextAlignment.MiddleLeft);
            // Lettering starts at 22 and shrinks for long answers, down to Lettering.Smallest, so
            // that a row keeps its height.
            pair.Desc = kit.Text(line, "", Lettering.Body with { Size = 22 }, Place.Fill(120, 0, 10), TextAlignment.MiddleRight);
            (pair.Desc.Fits, pair.Desc.SmallestSize, pair.Desc.LargestSize) = (true, Lettering.Smallest, 22);
            return line;
        })];
    }

    /// <summary>A name on the left, and on the right what there is of it.</summary>
    internal static Label Line(this Kit kit, Component card, string name, float y)
    {
        // The name is written once and not handed back; the caller gets the label on the right, to
        // fill in the value. Both are 34 high at the same y, so they share a line.
        kit.Text(card, name, Lettering.Second, Place.At(24, y, 130, 34), TextAlignment.MiddleLeft);
        return kit.Text(card, "", Lettering.Body with { Size = 22 }, Place.Strip(y, 34, 150, 24), TextAlignment.MiddleRight);
    }
}
