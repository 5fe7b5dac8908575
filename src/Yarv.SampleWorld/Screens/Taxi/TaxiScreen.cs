/*
 * Builds the ride panel in code and stores the parts that change later in the panel's own fields.
 * Build creates the panel first, because the buttons bind to its methods, then adds the map stage,
 * the touch area, the icons, the buttons and cards, the dialogs and at last the curtain. Later
 * siblings lie over earlier ones, so this order is also the order of the layers. Icons, cards and
 * dialogs start inactive, and nothing here switches them on.
 */
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The phone's app for rides: a map with icons over it, and what asks before a ride.</summary>
public static class TaxiScreen
{
    /// <summary>On the map, icons are usually shown at two thirds.</summary>
    const float NameSize = 30;

    /// <summary>
    /// Both cards at the foot of the screen use this height through Bottom. Their buttons end at
    /// 186 and 194, so a lower card would cut into them.
    /// </summary>
    const float CardHeight = 214;
    /// <summary>
    /// Plus and minus bind the same handler and differ only in the sign of this step.
    /// </summary>
    const float ZoomStep = 0.2f;

    /// <summary>
    /// Shared by the region label on the map, which swaps the colours, and the province buttons,
    /// which enlarge it.
    /// </summary>
    static readonly Lettering Region = Lettering.Body with { Colour = Palette.White, Weight = 0.067f, Outline = Palette.PlantLine, OutlineWidth = 4.4f };

    public static PanelSmartPhoneTaxi Build(Kit kit)
    {
        var app = kit.Screen<PanelSmartPhoneTaxi>(nameof(PanelSmartPhoneTaxi));
        app.MapDisplayObj = TaxiStage.Build(app);
        app.BgScroller = kit.Make<Dravik.Scroller>(app, "map touch", Place.Fill());
        app.DolphineIcon = kit.Picture(app, "taxi/whale", Place.BottomRight(40, 70)).RectTransform;
        AddIcons(kit, app);

        kit.RoundButton(app, "back", Place.Around(46, 48), app.OnClickBack);
        app.ProvinceName = kit.Tape(app, "", Place.Around(288, 48));
        kit.IconButton(app, "map", Place.Around(530, 48), app.OnClickOpenAreaSelect);
        kit.RoundButton(app, "plus", Place.Around(530, 622), kind: ButtonKind.Extra).OnClick.Bind(app.OnClickZoom, ZoomStep);
        kit.RoundButton(app, "minus", Place.Around(530, 690), kind: ButtonKind.Extra).OnClick.Bind(app.OnClickZoom, -ZoomStep);
        AddQuests(kit, app);
        AddBanner(kit, app);
        AddMeeting(kit, app);
        app.AreaChangeDialog = Provinces(kit, app);
        app.PayConfirmDialog = Question(kit, app);
        app.AreaChangeCloudObject = TaxiStage.Curtain(app);
        return app;
    }

    /// <summary>
    /// All icons share one layer, so the alpha of IconCanvas fades them together. The region label
    /// has a group of its own besides and can fade apart from them.
    /// </summary>
    static void AddIcons(Kit kit, PanelSmartPhoneTaxi app)
    {
        var layer = kit.Box(app, "icons", Place.Fill());
        app.IconCanvas = layer.Add<AlphaGroup>();

        var region = app.RegionLabel = kit.Make<TaxiMapRegionLabelUI>(layer, "region", Place.Middle().Sized(240, 30));
        region.MyCanvasGroup = region.Add<AlphaGroup>();
        region.Label = kit.Text(
            region, "", Region with { Colour = Palette.Ink, Outline = Palette.White }, Place.Fill());      // half transparent on green
        region.Object.Active = false;

        app.LandmarkIcon = Stop<TaxiIconLandmark>(kit, layer, "landmark");
        // Stop has already added the plate and the touch area, so the figure is moved to the start
        // of the siblings to lie behind the name.
        kit.Figure(app.LandmarkIcon, "taxi/stop", Place.Bottom(12)).Transform.SiblingIndex = 0;
        app.OasisIcon = Stop<TaxiIconOasis>(kit, layer, "oasis");
        app.OasisIcon.Icon = Picture(kit, app.OasisIcon);

        // Put together by hand instead of through Stop, because this icon keeps the plate itself
        // as LabelRoot and its text in Label, while Stop drops the plate and fills NameLabel.
        var door = app.DungeonIcon = Icon<TaxiIconDungeon>(kit, layer, "dungeon");
        door.Icon = Picture(kit, door);
        door.LabelRoot = Plate(kit, door, out door.Label);
        AddTouch(kit, door);

        // Target and player get neither a plate nor a touch area: they only mark a place.
        app.TargetIcon = Icon<TaxiIconBase>(kit, layer, "target");
        kit.Figure(app.TargetIcon, "taxi/target", Place.Bottom(12));
        app.PlayerIcon = Icon<TaxiIconBase>(kit, layer, "player");
        kit.Figure(app.PlayerIcon, "taxi/player", Place.Bottom(12));
    }

