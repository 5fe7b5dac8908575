/*
 * Declares the /debug/master-data call, which fetches chosen master tables by name. The request
 * lists the names, and the answer has one nullable list for each kind of table. A name in the
 * request matches a property of the answer, so the two models must stay in step.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/debug/master-data")]
public partial class DebugMasterDataApi : ProtoGenApi<DebugMasterDataApiResponse>;

[Model]
public partial class DebugMasterDataApiParam
{
    /// <summary>The tables wanted, named like the lists of the answer.</summary>
    [Key(1)] public List<string> MasterNameList { get; set; }
}

[Model]
public partial class DebugMasterDataApiResponse
{
    /// <summary>
    /// The lists from here on are nullable, so a reader must allow for a table that is absent.
    /// Their property names double as the names to ask for: "Bullets" asks for the list under key
    /// 2, and renaming the property would break that match.
    /// </summary>
    [Key(1)] public List<MasterBaseCharacter>? BaseCharacters { get; set; }
    [Key(2)] public List<MasterBullet>? Bullets { get; set; }
    [Key(3)] public List<MasterEnchant>? Enchants { get; set; }
    [Key(4)] public List<MasterEnchantEffect>? EnchantEffects { get; set; }
    [Key(5)] public List<MasterEnemy>? Enemies { get; set; }
    [Key(6)] public List<MasterSkillRange>? SkillRanges { get; set; }
    [Key(7)] public List<MasterEnvironment>? Environments { get; set; }
    [Key(8)] public List<MasterEquipment>? Equipments { get; set; }
    [Key(9)] public List<MasterGeneralParams>? GeneralParams { get; set; }
    [Key(10)] public List<MasterHit>? Hits { get; set; }
    [Key(11)] public List<MasterItem>? Items { get; set; }
    [Key(12)] public List<MasterLandmark>? Landmarks { get; set; }
    [Key(13)] public List<MasterLearnSkill>? LearnSkills { get; set; }
    /// <summary>
    /// Singular, unlike its neighbours, so the name to ask for is "Npc".
    /// </summary>
    [Key(14)] public List<MasterNpc>? Npc { get; set; }
    [Key(15)] public List<MasterPlayerCharacter>? PlayerCharacters { get; set; }
    [Key(16)] public List<MasterProvince>? Provinces { get; set; }
    [Key(17)] public List<MasterOpenQuest>? OpenQuests { get; set; }
    [Key(18)] public List<MasterRewardGroup>? RewardGroups { get; set; }
    [Key(19)] public List<MasterSkill>? Skills { get; set; }
    [Key(20)] public List<MasterSkillTree>? SkillTrees { get; set; }
    [Key(21)] public List<MasterZone>? Zones { get; set; }
    [Key(22)] public List<MasterRecipe>? Recipes { get; set; }
    [Key(23)] public List<MasterCore>? Cores { get; set; }
    [Key(24)] public List<MasterEnemyReward>? EnemyRewards { get; set; }
    [Key(25)] public List<MasterAbility>? Abilities { get; set; }
    [Key(26)] public List<MasterPlayerCharacterJob>? PlayerCharacterJobs { get; set; }
}
