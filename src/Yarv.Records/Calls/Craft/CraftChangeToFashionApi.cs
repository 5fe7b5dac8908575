/*
 * Declares the /craft/change-to-fashion call, which sends the id of the equipment to turn and one
 * material item. The answer has the resulting piece apart from the lists of user records that come
 * with it.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/craft/change-to-fashion")]
public partial class CraftChangeToFashionApi : ProtoGenApi<CraftChangeToFashionApiResponse>;

/// <summary>Turns a piece of equipment into one that is worn for its looks only.</summary>
[Model]
public partial class CraftChangeToFashionApiParam
{
    [Key(1)] public long FashionUserEquipmentId { get; set; }
    /// <summary>
    /// A single item, where the grow and make calls take a list of materials.
    /// </summary>
    [Key(2)] public UserGeneralItem MaterialItem { get; set; }
}

[Model]
public partial class CraftChangeToFashionApiResponse
{
    [Key(1)] public UserEquipment UserFashionResult { get; set; }
    [Key(2)] public User User { get; set; }
    [Key(3)] public List<UserItem> UserItems { get; set; }
    [Key(4)] public List<UserEquipment> UserEquipments { get; set; }
    [Key(5)] public List<UserCharacter> UserCharacters { get; set; }
}
