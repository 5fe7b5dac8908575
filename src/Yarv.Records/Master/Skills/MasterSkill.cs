using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class MasterSkill
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3)] public string Desc { get; set; }
    [Key(4)] public int IconId { get; set; }

    /// <summary>The skill group of the base characters that have the skill.</summary>
    [Key(5)] public int CharaId { get; set; }

    /// <summary>A <see cref="SkillType"/>.</summary>
    [Key(6)] public int Type { get; set; }

    /// <summary>The timeline that plays the skill.</summary>
    [Key(7)] public int ActionId { get; set; }

    [Key(8)] public int RangeId { get; set; }
    [Key(9)] public int Sp { get; set; }

    /// <summary>In milliseconds.</summary>
    [Key(10)] public int CastTime { get; set; }

    /// <summary>0 for silence. Two digits name two lines, spoken one after the other.</summary>
    [Key(11)] public int VoiceId { get; set; }

    /// <summary>Decides which skill of a type an extra skill may replace.</summary>
    [Key(12)] public int Priority { get; set; }

    /// <summary>The row behind <see cref="RangeId"/>, linked when the tables are loaded.</summary>
    [TextOnly] public MasterSkillRange? SearchRange { get; set; }

    /// <summary>The skill's hits, in the order of their table, linked when the tables are loaded.</summary>
    [TextOnly] public List<MasterHit> Hits { get; set; }
}
