/*
 * Builds the quest board's widgets and hands them to a PanelQuestBoard. Board stacks four lists in
 * one scroll view, each made by List with a taped heading, a box for stories and a note for when
 * it is empty, and adds a single entry as the template for stories of all four. Entry puts a slip
 * together in layers through AddFacts, AddRewards, AddLock and AddMarks, and the order of those
 * calls decides what the lock's mask covers. AddRoof then lays the roof over the upper end of the
 * board.
 */
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The quest board: felt under a roof with lamps, on which stories hang by their kind.</summary>
public static class QuestBoardScreen
{
    const float EntryHeight = 94;

    /// <summary>From one entry to the next.</summary>
    const float EntrySpacing = 11;

    public static PanelQuestBoard Board(Kit kit)
    {
        var panel = kit.Screen<PanelQuestBoard>("PanelQuestBoard");
        panel.Depth = PanelDepths.QuestBoard;
        panel.Backdrop = kit.Blurred(panel);
        var root = panel.BoardRoot = kit.Box(panel, "board", Place.Middle(0, 32).Sized(576, 960));
        kit.Picture(root, "quest/leg", Place.BottomLeft(36, 4));
        kit.Picture(root, "quest/leg", Place.BottomRight(36, 4));
        kit.Picture(root, "quest/board", Place.Fill(8, 100, 8, 50)).HitTest = true;

        var view = kit.ScrollView(root, Place.Fill(26, 116, 14, 74));
        var column = view.Content!.Add<ColumnLayout>();
        (column.Spacing, column.FillsWidth, column.PaddingLeft, column.PaddingTop, column.PaddingRight, column.PaddingBottom) = (16, true, 10, 26, 14, 20);
        view.Content!.Add<SizeFitter>().Height = FitKind.Preferred;
        panel.ContentRoot = view.Content!;
        // Takes no setting and so can't be folded; its note sends the player on to side quests.
        // The lists stand in the order of these calls, while the index into QuestPaper.All is the
        // kind: events, 3, stand before side quests, 2.
        panel.MainQuests = List(kit, view.Content!, QuestPaper.All[0], "メインクエスト", "", "サブクエストを どうぞ");
        panel.CharaQuests = List(kit, view.Content!, QuestPaper.All[1], "キャラクエスト", "Chara");
        panel.EventQuests = List(kit, view.Content!, QuestPaper.All[3], "イベントクエスト", "Event");
        // The list's whole object, so that the heading goes with the stories when events are
        // switched off.
        panel.EventRoot = panel.EventQuests.Object;
        panel.SubQuests = List(kit, view.Content!, QuestPaper.All[2], "サブクエスト", "Sub");
        // Built on the first paper; a copy gets its kind's mount through FlameSprites.
        panel.BoardContent = Entry(kit, view.Content!).AsTemplate();

        AddRoof(kit, panel, root);
        // Added last and to the panel, not the board's root, so it lies over the whole screen. It
        // starts switched off.
        panel.LogobackGround = kit.Shade(panel);
        panel.LogobackGround.Object.Active = false;
        return panel;
    }

    /// <summary>The drawing pin that ran away sits on the ridge.</summary>
    static void AddRoof(Kit kit, PanelQuestBoard panel, Component root)
    {
        kit.Figure(root, "quest/pin_chick", Place.At(86, 34));
        var roof = kit.Picture(root, "quest/roof", Place.Top(30));
        var style = Lettering.ScreenTitle with { Size = 32, Outline = Palette.Coral.Shade };
        kit.Text(roof, "クエスト掲示板", style, Place.At(64, 22, 240, 44), TextAlignment.MiddleLeft);
        panel.AreaName = kit.Text(roof, "", style with { Size = 21, OutlineWidth = 3 }, Place.At(308, 26, 200, 40), TextAlignment.MiddleLeft);
        kit.RoundButton(root, "close", Place.TopRight(46, 58).Centred(), panel.OnTouchClose);
    }

