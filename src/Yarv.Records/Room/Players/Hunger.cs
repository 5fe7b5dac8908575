using System;

namespace Yarv.Proto.Game2room;

/// <summary>How hungry a character was at some moment.</summary>
[Model]
public partial class Hunger
{
    /// <summary>In percent.</summary>
    [Key(1)] public int Value { get; set; }

    [Key(2)] public DateTime UpdateTime { get; set; }
}
