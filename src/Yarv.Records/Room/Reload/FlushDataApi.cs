namespace Yarv.Proto.Game2room;

[Call(63)]
public partial class FlushDataApi : ProtoGenTqxApi<FlushDataApiResponse>;

/// <summary>Asks the room server to save the player's data.</summary>
[Model]
public partial class FlushDataApiParam
{
    [Key(1)] public FlushType Type { get; set; }
}

[Model]
public partial class FlushDataApiResponse
{
    [Key(1)] public bool Done { get; set; }
}