    /// <param name="setting">Under which the game keeps whether the list is folded; empty for one that doesn't fold.</param>
    /// <param name="noteOfNone">Stands there while the list is empty.</param>
    static QuestBoardList List(Kit kit, Component content, QuestPaper paper, string title, string setting, string noteOfNone = "いまは ありません")
    {
        // Starts with no height and is fitted to its heading and stories, so the lists below move
        // when it grows or shrinks.
        var list = kit.Make<QuestBoardList>(content, paper.Name, Place.Strip(0, 0));
        list.SettingName = setting;
        var column = list.Add<ColumnLayout>();
        (column.Spacing, column.FillsWidth) = (8, true);
        list.Add<SizeFitter>().Height = FitKind.Preferred;

        var heading = kit.Box(list, "heading", Place.Strip(0, 38));
        var (tape, _) = kit.QuestTape(heading, title, Place.Left(96).Centred(), 0.84f);
        tape.Sprite = kit.Sprites[paper.Tape];
        // Without a setting there is no fold button, and CloseCursor and OpenCursor stay unset.
        if (setting.Length > 0)
        {
            var fold = kit.RoundButton(heading, "up", Place.Left(222).Centred(), list.OnClickFold, ButtonKind.Extra);
            fold.Transform.LocalScale = new Vector3(0.62f);
            list.CloseCursor = fold.ButtonIcon!.Object;
            // Lies on the same button as the up sign, so the two cursors are alternatives: one is
            // to be shown at a time.
            list.OpenCursor = kit.Sign(fold.TargetTransform!, "down", Place.Middle(0, -2.5f), 33, Palette.Ink).Object;
        }

        list.Root = kit.Box(list, "stories", Place.Strip(0, 0));
        var rows = list.Root.Add<ColumnLayout>();
        (rows.Spacing, rows.FillsWidth) = (EntrySpacing, true);
        var note = kit.Text(list.Root, noteOfNone, Lettering.Body with { Colour = Palette.White, Outline = Palette.Leaf.Shade }, Place.Strip(24, 40));
        // Out of the column, so the note takes no row and stories begin at the top whether it is
        // there or not. Its AlphaGroup lets it fade.
        note.Add<LayoutElement>().Ignored = true;
        list.Note = note.Add<AlphaGroup>();
        return list;
    }

    static QuestBoardContent Entry(Kit kit, Component parent)
    {
        var entry = kit.Make<QuestBoardContent>(parent, "story", Place.Strip(0, EntryHeight));
        var slip = entry.ButtonRoot = kit.Box(entry, "slip", Place.Fill());
        var button = entry.Button = kit.Button(slip, "open", Place.Fill(), QuestPaper.All[0].Mount, entry.OnClickContent);
        var face = button.TargetTransform!;
        // The button's own background is the slip's paper. FlameSprites holds a mount for each
        // paper in the order of QuestPaper.All, so a kind's index picks its sprite.
        entry.FlameImage = button.ButtonBg!;
        // Select is called by its full name because System.Linq isn't imported here.
        entry.FlameSprites = [.. System.Linq.Enumerable.Select(QuestPaper.All, paper => kit.Sprites[paper.Mount])];
        entry.Giver = kit.QuestGiver(face, Place.Around(45, 44), 76);
        entry.QuestTitle = kit.Text(face, "", Lettering.Body, Place.Strip(13, 32, 102, 138), TextAlignment.MiddleLeft);
        AddFacts(kit, entry, face);
        AddRewards(kit, entry, face);
        // After portrait, title, facts and rewards, so that the mask dulls them; the marks come
        // later and stay bright above it.
        AddLock(kit, entry, face);
        AddMarks(kit, entry, face);
        return entry;
    }

