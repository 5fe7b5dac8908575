using Engine;

namespace Yarv.SampleWorld;

/// <summary>Marks and rows that tell about equipment, for all screens that show any.</summary>
static class EquipmentParts
{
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
