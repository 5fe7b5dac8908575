using System;
using System.IO;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The pictures that rows of the tables name by number.</summary>
static class IconContent
{
    static readonly string[] WeaponPictures = [.. WeaponCutouts.Types];

    public static void AddTo(WorldBuilder world)
    {
        AddItems(world);
        AddEquipment(world);
        AddFaces(world);
        AddStamps(world);
        AddShops(world);
        AddSigns(world);
        AddTargets(world);
        AddTips(world);
    }

    /// <summary>Screens take them as sprites or as textures.</summary>
    static void AddItems(WorldBuilder world)
    {
        var icons = Currencies.Icons.Concat(Materials.Icons).Concat(Dishes.Icons).Concat(Keepsakes.Icons).Concat(Jobs.Icons).Concat(Foods.Icons)
            .Concat(Capsules.Icons).Concat(Weapons.Icons).Concat(Clothes.Icons)
            .Concat(InvisiblePieces.Rows.Select(piece => (piece.IconId, PictureOf(piece.Type))));
        foreach (var (id, picture) in icons)
        {
            Add(AssetPath.ItemIcon.GetAssetBundleName(id), AssetPath.ItemIcon.GetAssetName(id), AssetPath.ItemIcon.GetTextureAssetName(id), picture + "_large");
            var small = AssetPath.ItemIcon.Thumbnail;
            Add(small.GetAssetBundleName(id), small.GetAssetName(id), small.GetTextureAssetName(id), picture + "_small");
        }

        foreach (var (id, picture) in Capsules.Icons)
        {
            var ball = id == Capsules.Box ? null : picture["capsule_".Length..];
            world.AddPicture(
                AssetPath.Capsule.Texture.GetAssetBundleName(id), AssetPath.Capsule.Texture.GetAssetName(id), ball is null ? $"icon/{picture}" : $"theatre/ball_{ball}");
            if (ball is not null)
                world.AddPicture(AssetPath.Capsule.Sprite.GetAssetBundleName(id), AssetPath.Capsule.Sprite.GetAssetName(id), $"machine/ball_{ball}");
            world.AddPicture(AssetPath.Capsule.SmallTexture.GetAssetBundleName(id), AssetPath.Capsule.SmallTexture.GetAssetName(id), $"icon/{picture}");
        }

        void Add(string bundle, string spriteName, string textureName, string picture)
        {
            world.AddPicture(bundle, spriteName, $"icon/{picture}");
            world.AddPicture(bundle, textureName, $"icon/{picture}");
        }
    }

    /// <summary>Equipment is also shown by its model and texture, and by its type and element.</summary>
    static void AddEquipment(WorldBuilder world)
    {
        var pictures = Weapons.Icons.Concat(Clothes.Icons).ToDictionary();
        foreach (var weapon in Weapons.Looks)
        {
            var (model, texture, picture) = (weapon.ModelId, weapon.TextureBaseId, $"icon/{pictures[weapon.IconId]}");
            Add(AssetPath.Equip.Weapon.GetIconTextureAssetBundleName(model, texture), AssetPath.Equip.Weapon.GetIconTextureAssetName(model, texture), picture + "_large");
            Add(AssetPath.Equip.Weapon.GetThumbnailTextureAssetBundleName(model, texture),
                AssetPath.Equip.Weapon.GetThumbnailTextureAssetName(model, texture), picture + "_small");
        }

        foreach (var piece in Clothes.Rows)
        {
            var (type, texture, option, picture) = (piece.Type, piece.TextureBaseId, piece.TextureOptId, $"icon/{pictures[piece.IconId]}");
            Add(AssetPath.Equip.GetIconAssetBundleName(type, texture, option), AssetPath.Equip.GetIconAssetName(type, texture, option), picture + "_large");
            Add(AssetPath.Equip.GetThumbnailAssetBundleName(type, texture, option), AssetPath.Equip.GetThumbnailAssetName(type, texture, option),
                picture + "_small");
        }

        Add(AssetPath.Equip.Weapon.GetWeaponTypeIconAssetBundleName(WeaponType.None), AssetPath.Equip.Weapon.GetWeaponTypeIconAssetName(WeaponType.None),
            "ui/item_empty");
        foreach (var type in WeaponTypes.All)
        {
            var picture = $"icon/{WeaponPictures[(int)type - 1]}";
            Add(AssetPath.Equip.Weapon.GetWeaponTypeIconAssetBundleName(type), AssetPath.Equip.Weapon.GetWeaponTypeIconAssetName(type), picture);
            Add(AssetPath.Equip.Weapon.GetCollectWeaponTypeIconAssetBundleName(type), AssetPath.Equip.Weapon.GetCollectWeaponTypeIconAssetName(type), picture);
        }

        foreach (var element in Enum.GetValues<ElementType>())
            Add(AssetPath.Equip.Weapon.GetElementTypeIconAssetBundleName(element), AssetPath.Equip.Weapon.GetElementTypeIconAssetName(element),
                element == ElementType.None ? "ui/item_plain" : $"icon/{element.ToString().ToLowerInvariant()}");

        void Add(string bundle, string name, string picture) => world.AddPicture(bundle, name, picture);
    }

