/*
 * Builds the phone's message app as one panel with two pages, the list of people and the chat, and
 * separately the balloon that shows a single message. Talks makes the panel, lets AddPeople fill
 * the first page and Chat the second, and stores both pages in the panel. Rows, faces and signs
 * that are needed in varying numbers are built once and marked with AsTemplate. SmallFace is
 * shared by the balloon, the rows and the chat's header.
 */
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The phone's messages: the people who write, and a chat with one of them.</summary>
public static class TalkScreens
{
    const float HeaderHeight = 92;
    /// <summary>
    /// The height of the picture itself; the card around it is 22 higher, for a margin of 8 above
    /// and 14 below.
    /// </summary>
    const float PhotoHeight = 210;

    /// <summary>
    /// Both pages fill the panel and neither is hidden here; the panel gets TalkTop and ChatTalk to
    /// switch between them.
    /// </summary>
    public static PanelSmartPhoneTalkApp Talks(Kit kit)
    {
        var app = kit.Screen<PanelSmartPhoneTalkApp>("PanelSmartPhoneTalkApp");
        kit.Ground(app, "chat/ground");
        AddPeople(kit, app);
        app.ChatTalk = kit.Box(app, "chat page", Place.Fill());
        app.PanelSmartPhoneChat = Chat(kit, app, app.ChatTalk);
        return app;
    }

    /// <summary>One thing said, as it stands on the left.</summary>
    public static SmartPhoneChatBalloon Balloon(Kit kit)
    {
        var balloon = kit.Screen<SmartPhoneChatBalloon>("SmartPhoneChatBalloon");
        // A screen's root has no place yet, so it is given one by hand: a strip 100 high, held at
        // the middle of its upper edge. It therefore grows downwards when its height changes.
        Place.Strip(0, 100).Sized(0, 100).On(new(0.5f, 1)).Apply(balloon.Object.MakeRect(), default);
        balloon.MyCanvas = balloon.Add<AlphaGroup>();
        // Holding the square by its middle would shift it by half its size, so it is moved 32 each
        // way to stay at 14, 14. It can then be scaled or turned around its centre.
        balloon.CharacterIconBG = kit.Box(balloon, "speaker", Place.At(14, 14, 64, 64).On(new(0.5f)).Moved(32, 32));
        balloon.FaceImage = kit.SmallFace(kit.Box(balloon.CharacterIconBG, "ring", Place.Middle()), 0.62f);
        balloon.SpeakerName = kit.Text(balloon, "", Lettering.Note, Place.At(102, -2, 260, 22), TextAlignment.MiddleLeft);

        // The paper, the message and the frame are stretched to this box, so resizing it alone
        // makes them follow.
        var body = balloon.BalloonTransform = kit.Box(balloon, "balloon", Place.At(96, 22, 200, 62));
        balloon.PaperRoot = kit.Box(body, "paper", Place.Fill());
        // The spike is held by the middle of its right edge, just outside the balloon's left side,
        // so it points towards the speaker. It shares an array with the paper so that both can be
        // coloured alike.
        balloon.FlameImages = [kit.Picture(balloon.PaperRoot, "chat/balloon", Place.Fill()), kit.Picture(balloon.PaperRoot, "chat/spike", Place.At(-2, 28).On(new(1, 0.5f)))];
        (balloon.OwnColour, balloon.QuestColour) = (Palette.Rgb(0xFFEFB0).ToColor(), Palette.Leaf.Light.ToColor());
        // Wrapping is off, so a line ends only where the text itself has a break, and the text's
        // width does not depend on the balloon's.
        balloon.Message = kit.Paragraph(body, "", Lettering.Body, Place.Fill(22, 0, 0, 0), TextAlignment.MiddleLeft);
        (balloon.Message.Wraps, balloon.Message.LineSpacing) = (false, 1.25f);
        balloon.CharacterFrame = kit.Picture(body, "ui/card_white", Place.Fill(20, 20, 20, 20)).Object;
        balloon.StampImage = kit.Make<Image>(body, "stamp", Place.Middle(), 216, 216);
        balloon.StampImage.HitTest = false;
        // The box keeps to the balloon's lower right corner, and the arrow sits in its middle. The
        // arrow can thus be moved from a zero position of its own, whatever the balloon's size.
        balloon.NextImage = kit.Picture(kit.Box(body, "corner", Place.BottomRight(14, 0)), "chat/next", Place.Middle()).RectTransform;
        return balloon;
    }

