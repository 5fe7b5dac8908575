/*
 * Builds the lobby where a party of four gathers, and the two windows through which friends are
 * invited to it. Lobby sets four seats and the ready buttons on a strip at the bottom; Invitation
 * shows a number to copy and the way to the list of followers; Friends is that list, with one row
 * as its template. The screens are linked only through the panels' handlers and their depths,
 * which decide which opens over which. Each seat holds its free and its taken look, and shows the
 * free one at first.
 */
using System;
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Where a party gathers. The field stays to be seen above its four places.</summary>
public static class LobbyScreens
{
    const float Top = 758;
    const float SeatWidth = 128;
    const float SeatHeight = 150;
    const float SeatStep = 140.6f;

    public static PanelMatchingMain Lobby(Kit kit)
    {
        var panel = kit.Screen<PanelMatchingMain>("PanelMatchingMain");
        panel.Depth = PanelDepths.Drawers - 1;      // the chat opens over it
        // Only the two buttons for inviting go in here, so the panel can hide them together while
        // the exit stays. It has to be set before Side is called, which reads it.
        panel.HeaderButtons = kit.Box(panel, "invitations", Place.Fill()).Object;
        var invite = Side(kit, panel, "友達招待", "share", 160, panel.OnClickFriendInvite);
        invite.SetEnable(true);
        panel.FreeMatchingButton = Side(kit, panel, "お任せ招待", "news", 242, panel.OnFreeMatchingButton);
        panel.ExitButton = kit.RoundButton(panel, "back", Place.TopRight(28, 24), panel.OnTouchClose);
        kit.Text(panel, "退出", Lettering.Note with { Size = 20, Colour = Palette.White, Outline = Palette.Ink, OutlineWidth = 3 }, Place.TopRight(20, 92).Sized(72, 26));

        var strip = kit.Sheet(panel, "ui/menu", Place.Fill(top: Top));
        panel.Strip = strip;
        // Seats start at 13, 153.6, 294.2 and 434.8, which leaves 12.6 between them. The first is
        // the player's own, so the order of this array matters.
        panel.MatchingMembers = [.. Enumerable.Range(0, 4).Select(i => Seat(kit, strip, 13 + i * SeatStep, isOwn: i == 0))];
        panel.ChatButton = kit.IconButton(strip, "chat", Place.BottomLeft(22, 20), panel.OnClickChatButton, ButtonKind.Cancel);
        panel.ReadyButton = kit.Button(strip, "準備完了！", Place.BottomRight(16, 14).Sized(452, 76), panel.OnClickReadyButton, ButtonKind.Main);
        // Takes the same place as the ready button and calls the same handler, so the handler has
        // to know the present state, and only one of the two may be shown.
        panel.UnreadyButton = kit.Button(strip, "準備を やめる", Place.BottomRight(16, 14).Sized(452, 76), panel.OnClickReadyButton, ButtonKind.Cancel);
        return panel;
    }

    /// <summary>The ways to bring friends here.</summary>
    public static PanelFriendInvite Invitation(Kit kit)
    {
        var panel = kit.Screen<PanelFriendInvite>("PanelFriendInvite");
        panel.Depth = PanelDepths.Window - 1;       // the list of friends opens over it
        kit.Shade(panel, 0.6f);
        // Holds the card but not the shade, so the content can be hidden or moved while the screen
        // behind stays dark.
        panel.RootContent = kit.Box(panel, "content", Place.Fill());
        var card = kit.Sheet(panel.RootContent, "ui/dialog", Place.Middle().Sized(520, 560));
        panel.TitleText = kit.Tape(card, "", Place.Around(150, 4), "teal");
        kit.Figure(card, "dungeon/plane", Place.TopRight(74, -36));
        panel.FlavorText = kit.Paragraph(card, "", Lettering.Body with { Size = 22 }, Place.Strip(52, 110, 22, 22), TextAlignment.MiddleCentre);
        var plate = kit.Sheet(card, "ui/money", Place.Top(180).Sized(260, 76));
        panel.NumberText = kit.Text(plate, "", Lettering.ScreenTitle with { Size = 48, Colour = Palette.Yuzu, Spacing = 0.14f }, Place.Fill(16, 6, 16, 6));
        // The three buttons follow each other in steps of 90, 76 high with 14 between, and the
        // last ends at 536 on a card of 560.
        kit.Button(card, "番号を コピー", Place.Strip(280, 76, 60, 60), panel.OnClickClipboardButton);
        kit.Button(card, "フォロワーを招待", Place.Strip(370, 76, 60, 60), panel.OnClickFriendButton, ButtonKind.Main);
        kit.Button(card, "とじる", Place.Strip(460, 76, 60, 60), panel.OnClickClose, ButtonKind.Cancel);
        return panel;
    }