    static string PictureOf(ItemSubCategory kind) => kind switch
    {
        ItemSubCategory.Head => "head",
        ItemSubCategory.Body => "body",
        _ => WeaponPictures[(int)kind % 100 - 1],
    };

    static void AddFaces(WorldBuilder world)
    {
        var faces = Pupils.All.Select(pupil => (pupil.BaseCharacter, Picture: $"{pupil.Picture}_round"))
            .Concat(Staff.All.Select(person => (person.BaseCharacter, Picture: $"{person.Picture}_round")))
            .Concat(Monsters.All.Select(monster => (monster.BaseCharacter, monster.Picture)))
            .Concat(Animals.All.Select(animal => (animal.BaseCharacter, animal.Picture)))
            .ToDictionary();
        foreach (var character in BaseCharacters.Rows.Where(row => faces.ContainsKey(row.Id)))
            world.AddPicture(
                AssetPath.Character.FaceIcon.GetAssetBundleName(character), AssetPath.Character.FaceIcon.GetAssetName(character), $"face/{faces[character.Id]}");
        foreach (var pupil in Pupils.All)
        {
            var character = BaseCharacters.Rows.First(row => row.Id == pupil.BaseCharacter);
            world.AddPicture(
                AssetPath.Character.Square.GetAssetBundleName(character),
                AssetPath.Character.Square.GetTexture2DAssetName(character.TemplateId, character.TextureId), $"face/{pupil.Picture}");
            world.AddPicture(
                AssetPath.Character.EquipIcon.GetAssetBundleName(character.TemplateId, character.Id),
                AssetPath.Character.EquipIcon.GetAssetName(character.TemplateId, character.Id), $"face/{pupil.Picture}_round");
        }
    }

    static void AddStamps(WorldBuilder world)
    {
        foreach (var (index, stamp) in Stamps.Rows.Index())
        {
            var picture = $"stamp/stamp_{index + 1:00}";
            world.AddPicture(AssetPath.Stamp.GetAssetBundleName(stamp.ImgId), AssetPath.Stamp.GetAssetName(stamp.ImgId), picture);
            world.AddPicture(AssetPath.Stamp.GetThumbnailAssetBundleName(stamp.ImgId), AssetPath.Stamp.GetThumbnailAssetName(stamp.ImgId), picture);
        }
    }

    static void AddShops(WorldBuilder world)
    {
        foreach (var (shop, picture) in new[] { (Shops.Kiosk, "shop"), (Shops.ArtShop, "art_shop"), (Shops.MedalShop, "medal_shop") })
        {
            world.AddPicture(AssetPath.Shop.BG.GetAssetBundleName(shop, false), AssetPath.Shop.BG.GetAssetName(shop, false), $"hub/{picture}_back");
            world.AddPicture(AssetPath.Shop.BG.GetAssetBundleName(shop, true), AssetPath.Shop.BG.GetAssetName(shop, true), $"hub/{picture}_front");
            world.AddPicture(AssetPath.Shop.BGTile.GetAssetBundleName(shop), AssetPath.Shop.BGTile.GetAssetName(shop), $"hub/{picture}_tile");
            world.AddPicture(AssetPath.Shop.Button.GetAssetBundleName(shop), AssetPath.Shop.Button.GetAssetName(shop), $"hub/{picture}_button");
            world.AddPicture(AssetPath.Shop.NewsButton.GetAssetBundleName(shop), AssetPath.Shop.NewsButton.GetAssetName(shop), "ui/round_yuzu");
        }
    }