    /// <summary>Its foot is where it stands on the map.</summary>
    static T Icon<T>(Kit kit, Component layer, string name) where T : TaxiIconBase, new()
    {
        // The pivot lies a tenth up the height of 120, which is 12, and the figures stand at
        // Place.Bottom(12). Change one and the other must follow, or icons will stand beside their
        // points.
        var icon = kit.Make<T>(layer, name, Place.Middle().Sized(100, 120).On(new Vector2(0.5f, 0.1f)));
        icon.Object.Active = false;
        return icon;
    }

    /// <summary>
    /// An icon with a name below it that can be tapped. The label is written straight into
    /// NameLabel by the out argument.
    /// </summary>
    static T Stop<T>(Kit kit, Component layer, string name) where T : TaxiIconLandmark, new()
    {
        var icon = Icon<T>(kit, layer, name);
        Plate(kit, icon, out icon.NameLabel);
        AddTouch(kit, icon);
        return icon;
    }

    /// <summary>
    /// Its image is loaded while the app runs, unlike the fixed figures. It goes to the start of
    /// the siblings, so it may be called before or after Plate.
    /// </summary>
    static LoadAsyncImage Picture(Kit kit, Component icon)
    {
        var picture = kit.LoadedPicture<LoadAsyncImage>(icon, Place.Bottom(8));
        picture.Transform.SiblingIndex = 0;
        return picture;
    }

    /// <summary>
    /// The name's white plate, which hangs below the icon. It starts with no width and grows with
    /// its text: a name 80 wide gives 16 + 80 + 16 = 112.
    /// </summary>
    static RectTransform Plate(Kit kit, Component icon, out Label name)
    {
        var plate = kit.Make<RowLayout>(icon, "plate", Place.Bottom(-36).Sized(0, 44));
        (plate.PaddingLeft, plate.PaddingRight, plate.SetsWidth, plate.Alignment) = (16, 16, true, TextAlignment.MiddleCentre);
        plate.Add<SizeFitter>().Width = FitKind.Preferred;
        // The card is a child of the row but must not count in it, or the row would set it beside
        // the text and measure it too.
        kit.Picture(plate, "ui/card_white", Place.Fill()).Add<LayoutElement>().Ignored = true;
        name = kit.Text(plate, "", Lettering.Body with { Size = NameSize }, Place.Middle(0, -3));
        return plate.RectTransform;
    }

    /// <summary>
    /// The button covers the icon's box, and the hit area adds the plate below it. Offset and
    /// height are those of Plate and must change with them; the width is fixed at 180, since the
    /// plate's own depends on the name.
    /// </summary>
    static void AddTouch(Kit kit, TaxiIconBase icon)
    {
        var button = kit.Make<YarvButton>(icon, "touch", Place.Fill());
        kit.Make<HitArea>(button, "name", Place.Bottom(-36).Sized(180, 44));
        button.ResouceSoundName = Buttons.Click;
        button.OnClick.Bind(icon.OnClick);
    }

