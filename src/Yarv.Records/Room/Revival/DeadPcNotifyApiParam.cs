using System;

namespace Yarv.Proto.Game2room;

/// <summary>A player has fallen.</summary>
[Model]
public partial class DeadPcNotifyApiParam
{
    [Key(1)] public int UserId { get; set; }
    [Key(3)] public int ReviveRemains { get; set; }

    /// <summary>Not set when there is no hurry.</summary>
    [Key(4)] public DateTime ReviveExpires { get; set; }
}
