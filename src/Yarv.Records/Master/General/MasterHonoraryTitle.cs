using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class MasterHonoraryTitle
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3)] public string Desc { get; set; }
    [Key(4)] public List<EnchantEffect> EnchantEffects { get; set; }
    [Key(5)] public List<MasterMission> MasterMissions { get; set; }

    /// <summary>The stat that the title raises; none for a title without missions.</summary>
    [Key(6)] public MissionEnchantType MissionEnchantType { get; set; }

    /// <summary>The order of the titles with missions.</summary>
    [Key(7)] public int MissionIndex { get; set; }

    [Key(8, Name = "iconId")] public int IconId { get; set; }
}
