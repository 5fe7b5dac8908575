using System;
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Marks and rows that tell about equipment, for all screens that show any.</summary>
static class EquipmentParts
{
    /// <summary>A button between what counts and what is seen. It has a look for each, told in the order of <see cref="EquipmentState"/>.</summary>
    public static SceneObject[] EquipmentSwitch(this Kit kit, Component parent, Place place, Action onClick)
    {
        var change = kit.SmallButton(parent, "", place, onClick, ButtonKind.Extra);
        return [.. ((string[])["見た目", "そうび"]).Select(text =>
        {
            var look = kit.Box(change.TargetTransform!, "look", Place.Fill(8, 0, 8, 7));
            kit.Sign(look, "reload", Place.Left(14).Centred(), 20, Palette.Ink);
            kit.Text(look, text, Lettering.Body with { Size = 20 }, Place.Fill(28));
            return look.Object;
        })];
    }

    /// <summary>A green pill: how often a piece has been improved.</summary>
    public static UpgradeBadge Upgrade(this Kit kit, Component parent, Place place)
    {
        var badge = kit.Make<UpgradeBadge>(parent, "upgrade", place, 54, 30);
        kit.Picture(badge, "ui/pill_upgrade", Place.Fill());
        var style = new Lettering(22, 0.067f, Palette.White) { Outline = Palette.Leaf.Shade };
        kit.Text(badge, "+", style, Place.At(8, 0, 14, 29));
        badge.UpgradeLevelText = kit.Text(badge, "", style, Place.At(22, 0, 24, 29));
        badge.UpgradeLevelText.Name = "UpgradeLevelText";
        return badge;
    }
}
