/*
 * Builds three dialogs about a single quest: Information before and while it is played, Deliver
 * for handing things over, and Result for its rewards. Each gets its paper from Sheet, which
 * returns a root to move and a QuestHead to put content on, and leaves texts and icons for the
 * panel to fill. Blurred, Stamp and Things are shared pieces, while AddButtons serves Information,
 * and Wanted, Choice and Piece serve Deliver. Positions are worked out against the fixed height
 * each dialog passes to Sheet, so a changed height or block needs the others checked.
 */
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Sheets that tell of one quest: what it is about, what is handed over for it, and what it has brought.</summary>
public static class QuestSheets
{
    const float Width = 520;
    const float RuledLine = 42;

    /// <summary>From the middle of the stage. Below it the pupil cheers.</summary>
    const float AbovePupil = -63;

    /// <summary>Of icons that have their names below.</summary>
    const float ThingScale = 0.86f;

    /// <summary>Room for the names, between icons.</summary>
    const float NameRoom = 44;

    /// <summary>
    /// From the top down: the text from 176, targets from 314 to 480, rewards from 488 to 654, and
    /// buttons from 784 - 32 - 78 = 674. Little room is left between them, so a block that grows
    /// has to push the rest.
    /// </summary>
    public static QuestInformationDialog Information(Kit kit)
    {
        var panel = kit.Screen<QuestInformationDialog>("PanelQuestInformationDialog");
        panel.Depth = PanelDepths.QuestSheet;
        panel.Backdrop = Blurred(kit, panel);
        panel.BgMask = kit.Shade(panel);
        (panel.DialogRoot, panel.Head) = Sheet(kit, panel, 784);
        var sheet = panel.Head;
        panel.QuestClearTypeIcon = kit.Picture(sheet, "quest/goal_other", Place.Around(170, 124), 0.75f);
        panel.QuestTypeIcons = kit.GoalSprites();
        panel.QuestClearType = kit.Text(sheet, "", Lettering.Body with { Colour = Palette.Ink.Shade }, Place.Strip(108, 32, 196, 30), TextAlignment.MiddleLeft);

        // Room for three lines of writing between four rules, at 0, 42, 84 and 126; the last is 2
        // thick and ends at 128, the height of the box.
        var text = kit.Box(sheet, "text", Place.Strip(176, 3 * RuledLine + 2, 30, 30));
        for (var line = 0; line < 4; line++)
            kit.Picture(text, "ui/rule", Place.Strip(line * RuledLine, 2));
        panel.QuestInformationText = kit.Paragraph(text, "", Lettering.Body, Place.Fill(4, 9, 4), TextAlignment.UpperLeft);
        // Spacing is a multiple of the letter size, so dividing the rule's distance by that size
        // puts each line of text on its own rule.
        panel.QuestInformationText.LineSpacing = RuledLine / Lettering.Body.Size;

        var (targets, targetRow) = Things(kit, sheet, "目標", 314, "teal");
        panel.TargetTransform = targetRow;
        kit.Text(targets, "受注印", Lettering.Second with { Colour = Palette.Card.Light }, Place.TopRight(86, 86).Centred().Sized(80, 28));
        kit.Picture(targets, "quest/stamp_place", Place.TopRight(86, 86).Centred());
        var (rewards, rewardRow) = Things(kit, sheet, "ごほうび", 488, "coral");
        panel.RewardTransform = rewardRow;
        panel.NonRewardInfo = kit.Text(rewards, "ありません", Lettering.Second, Place.Fill(0, 30)).Object;
        // Stands beside the ribbon, which for four letters ends at 11 + 4 * 22 + 34 = 133.
        panel.LaterRewardInfo = kit.Text(rewards, "お話の さいごに、まとめて！", Lettering.Second, Place.Strip(0, 32, 138, 30), TextAlignment.MiddleLeft).Object;
        panel.Rows = [text, targets, rewards];
        AddButtons(kit, panel, sheet);

        // Falls on the empty stamp place: targets begin at 314 and the place is 86 further down,
        // which makes 400, and both are 86 from the right. Move one and the other has to follow.
        // The AlphaGroup lets the stamp be faded in.
        panel.QuestStartState = Stamp(kit, sheet, "受注", Place.TopRight(86, 400).Centred()).Add<AlphaGroup>();
        return panel;
    }

