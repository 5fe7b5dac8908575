/*
 * Call 72 tells whether a player is ready; it declares no response type, unlike FinishDungeonApi.
 */
namespace Yarv.Proto.Game2room;

[Call(72)]
public partial class ReadyDungeonNotifyApi : ProtoGenTqxApi;

[Model]
public partial class ReadyDungeonNotifyApiParam
{
    /// <summary>Filled in by the server.</summary>
    [Key(1)] public int UserId { get; set; }

    [Key(2)] public bool Ready { get; set; }
}