    static void AddQuests(Kit kit, PanelSmartPhoneTaxi app)
    {
        var column = kit.Box(app, "quests", Place.At(14, 100, 64, 0)).Add<ColumnLayout>();
        column.Spacing = 10;
        var quest = app.QuestNaviButton = kit.Make<TaxiQuestNaviButton>(column, "quest", Place.Top(0), 64, 64);
        // The first paper only gives the button a frame to start with. Frame and Icon are kept so
        // that they can be exchanged for the quest at hand.
        var button = kit.Button(quest, "quest", Place.Middle(), QuestPaper.All[0].Frame, quest.OnClick);
        quest.Frame = button.ButtonBg!;
        quest.Icon = kit.Picture(button.TargetTransform!, "quest/goal_person", Place.Middle(0, -2), 0.72f);
        quest.Object.Active = false;
        // The column ends at 14 + 64 = 78, so the card at 92 leaves a gap of 14 beside it.
        app.QuestNaviInformation = QuestSigns.Card(kit, app, Place.At(92, 100, 470, 150));
    }

    /// <summary>
    /// Image and timer are children of the button's TargetTransform, so they follow when the button
    /// moves it. The negative insets let the image reach 4 beyond the button, and 12 at its foot.
    /// </summary>
    static void AddBanner(Kit kit, PanelSmartPhoneTaxi app)
    {
        var banner = kit.Button(app, "event", Place.BottomLeft(40, 74).Sized(196, 48), "ui/row", app.OnTouchEventBanner);
        app.BannerRoot = banner.Object;
        app.BannerImage = kit.LoadedPicture<LoadAsyncImage>(banner.TargetTransform!, Place.Fill(-4, -4, -4, -12));
        app.BannerTimer = kit.Make<LimitTimer>(banner.TargetTransform!, "time", Place.Bottom(-16).Sized(150, 24));
        app.BannerTimer.TargetText = kit.Text(app.BannerTimer, "", Lettering.Count with { Size = 20 }, Place.Fill());
        banner.Object.Active = false;
    }

    /// <summary>
    /// Three parts that are shown separately, each with its own root: the menu, the notice and the
    /// number.
    /// </summary>
    static void AddMeeting(Kit kit, PanelSmartPhoneTaxi app)
    {
        var menu = kit.Card(app, Bottom);
        // The menu is hidden twice, by its alpha and by being inactive, so showing it takes both.
        app.MeetingRoot = menu.Add<AlphaGroup>();
        kit.Icon(menu, "pin", Place.At(28, 22), 56);
        kit.Text(menu, "みんなで 待ち合わせ", Lettering.Heading, Place.At(96, 30, 400, 40), TextAlignment.MiddleLeft);
        kit.Button(menu, "番号を入れる", Place.At(22, 116, 236, 70), app.OnClickSearchMeeting);
        kit.Button(menu, "停留所をえらぶ", Place.At(270, 116, 236, 70), app.OnClickCreateMeeting, ButtonKind.Main);
        (app.MeetingRoot.Alpha, menu.Object.Active) = (0, false);

        var notice = kit.Sheet(app, "ui/card_white", Place.At(92, 96, 424, 74));
        kit.Paragraph(notice, "番号を入れた人は みんな、\n同じ場所へ 行きます。", Lettering.Note, Place.Fill(14, 6, 14, 12), TextAlignment.MiddleCentre);
        app.WarningRoot = notice.Object;
        app.WarningRoot.Active = false;

        var number = kit.Card(app, Place.Around(288, 676).Sized(400, 130));
        kit.Text(number, "待ち合わせ番号", Lettering.Second, Place.Strip(10, 24));
        // Five boxes, each 66 wide with a gap of 7, start at 21, 94, 167, 240 and 313. The last
        // ends at 379, which leaves 21 of the card's 400 on the right as on the left.
        app.MeetingNumberTexts = [.. Enumerable.Range(0, 5).Select(i =>
            kit.Text(kit.Picture(number, "ui/field", Place.At(21 + i * 73, 40, 66, 68)), "", Lettering.ScreenTitle with { Colour = Palette.Ink, Outline = null }, Place.Fill()))];
        app.MeetingNumberRoot = number.Object;
        app.MeetingNumberRoot.Active = false;
    }

