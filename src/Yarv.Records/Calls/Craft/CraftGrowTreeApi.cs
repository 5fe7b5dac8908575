using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/craft/grow-tree")]
public partial class CraftGrowTreeApi : ProtoGenApi<CraftGrowTreeApiResponse>;

/// <summary>Raises a frame of a piece of equipment.</summary>
[Model]
public partial class CraftGrowTreeApiParam
{
    [Key(1)] public long GrowUserEquipmentId { get; set; }

    /// <summary>From 1.</summary>
    [Key(2)] public int GrowFrameNum { get; set; }

    /// <summary>All levels up to this one are raised at once.</summary>
    [Key(3)] public int GrowFrameLevel { get; set; }

    /// <summary>Stacks of items, and copies of the piece.</summary>
    [Key(4)] public List<UserGeneralItem> MaterialItems { get; set; }
}

[Model]
public partial class CraftGrowTreeApiResponse
{
    [Key(1)] public UserEquipment UserGrowResult { get; set; }
    [Key(2)] public User User { get; set; }
    [Key(3)] public List<UserItem> UserItems { get; set; }
    [Key(4)] public List<UserEquipment> UserEquipments { get; set; }
    [Key(5)] public List<UserCharacter> UserCharacters { get; set; }
}
