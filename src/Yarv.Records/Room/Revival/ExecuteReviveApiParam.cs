/*
 * Carries a player's revived characters with their hit points, and the count of revivals left.
 */
using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Model]
public partial class ExecuteReviveApiParam
{
    [Key(1)] public int UserId { get; set; }
    [Key(2)] public List<ReviveUserChara> ReviveUserCharas { get; set; }
    [Key(3)] public int ReviveRemains { get; set; }
}
