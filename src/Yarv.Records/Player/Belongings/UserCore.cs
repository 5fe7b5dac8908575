using System;

namespace Yarv.WebAPI.Model;

/// <summary>A capsule in a rented machine.</summary>
[Model]
public partial class UserCore
{
    [Key(1)] public long Id { get; set; }
    [Key(2)] public int CoreId { get; set; }
    [Key(3)] public CoreRare CoreRare { get; set; }

    /// <summary>Gathered so far, out of <see cref="ReqEther"/>.</summary>
    [Key(4)] public int Ether { get; set; }

    [Key(5)] public int ReqEther { get; set; }
    [Key(6)] public CoreStatus Status { get; set; }

    /// <summary>The end of the rental.</summary>
    [Key(7)] public DateTime ExpireAt { get; set; }
}
