/*
 * Builds the signs that follow characters: health, guard and rescue gauges, name labels, damage
 * numbers and the player's cursor. Layer and Events make panels that hold gauges as templates.
 * Name and Number make single labels as parts of their own, and Damage the panel with the curve
 * for rising numbers. Most gauges go through Attached, while BossGauge builds its own because it
 * also shows lost health.
 */
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.LabelNames;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What hangs on those who are in the field: names, gauges and numbers.</summary>
public static class CharacterSigns
{
    /// <summary>
    /// The order is the order of the sprites in the icon collection, so a change moves every
    /// element's icon.
    /// </summary>
    static readonly string[] Elements = ["fire", "water", "wood", "light", "dark"];

    public static PanelCharacterInformation Layer(Kit kit)
    {
        var panel = kit.Screen<PanelCharacterInformation>("PanelCharacterInformation");
        panel.Depth = PanelDepths.OverCharacters;
        panel.HpGaugeObject = HpGauge(kit, panel);
        // BossGauge returns the component, so each caller makes the template; the other gauge
        // methods do it themselves.
        panel.BossHpGaugeObject = BossGauge(kit, panel).AsTemplate();
        panel.GuardBreakGaugeObject = SkillGauge(kit, panel);
        panel.RescueGaugeObject = RescueGauge(kit, panel);
        var cursor = kit.Make<MyUserCursor>(panel, "you", Place.Middle());
        // Set 26 above the cursor's origin and turned by half a circle, so the arrow points down
        // at the player.
        kit.Picture(cursor, "map/arrow", Place.Middle(0, -26), 0.6f).Transform.LocalAngles = new Vector3(0, 0, 180);
        panel.MyUserCursorObj = cursor.AsTemplate();
        panel.LabelLevelAndNameManager = new LabelLevelAndNameManager
        {
            WeaponInfo = Weapons(kit, panel),
            ElementTypeIconCollection = new ElementTypeIconCollection
            {
                Name = "ElementIcons",
                Sprites = [.. Elements.Select(element => kit.Sprites[$"icon/{element}_small"])],
            },
        };
        return panel;
    }

    /// <summary>The bars that stories show for a boss.</summary>
    public static PanelEventData Events(Kit kit)
    {
        var panel = kit.Screen<PanelEventData>("PanelEvent");
        panel.Depth = PanelDepths.OverCharacters;
        // A template of its own, apart from the one in Layer.
        panel.BossHpGaugeObject = BossGauge(kit, panel).AsTemplate();
        return panel;
    }

    public static LabelLevelAndName Name(Kit kit)
    {
        const float height = 30;
        // No width of its own: the pill below carries the visible size, 120 to begin with.
        var label = kit.Part<LabelLevelAndName>("LabelLevelAndName", Place.Middle(), 0, height);
        label.Add<AlphaGroup>();
        label.Bg = kit.Picture(label, "ui/pill_dark", Place.Middle().Sized(120, height));
        label.Text = kit.Text(label, "", HudParts.Name with { Size = 20 }, Place.Middle());
        // Centred on a point 8 outside the pill, so it juts out over its left end.
        label.ElementIcon = kit.Blank(label.Bg, "element", Place.Left(-8).Centred(), 28);
        // The row sets rank and enchantment side by side, which is why both are placed in the
        // middle.
        var signs = kit.Box(label.Bg, "signs", Place.Left(6).Sized(56, 28)).Add<RowLayout>();
        label.RankIcon = kit.Blank(signs, "rank", Place.Middle(), 28);
        label.EnchantIcon = kit.LoadedPicture<LoadAsyncImageSlideshow>(signs, Place.Middle().Sized(28, 28));
        return label;
    }

    public static PanelLabelDamage Damage(Kit kit)
    {
        var panel = kit.Screen<PanelLabelDamage>("PanelLabelDamage");
        // One above the gauges and names, so numbers are not hidden by them.
        panel.Depth = PanelDepths.OverCharacters + 1;
        // Quick at first, then slow: 62 hundredths of the way in the first 0.3, the remaining 38
        // in the other 0.7.
        panel.MoveYCurve = Clip.Smooth((0, 0), (0.3f, 0.62f), (1, 1));
        return panel;
    }

    public static LabelDamage Number(Kit kit)
    {
        var number = kit.Part<LabelDamage>("LabelDamage", Place.Middle(), 0, 0);
        number.CanvasGroup = number.Add<AlphaGroup>();
        number.Label = kit.Text(number, "", Lettering.Damage, Place.Middle());
        // A child of the main label, so it follows when that one moves or grows.
        number.SubLabel = kit.Text(number.Label, "", Lettering.Damage with { Size = 34 }, Place.Middle(0, 40));
        return number;
    }

