/*
 * Builds the notebook's tree of widgets and hands its parts to a PanelSmartPhoneAdventureNotebook,
 * whose own handlers take the clicks. Notebook lays two overlapping scroll views, one with a
 * section for each kind of quest being played and one for cleared quests with a page bar, then has
 * AddHeader and AddFooter put tabs and list switches around them. A quest's kind travels as an
 * index, the look, which has to mean the same in Kinds, QuestPaper.All, Sections and the tabs. A
 * story's card and its row for a target are built once, as templates.
 */
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The notebook of quests: ruled paper on a wire, with stories glued in.</summary>
public static class NotebookScreen
{
    const float HeaderHeight = 112;
    const float FooterHeight = 94;

    /// <summary>Its heading is there only while there are events.</summary>
    const int MainLook = 0, EventLook = 3;

    /// <summary>Of the paper beside the wire.</summary>
    const float Left = 44;

    /// <summary>
    /// The position is the look: it picks the paper in QuestPaper.All, the slot in Sections and,
    /// added to ScenarioDisplayType.Main, the value a tab sends. MainLook and EventLook point into
    /// it too, so a change of order has to be made in all of these together.
    /// </summary>
    static readonly string[] Kinds = ["メイン", "キャラ", "サブ", "イベント"];

    public static PanelSmartPhoneAdventureNotebook Notebook(Kit kit)
    {
        var panel = kit.Screen<PanelSmartPhoneAdventureNotebook>("PanelSmartPhoneAdventureNotebook");
        panel.Depth = PanelDepths.Phone;
        kit.Ground(panel, "quest/notebook");

        var playing = List(kit, panel, HeaderHeight - 4, 26);
        panel.PlayingQuestRoot = playing.Add<AlphaGroup>();
        // Slots go by look, but the loop below goes by place on the page. It creates looks 0, 1,
        // 3, 2, so the event section comes third in the column and is still found at Sections[3].
        panel.Sections = new NotebookSection[Kinds.Length];
        foreach (var look in (int[])[MainLook, 1, EventLook, 2])       // events stand before side stories
            panel.Sections[look] = Section(kit, playing.Content!, look);
        panel.QuestGroupButton = Group(kit, playing.Content!).AsTemplate();

        // Starts at 112 + 64 = 176, which clears the tabs: their lower edge is at 102 + 48 = 150.
        var cleared = List(kit, panel, HeaderHeight + 64, 22);
        panel.ClearedQuestRoot = cleared.Add<AlphaGroup>();
        panel.CleardQuestButtonRoot = cleared.Content!;
        // Hangs on the view and not on its Content, so the column neither stacks it among the
        // cleared quests nor scrolls it away.
        panel.ClearedNote = kit.Text(cleared, "まだ ありません", Lettering.Body with { Colour = Palette.Ink.Shade }, Place.Strip(40, 40)).Object;

        // 2 * 94 - 14 = 174 high from the bottom edge, so the bar at its top begins 80 above the
        // footer.
        panel.PageButtonRoot = kit.Box(panel, "pages", Place.Bottom(0).Sized(420, 2 * FooterHeight - 14));
        panel.ClearedPage = kit.PageBar(panel.PageButtonRoot, Place.Top(0), panel.OnPageMoveCleardQuest);
        // Header and footer come after the lists so that they lie over them: the playing list
        // begins at 108, 4 above the header's lower edge.
        AddHeader(kit, panel);
        AddFooter(kit, panel);
        return panel;
    }

    static ScrollView List(Kit kit, Component panel, float top, float above)
    {
        var list = kit.Column(panel, Place.Fill(Left, top, 8, FooterHeight), 30);
        // The padding at the bottom, 90, lets the last card scroll clear of the page bar, which
        // reaches 80 above the footer.
        var column = list.Content!.Get<ColumnLayout>()!;
        (column.PaddingTop, column.PaddingLeft, column.PaddingRight, column.PaddingBottom) = (above, 6, 4, 90);
        return list;
    }

