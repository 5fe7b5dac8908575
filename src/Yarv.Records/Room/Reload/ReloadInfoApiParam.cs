using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

/// <summary>Asks the room server to load the player's data anew.</summary>
[Model]
public partial class ReloadInfoApiParam
{
    [Key(1)] public List<ReloadType> Types { get; set; }
}
