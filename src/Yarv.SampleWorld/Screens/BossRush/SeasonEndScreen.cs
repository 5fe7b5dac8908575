/*
 * Builds the season's closing screen with both of its outcomes, ranked and outside the ranking,
 * one upon the other. Result makes the ground and the season banner that both share, then a box
 * that fills the screen for each outcome. AddRank and AddRewards fill the ranked box, and Result
 * fills the other itself. The panel receives both boxes as objects and is left to show the one
 * that applies. Most groups are AlphaGroups, so that they can be faded one by one.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>How a season has ended, with a rank and its rewards or without one.</summary>
public static class SeasonEndScreen
{
    public static PanelBossRushResult Result(Kit kit)
    {
        var panel = kit.Screen<PanelBossRushResult>("PanelBossRushResult");
        panel.Depth = PanelDepths.Drawers + 1;
        var ground = kit.Ground(panel, "ui/shade");
        ground.Colour = Palette.Board.ToColor();
        kit.Picture(panel, "theatre/rays", Place.Around(288, 240), 1.4f).Colour = Palette.Violet.ToColor().Faded(0.4f);
        panel.RushTitleCanvasGroup = kit.Make<AlphaGroup>(panel, "season", Place.Fill());
        panel.Title = kit.RushBanner(panel.RushTitleCanvasGroup, 60);
        var (ranked, outside) = (kit.Box(panel, "ranked", Place.Fill()), kit.Box(panel, "outside", Place.Fill()));
        (panel.ResultPanel, panel.OutsideRankingPanel) = (ranked.Object, outside.Object);
        AddRank(kit, panel, ranked);
        AddRewards(kit, panel, ranked);

        panel.OutsideRankingCanvasGroup = kit.Make<AlphaGroup>(outside, "notice", Place.Fill());
        var card = kit.Card(panel.OutsideRankingCanvasGroup, Place.At(60, 380, 456, 170));
        panel.OutsideRankingScoreText = kit.Paragraph(
            card, "ざんねん！ 今回は、\nランキングに 入れませんでした。", Lettering.Body, Place.Fill(20, 20, 20, 26), TextAlignment.MiddleCentre).Object;
        panel.OutsideRankingImage = kit.Make<AlphaGroup>(outside, "king", Place.At(188, 580, 200, 220));
        kit.Picture(panel.OutsideRankingImage, "rush/emblem_0", Place.Middle(), 1.7f);
        // Each outcome has its own way back, since a button in one box would vanish when that box
        // is hidden.
        panel.OutsideRankingButtonRoot = Back(kit, panel, outside);
        return panel;
    }

    static void AddRank(Kit kit, PanelBossRushResult panel, Component root)
    {
        panel.ResultCanvasGroup = kit.Make<AlphaGroup>(root, "standing", Place.Fill());
        var card = kit.Card(panel.ResultCanvasGroup, Place.At(60, 276, 456, 214));
        kit.Text(card, "さいごの順位", Lettering.Second, Place.Strip(12, 26));
        panel.RankRoot = kit.Box(card, "rank", Place.Middle(0, -20).Sized(400, 90));
        panel.RankNumImages = kit.Number(panel.RankRoot, "rank", 6, Place.Fill());
        // Hangs in the row of digits, so it follows the last of them however many are shown.
        kit.Text(panel.RankNumImages, "位", Lettering.Heading with { Size = 40 }, Place.Middle());
        kit.Picture(card, "ui/rule", Place.Strip(138, 2, 30, 30));
        panel.ScoreRoot = kit.Box(card, "score", Place.Strip(146, 52, 30, 30));
        kit.Text(panel.ScoreRoot, "ベストスコア", Lettering.Second, Place.Left(0).Sized(150, 30), TextAlignment.MiddleLeft);
        panel.ScoreText = kit.Text(panel.ScoreRoot, "", Lettering.Heading with { Size = 34 }, Place.Fill(150), TextAlignment.MiddleRight);
    }

    static void AddRewards(Kit kit, PanelBossRushResult panel, Component root)
    {
        // The light has the same centre as the emblem, 288, 600, so the two must be moved
        // together.
        panel.EffectRoot = kit.Box(root, "light", Place.Around(288, 600));
        panel.EffectRoot.LocalScale = new(.5f, .5f, 1);
        panel.EmblemCanvasGroup = kit.Make<AlphaGroup>(root, "award", Place.Fill());
        panel.Emblem = kit.Emblem(panel.EmblemCanvasGroup, Place.Around(288, 600), 1);
        // One above the order of the light, so that the emblem is drawn over it.
        panel.Emblem.Above(PanelBossRushResult.LightOrder + 1);
        // The parent of the picture is the face that kit.Emblem scales, so this relies on how that
        // method nests its parts. It replaces the scale of 1: the face becomes 150 by 180 and
        // reaches from y 510 to 690, between the card and the prizes, while the outer frame stays
        // 100 by 120.
        panel.Emblem.EmblemImage.Transform.Parent!.LocalScale = new(1.5f, 1.5f, 1);
        panel.RewardItemCanvasGroup = kit.Make<AlphaGroup>(root, "rewards", Place.At(40, 716, 496, 130));
        kit.Picture(panel.RewardItemCanvasGroup, "ui/well", Place.Fill());
        var row = kit.Make<RowLayout>(panel.RewardItemCanvasGroup, "prizes", Place.Fill());
        (row.Spacing, row.Alignment) = (10, TextAlignment.MiddleCentre);
        // A single prize, centred by the row's layout.
        panel.RewardItem = kit.Prize(row, Place.Middle());
        panel.ButtonRoot = Back(kit, panel, root);
    }

    static SceneObject Back(Kit kit, PanelBossRushResult panel, Component root) =>
        kit.Button(root, "もどる", Place.Bottom(60).Sized(260, 70), panel.OnClickBack, ButtonKind.Main).Object;
}