    static SceneObject HpGauge(Kit kit, Component panel)
    {
        var gauge = Attached<AttachedHPGauge>(kit, panel, "hit points", "white", 84, UIAttachTarget.BalloonPosition);
        // Attached has set the background to the trough, so it is not null here; its sprite and
        // colour are then replaced.
        var back = gauge.Gauge.BG!;
        (back.Sprite, back.Colour) = (kit.Sprites["ui/gauge_thin_blank"], Color.Black);     // it lights up at hits and in danger
        gauge.Offset = new Vector3(0, 0.02f, 0);
        // Becomes a template only once it is complete.
        return gauge.AsTemplate();
    }

    static AttachedBossHPGauge BossGauge(Kit kit, Component panel)
    {
        var parts = kit.Gauge(panel, "", "coral", Place.Middle().Sized(540, 34));
        parts.Root.Name = "boss";
        // Only the bar is set, without the background that Attached also gives.
        parts.Root.Add<Gauge>().Bar = parts.Fill;
        var gauge = parts.Root.Add<AttachedBossHPGauge>();
        // The lost part stays in use here, while Attached switches it off.
        gauge.DamagedHPGauge = parts.Lost;
        gauge.OwnerName = kit.Text(gauge, "", HudParts.Free with { Size = 22 }, Place.Fill(20, 0, 20), TextAlignment.MiddleLeft);
        return gauge;
    }

    static SceneObject SkillGauge(Kit kit, Component panel)
    {
        // Hangs on the character's position, not on the balloon's as health and rescue do.
        var gauge = Attached<AttachedOtherGauge>(kit, panel, "guard", "yuzu", 300, UIAttachTarget.Position);
        gauge.AttackSkillName = kit.Text(gauge, "", HudParts.Free, Place.Middle(0, -30));
        gauge.SkillCastSec = kit.Text(gauge, "", HudParts.Free with { Size = 20 }, Place.Right(-40));
        return gauge.AsTemplate();
    }

    static SceneObject RescueGauge(Kit kit, Component panel)
    {
        var gauge = Attached<RescueGauge>(kit, panel, "rescue", "sky", 96, UIAttachTarget.BalloonPosition);
        kit.Icon(gauge, "heart", Place.Left(-18).Centred(), 30);
        return gauge.AsTemplate();
    }

    /// <summary>
    /// The common base: a bar 13 high with a Gauge for trough and fill, and T on the same object to
    /// attach it. Callers add their own texts and icons before making a template.
    /// </summary>
    static T Attached<T>(Kit kit, Component panel, string name, string fill, float width, UIAttachTarget target) where T : AttachedGauge, new()
    {
        var parts = kit.ThinGauge(panel, fill, Place.Middle().Sized(width, 13));
        parts.Root.Name = name;
        // These gauges do not show what was just lost.
        parts.Lost.Object.Active = false;
        var bar = parts.Root.Add<Gauge>();
        (bar.BG, bar.Bar) = (parts.Trough, parts.Fill);
        var gauge = parts.Root.Add<T>();
        gauge.UiAttachTarget = target;
        return gauge;
    }

    /// <summary>Below the name of the player's target, on a line that the gauges leave free.</summary>
    static LabelWeaponInfo Weapons(Kit kit, Component panel)
    {
        // The offsets balance the signs as well: with its sign a row reaches from 50 left of its
        // middle to 24 right, so the two cover -80 to -6 and 4 to 78.
        var info = kit.Make<LabelWeaponInfo>(panel, "weapons", Place.Middle());
        (info.EffectiveIcons, info.GuardIcons, info.Height) = (Row("attack_up", -30), Row("attack_down", 54), 24);
        return info;

        LabelWeaponInfo.Icons Row(string sign, float x)
        {
            const float size = 24;
            var row = kit.Box(info, sign, Place.Middle(x, 27), 2 * size, size);
            // Stands 26 left of the row, outside its width, so the weapon icons can start at 0.
            kit.Icon(row, sign, Place.Left(-26), size);
            // The number of icons is the enum value of Rod, so reordering WeaponType changes it.
            // The row is two icons wide.
            return new LabelWeaponInfo.Icons
            {
                CanvasGroup = row.Add<AlphaGroup>(),
                IconImages = kit.Icons(row, (int)WeaponType.Rod, size, 0, 0),
            };
        }
    }
}
