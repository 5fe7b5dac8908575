/*
 * Holds the request of the invite call: the friends' user ids.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class DungeonInviteApiParam
{
    [Key(1)] public List<int> UserIds { get; set; }
}
