/*
 * Builds the settings app with its five tabbed pages, and two windows for the parental password.
 * Options makes one page per tab on a shared sheet; each page comes from Page and is filled from
 * the top down with Heading, Row, Switch, Ruler and Volume, which append to the page's column, so
 * the order of calls is the order on screen. The password windows start with Window, may add a
 * second field, and end with AddButtons. Controls are stored in the page's or dialog's fields,
 * which are left to set and read their values.
 */
using System;
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The player's settings, and the windows for their parents.</summary>
public static class OptionScreens
{
    const float RowHeight = 74;
    /// <summary>
    /// The tabs start here and the sheet starts at TabTop + TabHeight = 168, so the strip rests on
    /// the sheet's upper edge. Changing either constant moves both.
    /// </summary>
    const float TabTop = 112;
    const float TabHeight = 56;

    /// <summary>
    /// The order here is the order of the pages in Contents. The two are joined by index alone, so
    /// a tab added or moved here needs the same change there.
    /// </summary>
    static readonly string[] Tabs = ["システム", "サウンド", "画面", "壁紙", "引き継ぎ"];
    static readonly string[] Qualities = ["低", "中", "高", "最高"];
    static readonly string[] Distances = ["近い", "ふつう", "遠い"];

    public static PanelSmartPhoneOption Options(Kit kit)
    {
        var app = kit.App<PanelSmartPhoneOption>("設定", "cogwheel");
        var sheet = kit.Card(app, Place.Fill(8, TabTop + TabHeight, 8, 12), "ui/card");
        // All five pages are built on the same sheet and fill the same area; the app has to show
        // one and hide the others.
        app.Contents = [System(kit, sheet), Sound(kit, sheet), Graphic(kit, sheet), WallPapers(kit, sheet), Account(kit, sheet)];
        var tabs = kit.TabStrip(app, Place.At(14, TabTop), 548, [.. Tabs.Select(static tab => ("", tab))]);
        (app.TabOnLooks, app.TabOffLooks) = ([.. tabs.Select(static tab => tab.Chosen)], [.. tabs.Select(static tab => tab.Plain)]);
        // Each tab passes its own index to OnClickTab. The fourth tab, the wallpapers, passes 3,
        // and Contents[3] is the page made by WallPapers.
        foreach (var (i, tab) in tabs.Index())
            tab.Button.OnClick.Bind(app.OnClickTab, i);
        return app;
    }

    /// <summary>
    /// Asks for a new password twice. The second field is at 252, below the first, which Window
    /// puts at 168 and which ends at 226. The window is 80 higher than the one in Password to make
    /// room for it.
    /// </summary>
    public static PanelParentPassDialog NewPassword(Kit kit)
    {
        var dialog = Window<PanelParentPassDialog>(kit, "ペアレンタルロック", 470, out var window);
        dialog.Confirm = Field(kit, window, dialog, "もう一度", 252);
        AddButtons(kit, window, dialog, dialog.OnTouchYes);
        return dialog;
    }

    /// <summary>
    /// Asks for the password once, so the single field that Window makes is enough.
    /// </summary>
    public static PanelParentPassConfirmDialog Password(Kit kit)
    {
        var dialog = Window<PanelParentPassConfirmDialog>(kit, "ペアレンタルロック", 390, out var window);
        AddButtons(kit, window, dialog, dialog.OnTouchYes);
        return dialog;
    }

