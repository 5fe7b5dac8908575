/*
 * Builds the touch pad as a tree of parts and wires them into its components. Pad hangs two
 * branches below the PowerController, an arm with the line and a group of marks, and Line fills
 * the arm.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The pad under the finger.</summary>
public static class Pads
{
    /// <summary>Signs by <see cref="Dabpad.IconType"/>.</summary>
    static readonly string[] Signs = ["walk", "run", "jump", "attack", "climb", "vault", "roll", "crouch"];

    /// <summary>Its parent fills the canvas.</summary>
    public static Dabpad Pad(this Kit kit, Component parent)
    {
        var pad = kit.Make<Dabpad>(parent, "pad", Place.Middle());
        pad.IconSprites = [.. Signs.Select(Sprite? (sign) => kit.Sprites[$"glyph/{sign}"])];
        var power = pad.PowerController = kit.Make<PowerController>(pad, "power", Place.Middle());
        power.RotateObj = kit.Box(power, "arm", Place.Middle());
        // Both components share this one line. It hangs below the arm and the marks don't, so
        // turning the arm leaves icon and text upright.
        power.LineDabpad = pad.LineDabpad = kit.Line(power.RotateObj);

        power.Marks = kit.Box(power, "marks", Place.Middle()).Add<AlphaGroup>();
        power.IconTransform = kit.Box(power.Marks, "icon", Place.Middle());
        kit.Picture(power.IconTransform, "pad/disc", Place.Middle());
        power.IconImage = kit.Sign(power.IconTransform, Signs[0], Place.Middle(), 42, Palette.White);
        // Middle counts downwards, so -62 puts the text above the icon.
        power.Text = kit.Text(power.Marks, "", Lettering.Button.On(Palette.Teal), Place.Middle(0, -62));
        power.TapAnimeObj = kit.Picture(power, "pad/touch", Place.Middle());
        return pad;
    }

    static LineDabpad Line(this Kit kit, Component arm)
    {
        var line = kit.Make<LineDabpad>(arm, "line", Place.Middle(), 80, 80);
        line.Strip = kit.Picture(line, "pad/strip", Place.Fill());
        var marks = kit.Box(line, "marks", Place.Fill());
        line.Marks = marks.Add<AlphaGroup>();
        // Offsets run -18, 0, 18, with 0.4, 0.6, 0.8 given to Faded.
        for (var i = 0; i < 3; i++)
            kit.Picture(marks, "pad/arrow", Place.Middle((i - 1) * 18)).Colour = Palette.Teal.ToColor().Faded(0.4f + 0.2f * i);
        // Keeps 40 from the right edge: the middle at width 80, farther out once the line is
        // longer.
        kit.Picture(marks, "pad/finger", Place.Right(40).Centred());
        return line;
    }
}
