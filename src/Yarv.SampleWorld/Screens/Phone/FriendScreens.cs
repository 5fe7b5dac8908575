/*
 * Builds the panels about other players: the friends app with its info dialog, the list of players
 * on one spot, the profile window and the small card. Each builder makes components through the
 * Kit, stores the ones its panel works with in that panel's fields, and binds buttons to the
 * panel's methods. Labels for changing data are built empty. The private helpers each serve one
 * builder, while Icon is shared by several and is internal, so other classes of the assembly can
 * use it too. The class itself keeps no state between calls.
 */
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Other players: those whom the player follows, and those who are near.</summary>
public static class FriendScreens
{
    /// <summary>
    /// Menu and List are two views of one app under the same header. AddMenu fills the first and
    /// this method the second, and both scene objects go to the app so that it can switch between
    /// them.
    /// </summary>
    public static PanelSmartPhoneFriend Friends(Kit kit)
    {
        // The title is empty because the next step puts a label of its own where App puts the
        // title, at 136, 14. Keeping that label in HeaderTitle lets the app change the text; a
        // title given here would show through under it.
        var app = kit.App<PanelSmartPhoneFriend>("", "friends");
        app.HeaderTitle = kit.Text(app, "フレンド", Lettering.ScreenTitle with { Outline = Palette.Teal.Shade }, Place.At(136, 14, 300, 44), TextAlignment.MiddleLeft);
        AddMenu(kit, app);

        var page = kit.Box(app, "page", Place.Fill(0, 92));
        app.List = page.Object;
        var search = kit.Box(page, "searches", Place.Strip(10, 64, 16, 16));
        app.SearchButtons = search.Object;
        kit.SmallButton(search, "ID", Place.Left(0).Sized(120, 52), app.OnClickSearchFriendCode, ButtonKind.Extra, "search");
        kit.SmallButton(search, "名前", Place.Left(132).Sized(150, 52), app.OnClickSearchUserName, ButtonKind.Extra, "search");
        kit.SmallButton(search, "近くにいた人", Place.Right(0).Sized(220, 52), app.OnClickSearchRecommend);
        // The column starts at 78, just under the search strip, which ends at 10 + 64 = 74, and
        // stops 92 above the bottom to leave room for the page bar.
        app.ScrollRect = kit.Column(page, Place.Fill(12, 78, 2, 92), 10);
        var column = app.ScrollRect.Content!.Get<ColumnLayout>()!;
        (column.PaddingLeft, column.PaddingTop, column.PaddingRight, column.PaddingBottom) = (5, 5, 4, 10);
        // One row is built, inside the scrolled content, and handed over as FriendListItem; this
        // method makes no further rows.
        app.FriendListItem = Row(kit, app.ScrollRect.Content!);
        app.NobodyText = kit.Text(page, "", Lettering.Body with { Colour = Palette.Ink.Shade }, Place.Strip(200, 40));
        app.PagingUI = kit.PageBar(page, Place.Bottom(14), app.JumpPaging);
        // The dialog is a child of the app and not a screen of its own, so it needs no AddScreen
        // call and lives and goes with the app.
        app.InfoDialog = Info(kit, app);
        return app;
    }

    /// <summary>Those who stand on one spot of the field.</summary>
    public static PanelSelectCharacters SelectCharacters(Kit kit)
    {
        var panel = kit.Screen<PanelSelectCharacters>("PanelSelectCharacters");
        panel.Depth = PanelDepths.Profile;
        var view = panel.SelectCharactersView = kit.Make<SelectCharactersView>(panel, "players", Place.Middle().Sized(300, 100));
        view.Canvas = view.Add<AlphaGroup>();
        var column = view.Add<ColumnLayout>();
        (column.Spacing, column.FillsWidth) = (8, true);
        // One button is built, under the view that carries the column layout, and kept as
        // TempUserButton. Its strip gives the height of 72; the width comes from the column, which
        // has FillsWidth set.
        var user = view.TempUserButton = kit.Make<SelectUserButton>(view, "player", Place.Strip(0, 72));
        var face = kit.Button(user, "card", Place.Fill(), "ui/card_white", user.OnClick).TargetTransform!;
        user.Icon = Icon(kit, face, Place.Left(40).Centred(), 0.6f);
        user.UserName = kit.Text(face, "", Lettering.Body, Place.Fill(84, 0, 12, 6), TextAlignment.MiddleLeft);
        return panel;
    }

