/*
 * Goes through the master tables, the sale products, the pupils, the gachas and the panel classes,
 * and has the world want the asset that each of them refers to. Nothing is loaded or added here:
 * WorldBuilder.Want only notes the address and who would miss it, and WorldBuilder.Write has the
 * list checked once the bundles are written. So AddTo may run before or after the assets are
 * added, but must run before Write. It leaves the gachas to WantGachas, because their pictures are
 * read from a model built of two rows.
 */
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The assets that the game asks for because a row names them. A kind of asset that has come into the world gets its lines here.</summary>
static class WantedAssets
{
    /// <summary>
    /// Tips with this Layout want no picture.
    /// </summary>
    const int CharactersTip = 2;

    public static void AddTo(WorldBuilder world)
    {
        var tables = new MasterTables();
        // Casting each row to object lets five row types share one sequence. Core gives its
        // IconIdS where the others give IconId. Icons that several rows share are wanted once for
        // each row.
        var itemIcons = tables.Item.Select(row => (Row: (object)row, row.IconId))
            .Concat(tables.Food.Select(row => (Row: (object)row, row.IconId)))
            .Concat(tables.Equipment.Select(row => (Row: (object)row, row.IconId)))
            .Concat(tables.Recipe.Select(row => (Row: (object)row, row.IconId)))
            .Concat(tables.Core.Select(row => (Row: (object)row, row.IconIdS)));
        foreach (var (row, icon) in itemIcons)
        {
            Want(AssetPath.ItemIcon.Of(icon), row);
            Want(AssetPath.ItemIcon.Thumbnail.TextureOf(icon), row);
        }

        // A weapon has a WeaponType above 0; any other piece has 0 and goes through the next loop,
        // where the icon depends on type, base and option instead of the model. A negative
        // TextureBaseId wants no icon in either loop, while 0 is a valid id.
        foreach (var weapon in tables.Equipment.Where(row => row is { WeaponType: > 0, TextureBaseId: >= 0 }))
            Want(AssetPath.Equip.Weapon.IconTextureOf(weapon.ModelId, weapon.TextureBaseId), weapon);
        foreach (var piece in tables.Equipment.Where(row => row is { WeaponType: 0, TextureBaseId: >= 0 }))
            Want(AssetPath.Equip.IconOf(piece.Type, piece.TextureBaseId, piece.TextureOptId), piece);

        // The base characters that a player character, an NPC or an enemy refers to. The loop over
        // face icons further down needs them, so that a base character nobody uses wants no face.
        var seen = tables.PlayerCharacter.Select(row => row.BaseCharaId)
            .Concat(tables.Npc.Select(row => row.BaseCharacterId))
            .Concat(tables.Enemy.Select(row => row.BaseCharaId))
            .ToHashSet();
        foreach (var character in tables.BaseCharacter.Where(CharacterBuilder.IsHuman))
        {
            // The same template and texture are wanted twice, in the plain and in the HD form.
            Want(AssetPath.Character.BodyTexture.Of(character.TemplateId, character.TextureId), character);
            Want(AssetPath.Character.BodyTexture.Of(character.TemplateId, character.TextureId, isHD: true), character);
        }

        foreach (var job in tables.PlayerCharacterJob)
        {
            // The cut-in goes by the base character, which the job knows only by way of its player
            // character. That row must exist, as First throws otherwise.
            var person = tables.PlayerCharacter.First(row => row.Id == job.PlayerCharaId).BaseCharaId;
            Want(AssetPath.Character.SkillCutIn.Of(person, job.TextureId), job);
            Want(AssetPath.Character.BodyTexture.Of(job.TemplateId, job.TextureId), job);
            Want(AssetPath.Character.DeckBG.Of(job.TemplateId, job.TextureId), job);
            // These kinds go by the texture alone, unlike the body and the deck background, which
            // need the template too.
            foreach (var picture in (AssetKind[])[AssetPath.Character.AbilityGet, AssetPath.Character.Profile.FaceIcon])
                Want(picture.Of(job.TextureId), job);
        }

        // The filter is the one for weapon icons, but the template depends on the model only, so
        // weapons that differ just in texture want the same address.
        foreach (var weapon in tables.Equipment.Where(row => row is { WeaponType: > 0, TextureBaseId: >= 0 }))
            Want(AssetPath.Equip.Weapon.TemplateOf(weapon.ModelId), weapon);
        foreach (var piece in tables.Equipment)
        {
            // An effect id of 0 stands for none. A piece with the ids 0 and 12 wants one effect,
            // and one with 12 and 12 wants the same address twice, which does no more than add an
            // entry.
            foreach (var effect in (int[])[piece.EquipEffectId, piece.EquipEffectId2])
                if (effect != 0)
                    Want(AssetPath.Effect.Of(effect), piece);
            if (piece.Wing != 0)
                Want(AssetPath.Equip.WingOf(piece.Wing), piece);
        }

        foreach (var skill in tables.Skill)
            Want(AssetPath.ActionObjectTable.Of(skill.ActionId), skill);
        foreach (var character in tables.BaseCharacter.Where(row => seen.Contains(row.Id)))
            Want(AssetPath.Character.FaceIcon.Of(character), character);

        foreach (var bullet in tables.Bullet)
            Want(AssetPath.Bullet.Of(bullet.TemplateId), bullet);
        foreach (var ability in tables.Ability)
            Want(AssetPath.Ability.IconTypeOf(ability.IconId), ability);
        foreach (var enchant in tables.Enchant)
            Want(AssetPath.EnchantIcon.Of(enchant.IconId), enchant);
        foreach (var effect in tables.EnchantEffectInfo)
            Want(AssetPath.SkillInfoIcon.Of(effect.IconId), effect);
        foreach (var title in tables.HonoraryTitle)
            Want(AssetPath.HonoraryTitle.TypeIcon.Of(title.IconId), title);
        foreach (var rank in tables.CharacterRank)
            Want(AssetPath.RankIcon.Of(rank.IconId), rank);
        foreach (var stamp in tables.Stamp)
            Want(AssetPath.Stamp.Of(stamp.ImgId), stamp);
        foreach (var shop in tables.Shop)
        {
            Want(AssetPath.Shop.Button.Of(shop.ButtonImageId), shop);
            Want(AssetPath.Shop.BGTile.Of(shop.BackgroundId), shop);
            // A shop needs both layers of its background, the one in front and the one behind.
            foreach (var front in new[] { false, true })
                Want(AssetPath.Shop.BG.Of(shop.BackgroundId, front), shop);
        }

        foreach (var product in SaleProducts.Rows)
            Want(AssetPath.Purchase.Of(product.IconName), product);
        // Each pupil's BaseCharacter must be in the table, or First throws here before anything is
        // written.
        foreach (var pupil in Pupils.All.Select(one => tables.BaseCharacter.First(row => row.Id == one.BaseCharacter)))
            Want(AssetPath.Character.Square.TextureOf(pupil), pupil);
        foreach (var pupil in Pupils.All.Select(one => tables.BaseCharacter.First(row => row.Id == one.BaseCharacter)))
            Want(AssetPath.Character.EquipIcon.Of(pupil.TemplateId, pupil.Id), pupil);
        foreach (var landmark in tables.Landmark)
            Want(AssetPath.Taxi.Icon.Of(landmark.IconId), landmark);
        // Provinces with a BgId of 0 have no symbol to want.
        foreach (var province in tables.Province.Where(static row => row.BgId != 0))
            Want(AssetPath.BGSymbol.Of(province.BgId), province);
        foreach (var province in tables.Province.Where(MasterDataExtensions.IsDisplayableTaxi))
            Want(AssetPath.Taxi.Map.Of(province.Id), province);
        // These three come on top of the item icon and its thumbnail, which a medal wants already
        // as a row of the Item table.
        foreach (var medal in tables.Item.Where(static row => row.Type == ItemSubCategory.Medal))
            foreach (var kind in (AssetKind[])[AssetPath.EventItem.Texture, AssetPath.EventItem.Frame, AssetPath.EventItemParticle.Texture])
                Want(kind.Of(medal.IconId), medal);
        foreach (var tip in tables.Tips.Where(row => row.Layout != CharactersTip))
            Want(AssetPath.Tips.Of(tip.FileId), tip);

        // Distinct keeps each class once even if both panels live in the same assembly. Classes
        // without a template are passed over. There is no row to describe here, so the name of the
        // class tells who wants the screen.
        foreach (var panel in typeof(PanelBase).Assembly.GetTypes().Concat(typeof(PanelBattle).Assembly.GetTypes()).Distinct())
            if (TemplateAttribute.Find(panel) is { } template)
                world.Want(AssetPath.UI.TemplateOf(template), panel.Name);
        WantGachas(world, tables);

        void Want(AssetAddress asset, object row) => world.Want(asset, RowChecks.Describe(row));
    }

