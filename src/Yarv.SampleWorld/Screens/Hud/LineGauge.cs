/*
 * Assembles the fishing gauge from kit parts and hands the gauge references to those it must later
 * fill, move or hide.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Shows during a fight with a fish what the line has to bear.</summary>
public static class LineGauge
{
    public static FishingGauge Build(Kit kit)
    {
        var gauge = kit.Part<FishingGauge>("FishingGauge", Place.Middle(0, 387), 420, 110);
        var root = gauge.Root = kit.Box(gauge, "root", Place.Middle(), 420, 110);
        kit.Picture(root, "ui/money", Place.Fill(0, 4, 0, 4));
        // One place serves both the coloured gauge and the effect picture, so they cover each
        // other exactly. The crack lies 4 inside it on each side: 340 - 8 = 332 wide, 28 - 8 = 20
        // high.
        var bar = Place.At(30, 62, 340, 28);
        gauge.GaugeBar = kit.GradientGauge(root, bar, Palette.Leaf, Palette.Yuzu, Palette.Coral);
        gauge.GaugeEffect = kit.Picture(root, "ui/gauge_lost", bar);
        gauge.GaugeEffect.Fill = FillKind.Horizontal;
        gauge.CrackImage = kit.Picture(root, "fishing/crack", Place.At(34, 66, 332, 20));
        gauge.CrackImage.Fill = FillKind.Horizontal;
        gauge.FingerImage = kit.Sign(root, "hand", Place.At(376, 60), 32, Palette.White).RectTransform;
        var text = Lettering.Body with { Colour = Palette.White };
        // Shares its strip with the distance below, so the two would overlap if shown together.
        gauge.DescriptionRoot = kit.Text(root, "糸が ピンピン！ 連打で ひきよせよう", text with { Size = 22 }, Place.Strip(16, 40)).Object;
        gauge.DistanceUI = kit.Text(root, "0cm", text, Place.Strip(16, 40));
        gauge.DistanceUIRoot = gauge.DistanceUI.Object;
        return gauge;
    }
}