    /// <summary>
    /// The two sliders differ in that the first has no names for its steps, while the second gets
    /// the four of Qualities.
    /// </summary>
    static PanelSmartPhoneOptionSystem System(Kit kit, Component sheet)
    {
        var (page, column) = Page<PanelSmartPhoneOptionSystem>(kit, sheet);
        Heading(kit, column, "うごきと画質");
        page.PerformanceSlider = Ruler(kit, column, "なめらかさ");
        page.PerformanceGraphicsQualitySlider = Ruler(kit, column, "画質", Qualities);
        Heading(kit, column, "あそびかた");
        page.AutoAttackOnOff = Switch(kit, column, "オート攻撃", "一度タップすれば、たおすまで攻撃");
        page.ChangeOnOff = Switch(kit, column, "有利なキャラに交代", "いい武器の子が、前に出る");
        page.RopeOnOff = Switch(kit, column, "ロープにつかまる", "横に入力しただけで");
        page.TapOtherUser = Switch(kit, column, "ほかの人をタップ", "その人のプロフィールが開く");
        Heading(kit, column, "おうちの人へ");
        page.StopperOnOff = Switch(kit, column, "使いすぎストッパー", "ジェムを買う前に、もう一度きく");
        // Besides their own on and off clicks, the stopper and the parental lock report a change
        // to the page at once. The other switches of this page get no such handler here.
        page.StopperOnOff.OnChanged.Bind(page.OnChangeStopper);
        page.ParentPassOnOff = Switch(kit, column, "ペアレンタルロック", "ジェムを買うのに、パスワードがいる");
        page.ParentPassOnOff.OnChanged.Bind(page.OnChangeParentPass);
        var foot = kit.Box(column, "foot", Place.Strip(0, 92));
        kit.Button(foot, "キャッシュ削除", Place.Left(0).Sized(244, 66), page.OnClickCleanCache, ButtonKind.Extra);
        kit.Button(foot, "タイトルへ", Place.Right(0).Sized(244, 66), page.OnClickRebootTitle, ButtonKind.Cancel);
        return page;
    }

    static PanelSmartPhoneOptionSound Sound(Kit kit, Component sheet)
    {
        var (page, column) = Page<PanelSmartPhoneOptionSound>(kit, sheet);
        Heading(kit, column, "音の大きさ");
        page.BgmSlider = Volume(kit, column, "音楽");
        page.SeSlider = Volume(kit, column, "効果音");
        page.VoiceSlider = Volume(kit, column, "ボイス");
        var foot = kit.Box(column, "foot", Place.Strip(0, 92));
        var effect = kit.Button(foot, "効果音", Place.Left(0).Sized(244, 66), page.PlaySE, ButtonKind.Extra, "sound");
        var voice = kit.Button(foot, "ボイス", Place.Right(0).Sized(244, 66), page.PlayVoice, ButtonKind.Extra, "talk");
        effect.ResouceSoundName = voice.ResouceSoundName = "";      // what they play is enough
        return page;
    }

    static PanelSmartPhoneOptionGraphic Graphic(Kit kit, Component sheet)
    {
        var (page, column) = Page<PanelSmartPhoneOptionGraphic>(kit, sheet);
        Heading(kit, column, "カメラ");
        page.CameraDisplaySlider = Ruler(kit, column, "きょり", Distances);
        page.ShakeButton = Switch(kit, column, "画面のゆれ", "強い一撃で、ゆれる");
        page.HitZoomButton = Switch(kit, column, "ズーム", "とどめの一撃に、近づく");
        Heading(kit, column, "見えるもの");
        page.CutInButton = Switch(kit, column, "カットイン", "奥義の絵");
        page.DropItemButton = Switch(kit, column, "ひろった数", "ひろった物に、数を出す");
        page.EffectButton = Switch(kit, column, "エフェクトをへらす", "動きが軽くなる");
        page.IsVisibleOtherUserNameButton = Switch(kit, column, "ほかの人の名前", "");
        return page;
    }

    static PanelSmartPhoneOptionInfo WallPapers(Kit kit, Component sheet)
    {
        var (page, column) = Page<PanelSmartPhoneOptionInfo>(kit, sheet);
        Heading(kit, column, "おんぶフォンの壁紙");
        // The grid's cells have the same 240 by 390 as the paper button, and the strip of 400 has
        // room for one row of them.
        var grid = kit.Box(column, "papers", Place.Strip(0, 400));
        grid.Grid(new(240, 390), 2, 16);
        var paper = page.WallPaperButton = kit.Make<PanelSmartPhoneOptionWallPaperButton>(grid, "paper", Place.At(0, 0, 240, 390));
        var button = kit.Button(paper, "card", Place.Fill(), "ui/card_white", paper.OnClick);
        paper.SelectingBg = kit.Picture(button.TargetTransform!, "ui/row_chosen", Place.Fill(-2, -2, -2, 4)).Object;
        paper.Thumbnail = kit.Make<RawImage>(button.TargetTransform!, "picture", Place.Fill(12, 12, 12, 18));
        // The picture covers most of the card, so it must let touches through to the button below
        // it.
        paper.Thumbnail.HitTest = false;
        Heading(kit, column, "ゲームを作る人へ");
        // Row returns the line itself, and the button is placed at its right end, in the same 172
        // by 56 that Switch uses, so that the controls line up down the column.
        kit.SmallButton(Row(kit, column, "ご意見BOX", "思ったことを、手紙で送る"), "書く", Place.Right(6).Sized(172, 56), page.OnClickOpinion);
        return page;
    }

