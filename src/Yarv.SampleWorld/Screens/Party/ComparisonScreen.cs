/*
 * Builds the window that sets the equipment worn now beside the piece that might replace it.
 * Comparison lays out the heading, a notice and the two buttons, and calls Content once for each
 * side. Content makes a card and gives its EquipContent empty labels, icons and rows, which are
 * left for that component to fill.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Two pieces side by side.</summary>
static class ComparisonScreen
{
    /// <summary>
    /// Two cards fit a width of 576: 16 + 262 = 278, a gap of 20, then 298 + 262 = 560, which
    /// leaves 16 again. The sign between the cards stands near 288, the middle of the gap.
    /// </summary>
    const float Width = 262;

    public static EquipComparison Comparison(Kit kit, PanelEditCharacter panel, Component front)
    {
        var comparison = kit.Make<EquipComparison>(front, "comparison", Place.Fill());
        kit.Text(comparison, "どちらにする？", Lettering.ScreenTitle, Place.Top(16));
        comparison.SuperSkillNotice = kit.Text(
            comparison, "つぎの武器では、奥義が「なし」になります。", Lettering.Second with { Colour = Palette.Coral.Shade }, Place.Strip(61, 24)).Object;
        comparison.CurrentEquipContent = Content(kit, comparison, "いま", "violet_short", Place.At(16, 112, Width, 492));
        comparison.NextEquipContent = Content(kit, comparison, "つぎ", "yuzu_short", Place.At(298, 112, Width, 492));
        kit.Picture(comparison, "ui/round_yuzu", Place.Around(288, 244));
        kit.Sign(comparison, "next", Place.Around(290, 242), 32, Palette.Ink);
        kit.Button(comparison, "やめる", Place.At(16, 618, 200, 74), comparison.Close, ButtonKind.Cancel);
        kit.Button(comparison, "装備する", Place.At(232, 618, 328, 74), comparison.OnClickDecide, ButtonKind.Main);
        return comparison;
    }

    internal static EquipContent Content(Kit kit, Component comparison, string title, string tape, Place place)
    {
        var content = kit.Card(comparison, place).Add<EquipContent>();
        kit.Tape(content, title, Place.Top(2).Centred(), tape);
        var middle = Width / 2;
        // Weapon and armour icon share one spot, so no more than one of them should be active at a
        // time.
        content.WeaponIcon = kit.EquipIcon<WeaponIcon>(content, Place.Around(middle, 92));
        content.ArmorIcon = kit.EquipIcon<ArmorIcon>(content, Place.Around(middle, 92));

        var favorite = kit.RoundButton(content, "close", Place.TopRight(12, 36), content.OnClickFavorite, ButtonKind.Extra);
        content.FavoriteButton = favorite.Object;
        // The round button comes with an icon of its own, switched off because the two hearts take
        // its place.
        favorite.ButtonIcon!.Enabled = false;
        content.FavoriteOn = kit.Icon(favorite.TargetTransform!, "heart", Place.Around(28, 28), 36).Object;
        // Same place and size as the full heart, so the two states cover each other; this one is
        // drawn faint.
        var off = kit.Icon(favorite.TargetTransform!, "heart", Place.Around(28, 28), 36);
        off.Colour = Color.White.Faded(0.25f);
        content.FavoriteOff = off.Object;

        content.TypeIcon = kit.Picture(content, "ui/type_sword", Place.Around(28, 166));
        content.GenderTypeIconCollection = new GenderTypeIconCollection { Name = "GenderIcon", Sprites = kit.All("ui/gender_", ItemIcons.Genders) };
        content.ItemName = kit.Text(content, "", Lettering.Body, Place.At(48, 150, Width - 62, 32), TextAlignment.MiddleLeft);

        var values = kit.Stack(content, "values");
        Place.Fill(12, 190, 12, 16).Apply(values.RectTransform, default);
        content.Strength = kit.DetailRow(values);
        content.Element = kit.DetailRow(values);
        // Kept in the order of ItemIcons.Elements, so an index means the same element in both.
        content.ElementSprites = [.. ItemIcons.Elements.Select(element => kit.Sprites[$"icon/{element}_small"])];
        content.EquipSkills = kit.EquipmentSkills(values);
        content.EquipSlayerAttacks = kit.EventBonus(values);
        return content;
    }
}
