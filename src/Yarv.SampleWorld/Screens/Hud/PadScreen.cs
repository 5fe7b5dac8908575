/*
 * Builds the touch pad with its ring of icons, and the skill button of a dial. Panel makes one
 * finger box and hangs on it a skill arm, an auto-change arm and the member arms. These come from
 * Arm, which sets up the parts that turn and carry an icon; Skill, AutoChange and Member then
 * furnish the icon. AddShine must follow Arm, because it hangs its light on the icon's transform.
 * SkillButton stands apart from the ring and uses none of this.
 */
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The pad under the finger, and the ring around it that a long touch opens. All arms of the ring point up here; the game turns them.</summary>
public static class PadScreen
{
    /// <summary>From the finger to the icons.</summary>
    const float Radius = 158;

    /// <summary>
    /// Sets both the length of the icon array and the number of arms built, so no entry stays null.
    /// </summary>
    const int Members = 3;

    public static PanelDabpad Panel(Kit kit)
    {
        var panel = kit.Screen<PanelDabpad>("PanelDabpad");
        panel.Depth = PanelDepths.Pad;
        panel.Dabpad = kit.Pad(panel);
        var ring = panel.SkillButtons = kit.Make<LongTapButtons>(panel, "ring", Place.Fill());
        // The common parent of the arms: moving this box moves the whole ring, while the ring
        // component itself fills the screen.
        ring.ActionDabpadRoot = kit.Box(ring, "finger", Place.Middle());
        ring.ActionDabpadIcon = Skill(kit, ring.ActionDabpadRoot);
        ring.AutoChangeIcon = AutoChange(kit, ring.ActionDabpadRoot);
        ring.CharaChangeDabpadIcons = new CharaChangeDabpadIcon[Members];
        for (var i = 0; i < Members; i++)
            ring.CharaChangeDabpadIcons[i] = Member(kit, ring.ActionDabpadRoot);
        return panel;
    }

    /// <summary>
    /// The picture and the mask start blank, to be given their sprites later. Two sprites are
    /// handed over for the one mask, one for each reason a skill can be barred.
    /// </summary>
    static ActionDabpadIcon Skill(Kit kit, Component ring)
    {
        var icon = Arm<ActionDabpadIcon>(kit, ring, "skill");
        kit.Picture(icon.IconTransform, "pad/disc_charged", Place.Middle(), 1.2f);
        icon.Icon = kit.Blank(icon.IconTransform, "picture", Place.Middle(), 62);
        AddShine(kit, icon);
        icon.UnusableMask = kit.Blank(icon.IconTransform, "barred", Place.Middle(), 84);
        icon.UnusableSpriteNotEnoughSp = kit.Sprites["pad/no_points"];
        icon.UnusableSpriteForbiddenSkill = kit.Sprites["pad/no_skill"];
        icon.SpText = kit.Text(icon.IconTransform, "", Lettering.Count, Place.Bottom(-8));
        return icon;
    }

    /// <summary>
    /// Both sprites are looked up here, so the icon can switch between on and off without the kit.
    /// </summary>
    static AutoCharaChangeDabpadIcon AutoChange(Kit kit, Component ring)
    {
        var icon = Arm<AutoCharaChangeDabpadIcon>(kit, ring, "by itself");
        kit.Picture(icon.IconTransform, "pad/disc", Place.Middle());
        icon.IconImage = kit.Sign(icon.IconTransform, "reload", Place.Middle(), 40, Palette.White);
        (icon.OnSprite, icon.OffSprite) = (kit.Sprites["glyph/reload"], kit.Sprites["glyph/close"]);
        AddShine(kit, icon);
        return icon;
    }

    /// <summary>
    /// What belongs to the character (face, bars, gifts) hangs on the button; background, shine,
    /// arrow and the played mark hang on the icon around it.
    /// </summary>
    static CharaChangeDabpadIcon Member(Kit kit, Component ring)
    {
        var icon = Arm<CharaChangeDabpadIcon>(kit, ring, "member");
        icon.Background = kit.Picture(icon.IconTransform, "ui/medal_ground", Place.Middle(), 2.1f);
        var button = icon.Icon = kit.Make<CharacterChangeButton>(icon.IconTransform, "character", Place.Middle(), 76, 76);
        kit.AddFace(button, Place.Middle());
        // The two bars are 10 high but only 9 apart, so their edges overlap by one and leave no
        // gap.
        button.HpGauge = kit.Bar(button, "leaf", Place.Bottom(0).Sized(60, 10));
        button.SpGauge = kit.Bar(button, "sky", Place.Bottom(-9).Sized(60, 10));
        button.BonusRoot = kit.Box(button, "gifts", Place.Top(-20));
        AddShine(kit, icon);
        icon.Arrow = kit.Icon(icon.IconTransform, "party", Place.Middle(-34, -32), 28).Object;
        AddPlayed(kit, icon);
        return icon;
    }

