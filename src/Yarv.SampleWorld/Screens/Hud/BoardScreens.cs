/*
 * Builds two windows to read: a bulletin board whose title and lines are filled in later, and a
 * door notice with fixed text. Both place a card above the middle with a closing button at its
 * foot. Line makes the board's rows, each an icon with a text.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What is read on boards and doors.</summary>
static class BoardScreens
{
    /// <summary>
    /// Lines start at 92, 158 and 224, and the last ends at 284. The button begins at 400 - 24 - 70
    /// = 306, so a fourth line would run into it.
    /// </summary>
    const int Lines = 3;

    /// <summary>By <see cref="PanelBulletinBoard.IconType"/>.</summary>
    static readonly string?[] Icons =
        [null, "sword", "glove", "large_sword", "spear", "bow", "rod", "fire", "water", "wood", "light", "dark"];

    public static PanelBulletinBoard Bulletin(Kit kit)
    {
        var panel = kit.Screen<PanelBulletinBoard>("PanelBulletinBoard");
        panel.Depth = PanelDepths.Window;
        panel.Bg = kit.Make<Image>(panel, "shade", Place.Fill());
        panel.PanelTransform = kit.Card(panel, Place.Middle(0, -40).Sized(500, 400));
        panel.TitleText = kit.Text(panel.PanelTransform, "", Lettering.Heading, Place.Strip(26, 40));
        panel.Bullets = [.. Enumerable.Range(0, Lines).Select(line => Line(kit, panel.PanelTransform, 92 + line * 66))];
        // The null stays in its place, since leaving it out would shift all later icons against
        // the enum. "sword" becomes icon/sword_small.
        panel.IconSprites = [.. Icons.Select(icon => icon is null ? null : kit.Sprites[$"icon/{icon}_small"])];
        // The cast throws if the button's transform is not a RectTransform.
        panel.CloseButtonTransform = (RectTransform)kit.Button(panel.PanelTransform, "とじる", Place.Bottom(24).Sized(220, 70), panel.OnTouchClose).Transform;
        return panel;
    }

    public static PanelEntranceDoor EntranceDoor(Kit kit)
    {
        var panel = kit.Screen<PanelEntranceDoor>("PanelEntranceDoor");
        panel.Depth = PanelDepths.Window;
        kit.Shade(panel, 0.35f);
        var card = kit.Card(panel, Place.Middle(0, -40).Sized(460, 330));
        kit.Text(card, "昇降口", Lettering.Heading, Place.Strip(26, 40));
        kit.Paragraph(
            card, "放課後は 上ばきに\nはきかえなくても だいじょうぶ。\n名札だけ わすれずに。", Lettering.Body, Place.Fill(40, 92, 40, 110));
        kit.Button(card, "とじる", Place.Bottom(24).Sized(220, 70), panel.OnClickClose);
        return panel;
    }

    static BulletinLine Line(Kit kit, Component parent, float top)
    {
        var line = kit.Make<BulletinLine>(parent, "line", Place.Strip(top, 60, 30, 30));
        line.Icon = kit.Picture(line, "icon/sword_small", Place.Left(0));
        // Made without kit.Text, so font, size, colour and weight are set by hand.
        line.Desc = kit.Make<YarvText>(line, "text", Place.Fill(52));
        (line.Desc.Font, line.Desc.FontSize, line.Desc.Color, line.Desc.Weight) =
            (kit.Font, Lettering.Body.Size, Palette.Ink.ToColor(), Lettering.Body.Weight);
        line.Desc.TextAnchor = TextAlignment.MiddleLeft;
        return line;
    }
}
