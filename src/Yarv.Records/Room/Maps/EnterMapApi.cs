using System;
using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Call(15)]
public partial class EnterMapApi : ProtoGenTqxApi<EnterMapApiResponse>;

[Model]
public partial class EnterMapApiParam
{
    /// <summary>False when the player only looks in.</summary>
    [Key(1)] public bool Main { get; set; }
}

[Model]
public partial class EnterMapApiResponse
{
    [Key(1)] public List<MapGroup> Maps { get; set; }
    [Key(2)] public List<Enemy> Enemies { get; set; }

    /// <summary>Where and how the player begins.</summary>
    [Key(3)] public ResumeData Resume { get; set; }

    [Key(4)] public int ProvinceId { get; set; }

    /// <summary>The fast-travel point where the player comes back to life.</summary>
    [Key(5)] public int RespawnTravelId { get; set; }

    /// <summary>How often the player can still be revived.</summary>
    [Key(6)] public int ReviveRemains { get; set; }

    /// <summary>Not set when there is no hurry.</summary>
    [Key(7)] public DateTime ReviveExpires { get; set; }

    /// <summary>Until then recovery points don't work.</summary>
    [Key(8)] public DateTime RecoveryDisabled { get; set; }

    /// <summary>When the map closes; not set when it stays.</summary>
    [Key(9)] public DateTime ExpiredAt { get; set; }
}
