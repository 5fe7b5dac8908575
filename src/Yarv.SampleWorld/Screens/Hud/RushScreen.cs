/*
 * Builds the display of a boss rush: score, time and combo, with two countdown texts in the
 * middle. PointView makes the panel and its top box, then lets AddScore, AddTime and AddCombo fill
 * in their parts. The top box must exist first, since score and time hang on it; the combo hangs
 * on the view itself and does not move with it. Texts start empty or at zero, and the panel keeps
 * references to update them.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Points, combo and time of a boss rush.</summary>
public static class RushScreen
{
    const int ComboDigits = 3;

    public static PanelPointView PointView(Kit kit)
    {
        var view = kit.Screen<PanelPointView>("PanelPointView");
        view.TopRoot = kit.Box(view, "top", Place.Strip(0, 0));
        AddScore(kit, view);
        AddTime(kit, view);
        AddCombo(kit, view);
        var notice = Lettering.Damage with { Size = 110, Colour = Palette.Yuzu, OutlineWidth = 6 };
        view.FirstCountDownText = kit.Text(view, "", notice, Place.Middle(0, -160));
        // Same place and style as the text before it, in another colour, so the two should not be
        // shown at once.
        view.CountDownText = kit.Text(view, "", notice with { Colour = Palette.Coral }, Place.Middle(0, -160));
        return view;
    }

    static void AddScore(Kit kit, PanelPointView view)
    {
        var card = view.MainScoreRoot = kit.Frame(view.TopRoot, "ui/pill_dark", Place.At(20, 146).Sized(262, 52));
        kit.Icon(card, "crown", Place.Left(26).Centred(), 36);
        // The layout sets the widths and packs the texts to the right in the order they are added:
        // the pale one first, so it stands left of the score and gives way as the score grows.
        var digits = kit.Box(card, "score", Place.Fill(50, 0, 16)).Add<RowLayout>();
        (digits.SetsWidth, digits.Alignment) = (true, TextAlignment.MiddleRight);
        var style = Lettering.Heading with { Size = 34, Colour = Palette.White };
        view.ZeroScore = kit.Text(digits, "", style with { Colour = Palette.Ink.Light }, Place.Middle());
        view.MainScore = kit.Text(digits, "0", style, Place.Middle());
        // Hangs on the card, not in the row, so the layout does not push it in line with the
        // score.
        view.AddScoreContent = kit.Text(card, "", HudParts.Free with { Size = 30, Colour = Palette.Yuzu }, Place.Right(60).Moved(0, 40));
    }

    static void AddTime(Kit kit, PanelPointView view)
    {
        var card = kit.Frame(view.TopRoot, "ui/pill_dark", Place.At(294, 146).Sized(150, 52));
        view.TimeDisplay = card.Add<TimeDisplay>();
        // Keeps 14 free below, just what the gauge takes: 4 from the edge and 10 high.
        view.TimeDisplay.TimeText = kit.Text(card, "", Lettering.Heading with { Colour = Palette.White }, Place.Fill(12, 2, 12, 14));
        var gauge = kit.ThinGauge(card, "leaf", Place.Bottom(4).Sized(110, 10));
        gauge.Lost.Object.Active = false;
        (view.TimeDisplayGauge = gauge.Fill).Sprite = kit.Sprites["ui/shade"];
        kit.SmallButton(view.TopRoot, "やめる", Place.TopRight(16, 148).Sized(104, 48), view.OnTouchRetire, ButtonKind.Cancel);
    }

    static void AddCombo(Kit kit, PanelPointView view)
    {
        const float width = 42;
        view.ComboRoot = kit.Box(view, "combo", Place.At(0, 412), 190, 90);       // below the news
        view.ComboRootCanvasGroup = view.ComboRoot.Add<AlphaGroup>();
        var style = Lettering.Damage with { Size = 62, Colour = Palette.Yuzu };
        // Index 0 is the rightmost digit: for i = 0, 1, 2 the boxes stand at 108, 66 and 24. A
        // number can thus be filled in from its ones upwards. Boxes of fixed width keep the digits
        // from shifting when they change.
        view.NumberTexts =
        [
            .. Enumerable.Range(0, ComboDigits).Select(i => kit.Text(
                kit.Box(view.ComboRoot, "digit", Place.At(24 + (ComboDigits - 1 - i) * width, 0), width, 70), "", style, Place.Middle())),
        ];
        // Its width of 126 is three digits of 42, so the word ends flush with them. It does not
        // follow ComboDigits by itself.
        kit.Text(view.ComboRoot, "COMBO", HudParts.Free with { Size = 24 }, Place.At(24, 66, 126, 26), TextAlignment.MiddleRight);
    }
}
