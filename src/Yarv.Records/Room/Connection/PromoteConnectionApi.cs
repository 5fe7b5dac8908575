namespace Yarv.Proto.Game2room;

[Call(3)]
public partial class PromoteConnectionApi : ProtoGenTqxApi;

/// <summary>Tells a room whether the player is mainly in it or only looks in.</summary>
[Model]
public partial class PromoteConnectionApiParam
{
    [Key(1)] public bool Main { get; set; }
}
