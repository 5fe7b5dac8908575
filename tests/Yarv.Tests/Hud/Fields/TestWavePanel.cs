/*
 * Builds a PanelWaveEvent template by hand, with the parts wired to its fields. Order matters:
 * Part hangs a new object below an existing parent, so the root comes before the gauge and the
 * gauge before its bar, glow and mark.
 */
namespace Yarv.Tests;

/// <summary>The banner of waves with nothing but what it needs.</summary>
static class TestWavePanel
{
    public static PanelWaveEvent Template()
    {
        var panel = SceneObject.Template("PanelWaveEvent").Add<PanelWaveEvent>();
        panel.Root = Part<AlphaGroup>(panel, "root").Object.MakeRect();
        // The AlphaGroup sits on the same object as the rect, so it is fetched from there, not
        // added again.
        panel.RootAlpha = panel.Root.Get<AlphaGroup>()!;
        (panel.WaveText, panel.TargetText) = (Part<Label>(panel.Root, "wave"), Part<Label>(panel.Root, "target"));
        panel.GaugeRoot = Part<AlphaGroup>(panel.Root, "gauge").Object.MakeRect();
        panel.GaugeAlpha = panel.GaugeRoot.Get<AlphaGroup>()!;
        panel.Gauge = Part<Image>(panel.GaugeRoot, "bar").RectTransform;
        panel.Gauge.SizeDelta = new(300, 20);
        (panel.Glow, panel.BossMark) = (Part<Image>(panel.GaugeRoot, "glow"), Part<Image>(panel.GaugeRoot, "boss"));
        return panel;
    }

    static T Part<T>(Component parent, string name) where T : Component, new() => new SceneObject(name, parent.Transform).Add<T>();
}
