using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>A status effect that a character carries for a while: a buff, an ailment or what food does.</summary>
[Model]
public partial class MasterEnchant
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }

    /// <summary>A character carries one enchant of a group at a time; 0 for none.</summary>
    [Key(3)] public int Group { get; set; }

    /// <summary>A new enchant of the group takes over unless its priority is lower.</summary>
    [Key(4)] public int Priority { get; set; }

    /// <summary>In seconds.</summary>
    [Key(5)] public int EffectiveTime { get; set; }

    /// <summary><see cref="EnchantRemoveType"/> flags.</summary>
    [Key(6)] public int RemoveType { get; set; }

    /// <summary>Flags: 1 is harmful, 2 comes from food.</summary>
    [Key(7)] public int Benefit { get; set; }

    [Key(8)] public int IconId { get; set; }

    /// <summary>The highest tints the character; 0 for no tint.</summary>
    [Key(9)] public int AddColorPriority { get; set; }

    [Key(10)] public int AddColorR { get; set; }
    [Key(11)] public int AddColorG { get; set; }
    [Key(12)] public int AddColorB { get; set; }

    /// <summary>The highest tints the character; 0 for no tint.</summary>
    [Key(13)] public int MulColorPriority { get; set; }

    [Key(14)] public int MulColorR { get; set; }
    [Key(15)] public int MulColorG { get; set; }
    [Key(16)] public int MulColorB { get; set; }

    /// <summary>The effect shown on the character; 0 for none.</summary>
    [Key(17)] public int EffectId { get; set; }

    [Key(18)] public int EffectLocater { get; set; }
    [Key(19)] public ResistType ResistType { get; set; }
    [Key(20)] public List<int>? EnchantEffectIds { get; set; }
    [Key(21)] public List<EnchantEffectOverrideInfo>? EnchantEffectOverrideInfos { get; set; }

    /// <summary>Only characters with this kind of job get the enchant; 0 for all.</summary>
    [Key(22)] public int TargetJobId { get; set; }

    /// <summary>The place within the group. Levels add up when an enchant is given again as a level-up.</summary>
    [Key(23)] public int Level { get; set; }

    /// <summary>In seconds.</summary>
    [Key(24, Name = "maxEffectiveTime")] public int MaxEffectiveTime { get; set; }
}