    static void WantGachas(WorldBuilder world, MasterTables tables)
    {
        // The pictures are read from the model made of both rows, not from the rows themselves.
        foreach (var gacha in Gachas.Rows.Select(static row => new ModelGacha(row.Gacha, row.MedalGacha)))
        {
            Want(AssetPath.Gacha.HeaderImage, gacha.HeaderImgId);
            world.Want(AssetPath.Gacha.PickupBackGround.PickupBGOf(gacha.BackGroundImgId), gacha.Name);
            world.Want(AssetPath.Gacha.PickupBackGround.StatusBGOf(gacha.BackGroundImgId), gacha.Name);
            foreach (var button in gacha.GachaButtonList)
                Want(AssetPath.Gacha.Button, button.ButtonImgId);
            // Prizes that are no jobs are skipped. Each of the others must have its row in
            // PlayerCharacterJob, and that row its player character.
            foreach (var job in gacha.ItemList.Where(static prize => prize.Job.IsValid).Select(prize => tables.PlayerCharacterJob.First(row => row.Id == prize.Job.JobId)))
            {
                Want(AssetPath.Gacha.JobName, job.JobId);
                Want(AssetPath.Gacha.JobCharaName, tables.PlayerCharacter.First(row => row.Id == job.PlayerCharaId).BaseCharaId);
                world.Want(AssetPath.Character.EventCutIn.SpriteOf(job.TextureId), gacha.Name);
                world.Want(AssetPath.Character.Standing.Of(job.TemplateId, job.TextureId), gacha.Name);
                world.Want(AssetPath.Character.FaceIcon.Of(job.TemplateId, job.TextureId), gacha.Name);
            }

            // For kinds that take a single id. It stands inside the loop because it names the
            // current gacha as the one who would miss the asset.
            void Want(AssetKind kind, int id) => world.Want(kind.Of(id), gacha.Name);
        }
    }
}