    /// <summary>
    /// The window's upper part is three bands that must not overlap: strength from 134 to 210,
    /// equipment from 218 to 344 and the skill line from 350 to 384. Making one band higher means
    /// moving those below it, and the buttons at the bottom limit the room.
    /// </summary>
    public static OtherUserProfile Other(Kit kit)
    {
        var panel = kit.Screen<OtherUserProfile>("PanelOtherUserProfile");
        panel.Depth = PanelDepths.Profile;
        var window = panel.WindowTransform = kit.Sheet(panel, "ui/card", Place.Middle(0, -70).Sized(500, 560));
        kit.RoundButton(window, "close", Place.TopRight(-14, -18), panel.OnTouchClose);
        panel.CharacterIcon = Icon(kit, window, Place.Around(76, 74), 1);
        panel.UserTitle = kit.Text(window, "", Lettering.Second, Place.At(140, 24, 240, 28), TextAlignment.MiddleLeft);
        panel.UserName = kit.Text(window, "", Lettering.Heading, Place.At(140, 54, 240, 42), TextAlignment.MiddleLeft);
        panel.RankIcon = kit.Blank(window, "rank", Place.TopRight(92, 74).Centred(), 56);
        AddStrength(kit, panel, window);
        AddEquipment(kit, panel, window);
        var skill = kit.Box(window, "skill", Place.Strip(350, 34));
        panel.EquipSuperSkillRoot = skill.Object;
        panel.EquipSuperSkillName = kit.Line(skill, "奥義", 0);
        // Pulls the right edge of the label in by 62, so the skill's name gets a narrower space
        // than kit.Line gave it.
        panel.EquipSuperSkillName.RectTransform.OffsetMax -= new Vector2(62, 0);

        panel.ChangeButtonLooks = kit.EquipmentSwitch(window, Place.BottomLeft(24, 118).Sized(132, 46), panel.OnClickToggleFashion);
        // Follow and unfollow share this place and also the handler OnClickFollow. The panel keeps
        // both buttons in order to show the one that fits, and the handler has to tell from the
        // panel's state which way to go, since the click carries no argument.
        var left = Place.BottomLeft(24, 34).Sized(218, 70);
        panel.FollowButton = kit.Button(window, "フォロー", left, panel.OnClickFollow, ButtonKind.Main);
        panel.UnfollowButton = kit.Button(window, "フォロー解除", left, panel.OnClickFollow, ButtonKind.Cancel);
        kit.Button(window, "プロフィール", Place.BottomRight(24, 34).Sized(218, 70), panel.OnClickOpenProfile);
        return panel;
    }

    /// <summary>A small card about somebody in the field.</summary>
    public static PopupCharacterProfile Card(Kit kit, Component parent)
    {
        var card = kit.Make<PopupCharacterProfile>(parent, "player", Place.Middle().Sized(470, 170));
        var paper = kit.Card(card, Place.Fill(), "ui/card_white");
        var face = kit.Button(paper, "face", Place.At(14, 18, 124, 124), "ui/card_white", card.OnClickOpenProfile).TargetTransform!;
        card.Icon = Icon(kit, face, Place.Middle(0, 4), 1);
        card.HonoraryTitleText = kit.Text(paper, "", Lettering.Note, Place.At(152, 20, 170, 26), TextAlignment.MiddleLeft);
        card.UserNameText = kit.Text(paper, "", Lettering.Heading, Place.At(152, 46, 170, 40), TextAlignment.MiddleLeft);
        card.CommentText = kit.Paragraph(paper, "", Lettering.Note, Place.At(152, 90, 170, 60));
        // Here one button serves both ways, unlike the pair in Other, so its label is kept in
        // FollowText to let the card change the wording.
        var follow = kit.Button(paper, "フォロー", Place.TopRight(16, 34).Sized(126, 90), card.OnClickFollow, ButtonKind.Main);
        card.FollowText = follow.ButtonText!;
        return card;
    }

