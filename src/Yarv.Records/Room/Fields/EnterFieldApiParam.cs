using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Model]
public partial class EnterFieldApiParam
{
    /// <summary>What the player sees: x, y, width, height.</summary>
    [Key(1, Fixed = true)] public List<float> View { get; set; }
}
