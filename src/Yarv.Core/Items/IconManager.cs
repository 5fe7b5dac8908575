/*
 * Turns ids and master data rows into loadings of pictures. A method that takes an id looks up the
 * row and hands it to the overload for rows, which picks the asset address; where the kind of
 * thing is open, LoadThumbnailImage and LoadOwned first choose by category. The paths end either
 * in Load, which starts a loading, or in None, which reports null and starts nothing. The tables
 * must have their rows before, since an id without a row ends in None.
 */
using System;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;
using TextureCallback = System.Action<Dravik.AssetRef<Engine.Texture>?>;

namespace Yarv;

/// <summary>
/// Loads the small pictures of everything that the player can own, meet or be asked for. Whoever gets one gives it back. Null comes when
/// there is none; a method that returns null has said so already.
/// </summary>
public static class IconManager
{
    /// <summary>
    /// One picture stands for all honorary titles, so the id of the title plays no part in the
    /// choice.
    /// </summary>
    const int HonoraryTitleIcon = 90000000;

    static MasterDataManager Masters => MasterDataManager.I;

    /// <summary>
    /// Takes a finished address and looks nothing up, so a loading comes back even if the asset
    /// turns out to be missing; that shows only in the callback.
    /// </summary>
    public static AssetBundleLoading LoadTexture(AssetAddress asset, TextureCallback? onCompleteLoad) =>
        Load(asset, onCompleteLoad);

    public static AssetBundleLoading LoadSprite(AssetAddress asset, Action<AssetRef<Sprite>?>? onCompleteLoad) =>
        Load(asset, onCompleteLoad);

    /// <summary>The picture of an item's icon id.</summary>
    public static AssetBundleLoading LoadThumbnail(int iconId, TextureCallback? onCompleteLoad) => Load(
        AssetPath.ItemIcon.Thumbnail.TextureOf(iconId), onCompleteLoad);

    /// <summary>
    /// For an unknown id the callback has already run with null when this returns null, so a caller
    /// must not wait for a loading then.
    /// </summary>
    public static AssetBundleLoading? LoadIconItem(int id, TextureCallback? onCompleteLoad) =>
        Masters.MasterDataItems.Get(id) is { } row ? LoadIconItem(row, onCompleteLoad) : None(onCompleteLoad);

    /// <summary>
    /// The picture goes by the row's IconId, not by the item's id.
    /// </summary>
    public static AssetBundleLoading LoadIconItem(MasterItem data, TextureCallback? onCompleteLoad) =>
        LoadThumbnail(data.IconId, onCompleteLoad);

    public static AssetBundleLoading? LoadIconFood(int id, TextureCallback? onCompleteLoad) =>
        Masters.MasterFoods.Get(id) is { } row ? LoadIconFood(row, onCompleteLoad) : None(onCompleteLoad);

    public static AssetBundleLoading LoadIconFood(MasterFood data, TextureCallback? onCompleteLoad) =>
        LoadThumbnail(data.IconId, onCompleteLoad);

    /// <summary>
    /// The owned food only names its master row by FoodId; the icon id is found there.
    /// </summary>
    public static AssetBundleLoading? LoadIconUserFood(UserFood food, TextureCallback? onCompleteLoad) =>
        LoadIconFood(food.FoodId, onCompleteLoad);

    public static AssetBundleLoading? LoadIconStamp(int id, TextureCallback? onCompleteLoad) =>
        Masters.MasterDataStamp.Get(id) is { } row ? LoadIconStamp(row, onCompleteLoad) : None(onCompleteLoad);

    /// <summary>
    /// Stamps have an address of their own, made from ImgId, and don't share the thumbnails of
    /// items and food.
    /// </summary>
    public static AssetBundleLoading LoadIconStamp(MasterStamp data, TextureCallback? onCompleteLoad) =>
        Load(AssetPath.Stamp.ThumbnailOf(data.ImgId), onCompleteLoad);

    public static AssetBundleLoading? LoadIconRecipe(int id, TextureCallback? onCompleteLoad) =>
        Masters.MasterDataRecipes.Get(id) is { } row ? LoadIconRecipe(row, onCompleteLoad) : None(onCompleteLoad);

    /// <summary>What the recipe makes.</summary>
    public static AssetBundleLoading? LoadIconRecipe(MasterRecipe data, TextureCallback? onCompleteLoad) => data.CraftItemCategory switch
    {
        ItemCategory.Item => LoadIconItem(data.CraftItemId, onCompleteLoad),
        ItemCategory.Food => LoadIconFood(data.CraftItemId, onCompleteLoad),
        ItemCategory.Equipment => LoadIconEquip(data.CraftItemId, onCompleteLoad),
        _ => None(onCompleteLoad),
    };