    /// <summary>Signs for stats, ailments, abilities and ranks.</summary>
    static void AddSigns(WorldBuilder world)
    {
        string[] effects = ["heart", "star", "attack_up", "defence_up", "sword", "capsule_star", "paper_flower", "coin"];
        for (var i = 0; i < effects.Length; i++)
        {
            Add(AssetPath.SkillInfoIcon, i + 1, effects[i]);
            if (i < 4)
                Add(AssetPath.HonoraryTitle.TypeIcon, i + 1, effects[i]);
        }

        foreach (var (enchant, picture) in new[]
                 {
                     (Enchants.ParalysisIcon, "stun"), (Enchants.Poison, "poison"), (Enchants.AttackUp, "attack_up"), (Enchants.DefenceUp, "defence_up"),
                     (Enchants.Regeneration, "heart"), (Enchants.FieldBonus, "paper_flower"), (Enchants.EtherBonus, "capsule_star"),
                     (Enchants.Wading, "water"),
                 })
        {
            Add(AssetPath.EnchantIcon, enchant, picture);
            Add(AssetPath.SkillInfoIcon, enchant, picture);
        }

        string[] talents = ["heart", "attack_up", "defence_up", "star", "paper_flower", "coin", "origami"];
        foreach (var icon in Abilities.Rows.Select(ability => ability.IconId).Distinct())
        {
            var picture = "icon/" + (icon > 10 ? talents[icon - 11] : WeaponPictures[icon - 1]);
            world.AddPicture(AssetPath.Ability.GetIconTypeAssetBundleName(icon), AssetPath.Ability.GetIconTypeAssetName(icon), picture);
            world.AddPicture(AssetPath.Ability.GetBigIconTypeAssetBundleName(icon), AssetPath.Ability.GetBigIconTypeTextureAssetName(icon), picture);
            Add(AssetPath.Ability.Dabpad, icon, Path.GetFileName(picture));
        }

        Add(AssetPath.Ability.Dabpad, UserController.DefaultSkillIcon, "star");

        foreach (var rank in Ranks.Rows)
        {
            var medal = rank.IconId > 5 ? "medal" : "medal_silver";
            world.AddPicture(AssetPath.RankIcon.GetAssetBundleName(rank.IconId), AssetPath.RankIcon.GetAssetName(rank.IconId), $"icon/{medal}");
            Add(AssetPath.RankIcon.Big, rank.IconId, medal);
        }

        void Add(AssetKind kind, int id, string picture) =>
            world.AddPicture(kind.GetAssetBundleName(id), kind.GetAssetName(id), $"icon/{picture}");
    }

    /// <summary>What quests ask for.</summary>
    static void AddTargets(WorldBuilder world)
    {
        foreach (var (target, picture) in new[]
                 {
                     (TargetType.None, "quest"), (TargetType.Enemy, "skull"), (TargetType.OwnItem, "bag"), (TargetType.Gimmick, "flag"),
                     (TargetType.TalkNpc, "chat"), (TargetType.CraftItem, "craft"), (TargetType.ClearDungeon, "dungeon"), (TargetType.GetCore, "capsule_red"),
                 })
            Add(AssetPath.Quest.GetQuestTargetTypeIconAssetBundleName(target), AssetPath.Quest.GetQuestTargetTypeIconAssetName(target), picture);

        Add(AssetPath.Quest.GetCoreIconAssetBundleName(), AssetPath.Quest.GetCoreIconAssetName(), "capsule_red");
        Add(AssetPath.Quest.GetEtherIconAssetBundleName(), AssetPath.Quest.GetEtherIconAssetName(), "star");
        Add(AssetPath.Quest.GetQuestTargetIconAssetBundleName(), AssetPath.Quest.GetQuestTargetIconAssetName(), "flag");
        Add(AssetPath.Quest.GetMultiDungeonAssetBundleName(), AssetPath.Quest.GetMultiDungeonAssetName(), "coop");
        Add(AssetPath.Quest.GetAllEnemyAssetBundleName(), AssetPath.Quest.GetAllEnemyAssetName(), "skull");
        Add(AssetPath.Quest.GetAllCraftAssetBundleName(), AssetPath.Quest.GetAllCraftAssetName(), "craft");
        Add(AssetPath.Quest.GetAllCollectionAssetBundleName(), AssetPath.Quest.GetAllCollectionAssetName(), "bag");

        void Add(string bundle, string name, string picture) => world.AddPicture(bundle, name, $"icon/{picture}");
    }

    static void AddTips(WorldBuilder world)
    {
        for (var i = 1; i <= TipPictures.Count; i++)
            world.AddPicture(AssetPath.Tips.GetAssetBundleName(i), AssetPath.Tips.GetAssetName(i), $"tip/{i}");
    }
}
