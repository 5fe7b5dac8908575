/*
 * Ties the addresses under which the game asks for icons to the names of pictures, each a folder
 * and a name such as "icon/heart". AddTo runs one method per group of icons, and each goes through
 * rows or a fixed list and calls the builder's AddPicture. The methods don't depend on each
 * other's results; they share only the list of weapon pictures. One picture often serves several
 * addresses, as screens ask for the same icon in different forms. Many names are chosen by
 * position or number, so the order of the arrays matters.
 */
using System;
using System.IO;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The pictures that rows of the tables name by number.</summary>
static class IconContent
{
    /// <summary>Of quests that ask for capsules, whichever.</summary>
    const int AnyCapsule = 40001301;

    /// <summary>
    /// Indexed by the number of a weapon type less one, so its order must follow those numbers.
    /// </summary>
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
        // Each id gets four entries: sprite and texture, both large and small. Invisible pieces
        // have no picture of their own and borrow that of their kind.
        var icons = Currencies.Icons.Concat(Materials.Icons).Concat(Dishes.Icons).Concat(Keepsakes.Icons).Concat(Jobs.Icons).Concat(Foods.Icons)
            .Concat(Capsules.Icons).Concat(Weapons.Icons).Concat(Clothes.Icons)
            .Concat(InvisiblePieces.Rows.Select(piece => (piece.IconId, PictureOf(piece.Type))));
        foreach (var (id, picture) in icons)
        {
            Add(AssetPath.ItemIcon.Of(id), AssetPath.ItemIcon.TextureOf(id), picture + "_large");
            var small = AssetPath.ItemIcon.Thumbnail;
            Add(small.Of(id), small.TextureOf(id), picture + "_small");
        }

        foreach (var (id, picture) in Capsules.Icons)
        {
            // Cuts off the prefix by its length alone: "capsule_red" becomes "red", which leads to
            // "theatre/ball_red" and "machine/ball_red". So names of capsule pictures must start
            // with "capsule_". The box has no ball and shows its icon instead.
            var ball = id == Capsules.Box ? null : picture["capsule_".Length..];
            world.AddPicture(AssetPath.Capsule.Texture.Of(id), ball is null ? $"icon/{picture}" : $"theatre/ball_{ball}");
            world.AddPicture(AssetPath.Capsule.Sprite.Of(id), ball is null ? $"icon/{picture}" : $"machine/ball_{ball}");
            world.AddPicture(AssetPath.Capsule.SmallTexture.Of(id), $"icon/{picture}");
        }

        // Medals fly out of capsules, into a counter of their own.
        foreach (var medal in Keepsakes.Rows.Where(static item => item.Type == ItemSubCategory.Medal))
        {
            world.AddPicture(AssetPath.EventItem.Texture.Of(medal.IconId), "icon/medal_large");
            world.AddPicture(AssetPath.EventItem.Frame.Of(medal.IconId), "ui/money_medal");
            world.AddPicture(AssetPath.EventItemParticle.Texture.Of(medal.IconId), "icon/medal");
        }

