/*
 * Builds the template of the button that floats over the schoolyard's quest door: a
 * centre-anchored panel of 200 by 161 with one main button, given no tap handler here.
 */
namespace Yarv.SampleWorld;

/// <summary>What floats over the places of the schoolyard.</summary>
public static class AreaButtons
{
    public static PanelAreaButton QuestDoorButton(Kit kit)
    {
        var panel = kit.Screen<PanelAreaButton>("QuestDoorButton");
        panel.Depth = 20;
        var rect = (Engine.RectTransform)panel.Transform;
        (rect.AnchorMin, rect.AnchorMax, rect.SizeDelta, rect.Pivot) = (new(0.5f), new(0.5f), new(200, 161), new(0.5f, 0.1f));
        panel.Button = kit.Button(panel, "はいる", Place.Bottom(24).Sized(168, 70), null, ButtonKind.Main);
        return panel;
    }
}