    /// <summary>
    /// Fills the first page from the top: header, photo of the place, list of people. The row and
    /// the note for an empty list are templates, so neither is an entry by itself.
    /// </summary>
    static void AddPeople(Kit kit, PanelSmartPhoneTalkApp app)
    {
        var page = app.TalkTop = kit.Box(app, "people", Place.Fill());
        var header = kit.Picture(page, "ui/header", Place.Top(0));
        // Makes the header take hits, so a touch on it does not reach what lies behind.
        header.HitTest = true;
        kit.RoundButton(header, "back", Place.Around(39, 37), app.BackButtonClick);
        kit.Picture(header, "icon/chat_sticker", Place.Around(102, 37), 0.7f).Transform.LocalAngles = new(0, 0, 4);
        kit.Text(header, "トーク", Lettering.ScreenTitle with { Outline = Palette.Teal.Shade }, Place.At(136, 14, 300, 44), TextAlignment.MiddleLeft);

        var photo = kit.Card(page, Place.Strip(HeaderHeight + 16, PhotoHeight + 22, 20, 20), "ui/card_white");
        app.LocationImage = kit.Make<RawImage>(photo, "place", Place.Fill(8, 8, 8, 14));
        app.LocationImage.HitTest = false;
        // Made after the picture, and so lies over it while the place is loading.
        app.LoadingText = kit.Text(photo, "よみこみ中", Lettering.Body with { Colour = Palette.White }, Place.Middle());
        var place = Lettering.Heading with { Colour = Palette.White, Outline = Palette.Ink, OutlineWidth = 3 };
        app.LocationNameText = kit.Text(photo, "", place, Place.BottomLeft(22, 22).Sized(480, 40), TextAlignment.MiddleLeft);
        (app.LocationNameText.Markup, app.LocationNameText.Fits) = (true, false);
        kit.Tape(photo, "いまいる場所", Place.Around(86, 4), "yuzu_short");

        // The photo's card begins at 92 + 16 = 108 and is 232 high, so it ends at 340; the list
        // begins at 92 + 210 + 46 = 348, 8 below it.
        var list = kit.Column(page, Place.Fill(15, HeaderHeight + PhotoHeight + 46, 4, 12), 12);
        // Relies on kit.Column having put a ColumnLayout on the content; without one, the next
        // line would fail on null.
        var column = list.Content!.Get<ColumnLayout>()!;
        (column.PaddingLeft, column.PaddingTop, column.PaddingRight, column.PaddingBottom) = (5, 5, 4, 10);
        app.ScrollViewContentsRoot = list.Content!;
        app.TalkMenberButtonObject = Person(kit, list.Content!).AsTemplate();
        app.NobodyNote = kit.Text(page, "まだ だれからも とどいていません", Lettering.Body with { Colour = Palette.Ink.Shade }, Place.Strip(460, 40)).AsTemplate();
    }

    /// <summary>
    /// Builds the row inside the list that will hold its copies. The lowest 8 of its 104 stay free
    /// of the card, and the parts hang on the button's face, so they move with it when it is
    /// pressed.
    /// </summary>
    static TalkMenberButton Person(Kit kit, Component list)
    {
        var person = kit.Make<TalkMenberButton>(list, "person", Place.Strip(0, 104));
        var button = kit.Button(person, "card", Place.Fill(0, 0, 0, 8), "ui/card_white", person.OnClick);
        var face = button.TargetTransform!;
        person.TalkMenberButtonBackGround = button.ButtonBg!;
        person.TalkMenberButtonBackGround.Colour = Palette.Paper.Light.ToColor();
        var ring = kit.Box(face, "face", Place.Left(52).Centred());
        person.CharacterIcon = kit.SmallFace(ring, 0.72f);
        person.CharacterName = kit.Text(face, "", Lettering.Second, Place.At(104, 12, 250, 26), TextAlignment.MiddleLeft);
        person.LastChatTalkNameText = kit.Text(face, "", Lettering.Price, Place.At(104, 42, 320, 34), TextAlignment.MiddleLeft);
        person.QuestTypeFrameImage = kit.Picture(face, "ui/medal_ground", Place.Right(44).Centred().Moved(0, 10), 1.5f);
        // A child of the frame, so hiding or moving the frame takes the icon along, and the
        // frame's scale of 1.5 acts on it too.
        person.QuestTypeIconImage = kit.Picture(person.QuestTypeFrameImage, "quest/goal_person", Place.Middle(), 0.8f);
        person.QuestTypeIconSprits = kit.GoalSprites();
        person.MessageQuestingRoot = kit.Text(face, "既読", Lettering.Note, Place.TopRight(16, 10).Sized(60, 22), TextAlignment.MiddleRight).Object;
        person.NewImage = kit.New(face, Place.At(42, 10).Centred(), 0.6f).Object;
        return person;
    }