    /// <summary>
    /// Makes a fixed caption and an empty value label for each of four figures. The lambda creates
    /// the caption as a side effect and returns the value label, so StatusTexts holds four labels
    /// in the order HP, SP, attack, defence. Columns are 112 apart: the last starts at 8 + 336 =
    /// 344 and ends at 452, within the slate's 500 - 40 = 460.
    /// </summary>
    static void AddStrength(Kit kit, OtherUserProfile panel, Component window)
    {
        var slate = kit.Picture(window, "ui/slate", Place.Strip(134, 76, 20, 20));
        panel.StatusTexts = [.. ((string[])["HP", "SP", "攻撃", "防御"]).Select((name, i) =>
        {
            kit.Text(slate, name, Lettering.Note with { Colour = Palette.Rgb(0xC9C0E6) }, Place.At(8 + 112 * i, 8, 108, 22));
            return kit.Text(slate, "", new Lettering(26, 0.045f, Palette.White) { Spacing = 0.05f }, Place.At(8 + 112 * i, 32, 108, 34));
        })];
    }

    /// <summary>
    /// EquipIcons, EquipNames and UpgradeLevels are parallel: index 0 is the weapon, 1 the hat, 2
    /// the clothes. The icon names set the count for all three, and each row lies 40 below the
    /// last. For index 2 the name covers 88 to 118, which still fits the slate's height of 126; a
    /// fourth row would not.
    /// </summary>
    static void AddEquipment(Kit kit, OtherUserProfile panel, Component window)
    {
        var slate = kit.Picture(window, "ui/slate", Place.Strip(218, 126, 20, 20));
        string[] icons = ["sword", "yellow_hat", "uniform"];
        panel.EquipIcons = [.. icons.Select((icon, i) => kit.Icon(slate, icon, Place.Around(26, 23 + 40 * i), 32))];
        panel.EquipNames = [.. icons.Select((_, i) => kit.Text(
            slate, "", new Lettering(22, 0.045f, Palette.White), Place.Strip(8 + 40 * i, 30, 52, 72), TextAlignment.MiddleLeft))];
        panel.UpgradeLevels = [.. icons.Select((_, i) => kit.Upgrade(slate, Place.TopRight(10, 8 + 40 * i)))];
    }

    /// <summary>
    /// Makes three large entries, each of which opens one view of the app. They are 140 high and
    /// 160 apart, so they start at 0, 160 and 320.
    /// </summary>
    static void AddMenu(Kit kit, PanelSmartPhoneFriend app)
    {
        var menu = kit.Box(app, "menu", Place.Fill(24, 124, 24, 24));
        app.Menu = menu.Object;
        app.TopFollowNumText = Entry("フォロー", "あなたが おうえんしている人", FriendViewType.FollowList, 0);
        app.TopFollowerNumText = Entry("フォロワー", "あなたを おうえんしている人", FriendViewType.FollowerList, 1);
        // The number label that Entry returns is dropped here, so the search entry's stays empty.
        Entry("さがす", "ID、名前、近くにいた人から", FriendViewType.Search, 2);
        // The height 152 puts the badge 8 above the top of the second entry, which starts at 160,
        // so it sits on the corner of the followers. kit.Badge returns the label inside the badge;
        // its parent's object is taken so that hiding it hides the whole badge and not just the
        // mark.
        app.Badge = kit.Badge(menu, "！", Place.TopRight(4, 152)).Transform.Parent!.Object;

        Label Entry(string name, string note, FriendViewType view, int place)
        {
            // No handler is given here because the click needs an argument, which the Bind call
            // below supplies.
            var button = kit.Button(menu, name, Place.Strip(place * 160, 140), "ui/card_white", null);
            // The view travels as an int, so OnClickChangeView has to turn it back into a
            // FriendViewType.
            button.OnClick.Bind(app.OnClickChangeView, (int)view);
            var face = button.TargetTransform!;
            kit.Icon(face, view == FriendViewType.Search ? "map" : "friends", Place.Left(64).Centred(), 78);
            kit.Text(face, name, Lettering.Heading, Place.At(126, 30, 230, 42), TextAlignment.MiddleLeft);
            kit.Text(face, note, Lettering.Note, Place.At(126, 76, 360, 28), TextAlignment.MiddleLeft);
            return kit.Text(face, "", Lettering.Price, Place.TopRight(24, 32).Sized(130, 40), TextAlignment.MiddleRight);
        }
    }