    static void AddHeader(Kit kit, PanelSmartPhoneAdventureNotebook panel)
    {
        var header = panel.HeaderRoot = kit.Box(panel, "header", Place.Strip(0, HeaderHeight));
        kit.Picture(header, "quest/notebook_header", Place.Fill()).HitTest = true;
        var style = Lettering.ScreenTitle with { Size = 34, Outline = Palette.Teal.Shade };
        kit.RoundButton(header, "back", Place.Around(44, 48), panel.OnTouchClose);
        kit.Text(header, "ぼうけんノート", style, Place.At(92, 12, 300, 42), TextAlignment.MiddleLeft);
        panel.HeaderText = kit.Text(header, "", style with { Size = 21, OutlineWidth = 2.4f }, Place.At(93, 58, 400, 30), TextAlignment.MiddleLeft);

        // Ends 10 short of the header, at 102. That is also the y of the tabs, so as laid out here
        // they begin just at the lower edge of the clipped window. Their x runs 20, 156, 292, 428,
        // with 8 between them.
        var window = kit.Box(header, "tabs", Place.Fill(0, 0, 0, 10));
        window.Add<ClipRect>();
        panel.Tabs = [.. Kinds.Select((kind, i) => Tab(kit, window, kind, Place.At(20 + i * 136, 102, 128, 48)))];
        // Sends the kind as a number: the first tab gives Main, the event tab Main + 3. This holds
        // only while ScenarioDisplayType counts on from Main in the order of Kinds.
        foreach (var (i, tab) in panel.Tabs.Index())
            tab.Button.OnClick.Bind(panel.OnClickQuestTab, i + (int)ScenarioDisplayType.Main);
    }

    static void AddFooter(Kit kit, PanelSmartPhoneAdventureNotebook panel)
    {
        var footer = kit.Sheet(panel, "ui/menu", Place.Foot(FooterHeight));
        panel.PlayingButton = Tab(kit, footer, "受注中", Place.At(18, 18, 262, 62));
        panel.PlayingButton.Button.OnClick.Bind(panel.OnClickPlaying);
        panel.CompleteButton = Tab(kit, footer, "クリア済み", Place.At(296, 18, 262, 62));
        panel.CompleteButton.Button.OnClick.Bind(panel.OnClickComplete);
    }

    /// <summary>Paper, and yuzu while its list is shown.</summary>
    static AdventureNotebookTabButton Tab(Kit kit, Component parent, string text, Place place)
    {
        var tab = kit.Make<AdventureNotebookTabButton>(parent, text, place);
        // Made without an action; AddHeader and AddFooter bind their own afterwards, with or
        // without a number.
        tab.Button = kit.Button(tab, text, Place.Fill(), "ui/button_small_paper", null);
        var face = tab.Button.TargetTransform!;
        tab.Bg = kit.Picture(face, "ui/button_small_yuzu", Place.Fill()).Object;
        kit.Text(face, text, Lettering.Button with { Size = 23 }, Place.Fill(8, 0, 8, 7));
        tab.BadgeNum = kit.Badge(face, "", Place.TopRight(-6, -8));
        // The label's parent is the badge itself, so switching that off hides the picture along
        // with the number.
        tab.BadgeNum.Transform.Parent!.Object.Active = false;
        return tab;
    }

    static NotebookSection Section(Kit kit, Component list, int look)
    {
        var paper = QuestPaper.All[look];
        var section = kit.Make<NotebookSection>(list, paper.Name, Place.Strip(0, 0));
        // The strip starts with no height. The column stacks heading, note and cards, and the
        // fitter makes the section as high as they need.
        var column = section.Add<ColumnLayout>();
        (column.Spacing, column.FillsWidth) = (30, true);
        section.Add<SizeFitter>().Height = FitKind.Preferred;
        var heading = kit.Box(section, "heading", Place.Strip(0, 22));
        var (tape, _) = kit.QuestTape(heading, Kinds[look] + "クエスト", Place.Left(92).Centred(), 0.8f);
        tape.Sprite = kit.Sprites[paper.Tape];
        var note = look == MainLook ? "いまは ありません" : "クエスト掲示板で さがしてみよう";       // the story has an end
        // The event section's Note stays unset, since that section has no empty state to tell of.
        if (look != EventLook)
            section.Note = kit.Text(section, note, Lettering.Body with { Colour = Palette.Ink.Shade }, Place.Strip(0, 30)).Object;
        return section;
    }