    static PanelSmartPhoneOptionAccount Account(Kit kit, Component sheet)
    {
        var (page, column) = Page<PanelSmartPhoneOptionAccount>(kit, sheet);
        Heading(kit, column, "ほかの端末でつづける");
        kit.SmallButton(Row(kit, column, "引き継ぎ番号", "番号とパスワードで引き継ぐ"), "番号を見る", Place.Right(6).Sized(172, 56), page.OnClickIssueTakeoverNumber, ButtonKind.Main);
        kit.SmallButton(Row(kit, column, "ゲームサービス", "サインインだけで引き継ぐ"), "登録する", Place.Right(6).Sized(172, 56), page.OnClickEntryAccount);
        kit.Paragraph(
            column, "引き継ぐと、この端末では あそべなくなります。\nいつでも、同じやり方で もどせます。", Lettering.Note with { Size = 20 }, Place.Strip(0, 84), TextAlignment.MiddleLeft);
        return page;
    }

    /// <summary>
    /// Makes an empty page on the sheet, named after its type, and returns it along with the
    /// content of its scrolling column. Rows must be added to that content and not to the page, or
    /// they would neither be stacked nor scroll. The top padding is left as kit.Column set it.
    /// </summary>
    static (T Page, Component Column) Page<T>(Kit kit, Component sheet) where T : PanelSmartPhoneOptionContentBase, new()
    {
        var page = kit.Make<T>(sheet, typeof(T).Name, Place.Fill(16, 8, 0, 16));
        var view = kit.Column(page, Place.Fill(), 2);
        var column = view.Content!.Get<ColumnLayout>()!;
        (column.PaddingLeft, column.PaddingRight, column.PaddingBottom) = (5, 4, 6);
        return (page, view.Content!);
    }

    static void Heading(Kit kit, Component column, string text)
    {
        var row = kit.Box(column, "heading", Place.Strip(0, 40));
        kit.Text(row, text, Lettering.Second with { Colour = Palette.Teal.Shade, Weight = 0.067f }, Place.Fill(2, 8), TextAlignment.MiddleLeft);
    }

    /// <summary>
    /// Makes one line with a name and perhaps a note, and returns it for the caller to put a
    /// control at the right.
    /// </summary>
    static RectTransform Row(Kit kit, Component column, string name, string note)
    {
        var row = kit.Box(column, name, Place.Strip(0, RowHeight));
        // Without a note the name takes the line's full height and stops 220 short of the right
        // edge; with one it moves up to 8 and the note goes below at 40. Pass an empty string for
        // no note, since null would count as one here.
        kit.Text(row, name, Lettering.Body, note == "" ? Place.Fill(4, 0, 220) : Place.At(4, 8, 310, 32), TextAlignment.MiddleLeft);
        if (note != "")
            kit.Text(row, note, Lettering.Note, Place.At(4, 40, 310, 24), TextAlignment.MiddleLeft);
        return row;
    }

    /// <summary>
    /// Makes an on and off choice from two complete pictures of the switch and two invisible
    /// buttons. The component shows OnLook or OffLook; the buttons stay the same in both states, so
    /// a touch on a half picks that half and does not toggle.
    /// </summary>
    static OptionOnOffButton Switch(Kit kit, Component column, string name, string note)
    {
        var row = Row(kit, column, name, note);
        var choice = kit.Make<OptionOnOffButton>(row, "switch", Place.Right(6).Sized(172, 56));
        choice.OnLook = Look(true);
        choice.OffLook = Look(false);
        // The halves start at 0 and 86 and are 86 wide, which together cover the 172 of the switch
        // without gap or overlap.
        Half("on", 0).Bind(choice.OnClickOn);
        Half("off", 86).Bind(choice.OnClickOff);
        return choice;

        UiEvent Half(string half, float left)
        {
            var button = kit.Make<YarvButton>(choice, half, Place.At(left, 0, 86, 56));
            // This button is made bare and not through kit.Button, so its click sound is named by
            // hand.
            button.ResouceSoundName = Buttons.Click;
            return button.OnClick;
        }

        // Draws the whole switch in one state. The words keep their places in both looks, and the
        // raised piece covers 0 to 90 for on and 82 to 172 for off.
        SceneObject Look(bool isOn)
        {
            var look = kit.Box(choice, isOn ? "is on" : "is off", Place.Fill());
            kit.Picture(look, "ui/well", Place.Fill());
            kit.Picture(look, isOn ? "ui/button_small_teal" : "ui/button_small_off", isOn ? Place.At(0, 2, 90, 48) : Place.At(82, 2, 90, 48));
            var chosen = Lettering.Body with { Size = 22 };
            kit.Text(look, "オン", isOn ? chosen.On(Palette.Teal) : chosen with { Colour = Palette.Ink.Light }, Place.At(0, 4, 90, 40));
            kit.Text(look, "オフ", isOn ? chosen with { Colour = Palette.Ink.Light } : chosen, Place.At(82, 4, 90, 40));
            return look.Object;
        }
    }