    public static PanelQuestDeliverDialog Deliver(Kit kit)
    {
        var panel = kit.Screen<PanelQuestDeliverDialog>("PanelQuestDeliverDialog");
        // One above the other two, so that it can open over the information sheet.
        panel.Depth = PanelDepths.QuestSheet + 1;
        panel.Backdrop = Blurred(kit, panel);
        kit.Shade(panel, 0.35f);
        (panel.DialogRoot, panel.Head) = Sheet(kit, panel, 600);
        var sheet = panel.Head;
        // Holds everything of the first step, buttons included, so that hiding DeliverList clears
        // the sheet for Choice, whose own buttons take the same places.
        var list = kit.Box(sheet, "list", Place.Fill());
        panel.DeliverList = list.Object;
        kit.Ribbon(list, "わたすもの", 168);
        // The cells, 150 by 222, are the size that Wanted gives its icon.
        panel.DeliverParent = kit.PageRow<ScrollView>(list, Place.Strip(214, 226, 24, 24), new Vector2(150, 222), 8).Content!;
        panel.DeliverIconObj = Wanted(kit, panel.DeliverParent).AsTemplate();
        kit.Button(list, "やめる", Place.BottomLeft(28, 32).Sized(200, 78), panel.OnClickCancelButton, ButtonKind.Cancel);
        panel.DeliverButton = kit.Button(list, "わたす！", Place.BottomRight(28, 32).Sized(248, 78), panel.OnClickDeliverButton, ButtonKind.Main);
        panel.Choice = Choice(kit, sheet);
        return panel;
    }

    /// <summary>
    /// The root's pivot moves to its lower edge, so AbovePupil places that edge and the sheet would
    /// grow upwards, away from the pupil.
    /// </summary>
    public static QuestResultContent Result(Kit kit)
    {
        var panel = kit.Screen<QuestResultContent>("PanelQuestResultContent");
        panel.Depth = PanelDepths.QuestSheet;
        panel.BgMask = kit.Shade(panel);
        (panel.DialogRoot, panel.Head) = Sheet(kit, panel, 470);
        (panel.DialogRoot.Pivot, panel.DialogRoot.AnchoredPosition) = (new Vector2(0.5f, 0), new Vector2(0, AbovePupil));
        var sheet = panel.Head;
        kit.Text(sheet, "クリア！", Lettering.Body with { Colour = Palette.Coral.Shade }, Place.Strip(108, 32, 152, 30), TextAlignment.MiddleLeft);
        kit.Ribbon(sheet, "ごほうび", 172, "coral");
        Stamp(kit, sheet, "達成", Place.TopRight(80, 152).Centred()).LocalScale = new Vector3(0.72f);
        panel.Tray = kit.Box(sheet, "tray", Place.Strip(212, 130, 24, 24));
        kit.Picture(panel.Tray, "ui/well", Place.Fill());
        // 4 * (92 + 44) = 544 wide, which the scale of 0.86 brings to about 468, just within the
        // tray's 520 - 48 = 472.
        panel.RewardRoot = kit.Box(panel.Tray, "rewards", Place.Top(12).Sized(4 * (92 + NameRoom), 92));
        panel.RewardRoot.LocalScale = new Vector3(ThingScale);
        // Four to a row. Rows stand further apart than columns, 54 against 44, as the names go
        // below the icons.
        var grid = panel.RewardRoot.Grid(new Vector2(92), 4, NameRoom);
        (grid.Spacing, grid.Alignment) = (new Vector2(NameRoom, 54), TextAlignment.UpperCentre);
        panel.ButtonRoot = kit.Box(sheet, "foot", Place.Bottom(32).Sized(260, 78));
        kit.Button(panel.ButtonRoot, "やったね！", Place.Fill(), panel.OnClickCloseButton, ButtonKind.Main);
        return panel;
    }

