/*
 * Builds the panel that shows a training dummy's remaining time, damage per second and total; the
 * value labels start empty and are handed to the panel.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What a training dummy has counted.</summary>
static class TrainingSign
{
    public static PanelDPS Panel(Kit kit)
    {
        var panel = kit.Part<PanelDPS>("PanelDPS", Place.Middle(), 0, 0);
        panel.Depth = PanelDepths.OverCharacters;
        var card = kit.Card(panel, Place.Middle().Sized(196, 112));
        var style = HudParts.Name with { Colour = Palette.Ink, OutlineWidth = 0 };
        panel.Time = Row("のこり", 10);
        panel.Dps = Row("毎秒", 40);
        panel.Totaldamage = Row("合計", 70);
        return panel;

        // The value's box runs from 74 to 182 on a card 196 wide, so both margins are 14.
        Label Row(string name, float top)
        {
            kit.Text(card, name, style, Place.At(14, top, 80, 28), TextAlignment.MiddleLeft);
            return kit.Text(card, "", style, Place.At(74, top, 108, 28), TextAlignment.MiddleRight);
        }
    }
}
