/*
 * Builds the chat drawer and the window that asks for year and month of birth, and hands both back
 * as panels with their fields filled. Chat makes the panel and its card first, then lets the
 * private methods hang log, drag bar, input row and two menus in that card. Those methods store
 * what they make in the panel and bind taps and typing to its methods, so what happens later is
 * decided there. Rows and stamps are made as templates, to be filled with real messages and
 * pictures by their owners.
 */
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The chat: a line to write in over stamps or emotions. Its log unfolds above them.</summary>
public static class ChatDrawer
{
    /// <summary>
    /// From the bottom of the card upwards: the menus take 112, the input row starts at 112 + 20 =
    /// 132 and ends at 188, which leaves 44 below the upper edge. A change here also moves the log,
    /// as BelowLog is derived from it.
    /// </summary>
    const float Height = 232;

    /// <summary>A row of stamps, and a glimpse of the next.</summary>
    const float MenuHeight = 112;

    /// <summary>Folded, the log has no height at all.</summary>
    const float AboveLog = 40, BelowLog = Height - AboveLog;

    /// <summary>
    /// Passed to the text field as its limit, in the way the birthday fields pass 4 and 2.
    /// </summary>
    const int LongestMessage = 40;

    /// <summary>By the number of the emotion that they begin.</summary>
    static readonly (string Picture, string Name)[] Emotions =
        [("note", "やあ！"), ("heart", "うれしい"), ("sparkle", "すごい"), ("tears", "かなしい"), ("anger", "おこる"), ("question", "なに？")];

    /// <summary>
    /// The panel has to exist before its parts, since they bind its methods and write into its
    /// fields while they are being built.
    /// </summary>
    public static PanelChat Chat(Kit kit)
    {
        var panel = kit.Screen<PanelChat>("PanelChat");
        var card = panel.PanelRoot = kit.Drawer(panel, "チャット", Height);
        (panel.Log, panel.BgChatLog) = (Log(kit, card), card.Get<Image>(Scope.Children)!);
        // The bar, input and menus come after the search for BgChatLog above. That search looks
        // through the card as it stands at that moment, so parts added earlier could change which
        // Image it finds.
        AddDragBar(kit, panel, card);
        AddInput(kit, panel, kit.Box(card, "words", Place.Foot(56).Moved(0, -MenuHeight - 20)));
        panel.StampMenu = Stamps(kit, panel, card);
        panel.EmotionMenu = EmotionMenu(kit, panel, card);
        kit.RoundButton(card, "close", Place.TopRight(10, -30), panel.OnClickCloseButton, ButtonKind.Delete);
        return panel;
    }

    /// <summary>
    /// The typed text is not judged here: the entry button leads to the panel, which holds both
    /// fields and the ErrorText to answer with.
    /// </summary>
    public static PanelBirthdayDialogBox Birthday(Kit kit)
    {
        var panel = kit.Screen<PanelBirthdayDialogBox>("PanelBirthdayDialogBox");
        panel.Depth = PanelDepths.Window;
        panel.BringToFront();
        kit.Shade(panel);
        var window = panel.MyWindow = kit.Dialog(panel, "たんじょう月", "", 410).Window;
        kit.Explain(window, "小さな子も 安心して あそべるように、\n生まれた年と月を おしえてください。", Lettering.Body);
        // The fields begin at 148 and are 58 high, so their middle is 148 + 29 = 177, the height
        // at which the two signs beside them are centred. Whoever moves a field must move its sign
        // too.
        panel.UserInputYear = kit.TextField(window, "2010", Place.At(84, 148).Sized(130, 58), 4);
        kit.Text(window, "年", Lettering.Heading, Place.Around(236, 177));
        panel.UserInputMonth = kit.TextField(window, "4", Place.At(272, 148).Sized(90, 58), 2);
        kit.Text(window, "月", Lettering.Heading, Place.Around(384, 177));
        panel.ErrorText = kit.Text(window, "年と月を、たしかめてください", Lettering.Body with { Colour = Palette.Coral }, Place.Strip(226, 30, 26, 26));
        kit.Button(window, "もどる", Place.BottomLeft(26, 30).Sized(212, 70), panel.OnTouchClose, ButtonKind.Cancel);
        kit.Button(window, "決定", Place.BottomRight(26, 30).Sized(212, 70), panel.OnTouchEntryButton, ButtonKind.Main);
        return panel;
    }

    /// <summary>
    /// The column between AboveLog and BelowLog starts with 232 - 40 - 192 = 0 height. ChatLog sits
    /// on the scrolling view itself and keeps it as Scroll.
    /// </summary>
    static ChatLog Log(Kit kit, Component card)
    {
        var view = kit.Column(card, Place.Fill(24, AboveLog, 14, BelowLog), 10);
        view.Content!.Get<ColumnLayout>()!.SetsHeight = true;
        var log = view.Add<ChatLog>();
        log.Scroll = view;
        // The row brings the name of the writer, and the message is added after it, so the column
        // puts it below the name.
        log.TemplateTextChat = Row(kit, view, "words");
        log.TemplateTextChat.Text = kit.Paragraph(log.TemplateTextChat, "", Lettering.Body with { Size = 22 }, Place.Strip(0, 0));
        log.TemplateStampChat = Row(kit, view, "stamp");
        log.TemplateStampChat.Stamp = kit.LoadedPicture<LoadAsyncImage>(log.TemplateStampChat, Place.At(0, 0));
        // A column asks its children for the size they prefer. The picture is loaded later, so 110
        // by 110 is fixed here and the row has its full height from the start.
        var size = log.TemplateStampChat.Stamp.Add<LayoutElement>();
        size.PreferredWidth = size.PreferredHeight = 110;
        return log;
    }

