using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>The assets that the game asks for because a row names them. A kind of asset that has come into the world gets its lines here.</summary>
static class WantedAssets
{
    const int CharactersTip = 2;

    public static void AddTo(WorldBuilder world)
    {
        var tables = new MasterTables();
        var itemIcons = tables.Item.Select(row => (Row: (object)row, row.IconId))
            .Concat(tables.Food.Select(row => (Row: (object)row, row.IconId)))
            .Concat(tables.Equipment.Select(row => (Row: (object)row, row.IconId)))
            .Concat(tables.Recipe.Select(row => (Row: (object)row, row.IconId)))
            .Concat(tables.Core.Select(row => (Row: (object)row, row.IconIdS)));
        foreach (var (row, icon) in itemIcons)
        {
            Want(AssetPath.ItemIcon.GetAssetBundleName(icon), AssetPath.ItemIcon.GetAssetName(icon), row);
            Want(AssetPath.ItemIcon.Thumbnail.GetAssetBundleName(icon), AssetPath.ItemIcon.Thumbnail.GetTextureAssetName(icon), row);
        }

        foreach (var weapon in tables.Equipment.Where(row => row is { WeaponType: > 0, TextureBaseId: >= 0 }))
            Want(
                AssetPath.Equip.Weapon.GetIconTextureAssetBundleName(weapon.ModelId, weapon.TextureBaseId),
                AssetPath.Equip.Weapon.GetIconTextureAssetName(weapon.ModelId, weapon.TextureBaseId), weapon);
        foreach (var piece in tables.Equipment.Where(row => row is { WeaponType: 0, TextureBaseId: >= 0 }))
            Want(
                AssetPath.Equip.GetIconAssetBundleName(piece.Type, piece.TextureBaseId, piece.TextureOptId),
                AssetPath.Equip.GetIconAssetName(piece.Type, piece.TextureBaseId, piece.TextureOptId), piece);

        var seen = tables.PlayerCharacter.Select(row => row.BaseCharaId)
            .Concat(tables.Npc.Select(row => row.BaseCharacterId))
            .Concat(tables.Enemy.Select(row => row.BaseCharaId))
            .ToHashSet();
        foreach (var character in tables.BaseCharacter.Where(CharacterBuilder.IsHuman))
        {
            Want(
                AssetPath.Character.BodyTexture.GetAssetBundleName(character.TemplateId, character.TextureId),
                AssetPath.Character.BodyTexture.GetAssetName(character.TemplateId, character.TextureId), character);
            Want(
                AssetPath.Character.BodyTexture.GetAssetBundleName(character.TemplateId, character.TextureId, isHD: true),
                AssetPath.Character.BodyTexture.GetAssetName(character.TemplateId, character.TextureId, isHD: true), character);
        }

        foreach (var job in tables.PlayerCharacterJob)
        {
            var person = tables.PlayerCharacter.First(row => row.Id == job.PlayerCharaId).BaseCharaId;
            Want(AssetPath.Character.SkillCutIn.GetAssetBundleName(person, job.TextureId), AssetPath.Character.SkillCutIn.GetAssetName(job.TextureId), job);
            Want(
                AssetPath.Character.BodyTexture.GetAssetBundleName(job.TemplateId, job.TextureId),
                AssetPath.Character.BodyTexture.GetAssetName(job.TemplateId, job.TextureId), job);
            Want(
                AssetPath.Character.DeckBG.GetAssetBundleName(job.TemplateId, job.TextureId),
                AssetPath.Character.DeckBG.GetAssetName(job.TemplateId, job.TextureId), job);
            foreach (var picture in (AssetKind[])[AssetPath.Character.AbilityGet, AssetPath.Character.Profile.FaceIcon])
                Want(picture.GetAssetBundleName(job.TextureId), picture.GetAssetName(job.TextureId), job);
        }

        foreach (var weapon in tables.Equipment.Where(row => row is { WeaponType: > 0, TextureBaseId: >= 0 }))
            Want(AssetPath.Equip.Weapon.GetTemplateAssetBundleName(weapon.ModelId), AssetPath.Equip.Weapon.GetTemplateAssetName(weapon.ModelId), weapon);
        foreach (var skill in tables.Skill)
            Want(AssetPath.ActionObjectTable.GetAssetBundleName(skill.ActionId), AssetPath.ActionObjectTable.GetAssetName(skill.ActionId), skill);
        foreach (var character in tables.BaseCharacter.Where(row => seen.Contains(row.Id)))
            Want(AssetPath.Character.FaceIcon.GetAssetBundleName(character), AssetPath.Character.FaceIcon.GetAssetName(character), character);

        foreach (var bullet in tables.Bullet)
            Want(AssetPath.Bullet.GetAssetBundleName(bullet.TemplateId), AssetPath.Bullet.GetAssetName(bullet.TemplateId), bullet);
        foreach (var ability in tables.Ability)
            Want(AssetPath.Ability.GetIconTypeAssetBundleName(ability.IconId), AssetPath.Ability.GetIconTypeAssetName(ability.IconId), ability);
        foreach (var enchant in tables.Enchant)
            Want(AssetPath.EnchantIcon.GetAssetBundleName(enchant.IconId), AssetPath.EnchantIcon.GetAssetName(enchant.IconId), enchant);
        foreach (var effect in tables.EnchantEffectInfo)
            Want(AssetPath.SkillInfoIcon.GetAssetBundleName(effect.IconId), AssetPath.SkillInfoIcon.GetAssetName(effect.IconId), effect);
        foreach (var title in tables.HonoraryTitle)
            Want(AssetPath.HonoraryTitle.TypeIcon.GetAssetBundleName(title.IconId), AssetPath.HonoraryTitle.TypeIcon.GetAssetName(title.IconId), title);
        foreach (var rank in tables.CharacterRank)
            Want(AssetPath.RankIcon.GetAssetBundleName(rank.IconId), AssetPath.RankIcon.GetAssetName(rank.IconId), rank);
        foreach (var stamp in tables.Stamp)
            Want(AssetPath.Stamp.GetAssetBundleName(stamp.ImgId), AssetPath.Stamp.GetAssetName(stamp.ImgId), stamp);
        foreach (var shop in tables.Shop)
        {
            Want(AssetPath.Shop.Button.GetAssetBundleName(shop.ButtonImageId), AssetPath.Shop.Button.GetAssetName(shop.ButtonImageId), shop);
            Want(AssetPath.Shop.BGTile.GetAssetBundleName(shop.BackgroundId), AssetPath.Shop.BGTile.GetAssetName(shop.BackgroundId), shop);
            foreach (var front in new[] { false, true })
                Want(AssetPath.Shop.BG.GetAssetBundleName(shop.BackgroundId, front), AssetPath.Shop.BG.GetAssetName(shop.BackgroundId, front), shop);
        }

        foreach (var product in SaleProducts.Rows)
            Want(AssetPath.Purchase.GetAssetBundleName(product.IconName), AssetPath.Purchase.GetAssetName(product.IconName), product);
        foreach (var pupil in Pupils.All.Select(one => tables.BaseCharacter.First(row => row.Id == one.BaseCharacter)))
            Want(
                AssetPath.Character.Square.GetAssetBundleName(pupil),
                AssetPath.Character.Square.GetTexture2DAssetName(pupil.TemplateId, pupil.TextureId), pupil);
        foreach (var pupil in Pupils.All.Select(one => tables.BaseCharacter.First(row => row.Id == one.BaseCharacter)))
            Want(
                AssetPath.Character.EquipIcon.GetAssetBundleName(pupil.TemplateId, pupil.Id),
                AssetPath.Character.EquipIcon.GetAssetName(pupil.TemplateId, pupil.Id), pupil);
        foreach (var landmark in tables.Landmark)
            Want(AssetPath.Taxi.Icon.GetAssetBundleName(landmark.IconId), AssetPath.Taxi.Icon.GetAssetName(landmark.IconId), landmark);
        foreach (var province in tables.Province.Where(MasterDataExtensions.IsDisplayableTaxi))
            Want(AssetPath.Taxi.Map.GetAssetBundleName(province.Id), AssetPath.Taxi.Map.GetAssetName(province.Id), province);
        foreach (var tip in tables.Tips.Where(row => row.Layout != CharactersTip))
            Want(AssetPath.Tips.GetAssetBundleName(tip.FileId), AssetPath.Tips.GetAssetName(tip.FileId), tip);

        WantGachas(world, tables);

        void Want(string bundle, string name, object row) => world.Want(bundle, name, RowChecks.Describe(row));
    }

