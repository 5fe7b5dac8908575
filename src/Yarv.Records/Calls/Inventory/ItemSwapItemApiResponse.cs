/*
 * Holds the result of a swap: the items, the equipment and whether it succeeded.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class ItemSwapItemApiResponse
{
    [Key(1)] public List<UserItem> UserItems { get; set; }
    [Key(2)] public List<UserEquipment> UserEquipments { get; set; }
    [Key(3)] public bool Success { get; set; }
}
