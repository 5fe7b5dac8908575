/*
 * Builds the reward list, the emblem collection and the detail window of one emblem. Each public
 * method makes a screen, sets its depth, lays out the parts and stores on the panel those that it
 * has to fill or switch later, so most texts start empty. The two lists are given a factory, Row
 * or Shelf, that builds one list item with its places for pictures and texts. Emblems, prizes,
 * tabs and headers come from the shared extensions in RushParts.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What a season gives: rewards for points and ranks, and emblems to wear.</summary>
public static class AwardScreens
{
    public static PanelBossRushRewards Rewards(Kit kit)
    {
        var panel = kit.Screen<PanelBossRushRewards>("PanelBossRushRewards");
        panel.Depth = PanelDepths.Drawers + 1;
        kit.Ground(panel);
        var title = kit.RushHeader(panel, "ごほうび", panel.OnClickBack);
        kit.Picture(panel, "icon/gift_sticker", Place.Around(112, 37), 0.7f);
        // RushHeader starts the title at x 84, where the gift sticker now lies around x 112.
        // Moving the title by 62 starts it at 146, clear of the sticker.
        title.RectTransform.AnchoredPosition += new System.Numerics.Vector2(62, 0);
        panel.DurationText = kit.RushEnd(panel);
        // The tabs come back in the order in which they are passed, so the indices below must
        // follow any change to this list.
        var tabs = kit.RushTabs(
            panel, 400, ("順位", panel.OnClickRankingTab), ("スコア", panel.OnClickPointTab), ("合計", panel.OnClickTotalPointTab));
        (panel.RankingTab, panel.PointTab, panel.TotalPointTab) = (tabs[0], tabs[1], tabs[2]);
        panel.Rows = kit.Rows(panel, Place.Fill(14, 178, 0, 8), list => Row(kit, list), 14);
        panel.Rows.Padding = 16;
        // The scroll view is looked for among the parents of the rows; the screen relies on
        // kit.Rows having put one there.
        panel.ScrollRect = panel.Rows.Get<ScrollView>(Scope.Parents)!;
        panel.NonRewardText = kit.Text(panel, "", Lettering.Body with { Colour = Palette.Ink.Shade }, Place.Strip(420, 40, 20, 20));
        return panel;
    }

    public static PanelBossRushEmblem Emblems(Kit kit)
    {
        var panel = kit.Screen<PanelBossRushEmblem>("PanelBossRushEmblem");
        // One step above the ranking and the rewards, which both lie at Drawers + 1, so this
        // screen can open over either.
        panel.Depth = PanelDepths.Drawers + 2;
        kit.Ground(panel);
        kit.RushHeader(panel, "エンブレム", panel.OnClickBack);
        var card = kit.Card(panel, Place.At(22, 92, 532, 150));
        panel.UserEmblem = kit.Emblem(card, Place.Around(80, 72), 1);
        panel.HonoraryTitleText = kit.Text(card, "", Lettering.Second, Place.At(160, 26, 350, 28), TextAlignment.MiddleLeft);
        panel.UserName = kit.Text(card, "", Lettering.Heading, Place.At(160, 56, 350, 42), TextAlignment.MiddleLeft);
        kit.Text(card, "あつめた数", Lettering.Second, Place.At(160, 104, 120, 28), TextAlignment.MiddleLeft);
        panel.EmblemCount = kit.Text(card, "", Lettering.Price, Place.At(284, 102, 90, 32), TextAlignment.MiddleLeft);
        panel.Rows = kit.Rows(panel, Place.Fill(18, 258, 0, 8), list => Shelf(kit, list), 10);
        panel.Rows.Padding = 8;
        return panel;
    }

    public static PanelEmblemDetail Emblem(Kit kit)
    {
        var panel = kit.Screen<PanelEmblemDetail>("PanelEmblemDetail");
        panel.Depth = PanelDepths.Window;
        kit.Shade(panel);
        var window = panel.DialogRoot = kit.Sheet(panel, "ui/dialog", Place.Middle().Sized(440, 520));
        kit.Tape(window, "エンブレム", Place.Around(140, 4));
        kit.RoundButton(window, "close", Place.TopRight(-8, -12), panel.OnClickClose);
        // At 1.9 the emblem is 190 by 228. Centred on y 180 it reaches from 66 to 294, which
        // leaves 24 before the description at 318.
        panel.EmblemIcon = kit.Emblem(window, Place.Around(220, 180), 1.9f);
        panel.Description = kit.Paragraph(window, "", Lettering.Body, Place.At(30, 318, 380, 76), TextAlignment.MiddleCentre);
        panel.SetButton = kit.Button(window, "つける", Place.Bottom(28).Sized(240, 70), panel.OnClickSet, ButtonKind.Main).Object;
        return panel;
    }

    /// <summary>
    /// Builds one row holding the parts for every kind of reward: a medal or a range of ranks,
    /// points, an emblem, five prizes and a name. The item keeps the root objects, so whole groups
    /// can be switched without building the row anew.
    /// </summary>
    static RewardListItem Row(Kit kit, Component list)
    {
        var row = kit.Make<RewardListItem>(list, "reward", Place.Strip(0, 122, 4, 4));
        row.BgImage = kit.Picture(row, "rush/row_4", Place.Fill(0, 0, 0, 4));
        // Index 0 holds row_1 and index 3 holds row_4, the picture with which the row starts.
        row.BgSprites = [.. Enumerable.Range(1, 4).Select(i => kit.Sprites[$"rush/row_{i}"])];
        var line = kit.Make<RowLayout>(row, "line", Place.Fill(0, 14, 8, 20));
        (line.Spacing, line.Alignment, line.SetsWidth) = (6, TextAlignment.MiddleLeft, true);
        var rank = kit.Box(line, "rank", Place.At(0, 0, 122, 116));
        rank.Add<LayoutElement>().PreferredWidth = 122;
        row.RankRoot = rank.Object;
        row.RankImage = kit.Picture(rank, "rush/medal_1", Place.Around(62, 48), 1.2f);
        row.RankNumSprites = [.. Enumerable.Range(1, 3).Select(i => kit.Sprites[$"rush/medal_{i}"])];
        var range = kit.Make<ColumnLayout>(rank, "range", Place.Fill(6, 14, 6, 14));
        (range.FillsWidth, range.Alignment) = (true, TextAlignment.MiddleCentre);
        row.RankPointRoot = range.Object;
        row.StartRank = kit.Text(range, "", Lettering.Heading with { Size = 36 }, Place.Strip(0, 42));
        row.EndRank = kit.Text(range, "", Lettering.Heading with { Size = 28, Colour = Palette.Ink.Shade }, Place.Strip(0, 36));
        var points = kit.Box(line, "points", Place.At(0, 0, 194, 116));
        points.Add<LayoutElement>().PreferredWidth = 194;
        row.PointRoot = points.Object;
        row.PointText = kit.Text(points, "", Lettering.Heading with { Size = 34 }, Place.At(4, 38, 142, 42), TextAlignment.MiddleRight);
        kit.Text(points, "pt", Lettering.Second, Place.At(152, 48, 34, 28), TextAlignment.MiddleLeft);

        row.Emblem = kit.Emblem(line, Place.Middle(), 0.82f, isButton: true);
        row.Emblem.Add<LayoutElement>().PreferredWidth = 86;
        row.Items = [.. Enumerable.Range(0, 5).Select(i =>
        {
            var prize = kit.Prize(line, Place.Middle(), 76);
            prize.Add<LayoutElement>().PreferredWidth = 76;
            var button = prize.Add<YarvButton>();
            button.ResouceSoundName = Buttons.Click;
            // Each button carries its own index, 0 to 4, the same as its prize has in Items.
            button.OnClick.Bind(row.OnClick, i);
            return prize;
        })];
        row.RewardName = kit.Text(line, "", Lettering.Body, Place.Middle().Sized(250, 60), TextAlignment.MiddleLeft);

        // Made after the line, so that it comes later among the row's children and covers the
        // rewards.
        var cleared = kit.Picture(row, "ui/sold", Place.Fill(0, 0, 0, 8));
        kit.Tape(cleared, "もらった", Place.Around(448, 20), "teal_short");
        row.Cleared = cleared.Object;
        return row;
    }

    static EmblemListItem Shelf(Kit kit, Component list)
    {
        const float width = 128;
        var shelf = kit.Make<EmblemListItem>(list, "shelf", Place.Strip(0, 150));
        // ToArray makes the cells once. The query is walked twice below, and left lazy it would
        // build a second set of four, parting the marks from their emblems. The cells start at x
        // 2, 134, 266 and 398.
        var places = Enumerable.Range(0, 4).Select(i => kit.Sheet(shelf, "ui/cell", Place.At(2 + i * (width + 4), 0, width, 146))).ToArray();
        shelf.Emblems = [.. places.Select(place => kit.Emblem(place, Place.Around(width / 2, 60), 0.86f, isButton: true))];
        // Index i here and in Emblems means the same cell, so a mark can be found by its emblem's
        // index.
        shelf.EquipIcons = [.. places.Select(place =>
        {
            var mark = kit.Picture(place, "ui/pill_coral", Place.Bottom(8).Sized(92, 26));
            kit.Text(mark, "つけてる", Lettering.Note with { Size = 17, Colour = Palette.White }, Place.Fill());
            return mark.Object;
        })];
        return shelf;
    }
}