    static void WantGachas(WorldBuilder world, MasterTables tables)
    {
        foreach (var gacha in Gachas.Rows.Select(static row => new ModelGacha(row.Gacha, row.MedalGacha)))
        {
            Want(AssetPath.Gacha.HeaderImage, gacha.HeaderImgId);
            world.Want(
                AssetPath.Gacha.PickupBackGround.GetPickupBGAssetBundleName(gacha.BackGroundImgId),
                AssetPath.Gacha.PickupBackGround.GetPickupBGAssetName(gacha.BackGroundImgId), gacha.Name);
            world.Want(
                AssetPath.Gacha.PickupBackGround.GetStatusBGAssetBundleName(gacha.BackGroundImgId),
                AssetPath.Gacha.PickupBackGround.GetStatusBGAssetName(gacha.BackGroundImgId), gacha.Name);
            foreach (var button in gacha.GachaButtonList)
                Want(AssetPath.Gacha.Button, button.ButtonImgId);
            foreach (var job in gacha.ItemList.Where(static prize => prize.Job.IsValid).Select(prize => tables.PlayerCharacterJob.First(row => row.Id == prize.Job.JobId)))
            {
                Want(AssetPath.Gacha.JobName, job.JobId);
                Want(AssetPath.Gacha.JobCharaName, tables.PlayerCharacter.First(row => row.Id == job.PlayerCharaId).BaseCharaId);
                world.Want(
                    AssetPath.Character.EventCutIn.GetAssetBundleName(job.TextureId), AssetPath.Character.EventCutIn.GetSpriteAssetName(job.TextureId), gacha.Name);
                world.Want(
                    AssetPath.Character.Standing.GetAssetBundleName(job.TemplateId, job.TextureId),
                    AssetPath.Character.Standing.GetAssetName(job.TemplateId, job.TextureId), gacha.Name);
                world.Want(
                    AssetPath.Character.FaceIcon.GetAssetBundleName(job.TemplateId, job.TextureId),
                    AssetPath.Character.FaceIcon.GetAssetName(job.TemplateId, job.TextureId), gacha.Name);
            }

            void Want(AssetKind kind, int id) => world.Want(kind.GetAssetBundleName(id), kind.GetAssetName(id), gacha.Name);
        }
    }
}
