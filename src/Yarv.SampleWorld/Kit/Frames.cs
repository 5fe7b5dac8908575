using System;
using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What surrounds the content of a screen: ground, header, bottom menu, dialog window, cards and tape.</summary>
public static class Frames
{
    const float MenuHeight = 116;

    /// <summary>Of the ruled paper in dialogs.</summary>
    const float FirstRule = 56, RuleStep = 42;

    /// <summary>Squared paper behind everything.</summary>
    public static Image Ground(this Kit kit, Component parent, string picture = "ui/ground")
    {
        var ground = kit.Picture(parent, picture, Place.Fill());
        ground.HitTest = true;
        return ground;
    }

    /// <summary>Darkens what lies behind a window, and keeps pointers from it.</summary>
    public static Image Shade(this Kit kit, Component parent, float alpha = 0.5f)
    {
        var shade = kit.Make<Image>(parent, "shade", Place.Fill());
        shade.Colour = Palette.Ink.ToColor().Faded(alpha);
        return shade;
    }

    /// <summary>The strip at the top with the screen's name, and its icon as a sticker.</summary>
    public static Label Header(this Kit kit, Component parent, string title, string? icon = null)
    {
        var header = kit.Picture(parent, "ui/header", Place.Top(0));
        header.HitTest = true;
        if (icon is not null)
            kit.Picture(header, $"icon/{icon}_sticker", Place.Around(46, 37), 0.75f).Transform.LocalAngles = new(0, 0, 4);
        var style = Lettering.ScreenTitle with { Outline = Palette.Teal.Shade };
        return kit.Text(header, title, style, Place.At(icon is null ? 20 : 84, 14, 280, 44), TextAlignment.MiddleLeft);
    }

    /// <summary>A card of thick paper.</summary>
    public static RectTransform Card(this Kit kit, Component parent, Place place, string picture = "ui/card") => kit.Sheet(parent, picture, place);

    /// <summary>A small heading of whole letters, with a rule behind it.</summary>
    public static RectTransform Caption(this Kit kit, Component parent, string text, Place place)
    {
        var style = Lettering.Second with { Weight = 0.045f };
        var row = kit.Box(parent, "caption", place);
        kit.Text(row, text, style, Place.Fill(), TextAlignment.MiddleLeft);
        kit.Picture(row, "ui/rule", Place.Strip(style.Size / 2 + 1, 2, text.Length * style.Size + 14));
        return row;
    }

    /// <summary>A strip of tape with a title.</summary>
    /// <param name="tape">A roll and, after a line, a length: "coral_short".</param>
    public static Label Tape(this Kit kit, Component parent, string text, Place place, string tape = "teal")
    {
        var (roll, turn) = (tape.Split('_')[0], tape.EndsWith("_short") ? 5 : tape.EndsWith("_long") ? 1.5f : tape.EndsWith("_wide") ? 1 : 2);
        var tone = roll switch { "yuzu" => Palette.Yuzu, "coral" => Palette.Coral, "violet" => Palette.Violet, _ => Palette.Teal };
        var strip = kit.Picture(parent, $"ui/tape_{tape}", place);
        var style = (Lettering.Button with { Size = tape.EndsWith("_short") ? 24 : 28 }).On(tone);
        var label = kit.Text(strip, text, style with { OutlineWidth = 3 }, Place.Fill(20, 4, 20, 4));
        label.Transform.LocalAngles = new(0, 0, turn);
        return label;
    }

    /// <summary>What somebody says, with the balloon's tip at a distance from its left.</summary>
    public static Label Balloon(this Kit kit, Component parent, string text, Place place, float tip)
    {
        var balloon = kit.Sheet(parent, "ui/balloon", place);
        kit.Picture(balloon, "ui/balloon_tip", Place.BottomLeft(tip - 16, -40));
        return kit.Text(balloon, text, Lettering.Body, Place.Fill(12, 6, 12, 6));
    }

    /// <summary>The snail that sits on the upper edge of windows. Make it before the window's paper, which hides its foot.</summary>
    public static void Guest(this Kit kit, Component window, Place place)
    {
        var snail = kit.Figure(window, "night/snail", place);
        snail.Add<WindowGuest>().Picture = snail;
    }

    /// <summary>The window of a dialog: ruled paper with its title on tape. Buttons go into the window's lower 98.</summary>
    /// <param name="height">
    /// Texts stand between the rules with 212 and any number of 84 more if their lines are odd in number, and with 170 and so many more if even.
    /// </param>
    /// <param name="guest">A picture that sits on the window's upper edge.</param>
    public static DialogParts Dialog(this Kit kit, Component parent, string title, string message, float height = 296, string? guest = null)
    {
        if (guest is not null)
            kit.Figure(parent, guest, Place.Middle(148, -height / 2 - 1));
        var window = kit.Sheet(parent, "ui/dialog", Place.Middle().Sized(496, height));
        for (var y = FirstRule; y < height - 120; y += RuleStep)
            kit.Picture(window, "ui/rule", Place.Strip(y, 2, 28, 28));
        return new DialogParts(
            window,
            kit.Tape(window, title, Place.Around(150, 4)),
            kit.Paragraph(window, message, Lettering.Dialog, Place.Fill(30, 57, 30, 115), TextAlignment.MiddleCentre));
    }

    /// <summary>Up to two lines between the first rules of a dialog's window, over what there is to fill in.</summary>
    public static Label Explain(this Kit kit, Component window, string text, Lettering style)
    {
        var lines = kit.Paragraph(window, text, style, Place.Strip(FirstRule, 2 * RuleStep, 24, 24), TextAlignment.MiddleCentre);
        lines.LineSpacing = RuleStep / style.Size;
        return lines;
    }

    /// <summary>The strip at the bottom with the way to other screens. The current place is a card that stands out; locked ones are grey.</summary>
    public static List<YarvButton> BottomMenu(
        this Kit kit, Component parent, IReadOnlyList<(string Icon, string Name)> places, int current, params int[] locked)
    {
        const float side = 8;
        var menu = kit.Sheet(parent, "ui/menu", Place.Foot(MenuHeight + 12));
        var width = (576 - side * 2) / places.Count;
        return [.. places.Select((place, i) =>
        {
            var button = kit.Make<YarvButton>(menu, place.Icon, Place.At(side + width * i, 12), width, MenuHeight);
            button.ResouceSoundName = Buttons.Click;
            button.TargetTransform = kit.Box(button, "face", Place.Fill());
            var (isCurrent, isLocked) = (i == current, locked.Contains(i));
            if (isCurrent)
                button.ButtonBg = kit.Picture(button.TargetTransform, "ui/menu_card", Place.Top(-16).Sized(width + 2, MenuHeight + 10));
            button.ButtonIcon = kit.Picture(
                button.TargetTransform, isLocked ? $"icon/{place.Icon}_off" : $"icon/{place.Icon}", Place.Around(width / 2, isCurrent ? 30 : 46), isCurrent ? 1 : 0.84f);
            var colour = isCurrent ? Palette.Ink.Base : isLocked ? Palette.Rgb(0x9088B4) : Palette.White;
            var style = Lettering.Note with { Colour = colour, Size = isCurrent ? 20 : 18 };
            button.ButtonText = kit.Text(button.TargetTransform, place.Name, style, Place.Around(width / 2, isCurrent ? 82 : 92));
            if (isLocked)
                kit.Icon(button.TargetTransform, "lock", Place.Around(width / 2 + 16, 62), 26);
            return button;
        })];
    }
}