    /// <summary>What is to be done, how often, and how long there is time.</summary>
    static void AddFacts(Kit kit, QuestBoardContent entry, Component face)
    {
        var row = kit.Make<RowLayout>(face, "facts", Place.Strip(49, 28, 102, 130));
        (row.Spacing, row.SetsWidth, row.Alignment) = (8, true, TextAlignment.MiddleLeft);
        var sign = kit.Box(row, "goal", Place.Left(0).Sized(28, 28));
        // The row sets its children's widths, and a bare box has none to offer, so it is told 28
        // here.
        sign.Add<LayoutElement>().PreferredWidth = 28;
        entry.QuestClearTypeIcon = kit.Picture(sign, "quest/goal_other", Place.Middle(), 0.58f);
        entry.QuestClearTypeIconSprites = kit.GoalSprites();
        entry.StoryQuestTypeIconSprite = kit.Sprites["quest/goal_story"];
        entry.QuestClearTypeText = kit.Text(row, "", Lettering.Second, Place.Left(0));
        entry.IsDailyIcon = Pill(kit, row, "毎日", "ui/pill_coral", Palette.White).Pill;
        // Starts empty, as the timer writes into this label; the pill's width follows the text.
        var (time, text) = Pill(kit, row, "", "ui/pill_white", Palette.Ink);
        entry.LimitTimer = time.Add<LimitTimer>();
        entry.LimitTimer.TargetText = text;
        // The whole row of facts gives way when the story is locked, because the lock's text uses
        // the same strip, 28 high at 49.
        entry.NonLockerObjects = [row.Object];
    }

    static (Image Pill, Label Text) Pill(Kit kit, Component row, string text, string picture, SkiaSharp.SKColor colour)
    {
        // Has no width of its own: the inner row gives it the label's width and 10 at each end.
        var pill = kit.Picture(row, picture, Place.Left(0).Sized(0, 26));
        var inside = pill.Add<RowLayout>();
        (inside.SetsWidth, inside.FillsHeight, inside.PaddingLeft, inside.PaddingRight) = (true, true, 10, 10);
        return (pill, kit.Text(pill, text, Lettering.Note with { Colour = colour }, Place.Middle()));
    }

    static void AddRewards(Kit kit, QuestBoardContent entry, Component face)
    {
        entry.RewardsBack = kit.Picture(face, "ui/row", Place.Right(12).Sized(118, 62));
        // Centred on the back, whose middle is 12 + 118 / 2 = 71 from the right. The scale of 0.58
        // brings 190 by 96 down to about 110 by 56, within its 118 by 62.
        var row = kit.Make<RowLayout>(face, "rewards", Place.Right(71).Centred().Sized(190, 96));
        (row.Spacing, row.Alignment) = (2, TextAlignment.MiddleCentre);
        row.Transform.LocalScale = new Vector3(0.58f);
        entry.RewardRoot = row.RectTransform;
    }

    static void AddLock(Kit kit, QuestBoardContent entry, Component face)
    {
        // The paper of an unavailable quest at 0.6 opacity, so what lies below still shows
        // through.
        entry.MaskObject = kit.Picture(face, QuestPaper.Off.Mount, Place.Fill()).Object;
        entry.MaskObject.Get<Image>()!.Colour = Color.White.Faded(0.6f);
        // Holds the padlock, centred on the portrait at 45, 44, and the reason, so both switch
        // together through LockerObjects.
        var locker = kit.Box(face, "lock", Place.Fill());
        kit.Icon(locker, "lock", Place.Around(45, 44), 44);
        entry.LockInfoText = kit.Text(
            locker, "", Lettering.Second with { Colour = Palette.Coral.Shade }, Place.Strip(49, 28, 102, 134), TextAlignment.MiddleLeft);
        entry.LockInfoText.SmallestSize = 15;       // the longest name, beside the rewards
        entry.LockerObjects = [locker.Object];
    }

    static void AddMarks(Kit kit, QuestBoardContent entry, Component face)
    {
        entry.TalkImage = kit.Picture(face, "icon/chat", Place.Around(78, 74), 0.46f);
        entry.QuestTargetIcon = kit.Picture(face, "quest/flag", Place.Around(8, 8));
        // The order is the index by which a state picks its sprite: new, running, done.
        entry.QuestStateSprites = [kit.Sprites["ui/new"], kit.Sprites["quest/running"], kit.Sprites["icon/mark_done"]];
        // What is kept is the background of a button, so changing the sprite changes the mark
        // itself, and a tap on it goes to OnClickContentDeliver instead of opening the story.
        entry.QuestStateIcon = kit.Button(face, "hand in", Place.TopRight(14, 8).Centred(), "ui/new", entry.OnClickContentDeliver).ButtonBg!;
    }
}