    /// <summary>
    /// Builds one friend's row. Everything visible hangs under Body, so the row can hide or move
    /// its content and still keep its place in the column. The card ends 6 above the bottom of the
    /// 128, which leaves a gap to the next row.
    /// </summary>
    static FriendListItem Row(Kit kit, Component column)
    {
        var row = kit.Make<FriendListItem>(column, "player", Place.Strip(0, 128));
        row.Body = kit.Box(row, "body", Place.Fill());
        var face = kit.Button(row.Body, "card", Place.Fill(0, 0, 0, 6), "ui/card_white", row.OnClickFriend).TargetTransform!;
        row.CharaButton = Icon(kit, face, Place.Left(64).Centred(), 0.92f);
        row.HonorTitleText = kit.Text(face, "", Lettering.Note, Place.At(126, 12, 260, 24), TextAlignment.MiddleLeft);
        row.UserNameText = kit.Text(face, "", Lettering.Price, Place.At(126, 38, 260, 36), TextAlignment.MiddleLeft);
        row.UserCommentText = kit.Text(face, "", Lettering.Second, Place.At(126, 78, 380, 28), TextAlignment.MiddleLeft);
        row.LastLoginText = kit.Text(face, "", Lettering.Note, Place.TopRight(18, 12).Sized(130, 24), TextAlignment.MiddleRight);
        (row.FollowArrow, row.FollowerArrow, row.MutualArrow) = (Mark("フォロー中", "teal"), Mark("フォロワー", "leaf"), Mark("フレンド", "coral"));
        return row;

        // The three marks lie on one spot, so the row is expected to show one at a time. Each
        // returns the pill's object, and its text goes with it when it is switched off.
        SceneObject Mark(string text, string colour)
        {
            // Every name other than teal and leaf falls through to coral, so a misspelt colour
            // compiles and throws nothing.
            var tone = colour switch { "teal" => Palette.Teal, "leaf" => Palette.Leaf, _ => Palette.Coral };
            var pill = kit.Picture(face, "ui/pill_white", Place.TopRight(16, 42).Sized(116, 30));
            pill.Colour = tone.ToColor();
            kit.Text(pill, text, Lettering.Note with { Colour = Palette.White }, Place.Fill());
            return pill.Object;
        }
    }

