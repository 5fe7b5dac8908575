/*
 * Gives a panel the depth of drawers and a titled card, 536 wide, at the bottom edge, which the
 * caller then fills.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What the player opens over the field.</summary>
public static class FieldDrawers
{
    internal static RectTransform Drawer(this Kit kit, PanelBase panel, string title, float height)
    {
        panel.Depth = PanelDepths.Drawers;
        var card = kit.Card(panel, Place.Bottom(0).Sized(536, height));
        kit.Tape(card, title, Place.Around(140, 4));
        return card;
    }
}
