/*
 * Defines the /user/change-tutorial-status call, which reports a step and gets back a success
 * flag, perhaps with a room and tickets.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user/change-tutorial-status")]
public partial class UserChangeTutorialStatusApi : ProtoGenApi<UserChangeTutorialStatusApiResponse>;

[Model]
public partial class UserChangeTutorialStatusApiParam
{
    /// <summary>The tutorial step reached; 99 ends the tutorial.</summary>
    [Key(1)] public int Status { get; set; }
}

[Model]
public partial class UserChangeTutorialStatusApiResponse
{
    [Key(1)] public bool Success { get; set; }
    /// <summary>
    /// Null when the answer brings no room, so check before use.
    /// </summary>
    [Key(2)] public RoomInfo? Room { get; set; }
    [Key(3)] public List<byte[]>? Tickets { get; set; }
}
