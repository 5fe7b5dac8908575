using System;

namespace Yarv.WebAPI.Model;

/// <summary>Another player whom this one follows, or who follows this one.</summary>
[Model]
public partial class UserFollow
{
    [Key(1)] public int UserId { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3)] public int BaseCharaId { get; set; }

    /// <summary>The weapon that the player carries.</summary>
    [Key(4)] public int EquipmentId { get; set; }

    [Key(5)] public bool IsMutual { get; set; }
    [Key(6)] public int HonoraryTitleId { get; set; }
    [Key(7)] public string AppealComment { get; set; }
    [Key(8)] public DateTime LastLogin { get; set; }
    [Key(9)] public int PlayerCharacterJobId { get; set; }
}
