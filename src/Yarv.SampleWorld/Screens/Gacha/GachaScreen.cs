using Engine;

namespace Yarv.SampleWorld;

/// <summary>The school's machines below each other, and over them what came out of one.</summary>
public static class GachaScreen
{
    const int Depth = 60;
    const float MenuHeight = 116;
    const float CardHeight = 436;

    /// <summary>Six prizes stand side by side.</summary>
    const float PrizeScale = 0.82f;

    public static PanelGacha Gacha(Kit kit)
    {
        var panel = kit.Screen<PanelGacha>("PanelGacha");
        panel.Depth = Depth;
        Market(kit, panel);
        panel.GachaScrollRect = kit.Column(panel, Place.Fill(16, 86, 2, MenuHeight + 10), 26);
        var content = panel.GachaScrollRect.Content!;
        var column = content.Get<ColumnLayout>()!;
        (column.PaddingTop, column.PaddingBottom) = (22, 20);
        panel.GachaCardBase = Card(kit, panel, content);
        panel.MessageText = kit.Text(panel, "", Lettering.Heading with { Outline = Palette.White, OutlineWidth = 3 }, Place.Strip(300, 40));
        kit.Header(panel, "ふくびき", "gacha");
        panel.GoldText = kit.Money(panel, "gem", "0", Place.TopRight(150, 15).Sized(146, 44));
        panel.TicketText = kit.Money(panel, "ticket", "0", Place.TopRight(14, 15).Sized(116, 44));
        panel.Results = Results(kit, panel);
        return panel;
    }

    /// <summary>The market's own picture leaves the sky out.</summary>
    static void Market(Kit kit, Component parent)
    {
        kit.Make<Image>(parent, "sky", Place.Fill()).Colour = Palette.Rgb(0xBFE6FF).ToColor();
        kit.Ground(parent, "hub/market");
    }

    static GachaCard Card(Kit kit, PanelGacha panel, Component content)
    {
        var card = kit.Make<GachaCard>(content, "machine", Place.Strip(0, CardHeight));
        var paper = kit.Card(card, Place.Fill());
        kit.Picture(paper, "hub/gacha_machine", Place.At(14, 26), 0.4f);
        card.NameText = kit.Tape(paper, "", Place.Around(270, 8), "coral");
        card.DescriptionText = kit.Paragraph(paper, "", Lettering.Body, Place.Strip(46, 70, 160, 20), TextAlignment.MiddleLeft);
        card.LimitText = kit.Text(paper, "", Lettering.Second, Place.Strip(120, 26, 160, 20), TextAlignment.MiddleLeft);
        kit.SmallButton(paper, "提供割合", Place.At(160, 152).Sized(180, 48), panel.OnClickDetail, ButtonKind.Cancel);

        var prizes = card.PrizeRoot = kit.Box(paper, "prizes", Place.At(20, 222, 610, 92));
        prizes.LocalScale = new(PrizeScale, PrizeScale, 1);
        prizes.Grid(new(92, 92), 6, 10);

        var ways = kit.Box(paper, "ways", Place.Strip(316, 96, 14, 14)).Add<RowLayout>();
        (ways.Spacing, ways.Alignment) = (12, TextAlignment.MiddleCentre);
        card.DrawButtonBase = DrawButton(kit, panel, ways);
        card.Object.Active = false;
        return card;
    }

    static GachaDrawButton DrawButton(Kit kit, PanelGacha panel, Component row)
    {
        var button = kit.Button(row, "1回", Place.At(0, 0).Sized(158, 96), null, ButtonKind.Main);
        var way = button.Add<GachaDrawButton>();
        button.OnClick.Bind(panel.OnClickGacha, way);
        way.CountText = button.ButtonText!;
        way.CountText.RectTransform.OffsetMin += new System.Numerics.Vector2(0, 36);
        way.PriceText = kit.Text(button.TargetTransform!, "", Lettering.Price, Place.At(78, 46, 66, 34), TextAlignment.MiddleLeft);
        way.PriceIcon = kit.LoadedPicture<LoadAsyncImage>(button.TargetTransform!, Place.Around(54, 62).Sized(42, 42));
        button.Object.Active = false;
        return way;
    }

    static GachaResults Results(Kit kit, PanelGacha panel)
    {
        var results = kit.Make<GachaResults>(panel, "results", Place.Fill());
        Market(kit, results);
        kit.Shade(results, 0.35f);
        kit.Tape(results, "ふくびきの結果", Place.Top(60), "coral_long");
        results.PrizeRoot = kit.Box(results, "prizes", Place.Top(160).Sized(536, 600));
        var grid = results.PrizeRoot.Grid(new(126, 176), 4, 10);
        grid.Alignment = TextAlignment.UpperCentre;
        results.PrizeBase = Prize(kit, results.PrizeRoot);
        kit.Button(results, "とじる", Place.BottomLeft(24, 60).Sized(250, 78), panel.OnClickCloseResults, ButtonKind.Cancel);
        kit.Button(results, "もう一度", Place.BottomRight(24, 60).Sized(250, 78), panel.OnClickRetry, ButtonKind.Main);
        results.Object.Active = false;
        return results;
    }

    static GachaPrize Prize(Kit kit, Component grid)
    {
        var prize = kit.Make<GachaPrize>(grid, "prize", Place.At(0, 0, 126, 176));
        kit.Card(prize, Place.Fill());
        prize.IconRoot = kit.Box(prize, "icon", Place.Around(63, 62), 92, 92);
        prize.Stars = kit.RarityStars(prize, Place.At(0, 112).Sized(126, 22), 0.85f);
        prize.NameText = kit.Text(prize, "", Lettering.Note with { Colour = Palette.Ink }, Place.Strip(138, 24, 6, 6));
        prize.NewMark = kit.New(prize, Place.Around(24, 10)).Object;
        prize.Object.Active = false;
        return prize;
    }
}