    /// <summary>Whoever is seen most in the school's first quests looks over its edge.</summary>
    static (RectTransform Root, QuestHead Head) Sheet(Kit kit, Component panel, float height)
    {
        // Callers move, scale or pivot this root, and the figure goes along with the paper. The
        // figure is made first, so the paper covers its lower part.
        var root = kit.Box(panel, "sheet", Place.Middle().Sized(Width, height));
        kit.Figure(root, "quest/pin_chick", Place.At(412, 3));
        return (root, kit.QuestHead(root, Place.Fill()));
    }

    /// <summary>Takes the board along that lies behind.</summary>
    static BlurredStage Blurred(Kit kit, Component panel)
    {
        // Starts fully transparent, so the blur shows only once the picture's colour is raised.
        var stage = kit.Blurred(panel);
        (stage.WithScreens, stage.Picture.Colour) = (true, Color.White.Faded(0));
        return stage;
    }

    static RectTransform Stamp(Kit kit, Component sheet, string text, Place place)
    {
        var stamp = kit.Picture(sheet, "quest/stamp", place);
        kit.Text(stamp, text, new Lettering(42, 0.067f, Palette.Rgb(0xE0443E)), Place.Fill());
        // Turns the picture with its text. The transform is returned so that callers can scale the
        // stamp or add to it.
        stamp.Transform.LocalAngles = new Vector3(0, 0, 20);
        return stamp.RectTransform;
    }

    /// <summary>
    /// Gives back the whole block, for showing and moving it with its ribbon, and the row's
    /// content, where icons are to be put.
    /// </summary>
    static (RectTransform Part, RectTransform Row) Things(Kit kit, Component sheet, string title, float y, string colour)
    {
        var part = kit.Box(sheet, title, Place.Strip(y, 166));
        kit.Ribbon(part, title, 0, colour);
        var row = kit.PageRow<ScrollView>(part, Place.Strip(34, 132, 16, 16), new Vector2(92), NameRoom).Content!;
        // Half a gap, 22, at either end, so that names wider than the first and last icon have the
        // same room as those between.
        row.Get<GridLayout>()!.PaddingLeft = row.Get<GridLayout>()!.PaddingRight = NameRoom / 2;
        row.LocalScale = new Vector3(ThingScale);
        // Added to the place that PageRow has given, not set, to lift the icons and leave room
        // below for their names.
        row.AnchoredPosition += new Vector2(0, 18);
        return (part, row);
    }

    static void AddButtons(Kit kit, QuestInformationDialog panel, Component sheet)
    {
        // The index is the type by which a set is picked: 0 and 3 only close; 1 gives up or
        // closes; 2 and 4 close or accept; 5 gives up or hands over; 6 closes or hands over. The
        // sets fill the same area and are meant to be shown one at a time.
        panel.ButtonSets = [.. Enumerable.Range(0, 7).Select(_ => kit.Box(sheet, "buttons", Place.Fill()).Object)];
        foreach (var (type, set) in panel.ButtonSets.Index())
        {
            var foot = set.Get<RectTransform>()!;
            if (type is 1 or 5)
                Left("やめる", panel.CloseAndCancelAnimation);
            if (type is 2 or 4 or 6)
                Left("とじる", panel.OnCloseButton);
            if (type is 2 or 4)
                Right("受ける！", panel.CloseAndOrderAnimation);
            if (type is 5 or 6)
                Right("わたす！", panel.OnClickDeliverButton);
            if (type == 1)
                Right("とじる", panel.OnCloseButton);
            if (type is 0 or 3)
                kit.Button(foot, "とじる", Place.Bottom(32).Sized(260, 78), panel.OnCloseButton, ButtonKind.Cancel);
            // Both places at the foot are taken by giving up and handing over, so closing goes to
            // the corner.
            if (type == 5)
                kit.RoundButton(foot, "close", Place.TopRight(8, 8).Centred(), panel.OnCloseButton);

            void Left(string text, System.Action onClick) => kit.Button(foot, text, Place.BottomLeft(28, 32).Sized(200, 78), onClick, ButtonKind.Cancel);

            void Right(string text, System.Action onClick) => kit.Button(foot, text, Place.BottomRight(28, 32).Sized(248, 78), onClick, ButtonKind.Main);
        }
    }