    /// <summary>
    /// Makes a slider whose value is shown as text beside it. When no names are passed, Names is an
    /// empty array and not null, so OptionSlider can tell by its length that there are none.
    /// </summary>
    static OptionSlider Ruler(Kit kit, Component column, string name, params string[] names)
    {
        var row = Row(kit, column, name, "");
        var option = row.Add<OptionSlider>();
        option.Slider = kit.Slider(row, Place.Right(92).Centred().Moved(-136, 0));
        option.ValueText = kit.Text(row, "", Lettering.Price, Place.Right(4).Sized(66, 40));
        option.Names = names;
        // Bound last, when Slider, ValueText and Names are all set, so OnSlide does not meet a
        // half-built option.
        option.Slider.OnChanged.Bind(option.OnSlide);
        return option;
    }

    /// <summary>
    /// Returns the bare slider, without the value label and the OptionSlider that Ruler adds, so
    /// nothing is bound to its changes here.
    /// </summary>
    static Slider Volume(Kit kit, Component column, string name) =>
        kit.Slider(Row(kit, column, name, ""), Place.Right(20).Centred().Moved(-136, 0));

    /// <summary>
    /// Does what both password windows have in common: the screen, the shade, the text and the
    /// first field. The caller gets the inner window to add the rest to, and must still call
    /// AddButtons, which sets MaskObject.
    /// </summary>
    static T Window<T>(Kit kit, string title, float height, out Component window) where T : ParentPassDialogBase, new()
    {
        var dialog = kit.Screen<T>(typeof(T).Name);
        dialog.Depth = PanelDepths.Window;
        dialog.BringToFront();
        kit.Shade(dialog);
        // The shade belongs to the dialog and not to this box, so moving or scaling MyWindow
        // leaves the shade where it is.
        dialog.MyWindow = kit.Box(dialog, "body", Place.Fill());
        var parts = kit.Dialog(dialog.MyWindow, title, "", height);
        window = parts.Window;
        dialog.Text = kit.Explain(window, "", Lettering.Body);
        dialog.Password = Field(kit, window, dialog, "4文字のパスワード", 168);
        return dialog;
    }

    static InputField Field(Kit kit, Component window, ParentPassDialogBase dialog, string hint, float y)
    {
        var field = kit.TextField(window, hint, Place.Top(y).Sized(330, 58), 4);
        field.Secret = true;
        // Every field reports to the same method, so in NewPassword a change in either the
        // password or its repeat reaches OnInputChange.
        field.OnChanged.Bind(dialog.OnInputChange);
        return field;
    }

    /// <summary>
    /// Adds cancel and confirm. onYes is passed in because each dialog type brings its own
    /// OnTouchYes, while closing comes from the base.
    /// </summary>
    static void AddButtons(Kit kit, Component window, ParentPassDialogBase dialog, Action onYes)
    {
        kit.Button(window, "キャンセル", Place.BottomLeft(26, 34).Sized(214, 70), dialog.OnTouchClose, ButtonKind.Cancel);
        var place = Place.BottomRight(26, 34).Sized(214, 70);
        kit.Button(window, "決定", place, onYes, ButtonKind.Main);
        // A greyed copy of the confirm button, laid on the very same place after it. While
        // MaskObject is shown it covers the real button; hiding it uncovers that button. If the
        // button moves, the mask has to follow, which the shared place ensures.
        var mask = kit.Sheet(window, "ui/button_off", place);
        kit.Text(mask, "決定", Lettering.Button with { Colour = Palette.Off.Light }, Place.Fill(0, 0, 0, 7));
        dialog.MaskObject = mask.Object;
    }
}
