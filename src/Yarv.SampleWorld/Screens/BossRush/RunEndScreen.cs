/*
 * Builds the result window shown after a run, together with a layer for a new record and a button
 * over everything for skipping. Result lays out the window from top to bottom through AddScores,
 * AddRank and two calls of Next, then adds the skip button and the record layer. The order
 * matters, since later children lie over earlier ones and skip is moved to the end once the rest
 * is made. Nothing is counted or animated here: the parts are stored on the panel, which does
 * that.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What a run has brought, over the field in which it was.</summary>
public static class RunEndScreen
{
    public static PanelRankingResult Result(Kit kit)
    {
        var panel = kit.Screen<PanelRankingResult>("PanelRankingResult");
        panel.Depth = PanelDepths.Window - 1;       // rewards open over it, and take the back key
        panel.BackGroundImage = kit.Blurred(panel);
        var window = panel.PanelRoot = kit.Sheet(panel, "ui/dialog", Place.Middle(0, -10).Sized(532, 900));
        panel.RankingName = kit.Tape(window, "", Place.Around(190, 4), "yuzu_long");
        AddScores(kit, panel, window);
        AddRank(kit, panel, window);
        panel.NextReward = Next(kit, window, "つぎのごほうび", 612);
        panel.NextTotalReward = Next(kit, window, "つぎの合計のごほうび", 704);
        // The close button fills a box of its own, so the panel can move or scale the box without
        // touching the button.
        panel.CloseButtonTransform = kit.Box(window, "close", Place.Bottom(26).Sized(260, 70));

        var skip = kit.Make<YarvButton>(panel, "skip", Place.Fill());
        skip.OnClick.Bind(panel.OnTouchSkip);
        panel.SkipImage = skip.Object;
        var hint = kit.Text(skip, "タップで スキップ", Lettering.Body with { Colour = Palette.White, Outline = Palette.Ink, OutlineWidth = 3 }, Place.Bottom(18).Sized(300, 34));
        hint.Object.Active = false;
        // The activator sits on skip because the hint starts inactive and could not wake itself.
        // It switches the hint on after a delay of 1, so whoever taps sooner never sees it.
        var later = skip.Add<DelayActivator>();
        (later.Target, later.DelayTime, later.IsActive) = (hint.Object, 1, true);
        kit.Button(panel.CloseButtonTransform, "とじる", Place.Fill(), panel.OnTouchClose, ButtonKind.Main);
        AddRecord(kit, panel);
        // The record layer was made after skip and would otherwise cover it. This must stay the
        // last step: with n children the last index is n - 1, and a child added later would lie on
        // top again.
        skip.Transform.SiblingIndex = panel.Transform.ChildCount - 1;
        return panel;
    }

    static void AddScores(Kit kit, PanelRankingResult panel, Component window)
    {
        panel.BaseScore = Line("きほんスコア", 44, Lettering.Heading);
        var well = kit.Picture(window, "ui/well", Place.At(24, 96, 484, 170));
        panel.BonusScoreScrollRect = kit.Column(well, Place.Fill(10, 8, 4, 8), 4);
        // The one bonus row made here is given to the panel both as a layout and as a place in the
        // scroll view's content.
        var row = panel.BonusScoreContent = kit.Make<BonusScoreContent>(panel.BonusScoreScrollRect.Content!, "bonus", Place.Strip(0, 38));
        row.ContentRoot = kit.Box(row, "content", Place.Fill());
        row.BonusName = kit.Text(row.ContentRoot, "", Lettering.Body with { Size = 22 }, Place.Fill(8, 0, 130), TextAlignment.MiddleLeft);
        row.ScoreText = kit.Text(row.ContentRoot, "", Lettering.Price, Place.Right(6).Sized(130, 34), TextAlignment.MiddleRight);
        panel.TotalScore = Line("合計スコア", 276, Lettering.Heading with { Size = 42, Colour = Palette.Coral.Shade });

        Label Line(string name, float y, Lettering style)
        {
            // The caption is fixed and needs no reference; only the label for the value is
            // returned.
            kit.Text(window, name, Lettering.Body, Place.At(34, y, 180, 48), TextAlignment.MiddleLeft);
            return kit.Text(window, "", style, Place.At(214, y, 288, 48), TextAlignment.MiddleRight);
        }
    }

    static void AddRank(Kit kit, PanelRankingResult panel, Component window)
    {
        var card = kit.Picture(window, "ui/card_board", Place.At(24, 336, 484, 178));
        kit.Text(card, "順位", Lettering.Second with { Colour = Palette.White }, Place.At(18, 8, 80, 28), TextAlignment.MiddleLeft);
        // The rank view sits in a box of its own. AddRecord makes a similar, empty box in the
        // banner, RankingViewObjectRoot, so the panel has a place for the rank in either.
        panel.RankingViewObjectMoveRoot = kit.Box(card, "place", Place.Middle(0, 160));
        var view = panel.RankingViewObject = kit.Box(panel.RankingViewObjectMoveRoot, "rank", Place.Middle().Sized(440, 150));
        panel.RankingImages = kit.Number(view, "rank", 6, Place.Strip(10, 84));
        panel.RankingImages.Nothing = kit.Sprites["rush/rank_none"];
        // A child of the digits' row, made after them, so the layout sets it directly behind the
        // last digit.
        kit.Text(panel.RankingImages, "位", Lettering.Heading with { Size = 40, Colour = Palette.White }, Place.Middle());
        panel.RankingUpText = kit.Text(view, "", Lettering.Heading, Place.Strip(102, 40));
    }

    static NextRewardView Next(Kit kit, Component window, string name, float y)
    {
        // y is the lower edge. The two views, called with 612 and 704, cover 528 to 612 and 620 to
        // 704, below the rank card that ends at 514.
        var next = kit.Make<NextRewardView>(window, name, Place.At(24, y - 84, 484, 84));
        kit.Picture(next, "ui/row", Place.Fill());
        kit.Text(next, name, Lettering.Note, Place.At(14, 6, 300, 24), TextAlignment.MiddleLeft);
        var reward = kit.Box(next, "reward", Place.Fill());
        next.RewardRoot = reward.Object;
        next.NextRewardScoreText = kit.Text(reward, "", Lettering.Heading, Place.At(14, 34, 320, 42), TextAlignment.MiddleLeft);
        next.NextRewardIcon = kit.Prize(reward, Place.Right(14), 70);
        // Shares its place with the score text, so the panel shows either this or RewardRoot.
        next.NonRewardText = kit.Text(next, "ぜんぶ もらいました！", Lettering.Body, Place.At(14, 34, 400, 42), TextAlignment.MiddleLeft).Object;
        return next;
    }

    static void AddRecord(Kit kit, PanelRankingResult panel)
    {
        // The group holds the whole record layer, so one alpha fades the blur and the banner
        // together.
        panel.RankingEffectCanvasGroup = kit.Make<AlphaGroup>(panel, "record", Place.Fill());
        panel.RankingEffectBackGround = kit.Blurred(panel.RankingEffectCanvasGroup);
        panel.RankingEffectBackGround.WithScreens = true;
        var banner = panel.RankingEffect = kit.Box(panel.RankingEffectCanvasGroup, "banner", Place.Middle().Sized(576, 400));
        kit.Picture(banner, "ui/shade", Place.Fill()).Colour = Palette.Board.ToColor();
        kit.Picture(banner, "rush/rays", Place.Middle(), 0.94f);
        kit.Text(banner, "新記録！", Lettering.Damage with { Colour = Palette.Yuzu }, Place.Strip(24, 70));
        panel.RankingEffectScore = kit.Text(banner, "", Lettering.Heading with { Size = 44, Colour = Palette.White }, Place.Strip(106, 54));
        panel.RankingViewObjectRoot = kit.Box(banner, "place", Place.Middle(0, 82));
    }
}