    /// <summary>
    /// Builds the window about one friend: photo and weapon picture at the left, names of the
    /// equipment at the right, buttons below. Three pairs share a place and differ in what they
    /// stand for: the two lists of pieces, the two switch buttons, and follow with unfollow. The
    /// dialog holds both of each pair so that it can show one.
    /// </summary>
    static FriendInfoDialog Info(Kit kit, PanelSmartPhoneFriend app)
    {
        var dialog = kit.Make<FriendInfoDialog>(app, "info", Place.Fill());
        kit.Shade(dialog);
        var window = dialog.Window = kit.Sheet(dialog, "ui/dialog", Place.Middle().Sized(520, 640));
        kit.RoundButton(window, "close", Place.TopRight(-10, -14), dialog.CloseButton);
        dialog.PlayerName = kit.Tape(window, "", Place.Around(170, 4), "teal_long");
        kit.Picture(window, "profile/photo", Place.At(26, 60, 196, 300));
        dialog.FaceBg = kit.Make<Image>(window, "weapon", Place.BottomLeft(28, 132).Sized(222, 88));
        // The clip cuts the larger face picture down to this frame of 222 by 88. The picture
        // starts 58 above the frame's top, so what is seen is the band from 58 to 146 of the page
        // at half size.
        dialog.FaceBg.Add<ClipRect>();
        dialog.FaceImage = kit.Make<Image>(dialog.FaceBg, "face", Place.At(0, -58, JobPictures.PageWidth / 2, JobPictures.PageHeight / 2));
        (dialog.FaceBg.HitTest, dialog.FaceImage.HitTest) = (false, false);
        // Uses the same place and size as FaceBg, whose picture it frames. Move the two together.
        kit.Picture(window, "job/window", Place.BottomLeft(28, 132).Sized(222, 88));
        // A mere point without a size. Its x is the middle of the photo, 26 + 196 / 2 = 124, and
        // its y is 20 above the photo's lower edge, 60 + 300 = 360.
        dialog.ModelTargetPos = kit.Box(window, "character", Place.At(124, 340));
        dialog.CharaNameText = kit.Text(window, "", Lettering.Heading, Place.At(240, 60, 250, 42), TextAlignment.MiddleLeft);
        (dialog.EquipRoot, dialog.EquipNames) = Pieces("武器", "ぼうし", "服");
        // The marks are parented to EquipRoot, so they vanish with that list and do not appear
        // beside the fashion names. The step of 78 must match the one in Pieces.
        dialog.UpgradeLevels = [.. Enumerable.Range(0, 3).Select(i => kit.Upgrade(dialog.EquipRoot.Transform, Place.TopRight(0, i * 78 - 4)))];
        (dialog.FashionEquipRoot, dialog.AvatarNames) = Pieces("見た目の武器", "見た目のぼうし", "見た目の服");
        kit.Text(window, "奥義", Lettering.Note, Place.At(26, 382, 100, 30), TextAlignment.MiddleLeft);
        dialog.SuperSkillName = kit.Text(window, "", Lettering.Body, Place.At(130, 380, 360, 34), TextAlignment.MiddleLeft);
        var left = Place.BottomLeft(26, 36).Sized(226, 72);
        dialog.FollowButton = kit.Button(window, "フォロー", left, dialog.OnClickFollow, ButtonKind.Main);
        dialog.UnfollowButton = kit.Button(window, "フォロー解除", left, dialog.OnClickFollow, ButtonKind.Cancel);
        kit.Button(window, "プロフィール", Place.BottomRight(26, 36).Sized(226, 72), dialog.OnClickOpenProfile);
        (dialog.ChangeEquipButton, dialog.ChangeFashionButton) = (Switch("装備を見る", false), Switch("見た目を見る", true));
        return dialog;

        // The bound value says which list the click leads to, not which one is showing: true asks
        // for the fashion list.
        YarvButton Switch(string text, bool isFashion)
        {
            var button = kit.SmallButton(window, text, Place.BottomRight(26, 130).Sized(226, 52), null, ButtonKind.Extra);
            button.OnClick.Bind(dialog.ChangeEquipView, isFashion);
            return button;
        }

        (SceneObject Root, Label[] Names) Pieces(params string[] names)
        {
            // Both calls use this same box, so the lists cover each other. Each piece takes 78:
            // for index 2 the caption is at 156 and the name runs from 182 to 216, inside the box
            // of 250.
            var root = kit.Box(window, "pieces", Place.At(240, 112, 254, 250));
            return (root.Object, [.. names.Select((name, i) =>
            {
                kit.Text(root, name, Lettering.Note, Place.At(0, i * 78, 250, 24), TextAlignment.MiddleLeft);
                return kit.Text(root, "", Lettering.Body, Place.At(0, i * 78 + 26, 250, 34), TextAlignment.MiddleLeft);
            })]);
        }
    }

    /// <summary>
    /// Takes just the anchor and offset from the place, as its size is replaced by 100 by 100. The
    /// wanted size comes from the scale, so that the face shrinks as a whole: 0.6 shows it 60 wide,
    /// though the rectangle still measures 100.
    /// </summary>
    internal static CharacterIcon Icon(Kit kit, Component parent, Place place, float scale)
    {
        var icon = kit.Make<CharacterIcon>(parent, "face", place.Sized(100, 100));
        kit.AddFace(icon, Place.Middle());
        icon.Transform.LocalScale = new Vector3(scale, scale, 1);
        return icon;
    }
}