    /// <summary>
    /// The row starts with no height. Its own column measures name and content, and the column of
    /// the log takes the height from there, so a long message pushes the next ones on.
    /// </summary>
    static ChatRow Row(Kit kit, Component log, string name)
    {
        var row = kit.Make<ChatRow>(log, name, Place.Strip(0, 0));
        row.SystemNameColor = Palette.Coral.ToColor();
        row.Layout = row.Add<ColumnLayout>();
        row.Layout.SetsWidth = row.Layout.SetsHeight = true;
        row.UserName = kit.Text(row, "", Lettering.Note with { Colour = Palette.Teal.Shade }, Place.Strip(0, 22));
        return row;
    }

    /// <summary>A tap on it does the same as a pull.</summary>
    static void AddDragBar(Kit kit, PanelChat panel, Component card)
    {
        var bar = kit.Button(card, "log", Place.TopRight(96, -18).Sized(130, 40), "ui/pill_white", panel.OnClickTopMenuViewChange);
        bar.Add<ChatDragBar>().Chat = panel;
        // The panel gets this box and not the sign inside it, so turning the box leaves the sign's
        // own placing alone.
        var arrow = kit.Box(bar.TargetTransform!, "arrow", Place.Left(28).Centred());
        kit.Sign(arrow, "up", Place.Middle(), 24, Palette.Teal);
        panel.LogOpenArrow = arrow;
        kit.Text(bar.TargetTransform!, "ログ", Lettering.Body with { Size = 20 }, Place.Fill(46, 0, 14));
    }

    static void AddInput(Kit kit, PanelChat panel, Component row)
    {
        var menus = kit.Button(row, "menus", Place.Left(24).Sized(60, 56), "ui/round_paper", panel.OnClickBottomMenuViewChange);
        // Both icons lie on the same spot of one button. The panel holds the two objects so that
        // it can show the one that fits the open menu.
        panel.StampChangeButtonImage = kit.Icon(menus.TargetTransform!, "stamp", Place.Middle(0, -2), 38).Object;
        panel.EmotionChangeButtonImage = kit.Icon(menus.TargetTransform!, "heart", Place.Middle(0, -2), 36).Object;
        panel.Input = kit.TextField(row, "メッセージ", Place.Fill(96, 0, 136), LongestMessage);
        panel.Input.OnChanged.Bind(panel.CheckMultiByteStrings);
        // The enter key and the send button lead to the same method, so a message takes one path
        // however it is sent.
        panel.Input.OnEntered.Bind(panel.OnClickInputEnter);
        // It covers the whole field as its child. While it is active, a tap reaches
        // OnClickChatGuard instead of the field, and the panel switches it through ChatGuard.
        var guard = kit.Make<YarvButton>(panel.Input, "guard", Place.Fill());
        guard.OnClick.Bind(panel.OnClickChatGuard);
        panel.ChatGuard = guard.Object;
        var send = kit.SmallButton(row, "送る", Place.Right(24).Sized(100, 52), panel.OnClickInputEnter, ButtonKind.Main);
        panel.SendGroup = send.Add<AlphaGroup>();
    }

    static SceneObject Stamps(Kit kit, PanelChat panel, Component card)
    {
        const float size = 76;
        var view = kit.ScrollView(card, Place.Foot(MenuHeight - 10).Moved(0, -10).Sized(-40, MenuHeight - 10));
        (panel.StampContentsRoot, panel.StampGroup) = (view.Content!, view.Content!.Add<AlphaGroup>());
        // Six stamps need 6 * 76 + 5 * 4 + 2 = 478 of the 536 - 40 = 496 that the view is wide. In
        // height, 102 - 76 - 4 leaves 22 for the next row.
        var grid = view.Content!.Grid(new Vector2(size), 6, 4);
        grid.PaddingLeft = 2;
        view.Content!.Add<SizeFitter>().Height = FitKind.Preferred;
        // The template hangs in the card and not in the content, or the grid would give it a cell
        // of its own.
        var stamp = panel.StampTemplate = kit.Make<StampButton>(card, "stamp", Place.At(0, 0), size, size);
        var press = stamp.Add<YarvButton>();
        press.TargetTransform = kit.Box(press, "face", Place.Fill());
        stamp.Picture = kit.LoadedPicture<LoadAsyncImage>(press.TargetTransform, Place.Fill());
        return view.Object;
    }

    static SceneObject EmotionMenu(Kit kit, PanelChat panel, Component card)
    {
        var menu = kit.Box(card, "emotions", Place.Foot(MenuHeight).Moved(0, -4).Sized(-40, MenuHeight));
        menu.Grid(new Vector2(78, 98), Emotions.Length, 5);
        // The position in Emotions is the number sent to OnClickEmotion: a tap on "heart" sends 1.
        // Reordering the table changes what the buttons mean. Six cells take 6 * 78 + 5 * 5 = 493
        // of 496.
        foreach (var (emotion, i) in Emotions.Select(static (emotion, i) => (emotion, i)))
        {
            // No handler is given here because this one needs the number, which is bound below.
            var button = kit.Button(menu, emotion.Name, Place.At(0, 0), "ui/cell", null);
            kit.Picture(button.TargetTransform!, $"emotion/{emotion.Picture}", Place.Top(8), 0.9f);
            kit.Text(button.TargetTransform!, emotion.Name, Lettering.Note with { Colour = Palette.Ink }, Place.Fill(1, 62, 1, 12));
            button.OnClick.Bind(panel.OnClickEmotion, i);
        }

        return menu.Object;
    }
}
