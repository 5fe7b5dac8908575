/*
 * The answer to CloseEventRoomApi, a single flag under key 1.
 */
namespace Yarv.Proto.Game2room;

[Model]
public partial class CloseEventRoomApiResponse
{
    [Key(1)] public bool Complete { get; set; }
}