    /// <summary>Friends to invite.</summary>
    public static PanelInviteFollowList Friends(Kit kit)
    {
        var panel = kit.Screen<PanelInviteFollowList>("PanelInviteFollowList");
        panel.Depth = PanelDepths.Window;
        kit.Shade(panel, 0.6f);
        var card = kit.Sheet(panel, "ui/dialog", Place.Middle().Sized(520, 780));
        kit.Tape(card, "フォロワーを招待", Place.Around(176, 4), "teal_long");
        kit.Figure(card, "dungeon/plane", Place.TopRight(74, -36));
        // The lower margin of 122 keeps the list clear of the buttons, which reach up to 30 + 76 =
        // 106.
        var view = kit.Column(card, Place.Fill(22, 50, 8, 122), 12);
        panel.Root = view.Content!;
        // The template lies in the list's own content, where its copies have their place too.
        panel.ItemTemplate = Friend(kit, panel.Root);
        kit.Button(card, "とじる", Place.BottomLeft(24, 30).Sized(180, 76), panel.OnClose, ButtonKind.Cancel);
        kit.Button(card, "招待する", Place.BottomRight(24, 30).Sized(276, 76), panel.OnInvite, ButtonKind.Main);
        return panel;
    }

    /// <summary>
    /// The negative distance pushes the button 16 past the right edge, so 188 of its 204 can be
    /// seen.
    /// </summary>
    static YarvButton Side(Kit kit, PanelMatchingMain panel, string text, string sign, float top, Action onClick) =>
        kit.SmallButton(panel.HeaderButtons.Transform, text, Place.TopRight(-16, top).Sized(204, 64), onClick, sign: sign);

    /// <summary>
    /// Builds both looks one over the other in boxes of their own, so that a change of state only
    /// switches boxes. Just one of them should be active.
    /// </summary>
    static MatchingMember Seat(Kit kit, Component strip, float left, bool isOwn)
    {
        var seat = kit.Make<MatchingMember>(strip, "seat", Place.At(left, 18, SeatWidth, SeatHeight));
        seat.NoEntryRoot = kit.Box(seat, "free", Place.Fill());
        kit.Picture(seat.NoEntryRoot, "dungeon/seat_free", Place.Fill());
        seat.FreeInfo = Info("あいています");
        seat.AwaitedInfo = Info("まっています");
        // Both notes take the same strip at the seat's foot, so one has to be hidden; an empty
        // seat begins as free.
        seat.AwaitedInfo.Active = false;

        seat.EntryRoot = kit.Box(seat, "taken", Place.Fill());
        var card = kit.Picture(seat.EntryRoot, "ui/card", Place.Fill());
        // The yellow card marks the player's own seat and is set once, as the seat doesn't change
        // hands.
        if (isOwn)
            card.Colour = Palette.Yuzu.ToColor();
        seat.CharacterIcon = kit.Make<CharacterIcon>(seat.EntryRoot, "face", Place.Top(8), 92, 92);
        kit.AddFace(seat.CharacterIcon, Place.Middle());
        seat.CharacterIcon.Transform.LocalScale = new Vector3(1.2f, 1.2f, 1);
        seat.RankIcon = kit.Blank(seat.EntryRoot, "rank", Place.Around(20, 18), 40);
        seat.UserName = kit.Text(seat.EntryRoot, "", Lettering.Body with { Size = 22 }, Place.Fill(6, 106, 6, 10));
        // Nobody sits here until the panel says so.
        seat.EntryRoot.Object.Active = false;
        // The button is on the seat and not on either box, so it answers whether the seat is free
        // or taken.
        seat.Touchable(seat.OnClick);
        return seat;

        // Reads seat.NoEntryRoot, so it can only be called once that box is set.
        SceneObject Info(string text) =>
            kit.Text(seat.NoEntryRoot, text, Lettering.Note with { Colour = Palette.White }, Place.Foot(34)).Object;
    }

    /// <summary>
    /// The texts share the height of 104: name and last login 6 to 36, title 36 to 60, comment 59
    /// to 99. The margin of 112 on the right is kept for the toggle.
    /// </summary>
    static FriendListItemOnToggle Friend(Kit kit, Component parent)
    {
        var row = kit.Make<FriendListItemOnToggle>(parent, "friend", Place.Strip(0, 104));
        row.Add<LayoutElement>().PreferredHeight = 104;
        row.Body = kit.Box(row, "body", Place.Fill());
        kit.Picture(row.Body, "ui/row", Place.Fill());
        // Lies over the plain row and under all that follows, so switching this one object marks
        // the row as chosen.
        row.Bg = kit.Picture(row.Body, "ui/row_chosen", Place.Fill()).Object;
        row.CharaButton = FriendScreens.Icon(kit, row.Body, Place.Left(52).Centred(), 0.8f);
        row.UserNameText = kit.Text(row.Body, "", Lettering.Body, Place.Fill(104, 6, 216, 68), TextAlignment.MiddleLeft);
        row.LastLoginText = kit.Text(row.Body, "", Lettering.Note with { Colour = Palette.Ink.Light }, Place.Fill(260, 6, 112, 68), TextAlignment.MiddleRight);
        row.HonorTitleText = kit.Text(row.Body, "", Lettering.Note with { Colour = Palette.Violet.Shade }, Place.Fill(104, 36, 112, 44), TextAlignment.MiddleLeft);
        row.UserCommentText = kit.Text(row.Body, "", Lettering.Note, Place.Fill(104, 59, 112, 5), TextAlignment.MiddleLeft);
        row.Toggle = kit.Toggle(row.Body, Place.Right(14));
        // Bound to the row's own handler, so each copy has to react to its own toggle.
        row.Toggle.OnChanged.Bind(row.OnToggle);
        return row;
    }
}