    static TaxiAreaSelectDialog Provinces(Kit kit, PanelSmartPhoneTaxi app)
    {
        var dialog = kit.Make<TaxiAreaSelectDialog>(app, "provinces", Place.Fill());
        kit.Shade(dialog);
        // Covers the whole screen and has to come before the window, or it would lie over the
        // window and take its taps.
        kit.Make<OutsideButton>(dialog, "outside", Place.Fill()).OnClick.Bind(app.OnClickCloseAreaSelect);
        var window = dialog.PanelRoot = kit.Card(dialog, Place.Top(190).Sized(460, 340));
        kit.Tape(window, "どこの地図？", Place.Around(160, 4));
        var list = kit.Column(window, Place.Fill(24, 46, 10, 30), 18);
        // One blank button is built, whatever the number of provinces; its name, background and
        // player mark are left to be filled in.
        var button = dialog.Button = kit.Make<TaxiAreaSelectButton>(list.Content!, "province", Place.Strip(0, 104));
        // Repeats the height of the strip above for the column's layout; keep the two equal.
        button.Add<LayoutElement>().PreferredHeight = 104;
        var touch = kit.Make<YarvButton>(button, "touch", Place.Fill());
        // Everything visible goes into this face, so that it moves as one when the button is
        // pressed.
        touch.TargetTransform = kit.Box(touch, "face", Place.Fill());
        touch.ResouceSoundName = Buttons.Click;
        touch.OnClick.Bind(button.OnClick);
        button.Bg = kit.LoadedPicture<LoadAsyncImage>(touch.TargetTransform, Place.Fill());
        button.AreaName = kit.Text(touch.TargetTransform, "", Region with { Size = 34 }, Place.Fill(20, 0, 20), TextAlignment.MiddleCentre);
        button.PlayerIcon = kit.Icon(touch.TargetTransform, "mark_done", Place.Left(10), 50).Object;
        button.Object.Active = false;
        dialog.Object.Active = false;
        return dialog;
    }

    /// <summary>
    /// The dialog component sits on the card itself, so switching the card off hides the whole
    /// question. It takes the same place as the meeting menu.
    /// </summary>
    static TaxiPayConfirmDialog Question(Kit kit, PanelSmartPhoneTaxi app)
    {
        var card = kit.Card(app, Bottom);
        var dialog = card.Add<TaxiPayConfirmDialog>();
        dialog.Above(PanelSceneBase.CharacterSortingOrder + 20);      // also above the keys for a number
        kit.Icon(card, "taxi", Place.TopRight(16, -46), 130).Transform.LocalAngles = new Vector3(0, 0, 3);
        dialog.LocationName = kit.Text(card, "", Lettering.Heading with { Size = 34 }, Place.At(30, 26, 350, 40), TextAlignment.MiddleLeft);
        dialog.QuestionMessage = kit.Text(card, "", Lettering.Body with { Colour = Palette.Ink.Shade }, Place.At(30, 78, 470, 28), TextAlignment.MiddleLeft);
        // The two buttons end at 252 and 506 of the card's 528, which leaves 22 at both sides.
        kit.Button(card, "いいえ", Place.At(22, 124, 230, 70), dialog.OnClickNo, ButtonKind.Cancel);
        kit.Button(card, "はい", Place.At(276, 124, 230, 70), dialog.OnClickOk, ButtonKind.Main);
        card.Object.Active = false;
        return dialog;
    }

    /// <summary>
    /// On a screen 576 wide this leaves 24 at either side, and the card ends at 772 + 214 = 986.
    /// </summary>
    static Place Bottom => Place.At(24, 772, 528, CardHeight);
}
