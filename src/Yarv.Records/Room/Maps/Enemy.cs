using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

/// <summary>A kind of enemy that can appear in a map.</summary>
[Model]
public partial class Enemy
{
    [Key(1)] public int EnemyId { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3)] public int BaseCharaId { get; set; }

    /// <summary>For a part, the boss that it belongs to.</summary>
    [Key(4)] public int ParentId { get; set; }

    /// <summary>A <see cref="WebAPI.Model.ElementType"/>.</summary>
    [Key(6)] public int ElementType { get; set; }

    /// <summary>By <see cref="WebAPI.Model.WeaponType"/>, from its 1 on, in percent of a blow.</summary>
    [Key(7)] public List<int> ResistAttacks { get; set; }

    [Key(8)] public List<int> ResistElements { get; set; }

    /// <summary>By <see cref="WebAPI.Model.ResistType"/>.</summary>
    [Key(9)] public List<int> ResistDebuffs { get; set; }

    /// <summary>By <see cref="WebAPI.Model.ReactionType"/>.</summary>
    [Key(10)] public List<int> ResistReactions { get; set; }

    /// <summary>In percent.</summary>
    [Key(11)] public int Scale { get; set; }

    /// <summary>The graph that steers the enemy.</summary>
    [Key(12)] public int Ai { get; set; }

    /// <summary>0 a rectangle, 1 a circle, 2 a sector.</summary>
    [Key(13)] public int RangeType { get; set; }

    /// <summary>Where the enemy notices players: x, y, width, height, in hundredths.</summary>
    [Key(21)] public List<int> Range { get; set; }

    /// <summary>How far it follows them: x, y, in hundredths.</summary>
    [Key(22)] public List<int> RangeChase { get; set; }

    [Key(20)] public List<int> AtkSkillIds { get; set; }
    [Key(23)] public int Ether { get; set; }
}
