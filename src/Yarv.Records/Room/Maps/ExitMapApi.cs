namespace Yarv.Proto.Game2room;

[Call(16)]
public partial class ExitMapApi : ProtoGenTqxApi<ExitMapApiResponse>;

[Model]
public partial class ExitMapApiParam
{
    /// <summary>False when the player only looked in.</summary>
    [Key(1)] public bool Main { get; set; }
}

[Model]
public partial class ExitMapApiResponse;
