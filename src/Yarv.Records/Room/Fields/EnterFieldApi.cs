/*
 * Defines call 11, which sends the player's view rectangle and gets back a list of relay areas.
 */
using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Call(11)]
public partial class EnterFieldApi : ProtoGenTqxApi<EnterFieldApiResponse>;

[Model]
public partial class EnterFieldApiParam
{
    /// <summary>What the player sees: x, y, width, height.</summary>
    [Key(1, Fixed = true)] public List<float> View { get; set; }
}

[Model]
public partial class EnterFieldApiResponse
{
    /// <summary>
    /// Each entry brings its own field id, rectangle and destination.
    /// </summary>
    [Key(2)] public List<RelayArea> RelayArea { get; set; }
}
