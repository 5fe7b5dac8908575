/*
 * Gives the tables of master data their names and row keys. A table starts out empty and is filled
 * either by UpdateMasterData with rows for a new player or by LoadAll, which has MasterDataLoading
 * decode the tables on the workers and then publishes them together. Masters gathers the tables by
 * reflection, so a public property added here takes part in version checks, fetching and loading
 * without being registered elsewhere.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Network;

/// <remarks>
/// The tables live as long as the manager; loading only replaces their rows. Every property of their kind is a table to load.
/// </remarks>
public sealed partial class MasterDataManager
{
    /// <summary>
    /// The string is the name in the server's version list, in requests and for the stored file, so
    /// it must match the server's spelling. The key must be unique among the rows: a second row
    /// with the same id makes the decoding throw, and then no table of that load is published.
    /// </summary>
    public MasterData<int, MasterEquipment> MasterDataEquipments { get; } = new("Equipment", row => row.Id);
    public MasterData<int, MasterEnemy> MasterEnemys { get; } = new("Enemy", row => row.Id);
    public MasterData<int, MasterEnemyCategory> MasterEnemyCategories { get; } = new("EnemyCategory", row => row.Id);
    public MasterData<int, MasterBaseCharacter> MasterDataBaseCharas { get; } = new("BaseCharacter", row => row.Id);
    public MasterData<int, MasterPlayerCharacter> MasterDataPlayerCharas { get; } = new("PlayerCharacter", row => row.Id);
    public MasterData<int, MasterItem> MasterDataItems { get; } = new("Item", row => row.Id);
    public MasterData<int, MasterFood> MasterFoods { get; } = new("Food", row => row.Id);
    public MasterData<int, MasterSkillRange> MasterDataSkillRanges { get; } = new("SkillRange", row => row.Id);
    /// <summary>
    /// LinkSkills hands each hit to the skill in its SkillId, in the order of this table; a hit
    /// whose skill is missing stays unlinked.
    /// </summary>
    public MasterData<int, MasterHit> MasterDataHits { get; } = new("Hit", row => row.Id);
    /// <summary>
    /// SearchRange and Hits of a skill don't come from its row alone: LinkSkills has to run again
    /// whenever skills, ranges or hits are replaced.
    /// </summary>
    public MasterData<int, MasterSkill> MasterDataSkills { get; } = new("Skill", row => row.Id);
    public LearnSkillMaster MasterDataLearnSkills { get; } = new();
    public EnchantMaster MasterDataEnchant { get; } = new();
    public EnchantEffectMaster MasterEnchantEffects { get; } = new();
    public MasterData<int, MasterBullet> MasterDataBullets { get; } = new("Bullet", row => row.Id);
    public EnvironmentMaster MasterEnvironment { get; } = new();
    public MasterData<int, MasterProvince> MasterProvinces { get; } = new("Province", row => row.Id);
    public MasterData<int, MasterArea> MasterAreas { get; } = new("Area", row => row.Id);
    public MasterData<int, MasterZone> MasterZones { get; } = new("Zone", row => row.Id);
    public MasterData<int, MasterLandmark> MasterLandmarks { get; } = new("Landmark", row => row.Id);
    public MasterData<int, MasterNpc> MasterNpcs { get; } = new("Npc", row => row.Id);
    public MasterData<int, MasterRecipe> MasterDataRecipes { get; } = new("Recipe", row => row.Id);
    public MasterData<int, MasterAbility> MasterAbilities { get; } = new("Ability", row => row.Id);
    public MasterData<int, MasterWeaponType> MasterWeaponTypes { get; } = new("WeaponType", row => row.Id);
    public GeneralParamsMaster MasterGeneralParamLists { get; } = new();
    public AbilityFrequencyMaster MasterAbilityFrequencyLists { get; } = new();
    public MasterData<int, MasterHonoraryTitle> MasterHonoraryTitleList { get; } = new("HonoraryTitle", row => row.Id);
    public MasterData<int, MasterStamp> MasterDataStamp { get; } = new("Stamp", row => row.Id);
    public MasterData<int, MasterCore> MasterCores { get; } = new("Core", row => row.Id);
    public ItemRouteMaster MasterItemRoutes { get; } = new();
    public MasterData<int, MasterTips> MasterTipsDatas { get; } = new("Tips", row => row.Id);
    public GrowEquipmentTreeMaster MasterGrowEquipmentTrees { get; } = new();
    public GrowEquipmentEnchantGroupMaster MasterGrowEquipmentEnchantGroups { get; } = new();
    public MasterData<int, MasterGrowEquipmentEnergyMaterial> MasterGrowEquipmentEnergyMaterials { get; } =
        new("GrowEquipmentEnergyMaterial", row => row.Id);
    public MasterData<int, MasterEnchantEffectInfo> MasterEnchantEffectInfos { get; } = new("EnchantEffectInfo", row => row.Id);
    /// <summary>
    /// The table's name differs from the property's here, and the name is what counts: were it
    /// changed, LoadAll would skip the server's entry and GetVersion would fall back to 0.
    /// </summary>
    public MasterData<int, MasterFastTravel> MasterFastTravels { get; } = new("FastTravelJoin", row => row.Id);
    public MasterData<int, MasterGallery> MasterGalleries { get; } = new("Gallery", row => row.Id);
    public MasterData<int, MasterProfileCharacter> MasterProfileCharacters { get; } = new("ProfileCharacter", row => row.Id);
    public MessageMaster MasterMessages { get; } = new();
    public InnerPushMessageMaster MasterInnerPushMessages { get; } = new();
    public MasterData<int, MasterShop> MasterShops { get; } = new("Shop", row => row.Id);
    public MasterData<int, MasterShopItem> MasterShopItems { get; } = new("ShopItem", row => row.Id);
    public CharacterRankMaster MasterCharacterRanks { get; } = new();
    public EquipmentSkillGroupMaster MasterEquipmentSkillGroups { get; } = new();
    public MasterData<int, MasterBonusGroup> MasterBonusGroups { get; } = new("BonusGroup", row => row.Id);
    public MasterData<int, MasterWaveEvent> MasterWaveEvents { get; } = new("WaveEvent", row => row.Id);
    public MasterData<int, MasterRushBonus> MasterRushBonuses { get; } = new("RushBonus", row => row.Id);
    public MasterData<int, MasterPlayerCharacterJob> MasterPlayerCharacterJobs { get; } = new("PlayerCharacterJob", row => row.Id);
    public UpgradeJobMaterialMaster MasterUpgradeJobMaterials { get; } = new();

    /// <summary>
    /// Built on first use and then kept, which works because the table properties have no setter.
    /// The type filter leaves out MasterWebviewUrls and MasterEnemyRewards, which are public but no
    /// tables. Keys are table names, not property names: MasterFoods is found under "Food". Two
    /// tables with one name would make ToDictionary throw.
    /// </summary>
    Dictionary<string, MasterData> Masters => field ??= typeof(MasterDataManager).GetProperties()
        .Where(property => property.PropertyType.IsAssignableTo(typeof(MasterData)))
        .Select(property => (MasterData)property.GetValue(this)!)
        .ToDictionary(table => table.Name);
}
