/*
 * Registers the pictures of clothes and the models of weapons, tools, wings and stage props.
 * Clothes are added twice, once for the field sheet and once for the talk sheet, each with its own
 * regions and paths. Models are built by WeaponBody, or HumanFishing for the rod, and stored by
 * number or by a path on the stage.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What people wear and take in hand.</summary>
static class WardrobeContent
{
    /// <summary>
    /// WeaponType counts from 1 and the list of types from 0, hence the step down by one. Wings are
    /// taken once per number, as several pieces may name the same one, and 0 means none.
    /// </summary>
    public static void AddTo(WorldBuilder world)
    {
        AddClothes(world, HumanSheet.Field, isTalk: false);
        AddClothes(world, HumanSheet.Talk, isTalk: true);
        foreach (var weapon in Weapons.Looks)
            AddTool(world, weapon.ModelId, WeaponBody.Build(WeaponCutouts.Types.ElementAt(weapon.WeaponType - 1), isMaster: weapon.Rarity > 1));

        // The game knows the tools by these numbers.
        AddTool(world, 19000004, WeaponBody.Build("scissors", ToolCutouts.Scissors));
        AddTool(world, 39000003, WeaponBody.Build("hammer", ToolCutouts.Hammer));
        AddTool(world, 19000003, WeaponBody.Build("net", ToolCutouts.Net));
        foreach (var wing in Clothes.Rows.Select(piece => piece.Wing).Where(wing => wing != 0).Distinct())
            world.Add(AssetPath.Equip.WingOf(wing), WeaponBody.BuildWings("wings", ToolCutouts.Wing));
        world.Add(AssetPath.TemplateAt("stage/ombrphone"), WeaponBody.Build("phone", ToolCutouts.Phone));
        world.Add(AssetPath.TemplateAt("stage/fishingrod"), HumanFishing.BuildRod());
    }

    /// <summary>
    /// Weapons and tools share these paths, so a tool's number must not equal the ModelId of a
    /// weapon.
    /// </summary>
    static void AddTool(WorldBuilder world, int model, SceneObject template) =>
        world.Add(AssetPath.Equip.Weapon.TemplateOf(model), template);

    /// <summary>The uniform has no picture: everybody has one of their own.</summary>
    static void AddClothes(WorldBuilder world, HumanSheet sheet, bool isTalk)
    {
        world.Add(
            AssetPath.Equip.ClearRect.Of(BaseCharacters.Human, isTalk),
            sheet.Regions);
        // A head piece gets one picture; others get top and bottom, and legs only outside talks.
        // The cache name ends in "talk" for the talk sheet, or the two sheets would share one
        // picture.
        foreach (var piece in Clothes.Rows)
            foreach (var type in piece.Head ? (EquipArmorTextureType[])[EquipArmorTextureType.Head]
                     : [EquipArmorTextureType.Top, EquipArmorTextureType.Bottom, .. isTalk ? [] : (EquipArmorTextureType[])[EquipArmorTextureType.Leg]])
                world.Add(
                    AssetPath.Equip.Of(piece.Type, type, piece.TextureBaseId, piece.TextureOptId, isTalk),
                    WearerOf(piece.Id) is { } wearer
                        ? world.Cache.Texture($"{wearer} {type}{(isTalk ? " talk" : "")}", () => sheet.PaintClothes(wearer, type))
                        : HumanContent.Empty("uniform"));
    }

    /// <summary>
    /// Dresses one fixed person in the piece, so that only its hat or outfit differs. Null makes
    /// AddClothes store an empty picture.
    /// </summary>
    static Look? WearerOf(int clothes) => clothes switch
    {
        Clothes.Beret => Cast.Hinata with { Hat = "beret" },
        Clothes.YellowHat => Cast.Hinata with { Hat = "yellow_hat" },
        Clothes.PaperHelmet => Cast.Hinata with { Hat = "paper_helmet" },
        Clothes.FlowerCrown => Cast.Hinata with { Hat = "flower_crown" },
        Clothes.Hoodie => Cast.Hinata with { Outfit = Outfit.Hoodie },
        Clothes.PlaneHoodie => Cast.Hinata with { Outfit = Outfit.PlaneHoodie },
        Clothes.Apron => Cast.Hinata with { Outfit = Outfit.Apron },
        Clothes.BoxArmour => Cast.Hinata with { Outfit = Outfit.BoxArmour },
        _ => null,
    };
}