    /// <summary>Pale, and ticked on the side away from the finger.</summary>
    static void AddPlayed(Kit kit, CharaChangeDabpadIcon icon)
    {
        // Face and ticks hang in this one box, so switching its object shows or hides them
        // together.
        var played = kit.Box(icon.IconTransform, "played", Place.Middle());
        icon.Used = played.Object;
        // The group makes only the face pale. The ticks are children of the box outside it and
        // keep their full colour.
        var medal = kit.Make<AlphaGroup>(played, "face", Place.Middle());
        medal.Alpha = 0.55f;
        icon.UsedFace = kit.Face(medal, out _);
        (icon.UsedR, icon.UsedL) = (Tick(-36), Tick(36));

        // Takes the offset from the middle. UsedR gets the tick at -36 and UsedL the one at 36, so
        // the letter does not tell the side of the medal on which the tick stands.
        SceneObject Tick(float x)
        {
            var paper = kit.Picture(played, "ui/round_paper", Place.Middle(x, 32), 0.62f);
            kit.Sign(paper, "check", Place.Middle(0, -2), 26, Palette.Leaf);
            return paper.Object;
        }
    }

    /// <summary>A button of a dial, 84 wide.</summary>
    public static RevolverButton SkillButton(Kit kit, Component parent)
    {
        const float size = 84;
        // Made without an answer, because the component that answers is added to this very button
        // and can be bound only afterwards.
        var button = kit.Button(parent, "skill", Place.Middle().Sized(size, size), "pad/disc_charged", null);
        var skill = button.Add<RevolverButton>();
        button.OnClick.Bind(skill.OnClick);
        skill.Icon = kit.Blank(button.TargetTransform!, "picture", Place.Middle(), 62);
        skill.UnusableMask = Cover("barred");
        skill.CoolTimeMask = Cover("rest");
        // Filled radially, so the cover can shrink like a clock hand's sweep; the "barred" cover
        // keeps its plain fill.
        skill.CoolTimeMask.Fill = FillKind.Radial;
        skill.UnusableText = kit.Text(button.TargetTransform!, "", HudParts.Free, Place.Middle());
        return skill;

        // Makes a dark, faded disc over the button. It is named afterwards, since both covers come
        // from the same picture.
        Image Cover(string name)
        {
            var cover = kit.Picture(button.TargetTransform!, "ui/medal_ground", Place.Middle(), 2.4f);
            (cover.Name, cover.Colour) = (name, Palette.Ink.ToColor().Faded(0.6f));
            return cover;
        }
    }

    /// <summary>
    /// Nests three levels: the icon at the finger, an arm box turning about that point, and the
    /// icon's box 158 above it. Turning the arm by 90 degrees therefore carries the icon to 158
    /// beside the finger, on the same circle. The icon tilts along with the arm unless its own box
    /// is turned back.
    /// </summary>
    static T Arm<T>(Kit kit, Component ring, string name) where T : DabpadIcon, new()
    {
        var icon = kit.Make<T>(ring, name, Place.Middle());
        icon.RotateRoot = kit.Box(icon, "arm", Place.Middle());
        icon.IconTransform = kit.Box(icon.RotateRoot, "icon", Place.Middle(0, -Radius));
        icon.HoveringScale = new Vector3(1.35f, 1.35f, 1);
        return icon;
    }

    /// <summary>A stripe of light that runs up behind a round window.</summary>
    static void AddShine(Kit kit, DabpadIcon icon)
    {
        // The medal serves only as a stencil: the mask clips the stripe to its round shape, and
        // ShowsGraphic is off so that the medal itself is not drawn.
        var window = kit.Picture(icon.IconTransform, "ui/medal_ground", Place.Middle(), 2);
        window.Add<Mask>().ShowsGraphic = false;
        // Starts just under the window: 16 high and 16 below the edge, it is clipped away until
        // something moves it up.
        icon.EffectImage = kit.Make<Image>(window, "shine", Place.Bottom(-16).Sized(100, 16));
        (icon.EffectImage.HitTest, icon.EffectImage.Colour) = (false, Color.White.Faded(0.45f));
    }
}
