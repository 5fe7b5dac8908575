/*
 * Call 5 to the room server: the request has no fields, and the answer is a single flag.
 */
namespace Yarv.Proto.Game2room;

[Call(5)]
public partial class CloseEventRoomApi : ProtoGenTqxApi<CloseEventRoomApiResponse>;

[Model]
public partial class CloseEventRoomApiParam;

[Model]
public partial class CloseEventRoomApiResponse
{
    [Key(1)] public bool Complete { get; set; }
}