    /// <summary>
    /// Builds the chat inside the given page. The app is needed just for the header's back button,
    /// as the other handlers belong to the chat itself.
    /// </summary>
    static PanelSmartPhoneChat Chat(Kit kit, PanelSmartPhoneTalkApp app, Component page)
    {
        var chat = kit.Make<PanelSmartPhoneChat>(page, "chat", Place.Fill());
        // The chat as a whole takes taps. The buttons are laid over it later, with handlers of
        // their own.
        chat.Add<HitArea>();
        chat.Add<TapArea>().OnTap.Bind(chat.OnTap);
        // The lower 96 are left free for the buttons, which reach up to 26 + 62 = 88.
        var view = chat.ChatContentScroll = kit.Column(chat, Place.Fill(0, HeaderHeight + 4, 0, 96), 14);
        var column = view.Content!.Get<ColumnLayout>()!;
        (column.PaddingTop, column.PaddingBottom, column.PaddingLeft) = (20, 20, 4);
        view.OnScrolled.Bind(chat.OnScroll);
        (chat.ChatContent, chat.ChatSizeRectTransform) = (view.Content!, view.Viewport!);

        var header = kit.Picture(chat, "ui/header", Place.Top(0));
        header.HitTest = true;
        chat.HeaderTransform = header.RectTransform;
        var members = kit.Box(header, "members", Place.Fill(80, 2, 80, 16)).Add<RowLayout>();
        (members.Spacing, members.Alignment) = (4, TextAlignment.MiddleCentre);
        // Sits on the same object as the row layout, so the faces, arrows and counter put under it
        // are lined up by that layout.
        var signs = chat.HeaderContent = members.Add<ChatMemberList>();
        var face = kit.Box(signs, "face", Place.Left(0).Sized(62, 62));
        // The returned picture is not needed, because the template is the outer box. That box
        // keeps its 62 by 62 for the row, while the ring inside is scaled.
        kit.SmallFace(kit.Box(face, "ring", Place.Middle()), 0.56f);
        signs.FaceIcon = face.AsTemplate();
        var order = kit.Box(signs, "order", Place.Left(0).Sized(38, 62));
        kit.Sign(order, "next", Place.Middle(), 30, Palette.White);
        signs.OrderIcon = order.AsTemplate();
        signs.MembersCounterIcon = kit.Text(signs, "+1", Lettering.Count, Place.Left(0).Sized(46, 40)).AsTemplate();

        // The three buttons are sorted into two lists: back goes into EnablesLogMode, auto and
        // skip into DisablesLogMode. A new button has to join one of them to change with the mode.
        var back = kit.RoundButton(header, "back", Place.Around(39, 37), app.BackButtonClick);
        // Skip covers 18 to 140 from the right, so auto begins at 154 to leave a gap of 14.
        var (auto, skip) = (kit.SmallButton(chat, "オート", Place.BottomRight(154, 26).Sized(122, 62), chat.OnTouchAuto, ButtonKind.Extra),
            kit.SmallButton(chat, "スキップ", Place.BottomRight(18, 26).Sized(122, 62), chat.OnTouchSkip, ButtonKind.Cancel));
        chat.AutoMaskImage = kit.OnPaper(auto, Place.Fill());
        (chat.EnablesLogMode, chat.DisablesLogMode) = ([back.Object], [auto.Object, skip.Object]);
        chat.LoadingIcon = kit.Sign(chat, "reload", Place.Top(HeaderHeight + 24), 40, Palette.Teal).RectTransform;
        return chat;
    }

    /// <summary>The face of somebody in a ring, around a point.</summary>
    static RawImage SmallFace(this Kit kit, RectTransform place, float scale)
    {
        var face = kit.Face(place, out _);
        // Scales the place and not the face, so everything in that box shrinks with it. Hand in a
        // box made for this face alone. Depth stays at 1.
        place.LocalScale = new Vector3(scale, scale, 1);
        return face;
    }
}
