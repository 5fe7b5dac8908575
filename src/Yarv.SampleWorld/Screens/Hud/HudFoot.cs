/*
 * Builds the lower edge of the HUD inside the panel it is given: gauges, face, party ring, the
 * school's menu and the round buttons. AddTo makes the sliding regions first, one inside another,
 * because the other methods hang their parts on them and Abilities reads one back from the panel.
 * The player's strength and the school's menu are sister regions, so either can slide in without
 * the other, while the buttons belong to the region around both. Every piece that changes during
 * play is stored in a field of the panel or of a component on it.
 */
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The HUD's lower edge. In a safe field the ways to the school's places take the place of the player's strength.</summary>
static class HudFoot
{
    /// <summary>
    /// Negative is downward. Regions inside regions add up: the player's strength begins 3 × 260 =
    /// 780 below its place and is in view only when all three have moved in.
    /// </summary>
    const float Away = -260;
    const float Sticker = 62;

    /// <summary>Where the game puts the corner with the face, from which its parts are measured.</summary>
    const float CornerX = -27;

    const float CornerY = 90.7f;

    public static void AddTo(Kit kit, PanelBattle panel)
    {
        panel.TweenFooter = kit.Region(panel, "foot", 0, Away);
        panel.TweenCenterBottom = kit.Region(panel.TweenFooter.Root, "menus", 0, Away);
        var region = panel.TweenCenterBottom.Root;
        panel.TweenPlayerStatus = kit.Region(region, "player", 0, Away);
        AddGauges(kit, panel, panel.TweenPlayerStatus.Root);
        AddFace(kit, panel, panel.TweenPlayerStatus.Root);
        panel.TweenRestRoomMenu = kit.Region(region, "school", 0, Away);
        panel.RestRoomMenu = PlaceButtons.RestRoomMenu(kit, panel.TweenRestRoomMenu.Root, Place.BottomLeft(8, 18));

        // The three stickers are 62 wide and begin at 357, 428 and 497, which leaves gaps of 9 and
        // 7.
        var chat = kit.Sticker(region, "chat", Place.BottomLeft(357, 37).Sized(Sticker, Sticker), panel.OnClickChat);
        panel.FoodButton = kit.Sticker(region, "onigiri", Place.BottomLeft(428, 37).Sized(Sticker, Sticker), panel.OnClickFood);
        var abilities = Abilities(kit, panel, Place.BottomLeft(497, 37).Sized(Sticker, Sticker));
        // It hangs on the panel and not in a region, so it doesn't slide with the foot.
        panel.LightBulb = kit.Make<LightBulb>(panel, "idea", Place.Middle());
        kit.Icon(panel.LightBulb, "bulb", Place.Middle(), 62);
        panel.LightBulb.Object.Active = false;
        panel.InvalidateForFirstTutorials = [chat.Object, panel.FoodButton.Object];
        panel.InvalidateForTutorials = [abilities.Object];
    }

    static void AddGauges(Kit kit, PanelBattle panel, Component region)
    {
        var hp = kit.Gauge(region, "HP", "leaf", Place.BottomLeft(122, 73).Sized(216, 31));
        var sp = kit.Gauge(region, "SP", "sky", Place.BottomLeft(122, 34).Sized(184, 28));
        (panel.PlayingCharacterHPGauge, panel.PlayingCharacterSPGauge) = (Gauge(hp), Gauge(sp));
        panel.PlayingCharacterDamagedHPGauge = hp.Lost;
        // The panel takes the HP gauge's bar for losses, but nothing takes that of SP, so it is
        // switched off rather than left standing.
        sp.Lost.Object.Active = false;
        panel.EnchantIconRoot = kit.Make<EnchantIconRoot>(region, "holds", Place.BottomLeft(0, 0));
        // Six icons of 40 stand 42 apart, from 124 to 374. Their lower edge at 110 clears the HP
        // gauge, which ends at 73 + 31 = 104.
        panel.EnchantIconRoot.IconImages = kit.Icons(panel.EnchantIconRoot, 6, 40, 124, 110);

        static Gauge Gauge(GaugeParts parts)
        {
            var gauge = parts.Root.Add<Gauge>();
            (gauge.Bar, gauge.CurrentText) = (parts.Fill, parts.Number);
            return gauge;
        }
    }

    static void AddFace(Kit kit, PanelBattle panel, Component region)
    {
        panel.FaceIconRoot = kit.Box(region, "corner", Place.BottomLeft(CornerX, CornerY));
        // Taking the corner away again puts the face at 62, 76 of the region whatever the corner
        // is: 62 + 27 = 89 and 76 - 90.7 = -14.7 from the corner.
        var face = kit.Box(panel.FaceIconRoot, "face", Place.BottomLeft(62 - CornerX, 76 - CornerY));
        var picture = kit.Face(face, out var ground);
        panel.FaceIconBackGround = ground;
        panel.MyCharaFaceIcon = picture.Add<FaceIcon>();
        panel.MyCharaFaceIcon.Image = picture;
        var weapon = kit.Box(face, "weapon", Place.Middle(36, 34));
        kit.Picture(weapon, "ui/medal_ground", Place.Middle());
        panel.WeaponTypeIcon = kit.Blank(weapon, "type", Place.Middle(), 34);
        panel.WeaponIconRoot = weapon.Object;
        AddRing(kit, face);
    }

    /// <summary>The rest of the party, above the gauges.</summary>
    static void AddRing(Kit kit, Component face)
    {
        const int members = 3;
        var ring = kit.Make<DeckInfo>(face, "party", Place.Middle());
        (ring.OffsetAngle, ring.Angle, ring.Distance) = (28, 33, 142);
        // Scale zero hides the ring while its object stays active; whatever opens it has to scale
        // it up.
        ring.Transform.LocalScale = Vector3.Zero;
        ring.Icons = new FaceIcon[members];
        for (var i = 0; i < members; i++)
        {
            var icon = ring.Icons[i] = kit.Make<FaceIcon>(ring, "member", Place.Middle());
            icon.Transform.LocalScale = new Vector3(0.8f, 0.8f, 1);
            icon.Image = kit.Face(icon, out var ground);
            ground.Colour = Palette.Sky.ToColor();
        }

        // Made last, so that it lies over the face and the weapon. At 96 it reaches a little
        // beyond the face's window of 92.
        var button = kit.Make<HitArea>(face, "hold", Place.Middle(), 96, 96).Add<FaceIconButton>();
        button.DeckInfo = ring;
    }

    static YarvButton Abilities(Kit kit, PanelBattle panel, Place place)
    {
        // Needs TweenCenterBottom, so AddTo may call this only after that region is made.
        var button = kit.Sticker(panel.TweenCenterBottom.Root, "bulb", place, panel.OnClickAbility);
        button.Name = "AbilityButton";
        var news = panel.NewAbilityButton = button.Add<NewAbilityButton>();
        news.Button = button;
        news.LightImage = kit.Picture(button, "effect/glow", Place.Middle(), 1.5f);
        // The glow goes behind the sticker's face. The marks below hang on the TargetTransform
        // instead, and so follow it when it moves.
        news.LightImage.Transform.SiblingIndex = 0;
        news.GettingImage = kit.Picture(button.TargetTransform!, "ui/new", Place.Top(-34), 0.6f);
        news.BadgeImage = kit.Picture(button.TargetTransform!, "ui/badge", Place.TopRight(-6, -8));
        news.BadgeNumber = kit.Text(news.BadgeImage, "", new Lettering(20, 0.067f, Palette.White), Place.Fill());
        return button;
    }
}