    /// <summary>
    /// Only equipment has a big picture. A recipe for an item or food falls back to the usual icon,
    /// so the size that arrives depends on what is made.
    /// </summary>
    public static AssetBundleLoading? LoadBigIconRecipe(int id, TextureCallback? onCompleteLoad)
    {
        if (Masters.MasterDataRecipes.Get(id) is not { } recipe)
            return None(onCompleteLoad);
        if (recipe.CraftItemCategory != ItemCategory.Equipment)
            return LoadIconRecipe(recipe, onCompleteLoad);
        // The null arm has to stay ahead of the last one, because a var pattern matches null too.
        return Masters.MasterDataEquipments.Get(recipe.CraftItemId) switch
        {
            null => None(onCompleteLoad),
            { Type: ItemSubCategory.Head or ItemSubCategory.Body } armor => LoadBigIconArmor(armor, onCompleteLoad),
            var weapon => LoadBigIconWeapon(weapon, onCompleteLoad),
        };
    }

    /// <summary>
    /// Head, body and accessory pieces are addressed by type and texture ids, the rest by model and
    /// texture. Null must be caught first, as the last arm takes whatever is left.
    /// </summary>
    public static AssetBundleLoading? LoadIconEquip(int id, TextureCallback? onCompleteLoad) => Masters.MasterDataEquipments.Get(id) switch
    {
        null => None(onCompleteLoad),
        { Type: ItemSubCategory.Head or ItemSubCategory.Body or ItemSubCategory.Accessory } armor => LoadIconArmor(armor, onCompleteLoad),
        var weapon => LoadIconWeapon(weapon, onCompleteLoad),
    };

    public static AssetBundleLoading LoadIconWeapon(MasterEquipment data, TextureCallback? onCompleteLoad) => Load(
        AssetPath.Equip.Weapon.ThumbnailTextureOf(data.ModelId, data.TextureBaseId), onCompleteLoad);

    public static AssetBundleLoading LoadBigIconWeapon(MasterEquipment data, TextureCallback? onCompleteLoad) => Load(
        AssetPath.Equip.Weapon.IconTextureOf(data.ModelId, data.TextureBaseId), onCompleteLoad);

    /// <summary>
    /// The type is part of the address, since the same texture ids alone don't say which kind of
    /// piece is meant.
    /// </summary>
    public static AssetBundleLoading LoadIconArmor(MasterEquipment data, TextureCallback? onCompleteLoad) => Load(
        AssetPath.Equip.ThumbnailOf(data.Type, data.TextureBaseId, data.TextureOptId), onCompleteLoad);

    public static AssetBundleLoading LoadBigIconArmor(MasterEquipment data, TextureCallback? onCompleteLoad) => Load(
        AssetPath.Equip.IconOf(data.Type, data.TextureBaseId, data.TextureOptId), onCompleteLoad);

    public static AssetBundleLoading? LoadIconCharacter(int id, TextureCallback? onCompleteLoad) =>
        Masters.MasterDataBaseCharas.Get(id) is { } row ? LoadIconCharacter(row, onCompleteLoad) : None(onCompleteLoad);

    public static AssetBundleLoading LoadIconCharacter(MasterBaseCharacter masterCharacterData, TextureCallback? onCompleteLoad) => Load(
        AssetPath.Character.FaceIcon.Of(masterCharacterData), onCompleteLoad);

    /// <summary>
    /// An NPC has no picture of its own and shows the face of its base character. An unknown NPC
    /// becomes id 0, which ends in None as long as the base characters have no row 0.
    /// </summary>
    public static AssetBundleLoading? LoadIconNPCCharacter(int npcid, TextureCallback? onCompleteLoad) =>
        LoadIconCharacter(Masters.MasterNpcs.Get(npcid)?.BaseCharacterId ?? 0, onCompleteLoad);

    /// <summary>
    /// Goes through the base character as for an NPC, with 0 standing for an unknown enemy.
    /// </summary>
    public static AssetBundleLoading? LoadIconEnemy(int id, TextureCallback? onCompleteLoad) =>
        LoadIconCharacter(Masters.MasterEnemys.Get(id)?.BaseCharaId ?? 0, onCompleteLoad);

    public static AssetBundleLoading? LoadCapsuleTexture(int id, CoreRare rarity, TextureCallback? onCompleteLoad) =>
        Masters.MasterCores.Get(id) is { } core ? LoadCapsuleTexture(core, rarity, onCompleteLoad) : None(onCompleteLoad);

