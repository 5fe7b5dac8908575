/*
 * Builds the panels that lie over a whole screen, and one for a loose line of text. The panel
 * builders ask the kit for a screen of their type, set its depth where it matters, fill it and
 * return it; nothing is kept here between calls. Sheet and Trail make the pieces that several
 * panels share, while Dots makes a material that stands apart from them.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What lies over everything else: sheets that hide the screen, and the finger's trail.</summary>
public static class CoverScreens
{
    /// <summary>
    /// Cuts an area of 576 by 1024 into cells of 32 and fills each from its middle outwards, as far
    /// as alpha times 0.8. At alpha 0.5 the radius is 0.4 of a cell, or 12.8. A cell's corner lies
    /// 0.71 from its middle, so the factor 0.8 lets alpha 1 close the last gaps. The factor 20
    /// softens the edge over a twentieth of a cell.
    /// </summary>
    const string DotFragment = """
        in vec2 texel;
        in vec4 tint;
        out vec4 result;
        void main()
        {
            vec2 place = texel * vec2(576, 1024) / 32.0;
            float inside = tint.a * 0.8 - length(fract(place) - 0.5);
            result = vec4(tint.rgb, clamp(inside * 20.0, 0.0, 1.0));
        }
        """;

    public static PanelTransition Transition(Kit kit)
    {
        var panel = kit.Screen<PanelTransition>("PanelTransition");
        panel.Depth = PanelDepths.Transition;
        panel.MyRawImage = Sheet(kit, panel);
        return panel;
    }

    public static PanelFade Fade(Kit kit)
    {
        var panel = kit.Screen<PanelFade>("PanelFade");
        panel.Depth = PanelDepths.Fade;
        panel.MyRawImage = Sheet(kit, panel);
        panel.TapTrail = Trail(kit, panel);
        return panel;
    }

    public static PanelTapReaction TapReaction(Kit kit)
    {
        var panel = kit.Screen<PanelTapReaction>("PanelTapReaction");
        panel.Depth = PanelDepths.TapReaction;
        Trail(kit, panel);
        return panel;
    }

    /// <summary>A line of text that its user places.</summary>
    public static PanelTextMessage TextMessage(Kit kit)
    {
        var panel = kit.Screen<PanelTextMessage>("PanelTextMessage");
        var style = Lettering.Heading with { Colour = Palette.White, Outline = Palette.Ink, OutlineWidth = 4 };
        var label = panel.Add<Label>();
        (label.Font, label.Size, label.Weight, label.Colour) = (kit.Font, style.Size, style.Weight, style.Colour.ToColor());
        (label.Alignment, label.HitTest) = (TextAlignment.MiddleCentre, false);
        var outline = panel.Add<Outline>();
        (outline.Width, outline.Colour) = (style.OutlineWidth, Palette.Ink.ToColor());
        return panel;
    }

    /// <summary>Covers what lies behind a sheet by dots, as on cheap paper. The more alpha, the larger they are.</summary>
    public static Material Dots() =>
        new(new Shader("Dots", new ShaderPass(DotFragment) { DepthTest = false })) { Name = "dots" };

    static RawImage Sheet(Kit kit, Component panel)
    {
        var sheet = kit.Make<RawImage>(panel, "sheet", Place.Fill());
        // Starts clear, so a new panel hides nothing until its alpha is raised.
        sheet.Colour = Color.Black with { A = 0 };
        return sheet;
    }

    /// <summary>Scraps of paper that fall from the finger.</summary>
    static TapTrail Trail(Kit kit, Component panel)
    {
        var trail = kit.Make<TapTrail>(panel, "trail", Place.Fill());
        // World space leaves the scraps where they were shed while the finger moves on. At 30 a
        // second and at most 0.8 seconds of life, no more than about 24 exist at once.
        var scraps = trail.Particles = kit.Make<ParticleSystem>(trail, "scraps", Place.Middle());
        (scraps.Sprite, scraps.WorldSpace, scraps.RateOverTime) = (kit.Sprites["icon/star"], true, 30);
        (scraps.Lifetime, scraps.LaunchSpeed, scraps.Size) = (new(0.4f, 0.8f), new(60, 200), new(24, 50));
        (scraps.Rotation, scraps.Spin, scraps.Gravity) = (new(0, 360), new(-180, 180), 200);
        return trail;
    }
}