        void Add(AssetAddress sprite, AssetAddress texture, string picture)
        {
            world.AddPicture(sprite, $"icon/{picture}");
            world.AddPicture(texture, $"icon/{picture}");
        }
    }

    /// <summary>Equipment is also shown by its model and texture, and by its type and element.</summary>
    static void AddEquipment(WorldBuilder world)
    {
        // Throws if a weapon and a piece of clothing share an icon id, or if one id comes twice.
        // The lookups below throw if a row's icon is in neither list.
        var pictures = Weapons.Icons.Concat(Clothes.Icons).ToDictionary();
        foreach (var weapon in Weapons.Looks)
        {
            var (model, texture, picture) = (weapon.ModelId, weapon.TextureBaseId, $"icon/{pictures[weapon.IconId]}");
            world.AddPicture(AssetPath.Equip.Weapon.IconTextureOf(model, texture), picture + "_large");
            world.AddPicture(AssetPath.Equip.Weapon.ThumbnailTextureOf(model, texture), picture + "_small");
        }

        foreach (var piece in Clothes.Rows)
        {
            var (type, texture, option, picture) = (piece.Type, piece.TextureBaseId, piece.TextureOptId, $"icon/{pictures[piece.IconId]}");
            world.AddPicture(AssetPath.Equip.IconOf(type, texture, option), picture + "_large");
            world.AddPicture(AssetPath.Equip.ThumbnailOf(type, texture, option), picture + "_small");
        }

        world.AddPicture(AssetPath.Equip.Weapon.WeaponTypeIconOf(WeaponType.None), "ui/item_empty");
        foreach (var type in WeaponTypes.All)
        {
            // Type 1 takes the first picture, at index 0.
            var picture = $"icon/{WeaponPictures[(int)type - 1]}";
            world.AddPicture(AssetPath.Equip.Weapon.WeaponTypeIconOf(type), picture);
            world.AddPicture(AssetPath.Equip.Weapon.CollectWeaponTypeIconOf(type), picture);
        }

        // The picture is named after the enum's member in lower case, so renaming a member asks
        // for another file.
        foreach (var element in Enum.GetValues<ElementType>())
            world.AddPicture(AssetPath.Equip.Weapon.ElementTypeIconOf(element),
                element == ElementType.None ? "ui/item_plain" : $"icon/{element.ToString().ToLowerInvariant()}");
    }

    /// <summary>
    /// For weapons the last two digits tell the type: a kind numbered 103 gives 103 % 100 - 1 = 2,
    /// the third picture. A number that ends in 00, or goes beyond the list, throws.
    /// </summary>
    static string PictureOf(ItemSubCategory kind) => kind switch
    {
        ItemSubCategory.Head => "head",
        ItemSubCategory.Body => "body",
        _ => WeaponPictures[(int)kind % 100 - 1],
    };

    static void AddFaces(WorldBuilder world)
    {
        // Pupils and staff use the round version of their picture, monsters and animals the
        // picture as it is. A base character may occur only once in all four groups, or
        // ToDictionary throws.
        var faces = Pupils.All.Select(pupil => (pupil.BaseCharacter, Picture: $"{pupil.Picture}_round"))
            .Concat(Staff.All.Select(person => (person.BaseCharacter, Picture: $"{person.Picture}_round")))
            .Concat(Monsters.All.Select(monster => (monster.BaseCharacter, monster.Picture)))
            .Concat(Animals.All.Select(animal => (animal.BaseCharacter, animal.Picture)))
            .ToDictionary();
        // Characters without a face in these groups are passed over.
        foreach (var character in BaseCharacters.Rows.Where(row => faces.ContainsKey(row.Id)))
        {
            var face = AssetPath.Character.FaceIcon.Of(character);
            world.AddPicture(face, $"face/{faces[character.Id]}");
            world.AddPicture(face.Sprite, $"face/{faces[character.Id]}");      // prizes show a sprite
        }

        foreach (var pupil in Pupils.All)
        {
            // Throws if a pupil has no row among the base characters.
            var character = BaseCharacters.Rows.First(row => row.Id == pupil.BaseCharacter);
            world.AddPicture(AssetPath.Character.Square.TextureOf(character), $"face/{pupil.Picture}");
            world.AddPicture(AssetPath.Character.EquipIcon.Of(character.TemplateId, character.Id), $"face/{pupil.Picture}_round");
            world.AddPicture(AssetPath.Capsule.FaceOf(character), $"face/{pupil.Picture}_round");
        }
    }

    static void AddStamps(WorldBuilder world)
    {
        foreach (var (index, stamp) in Stamps.Rows.Index())
        {
            // The picture goes by the row's position, the address by its ImgId: the first row
            // shows "stamp_01". A row inserted in the middle thus shifts the pictures of all rows
            // after it.
            var picture = $"stamp/stamp_{index + 1:00}";
            world.AddPicture(AssetPath.Stamp.Of(stamp.ImgId), picture);
            world.AddPicture(AssetPath.Stamp.ThumbnailOf(stamp.ImgId), picture);
        }
    }

    static void AddShops(WorldBuilder world)
    {
        foreach (var (shop, picture) in new[] { (Shops.Kiosk, "shop"), (Shops.ArtShop, "art_shop"), (Shops.MedalShop, "medal_shop") })
        {
            world.AddPicture(AssetPath.Shop.BG.Of(shop, false), $"hub/{picture}_back");
            world.AddPicture(AssetPath.Shop.BG.Of(shop, true), $"hub/{picture}_front");
            world.AddPicture(AssetPath.Shop.BGTile.Of(shop), $"hub/{picture}_tile");
            world.AddPicture(AssetPath.Shop.Button.Of(shop), $"hub/{picture}_button");
            world.AddPicture(AssetPath.Shop.NewsButton.Of(shop), "ui/round_yuzu");
        }
    }

    /// <summary>Signs for stats, ailments, abilities and ranks.</summary>
    static void AddSigns(WorldBuilder world)
    {
        // The position is the icon's number, counted from 1: "heart" is 1 and "coin" is 8. New
        // ones belong at the end, or the numbers after them shift.
        string[] effects = ["heart", "star", "attack_up", "defence_up", "sword", "capsule_star", "paper_flower", "coin"];
        for (var i = 0; i < effects.Length; i++)
            Add(AssetPath.SkillInfoIcon, i + 1, effects[i]);

        string[] stats = ["heart", "star", "sword", "shield"];
        for (var i = 0; i < stats.Length; i++)
            world.AddPicture(AssetPath.HonoraryTitle.TypeIcon.Of(i + 1), $"glyph/{stats[i]}");       // titles tint it

        foreach (var element in EnchantEffects.Elements)
            Add(AssetPath.SkillInfoIcon, EnchantEffectInfos.IconOf(element), element.ToString().ToLowerInvariant());

        // Each goes under the same number into two kinds, as enchant icon and as skill info icon.
        // Effects may share a picture, as Wading and Soaked do.
        foreach (var (enchant, picture) in new[]
                 {
                     (Enchants.ParalysisIcon, "stun"), (Enchants.PoisonIcon, "poison"), (Enchants.AttackUp, "attack_up"), (Enchants.DefenceUp, "defence_up"),
                     (Enchants.Regeneration, "heart"), (Enchants.FieldBonus, "paper_flower"), (Enchants.EtherBonus, "capsule_star"),
                     (Enchants.Wading, "water"), (Enchants.Blindfold, "blindfold"), (Enchants.Soaked, "water"), (Enchants.Scorched, "fire"),
                     (Enchants.Dizzy, "swapped"), (Enchants.Glued, "glue"),
                 })
        {
            Add(AssetPath.EnchantIcon, enchant, picture);
            Add(AssetPath.SkillInfoIcon, enchant, picture);
        }

        string[] talents = ["heart", "attack_up", "defence_up", "star", "paper_flower", "coin", "origami", "onigiri"];
        // Abilities may share an icon, which is then added once.
        foreach (var icon in Abilities.Rows.Select(ability => ability.IconId).Distinct())
        {
            // Numbers up to 10 are weapon types, those from 11 on are talents: 3 takes the third
            // weapon picture, 12 takes talents[1], "attack_up". 0 and numbers above 18 throw, so a
            // new talent needs an entry at the end.
            var picture = "icon/" + (icon > 10 ? talents[icon - 11] : WeaponPictures[icon - 1]);
            world.AddPicture(AssetPath.Ability.IconTypeOf(icon), picture);
            world.AddPicture(AssetPath.Ability.BigIconTypeOf(icon), picture);
            // Add puts "icon/" in front itself, so the folder is taken off here.
            Add(AssetPath.Ability.Dabpad, icon, Path.GetFileName(picture));
        }

        Add(AssetPath.Ability.Dabpad, UserController.DefaultSkillIcon, "star");

        foreach (var rank in Ranks.Rows)
        {
            // Rank icons 1 to 5 are silver; 6 is the first with the other medal.
            var medal = rank.IconId > 5 ? "medal" : "medal_silver";
            world.AddPicture(AssetPath.RankIcon.Of(rank.IconId), $"icon/{medal}");
            Add(AssetPath.RankIcon.Big, rank.IconId, medal);
        }

        void Add(AssetKind kind, int id, string picture) =>
            world.AddPicture(kind.Of(id), $"icon/{picture}");
    }

    /// <summary>What quests ask for.</summary>
    static void AddTargets(WorldBuilder world)
    {
        // The red capsule stands for any colour, here and in the targets below.
        world.AddPicture(AssetPath.ItemIcon.Thumbnail.TextureOf(AnyCapsule), "icon/capsule_red_small");
        foreach (var (target, picture) in new[]
                 {
                     (TargetType.None, "quest"), (TargetType.Enemy, "skull"), (TargetType.OwnItem, "bag"), (TargetType.Gimmick, "flag"),
                     (TargetType.TalkNpc, "chat"), (TargetType.CraftItem, "craft"), (TargetType.ClearDungeon, "dungeon"), (TargetType.GetCore, "capsule_red"),
                 })
            Add(AssetPath.Quest.QuestTargetTypeIconOf(target), picture);

        Add(AssetPath.Quest.CoreIcon, "capsule_red");
        Add(AssetPath.Quest.EtherIcon, "star");
        Add(AssetPath.Quest.QuestTargetIcon, "flag");
        Add(AssetPath.Quest.MultiDungeon, "coop");
        Add(AssetPath.Quest.AllEnemy, "skull");
        Add(AssetPath.Quest.AllCraft, "craft");
        Add(AssetPath.Quest.AllCollection, "bag");

        void Add(AssetAddress asset, string picture) => world.AddPicture(asset, $"icon/{picture}");
    }

    static void AddTips(WorldBuilder world)
    {
        // Tips are numbered from 1 up to and including the count, in both the address and the
        // picture's name.
        for (var i = 1; i <= TipPictures.Count; i++)
            world.AddPicture(AssetPath.Tips.Of(i), $"tip/{i}");
    }
}