    /// <summary>
    /// The rarity chooses the icon id and the asset kind chooses the size, so both capsule textures
    /// of a core share one id.
    /// </summary>
    public static AssetBundleLoading LoadCapsuleTexture(MasterCore core, CoreRare rarity, TextureCallback? onCompleteLoad) =>
        Load(AssetPath.Capsule.Texture, GetCapsuleIconId(core, rarity), onCompleteLoad);

    public static AssetBundleLoading? LoadCapsuleSmallTexture(int id, CoreRare rarity, TextureCallback? onCompleteLoad) =>
        Masters.MasterCores.Get(id) is { } core ? LoadCapsuleSmallTexture(core, rarity, onCompleteLoad) : None(onCompleteLoad);

    public static AssetBundleLoading LoadCapsuleSmallTexture(MasterCore core, CoreRare rarity, TextureCallback? onCompleteLoad) =>
        Load(AssetPath.Capsule.SmallTexture, GetCapsuleIconId(core, rarity), onCompleteLoad);

    /// <summary>
    /// Uses the capsule's icon id among the item thumbnails, not among the capsule textures.
    /// </summary>
    public static AssetBundleLoading? LoadCapsuleThumbnailImage(int id, CoreRare rarity, TextureCallback? onCompleteLoad) =>
        Masters.MasterCores.Get(id) is { } core ? LoadThumbnail(GetCapsuleIconId(core, rarity), onCompleteLoad) : None(onCompleteLoad);

    public static AssetBundleLoading? LoadCapsuleSprite(int id, CoreRare rarity, Action<AssetRef<Sprite>?>? onCompleteLoad) =>
        Masters.MasterCores.Get(id) is { } core
            ? Load(AssetPath.Capsule.Sprite, GetCapsuleIconId(core, rarity), onCompleteLoad)
            : None(onCompleteLoad);

    /// <summary>
    /// C is the default arm, so a value outside the named rarities gets IconIdC as well. For
    /// example, S gives IconIdS, while C matches no named arm and falls through to IconIdC.
    /// </summary>
    public static int GetCapsuleIconId(MasterCore core, CoreRare rarity) => rarity switch
    {
        CoreRare.B => core.IconIdB,
        CoreRare.A => core.IconIdA,
        CoreRare.S => core.IconIdS,
        CoreRare.Ss => core.IconIdSS,
        _ => core.IconIdC,
    };

    /// <summary>
    /// The event item methods expect an icon id, not an item id; it goes into the address without a
    /// lookup.
    /// </summary>
    public static AssetBundleLoading LoadEventItemParticleTexture(int iconId, TextureCallback? onCompleteLoad) =>
        Load(AssetPath.EventItemParticle.Texture, iconId, onCompleteLoad);

    public static AssetBundleLoading LoadEventItemBigTexture(int iconId, TextureCallback? onCompleteLoad) =>
        Load(AssetPath.EventItem.Texture, iconId, onCompleteLoad);

    public static AssetBundleLoading LoadEventItemFrame(int iconId, Action<AssetRef<Sprite>?>? onCompleteLoad) =>
        Load(AssetPath.EventItem.Frame, iconId, onCompleteLoad);

    /// <summary>An item, or so much of a currency.</summary>
    public static AssetBundleLoading? LoadThumbnailImage(GeneralItem item, TextureCallback? onCompleteLoad) => item.Category switch
    {
        ItemCategory.Value => ItemRules.GetValueItemIconId(item.Type) is > 0 and var icon
            ? LoadThumbnail(icon, onCompleteLoad)
            : None(onCompleteLoad),
        ItemCategory.Stamp => LoadIconStamp(item.Id, onCompleteLoad),
        ItemCategory.HonoraryTitle => LoadThumbnail(HonoraryTitleIcon, onCompleteLoad),
        var category => LoadOwned(category, item.Id, onCompleteLoad),
    };

    /// <summary>What a quest asks for.</summary>
    public static AssetBundleLoading? LoadThumbnailImage(TargetParam targetData, TextureCallback? onCompleteLoad)
    {
        // An enemy id or an item id, depending on the target type.
        var value = targetData.TargetValue;
        // The order of the arms matters. The category is worked out for every value, even an enemy
        // id, so enemies must be taken before it is looked at. The second arm then drops the
        // target types that name no item. Stamps need their own arm because LoadIconAllItems has
        // none for them and would report null.
        return (targetData.TargetType, ItemRules.GetItemCategory(value)) switch
        {
            (TargetType.Enemy, _) => LoadIconEnemy(value, onCompleteLoad),
            (not (TargetType.OwnItem or TargetType.CollectItem or TargetType.DeliverItem or TargetType.EquippedTalkNpc
                or TargetType.CraftRecipe), _) => None(onCompleteLoad),
            (_, ItemCategory.Stamp) => LoadIconStamp(value, onCompleteLoad),
            _ => LoadIconAllItems(value, onCompleteLoad),
        };
    }

