/*
 * Describes one capsule as Reward.Cores hands it out, with its ether requirement, rarity and
 * expiry.
 */
using System;

namespace Yarv.Proto.Game2room;

/// <summary>A capsule.</summary>
[Model]
public partial class CoreInfo
{
    /// <summary>
    /// Held as text, not as a System.Guid.
    /// </summary>
    [Key(1)] public string Guid { get; set; }
    [Key(2)] public int CoreId { get; set; }
    [Key(3)] public int ReqEther { get; set; }

    /// <summary>A <see cref="WebAPI.Model.CoreRare"/>.</summary>
    [Key(4)] public int Rarity { get; set; }

    [Key(5)] public DateTime ExpireAt { get; set; }
}
