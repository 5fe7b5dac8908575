/*
 * Builds the two screens of wave fights: a banner with a gauge that runs along a ribbon, and a
 * dialog that asks whether to fight. Both methods only set up the objects and store them in the
 * fields of the panel. The texts that change start empty, and the dialog's buttons call back into
 * its panel.
 */
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Fights in waves: the banner over the field, and the question before them.</summary>
public static class WaveScreens
{
    const float RibbonWidth = 300;

    /// <summary>The panel moves up to the edge. Money, time and map have their place there already.</summary>
    const float BelowTop = 250;

    public static PanelWaveEvent Banner(Kit kit)
    {
        var panel = kit.Screen<PanelWaveEvent>("PanelWaveEvent");
        panel.Depth = PanelDepths.Hud;
        panel.Root = kit.Box(panel, "banner", Place.Middle(0, -262).Sized(380, 130));
        panel.RootAlpha = panel.Root.Add<AlphaGroup>();
        // The offsets nearly cancel: -262 for the root and 250 here leave the contents 12 from the
        // middle of the screen.
        var place = kit.Box(panel.Root, "place", Place.Middle(0, BelowTop).Sized(380, 146));
        var card = kit.Card(place, Place.Fill(0, 14, 0, 34));
        panel.WaveText = kit.Tape(place, "", Place.Top(-6), "coral");
        panel.TargetText = kit.Text(card, "", Lettering.Body, Place.Fill(10, 36, 10, 8), TextAlignment.MiddleCentre);
        panel.TargetText.Markup = true;

        panel.GaugeRoot = kit.Box(place, "ribbon", Place.Bottom(0).Sized(RibbonWidth, 26));
        // A second group inside the root's, so that the gauge can fade while the rest of the
        // banner stays.
        panel.GaugeAlpha = panel.GaugeRoot.Add<AlphaGroup>();
        kit.Picture(panel.GaugeRoot, "ui/gauge", Place.Fill());
        // Added before the coral bar of the same size, so it lies beneath it.
        panel.Glow = Bar(kit, panel.GaugeRoot, "ui/gauge_yuzu");
        panel.Gauge = Bar(kit, panel.GaugeRoot, "ui/gauge_coral").RectTransform;
        panel.BossMark = kit.Icon(panel.GaugeRoot, "skull", Place.Left(0).Centred(), 34);
        return panel;
    }

    public static PanelWaveBattleUI Question(Kit kit)
    {
        var panel = kit.Screen<PanelWaveBattleUI>("PanelWaveBattleUI");
        panel.Depth = PanelDepths.Drawers;
        panel.Backdrop = kit.Blurred(panel);
        panel.Root = kit.Box(panel, "window", Place.Fill());
        var dialog = kit.Dialog(panel.Root, "ウェーブバトル", "", 338);
        panel.WaveBattleText = dialog.Message;
        // Four letters, two wide spaces, four letters: the gap falls on the centre, where the
        // label for the number is laid over it. Other wording must keep both halves equally long.
        kit.Text(dialog.Window, "ぜんぶで　　ウェーブ", Lettering.Body, Place.Top(64), TextAlignment.MiddleCentre);
        panel.WaveNum = kit.Text(dialog.Window, "", Lettering.Heading, Place.Top(64), TextAlignment.MiddleCentre);
        kit.Button(dialog.Window, "やめておく", Place.At(28, 240).Sized(212, 70), panel.OnClickNo);
        kit.Button(dialog.Window, "うけて立つ", Place.At(256, 240).Sized(212, 70), panel.OnClickYes, ButtonKind.Main);
        return panel;
    }

    /// <summary>Grows to the right.</summary>
    static Image Bar(Kit kit, Component ribbon, string picture)
    {
        var bar = kit.Picture(ribbon, picture, Place.Left(0).Sized(RibbonWidth, 26));
        // With the pivot on the left edge, that end stays put while the width or scale changes.
        bar.RectTransform.Pivot = new Vector2(0, 0.5f);
        return bar;
    }
}