    public static AssetBundleLoading? LoadThumbnailImage(ConsumeItem item, TextureCallback? onCompleteLoad) =>
        LoadIconAllItems(item.ItemId, onCompleteLoad);

    /// <summary>
    /// The category is derived from the id alone. Stamps, honorary titles and currencies end in
    /// None here, so a caller that may have those must deal with them first.
    /// </summary>
    public static AssetBundleLoading? LoadIconAllItems(int id, TextureCallback? onCompleteLoad) =>
        LoadOwned(ItemRules.GetItemCategory(id), id, onCompleteLoad);

    public static AssetBundleLoading LoadQuestTargetTypeIcon(TargetType type, TextureCallback? onCompleteLoad) => Load(
        AssetPath.Quest.QuestTargetTypeIconOf(type), onCompleteLoad);

    /// <summary>
    /// This picture and the ones below have fixed addresses, so there is no id that could be
    /// unknown and the result is never null.
    /// </summary>
    public static AssetBundleLoading LoadQuestTargetCoreIcon(TextureCallback? onCompleteLoad) =>
        Load(AssetPath.Quest.CoreIcon, onCompleteLoad);

    public static AssetBundleLoading LoadQuestTargetEtherIcon(TextureCallback? onCompleteLoad) =>
        Load(AssetPath.Quest.EtherIcon, onCompleteLoad);

    public static AssetBundleLoading LoadQuestTargetObjectIcon(TextureCallback? onCompleteLoad) =>
        Load(AssetPath.Quest.QuestTargetIcon, onCompleteLoad);

    public static AssetBundleLoading LoadMultiDungeonIcon(TextureCallback? onCompleteLoad) =>
        Load(AssetPath.Quest.MultiDungeon, onCompleteLoad);

    public static AssetBundleLoading LoadAllEnemyIcon(TextureCallback? onCompleteLoad) => Load(AssetPath.Quest.AllEnemy, onCompleteLoad);

    public static AssetBundleLoading LoadAllCraftIcon(TextureCallback? onCompleteLoad) => Load(AssetPath.Quest.AllCraft, onCompleteLoad);

    public static AssetBundleLoading LoadAllCollectionIcon(TextureCallback? onCompleteLoad) =>
        Load(AssetPath.Quest.AllCollection, onCompleteLoad);

    /// <summary>
    /// Covers the categories that are found by id in a table. A recipe takes a second step: one
    /// that makes food goes from the recipe's row to LoadIconFood with CraftItemId and shows the
    /// food.
    /// </summary>
    static AssetBundleLoading? LoadOwned(ItemCategory category, int id, TextureCallback? onCompleteLoad) => category switch
    {
        ItemCategory.Item => LoadIconItem(id, onCompleteLoad),
        ItemCategory.Recipe => LoadIconRecipe(id, onCompleteLoad),
        ItemCategory.Equipment => LoadIconEquip(id, onCompleteLoad),
        ItemCategory.Food => LoadIconFood(id, onCompleteLoad),
        _ => None(onCompleteLoad),
    };

    /// <summary>
    /// Runs the callback at once, on the caller's stack and before the null is returned. A callback
    /// must therefore not rely on a variable that the caller sets from the result.
    /// </summary>
    static AssetBundleLoading? None<T>(Action<AssetRef<T>?>? onCompleteLoad) where T : EngineObject
    {
        onCompleteLoad?.Invoke(null);
        return null;
    }

    static AssetBundleLoading Load<T>(AssetKind kind, int id, Action<AssetRef<T>?>? onCompleteLoad) where T : EngineObject =>
        Load(kind.Of(id), onCompleteLoad);

    /// <summary>
    /// Every loading of this class starts here, so the rules for unwanted pictures and for errors
    /// hold for textures and sprites alike.
    /// </summary>
    static AssetBundleLoading Load<T>(AssetAddress asset, Action<AssetRef<T>?>? onCompleteLoad) where T : EngineObject
    {
        var loading = AssetManager.LoadAsyncAssetBundle<T>(
            asset, onCompleteLoad ?? (static unwanted => unwanted?.Release()));
        // Hooked up only after the variable is set, because the handler reads the error from it.
        loading.OnComplete(() =>
        {
            // A failure is reported as null, so that the caller can show that there is no picture.
            // A cancelled loading is left out: this handler doesn't call back for it.
            if (loading.Error is { } error && error != AssetError.Cancel)
                onCompleteLoad?.Invoke(null);
        });
        return loading;
    }
}
