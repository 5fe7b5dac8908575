using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Call(62)]
public partial class ReloadInfoApi : ProtoGenTqxApi<ReloadInfoApiResponse>;

/// <summary>Asks the room server to load the player's data anew.</summary>
[Model]
public partial class ReloadInfoApiParam
{
    [Key(1)] public List<ReloadType> Types { get; set; }
}

[Model]
public partial class ReloadInfoApiResponse
{
    [Key(1)] public bool Done { get; set; }
}
