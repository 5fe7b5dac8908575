/*
 * Answer to /user/change-tutorial-status: a success flag, and a room and tickets that may be null.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class UserChangeTutorialStatusApiResponse
{
    [Key(1)] public bool Success { get; set; }
    [Key(2)] public RoomInfo? Room { get; set; }
    [Key(3)] public List<byte[]>? Tickets { get; set; }
}
