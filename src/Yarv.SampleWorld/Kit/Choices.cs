/*
 * Builds buttons that carry two complete looks, one for on and one for off, under a shared face.
 * The private Choice makes the button with both looks empty and binds the click; the public
 * methods then fill each look with paper, text or icon. A choice starts off, and a click only
 * hands the choice to the caller's handler, so switching the looks is left to code outside these
 * methods.
 */
using System;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Buttons that are on or off.</summary>
public static class Choices
{
    static readonly Lettering Off = new(22, 0.067f, Palette.Ink.Shade);

    /// <summary>A strip of paper with a text, light yellow while it is chosen.</summary>
    public static ItemSortToggleButton Choice(
        this Kit kit, Component parent, string text, Place place, Action<ItemSortToggleButton> onClick, int value = 0, string? sign = null)
    {
        // Resolves to the private overload, because C# prefers the one that needs no default
        // filled in. If that one got an optional parameter too, or lost one of these, the call
        // could become ambiguous or call this method again without end.
        var choice = kit.Choice(parent, text, place, onClick, value);
        // Both looks show the same words, so a later change of text has to reach both labels. The
        // one for on comes first.
        choice.Texts = [Text(choice.OnLook, "ui/choice_on", Off with { Colour = Palette.Ink }), Text(choice.OffLook, "ui/choice", Off)];
        return choice;

        Label Text(SceneObject look, string paper, Lettering style)
        {
            kit.Picture(look.Transform, paper, Place.Fill());
            if (sign is null)
                return kit.Text(look.Transform, text, style, Place.Fill(10, 0, 10, 5));
            var row = kit.Box(look.Transform, "row", Place.Fill(10, 0, 10, 5)).Add<RowLayout>();
            (row.Spacing, row.SetsWidth, row.Alignment) = (6, true, TextAlignment.MiddleCentre);
            var glyph = kit.Box(row, "sign", Place.Middle(), 26, 26);
            // The row sets the widths of what is in it, so the box states the 26 that it needs
            // beside the text.
            glyph.Add<LayoutElement>().PreferredWidth = 26;
            kit.Sign(glyph, sign, Place.Middle(), 24, style.Colour);
            return kit.Text(row, text, style, Place.Middle());
        }
    }

    /// <summary>A tile with an icon over its name, pale while it is off.</summary>
    /// <param name="ground">An element or "plain".</param>
    /// <param name="icon">Empty for a ring.</param>
    public static ItemSortToggleButton ChoiceTile(
        this Kit kit, Component parent, string icon, string name, Place place, Action<ItemSortToggleButton> onClick, int value, string ground = "plain")
    {
        // The size is fixed at 70 by 74; the positions in Fill, such as 35 for the middle, count
        // on it.
        var choice = kit.Choice(parent, name, place.Sized(70, 74), onClick, value);
        Fill(choice.OnLook, $"ui/tile_{ground}", Palette.Ink, null);
        Fill(choice.OffLook, "ui/tile_off", Palette.Off.Light, Palette.OffLine.ToColor());
        return choice;

        // Fills one look. A null for pale leaves the icon in its own colours; the ring has no
        // picture to tint and takes the colour of the letters instead.
        void Fill(SceneObject look, string tile, SkiaSharp.SKColor letters, Color? pale)
        {
            kit.Picture(look.Transform, tile, Place.Fill());
            if (icon == "")
                kit.Text(look.Transform, "○", Lettering.Heading with { Colour = letters }, Place.Around(35, 26));
            else if (kit.Icon(look.Transform, icon, Place.Around(35, 26), 38) is var picture && pale is { } tint)
                picture.Colour = tint;
            kit.Text(look.Transform, name, Lettering.Note with { Colour = letters }, Place.Strip(45, 22, 2, 2));
        }
    }

    /// <summary>A round sign of a type of weapon.</summary>
    public static ItemSortToggleButton WeaponChoice(
        this Kit kit, Component parent, string weapon, Place place, Action<ItemSortToggleButton> onClick, int value)
    {
        var choice = kit.Choice(parent, weapon, place.Sized(70, 70), onClick, value);
        kit.Picture(choice.OnLook.Transform, $"ui/disc_{weapon}", Place.Middle());
        kit.Picture(choice.OffLook.Transform, $"ui/disc_{weapon}_off", Place.Middle());
        return choice;
    }

    /// <summary>
    /// The common base of all choices. The looks are siblings that fill the face, and only their
    /// Active flags decide which one is seen.
    /// </summary>
    static ItemSortToggleButton Choice(
        this Kit kit, Component parent, string name, Place place, Action<ItemSortToggleButton> onClick, int value)
    {
        var button = kit.Make<YarvButton>(parent, name, place);
        button.ResouceSoundName = Buttons.Click;
        button.TargetTransform = kit.Box(button, "face", Place.Fill());
        var choice = button.Add<ItemSortToggleButton>();
        choice.Value = value;
        choice.OffLook = kit.Box(button.TargetTransform, "off", Place.Fill()).Object;
        choice.OnLook = kit.Box(button.TargetTransform, "on", Place.Fill()).Object;
        choice.OnLook.Active = false;
        // The choice is bound along with the handler, so one handler can serve a whole group and
        // tell its members apart by Value.
        button.OnClick.Bind(onClick, choice);
        return choice;
    }
}