    /// <summary>A thing that is asked for: how many are needed, and how many there are.</summary>
    static DeliverIcon Wanted(Kit kit, Component parent)
    {
        var icon = kit.Make<DeliverIcon>(parent, "thing", Place.Left(0), 150, 222);
        var face = kit.Button(icon, "open", Place.Fill(2, 4, 2, 4), "ui/cell", icon.OnTouchAction).TargetTransform!;
        icon.IconRoot = kit.Box(face, "icon", Place.Top(10).Sized(92, 92));
        icon.ItemName = kit.Text(face, "", Lettering.Second with { Colour = Palette.Ink }, Place.Strip(112, 28, 8, 8));
        (icon.ConsumeCountText, icon.PossessionCountText) = (Number("必要", 146), Number("用意", 176));
        icon.EnoughMark = kit.Picture(face, "icon/mark_done", Place.TopRight(10, 10).Centred(), 0.56f);
        return icon;

        // Writes the title at the left of a line and returns the empty label at its right for the
        // number. Lines are 28 high, so 146 and 176 leave 2 between them.
        Label Number(string title, float y)
        {
            kit.Text(face, title, Lettering.Note, Place.Strip(y, 28, 14, 70), TextAlignment.MiddleLeft);
            return kit.Text(face, "", Lettering.Price, Place.Strip(y, 28, 60, 14), TextAlignment.MiddleRight);
        }
    }

    /// <summary>Takes the place of the list while the player chooses one of several equal pieces.</summary>
    static PieceChoice Choice(Kit kit, Component sheet)
    {
        var choice = kit.Make<PieceChoice>(sheet, "choice", Place.Fill());
        kit.Ribbon(choice, "どれを わたす？", 168);
        choice.ListParent = kit.Column(choice, Place.Fill(28, 212, 20, 126)).Content!;
        choice.OnceContentBase = Piece(kit, choice.ListParent).AsTemplate();
        // Lies over the list's area but outside its column, so it can be shown when there are no
        // pieces to list.
        choice.OnceNoneItemAttend = kit.Text(choice, "わたせる そうびが ありません", Lettering.Second, Place.Fill(28, 212, 28, 126)).Object;
        kit.Button(choice, "もどる", Place.BottomLeft(28, 32).Sized(200, 78), choice.OnClickReturnButton, ButtonKind.Cancel);
        kit.Button(choice, "これにする", Place.BottomRight(28, 32).Sized(248, 78), choice.OnClickOKButton, ButtonKind.Main);
        // Switched off only once it is built; the sheet opens with the list.
        choice.Object.Active = false;
        return choice;
    }

    static DeliverOnceContent Piece(Kit kit, Component parent)
    {
        var piece = kit.Make<DeliverOnceContent>(parent, "piece", Place.Strip(0, 104));
        var face = kit.Button(piece, "choose", Place.Fill(2, 2, 2, 2), "ui/row", piece.OnClickContent).TargetTransform!;
        piece.IconRoot = kit.Box(face, "icon", Place.Left(6).Sized(92, 92));
        piece.ItemName = kit.Text(face, "", Lettering.Body, Place.Fill(110, 0, 60), TextAlignment.MiddleLeft);
        // Comes after icon and name and before state and tick, so it covers the first two and
        // leaves the others readable.
        piece.MaskObj = kit.Picture(face, "ui/sold", Place.Fill()).Object;
        piece.StateText = kit.Text(face, "", Lettering.Gauge, Place.Right(14).Sized(110, 28), TextAlignment.MiddleRight);
        piece.ToggleSelectObject = kit.Picture(face, "icon/mark_done", Place.Right(34).Centred(), 0.6f).Object;
        return piece;
    }
}
