/*
 * Builds the season panel from the kit's parts and returns it with its fields set. Season lays
 * ground, poster and header first; the helpers then add the standing, the next reward and the
 * foot, and the hidden dialog comes last. Texts that depend on the season start empty and are
 * stored in the panel's fields, while taps go to handlers of the panel or its dialog. Several
 * parts share one place, so whoever fills the panel must switch between them through those fields.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The season's poster, and below it how the player stands and what he can earn.</summary>
public static class SeasonScreen
{
    const float CardsTop = 590;
    /// <summary>
    /// The tops depend on each other: the cards at 590 are 128 high and end at 718, this one is 80
    /// high and ends at 812, and the foot's buttons begin at 820. Moving one means checking the
    /// others.
    /// </summary>
    const float NextTop = 732;

    public static PanelBossRush Season(Kit kit)
    {
        var panel = kit.Screen<PanelBossRush>("PanelBossRush");
        panel.Depth = PanelDepths.Drawers;
        (panel.ExplainScenarioId, panel.HelpScenarioId) = (RushTale.Id, RushLesson.Id);
        kit.Ground(panel);
        kit.Picture(panel, "rush/poster", Place.Top(72));
        // Begins at the poster's lower edge, so the 72 here must stay equal to the poster's top.
        kit.Picture(panel, "ui/ink_line", Place.Strip(72 + RushPictures.PosterHeight, 3));
        kit.RushHeader(panel, Dungeons.RushName, panel.OnClickBack);
        var end = kit.Picture(panel, "ui/pill_dark", Place.TopRight(16, 18).Sized(190, 38));
        panel.DurationText = kit.Text(end, "", Lettering.Second with { Colour = Palette.White }, Place.Fill(8, 0, 8));
        panel.Title = kit.RushBanner(panel, 400);
        AddStanding(kit, panel);
        AddNextReward(kit, panel);
        AddFoot(kit, panel);
        panel.RewardDialog = RewardDialog(kit, panel);
        return panel;
    }

    static void AddStanding(Kit kit, PanelBossRush panel)
    {
        var rank = kit.Card(panel, Place.At(22, CardsTop, 256, 128));
        kit.Text(rank, "いまの順位", Lettering.Second, Place.At(18, 10, 160, 26), TextAlignment.MiddleLeft);
        // The heading hangs on the card, but the digits and their 位 hang on this root: switching
        // it off clears the rank and keeps the heading. ScoreRoot does the same for both score
        // lines.
        panel.RankImageRoot = kit.Box(rank, "rank", Place.Fill()).Object;
        panel.RankNumImages = kit.Number(panel.RankImageRoot.Transform, "rank", 6, Place.At(4, 34, 238, 78), 0.68f, TextAlignment.MiddleRight);
        panel.RankNumImages.Nothing = kit.Sprites["rush/rank_none"];
        kit.Text(panel.RankNumImages, "位", Lettering.Heading with { Size = 32 }, Place.Middle());

        var score = kit.Card(panel, Place.At(298, CardsTop, 256, 128));
        kit.Text(score, "ベストスコア", Lettering.Second, Place.At(18, 10, 180, 26), TextAlignment.MiddleLeft);
        panel.ScoreRoot = kit.Box(score, "score", Place.Fill()).Object;
        panel.ScoreText = kit.Text(panel.ScoreRoot.Transform, "", Lettering.Heading with { Size = 44 }, Place.At(14, 36, 228, 52), TextAlignment.MiddleRight);
        panel.TotalScoreText = kit.Text(panel.ScoreRoot.Transform, "", Lettering.Second, Place.At(14, 88, 228, 26), TextAlignment.MiddleRight);
    }

    static void AddNextReward(Kit kit, PanelBossRush panel)
    {
        var card = kit.Card(panel, Place.At(22, NextTop, 532, 80), "ui/card_white");
        panel.RewardItemRoot = kit.Box(card, "reward", Place.At(16, 5, 66, 66)).Object;
        panel.RewardItem = kit.Prize(panel.RewardItemRoot.Transform, Place.Fill(), 66);
        // The button sits on the prize itself, so a tap on the picture reaches OnClickNextReward.
        var more = panel.RewardItem.Add<YarvButton>();
        more.ResouceSoundName = Buttons.Click;
        more.OnClick.Bind(panel.OnClickNextReward);
        panel.NextPointRoot = kit.Box(card, "points", Place.At(88, 18, 220, 40)).Object;
        // Of the box's 220, 70 stay free at the right for the unit, which is 64 wide; a long
        // number grows leftwards and never runs into it.
        panel.NextRewardCountText = kit.Text(panel.NextPointRoot.Transform, "", Lettering.Heading, Place.Fill(0, 0, 70), TextAlignment.MiddleRight);
        kit.Text(panel.NextPointRoot.Transform, "pt で", Lettering.Second, Place.Right(0).Sized(64, 30), TextAlignment.MiddleLeft);
        (panel.NextPointRibbon, panel.NextTotalPointRibbon) = (Ribbon("つぎ", "coral_short"), Ribbon("合計で", "violet_short"));

        // Spans 10 to 314 across the card and so covers the points box, which spans 88 to 308.
        // Both texts fill it, so only one may show at a time.
        var mask = kit.Box(card, "nothing left", Place.At(10, 12, 304, 52));
        panel.Mask = mask.Object;
        var style = Lettering.Body with { Size = 20 };
        panel.CompleteText = kit.Text(mask, "", style, Place.Fill());
        panel.NonRewardText = kit.Text(mask, "合計のごほうびは ありません", style, Place.Fill()).Object;
        AddSwitch(kit, panel, card);

        SceneObject Ribbon(string text, string tape)
        {
            // Tape returns something inside the tape, so its parent is taken: scale and switching
            // then reach tape and text together. Both ribbons get the same place and would cover
            // each other if shown at once.
            var ribbon = kit.Tape(card, text, Place.Around(60, -4), tape).Transform.Parent!;
            ribbon.LocalScale = new(0.72f, 0.72f, 1);
            return ribbon.Object;
        }
    }

    /// <summary>A tap beside it closes it too.</summary>
    static RankingRewardDialog RewardDialog(Kit kit, Component panel)
    {
        var dialog = kit.Make<RankingRewardDialog>(panel, "next reward", Place.Fill());
        kit.Shade(dialog);
        var around = kit.Make<YarvButton>(dialog, "around", Place.Fill());
        around.OnClick.Bind(dialog.OnTouchClose);
        dialog.Root = kit.Box(dialog, "window", Place.Middle().Sized(420, 300));
        var card = kit.Sheet(dialog.Root, "ui/dialog", Place.Fill());
        kit.Tape(card, "つぎのごほうび", Place.Top(2).Centred(), "coral");
        dialog.RewardIcon = kit.ItemIcon(card, Place.Top(42));
        dialog.RewardText = kit.Text(card, "", Lettering.Body, Place.Strip(142, 64, 24, 24));
        kit.SmallButton(card, "とじる", Place.Bottom(26).Sized(180, 48), dialog.OnTouchClose, ButtonKind.Cancel);
        dialog.Object.Active = false;
        return dialog;
    }

    /// <summary>Its teal end turns over to the other side.</summary>
    static void AddSwitch(Kit kit, PanelBossRush panel, Component card)
    {
        var choice = kit.Picture(card, "rush/switch", Place.Right(10).Centred().Moved(-104, -4));
        // The box is centred on the switch and the end sits 7 from its left edge, so flipping the
        // box about its middle puts the end equally far from the right edge.
        panel.SelectRewardTabTransform = kit.Box(choice, "chosen", Place.Middle().Sized(208, 44));
        kit.Picture(panel.SelectRewardTabTransform, "rush/switch_end", Place.Left(7));
        (string Text, float X, System.Action OnClick)[] ends = [("スコア", 54, panel.OnTouchPointReward), ("合計", 154, panel.OnTouchTotalPointReward)];
        var texts = new SceneObject[2];
        for (var i = 0; i < ends.Length; i++)
        {
            var (text, x, onClick) = ends[i];
            // Centres at 58 and 158 with a width of 100 give 8 to 108 and 108 to 208: the two
            // halves meet without a gap or an overlap.
            var button = kit.Make<YarvButton>(choice, text, Place.Around(x + 4, 26).Sized(100, 44));
            button.ResouceSoundName = Buttons.Click;
            button.OnClick.Bind(onClick);
            kit.Text(button, text, Lettering.Body with { Size = 21, Colour = Palette.Ink.Shade }, Place.Fill());
            // The white text lies exactly over the dark one, and only the white is kept. Switching
            // it off uncovers the dark text, so no colour has to change.
            texts[i] = kit.Text(button, text, Lettering.Body with { Size = 21, Colour = Palette.White }, Place.Fill()).Object;
        }

        (panel.PtTextObject, panel.TotalPtTextObject) = (texts[0], texts[1]);
    }

    static void AddFoot(Kit kit, PanelBossRush panel)
    {
        const float y = 820;        // so high that the menu's card covers no button
        panel.RankingButtonRoot = kit.Button(panel, "順位表", Place.At(22, y, 140, 66), panel.OnClickRankingButton).RectTransform;
        kit.Button(panel, "ごほうび", Place.At(174, y, 150, 66), panel.OnClickRewardButton);
        panel.PlayButtonRoot = kit.Button(panel, "挑戦する", Place.At(336, y, 218, 66), panel.OnClickPlayButton, ButtonKind.Main).Object;
        (panel.AggregatingRoot, panel.FinishRoot) = (Notice("集計中です"), Notice("シーズン終了"));

        SceneObject Notice(string text)
        {
            // Takes the place and width of the play button. Button and notices have separate
            // fields so that one of the three can be shown.
            var notice = kit.Picture(panel, "ui/well", Place.At(336, y, 218, 62));
            kit.Text(notice, text, Lettering.Body, Place.Fill(8, 0, 8));
            return notice.Object;
        }
    }
}