    /// <summary>A card with a coloured head, and what has to be done below it.</summary>
    static AdventureNotebookQuestGroupButton Group(Kit kit, Component list)
    {
        var group = kit.Make<AdventureNotebookQuestGroupButton>(list, "story", Place.Strip(0, 0));
        var column = group.Add<ColumnLayout>();
        (column.FillsWidth, column.PaddingBottom) = (true, 20);
        group.Add<SizeFitter>().Height = FitKind.Preferred;
        group.Button = kit.Button(group, "card", Place.Fill(), "ui/card", group.OnClick);
        // Keeps the button out of the group's column. It fills the group instead, and so the card
        // grows with the rows and the tale stacked over it.
        group.Button.Add<LayoutElement>().Ignored = true;
        AddHead(kit, group);
        group.QuestTarget = Row(kit, group).AsTemplate();

        // With no height and a clip, the tale takes no room and shows nothing until its height is
        // raised.
        group.MessageRoot = kit.Box(group, "tale", Place.Strip(0, 0));
        group.MessageRoot.Add<ClipRect>();
        kit.Picture(group.MessageRoot, "ui/row", Place.Fill(12, 4, 12, 4));
        group.MessageText = kit.Paragraph(group.MessageRoot, "", Lettering.Second, Place.Fill(26, 12, 26, 12));
        var foot = kit.Picture(group.Button.TargetTransform!, "ui/round_paper", Place.Bottom(-8).Centred(), 0.62f);
        foot.HitTest = true;        // it sticks out of the card
        group.Arrow = kit.Sign(foot, "down", Place.Middle(0, -2), 22, Palette.Ink).RectTransform;
        return group;
    }

    static void AddHead(Kit kit, AdventureNotebookQuestGroupButton group)
    {
        var head = kit.Box(group, "head", Place.Strip(0, 78));
        group.HeaderBG = kit.Picture(head, "quest/band", Place.Strip(0, 46));
        group.HeaderLocationTextBG = kit.Picture(head, "ui/shade", Place.Strip(44, 30));
        kit.Picture(head, "ui/ink_line", Place.Strip(74, 2));
        // Off goes last, so both colour arrays have one entry more than QuestPaper.All: looks keep
        // their index, and the final entry is the tone of a card that is off.
        QuestPaper[] papers = [.. QuestPaper.All, QuestPaper.Off];
        (group.HeaderColors, group.HeaderSubColors) =
            ([.. papers.Select(static paper => paper.Tone.ToColor())], [.. papers.Select(static paper => paper.Tone.Light.ToColor())]);
        group.Giver = kit.QuestGiver(head, Place.Around(44, 42), 74);
        group.HeaderIcon = kit.Picture(head, "quest/goal_person", Place.Around(104, 23), 0.62f);
        group.IconSprites = kit.QuestIcons();
        // Keeps 100 free at the right for the cancel button, which takes 8 + 88 = 96.
        group.Title = kit.Text(head, "", Lettering.Body, Place.Strip(6, 34, 126, 100), TextAlignment.MiddleLeft);
        group.LocationName = kit.Text(head, "", Lettering.Note, Place.Strip(46, 26, 92, 100), TextAlignment.MiddleLeft);
        group.CancelButtonRoot = kit.SmallButton(head, "やめる", Place.TopRight(8, 4).Sized(88, 38), group.OnClickRetire, ButtonKind.Cancel).Object;
        group.LimitTimer = kit.Make<LimitTimer>(head, "time", Place.TopRight(10, 46).Sized(90, 26));
        group.LimitTimer.TargetText = kit.Text(group.LimitTimer, "", Lettering.Note, Place.Fill(), TextAlignment.MiddleRight);
    }

    static AdventureNotebookQuestTarget Row(Kit kit, Component group)
    {
        var row = kit.Make<AdventureNotebookQuestTarget>(group, "target", Place.Strip(0, 44));
        row.Separator = kit.Picture(row, "ui/rule", Place.Strip(0, 2, 16, 16)).Object;
        var box = kit.Picture(row, "ui/tick_box", Place.Left(32).Centred(), 0.76f);
        row.CheckRoot = box.Object;
        // A child of the box, so hiding CheckRoot hides the tick too.
        row.CheckMarkRoot = kit.Picture(box, "ui/tick_box_on", Place.Middle(), 0.76f).Object;
        // Leaves 124 at the right, as the count takes 18 + 104 = 122. A long title wraps, then
        // shrinks from 21 towards Lettering.Smallest.
        row.Title = kit.Text(row, "", Lettering.Second with { Colour = Palette.Ink, Size = 21 }, Place.Fill(58, 0, 124), TextAlignment.MiddleLeft);
        (row.Title.Wraps, row.Title.Fits, row.Title.SmallestSize, row.Title.LargestSize) = (true, true, Lettering.Smallest, 21);
        row.Count = kit.Text(row, "", Lettering.Second with { Colour = Palette.Ink, Size = 22 }, Place.Right(18).Sized(104, 30), TextAlignment.MiddleRight);
        return row;
    }
}
