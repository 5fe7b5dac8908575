/*
 * Gathers the rows of the sample world into one object. The initializers run once for each new
 * instance, from top to bottom, and copy each source into a list of its own, so later reads return
 * the same list without building rows again. Where several sources feed a table, they are joined
 * in the order written. Rows refer to each other across tables by id, so a row left out here can
 * leave references elsewhere without a target.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>All tables that clients download. Each property has its table's name; one without rows is empty, never missing.</summary>
public sealed class MasterTables
{
    /// <summary>
    /// Growth trees are made from weapons and clothes only, so the invisible pieces have none.
    /// </summary>
    public List<MasterEquipment> Equipment { get; } = [.. Weapons.Rows, .. Clothes.Rows, .. InvisiblePieces.Rows];
    public List<MasterEnemy> Enemy { get; } = [.. Monsters.Rows];
    public List<MasterEnemyCategory> EnemyCategory { get; } = [.. Monsters.Categories];
    public List<MasterBaseCharacter> BaseCharacter { get; } = [.. BaseCharacters.Rows];
    public List<MasterPlayerCharacter> PlayerCharacter { get; } = [.. Pupils.Rows];
    public List<MasterItem> Item { get; } = [.. Materials.Rows, .. Dishes.Rows, .. Keepsakes.Rows, .. Jobs.Items];
    public List<MasterFood> Food { get; } = [.. Foods.Rows];
    public List<MasterSkillRange> SkillRange { get; } = [.. SkillRanges.Rows];
    /// <summary>
    /// TurretHit is a single row, hence no spread in front of it.
    /// </summary>
    public List<MasterHit> Hit { get; } = [Bullets.TurretHit, .. PupilSkills.Hits, .. PartnerSkills.Hits, .. MonsterSkills.Hits];
    public List<MasterSkill> Skill { get; } = [.. PupilSkills.Rows, .. PartnerSkills.Rows, .. MonsterSkills.Rows];
    public List<MasterLearnSkill> LearnSkill { get; } = [.. PupilSkills.Learned];
    /// <summary>
    /// Each row names its effect by an id from EnchantEffect.
    /// </summary>
    public List<MasterEnchant> Enchant { get; } = [.. Enchants.Rows];
    /// <summary>
    /// InfoId in these rows points to EnchantEffectInfo.
    /// </summary>
    public List<MasterEnchantEffect> EnchantEffect { get; } = [.. EnchantEffects.Rows];
    public List<MasterBullet> Bullet { get; } = [.. Bullets.Rows];
    public List<MasterEnvironment> Environment { get; } = [.. Environments.Rows];
    public List<MasterProvince> Province { get; } = [.. Provinces.Rows];
    public List<MasterArea> Area { get; } = [.. Provinces.Areas];
    public List<MasterZone> Zone { get; } = [.. Fields.Zones];
    public List<MasterLandmark> Landmark { get; } = [.. Stops.Landmarks];
    public List<MasterNpc> Npc { get; } = [.. Staff.Rows, .. Animals.Rows, .. Chats.Writers];
    public List<MasterRecipe> Recipe { get; } = [.. Recipes.Rows];
    public List<MasterAbility> Ability { get; } = [.. Abilities.Rows];
    public List<MasterWeaponType> WeaponType { get; } = [.. WeaponTypes.Rows];
    /// <summary>
    /// The qualifier is needed: inside this class the bare name means the property, not the class
    /// that holds the rows.
    /// </summary>
    public List<MasterGeneralParams> GeneralParams { get; } = [.. SampleWorld.GeneralParams.Rows];
    public List<MasterAbilityFrequency> AbilityFrequency { get; } = [.. Abilities.Frequencies];
    public List<MasterHonoraryTitle> HonoraryTitle { get; } = [.. Titles.Rows];
    public List<MasterStamp> Stamp { get; } = [.. Stamps.Rows];
    public List<MasterCore> Core { get; } = [.. Capsules.Rows];
    public List<MasterItemRoute> ItemRoute { get; } = [.. Habitats.Routes];
    /// <summary>
    /// Qualified for the same reason as GeneralParams.
    /// </summary>
    public List<MasterTips> Tips { get; } = [.. SampleWorld.Tips.Rows];
    /// <summary>
    /// Refers to Equipment by piece, to GrowEquipmentEnchantGroup by group and to
    /// GrowEquipmentEnergyMaterial by first material.
    /// </summary>
    public List<MasterGrowEquipmentTree> GrowEquipmentTree { get; } = [.. EquipmentGrowth.Trees];
    /// <summary>
    /// Must not be sorted differently: the list keeps the ascending levels within each group.
    /// </summary>
    public List<MasterGrowEquipmentEnchantGroup> GrowEquipmentEnchantGroup { get; } = [.. EquipmentGrowth.Levels];
    public List<MasterGrowEquipmentEnergyMaterial> GrowEquipmentEnergyMaterial { get; } = [.. EquipmentGrowth.MaterialsOfLevels];
    public List<MasterEnchantEffectInfo> EnchantEffectInfo { get; } = [.. EnchantEffectInfos.Rows];
    /// <summary>
    /// The property's name differs from its row type, and it is the property that carries the
    /// table's name.
    /// </summary>
    public List<MasterFastTravel> FastTravelJoin { get; } = [.. Stops.Rows];
    public List<MasterGallery> Gallery { get; } = [.. Galleries.Rows];
    public List<MasterProfileCharacter> ProfileCharacter { get; } = [.. Profiles.Rows];
    public List<MasterMessage> Message { get; } = [.. Messages.Rows];
    public List<MasterInnerPushMessage> InnerPushMessage { get; } = [.. Reminders.Rows];
    public List<MasterShop> Shop { get; } = [.. Shops.Rows];
    public List<MasterShopItem> ShopItem { get; } = [.. Shops.Offers];
    public List<MasterCharacterRank> CharacterRank { get; } = [.. Ranks.Rows];
    /// <summary>
    /// Three levels for each of three groups. Equipment refers to them by group and level, not by
    /// id.
    /// </summary>
    public List<MasterEquipmentSkillGroup> EquipmentSkillGroup { get; } = [.. EquipmentSkills.Rows];
    public List<MasterBonusGroup> BonusGroup { get; } = [.. EventBonuses.Rows];
    public List<MasterWaveEvent> WaveEvent { get; } = [.. WaveEvents.Rows];
    public List<MasterRushBonus> RushBonus { get; } = [.. RushBonuses.Rows];
    public List<MasterPlayerCharacterJob> PlayerCharacterJob { get; } = [.. Jobs.Rows];
    public List<MasterUpgradeJobMaterial> UpgradeJobMaterial { get; } = [.. Jobs.Prices];
}
