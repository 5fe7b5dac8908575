/*
 * Defines the /core/free-rental call, which sends no fields. The answer gives the star points
 * before and after, when they expire, and the star capsules earned.
 */
using System;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/core/free-rental")]
public partial class CoreFreeRentalApi : ProtoGenApi<CoreFreeRentalApiResponse>;

[Model]
public partial class CoreFreeRentalApiParam;

[Model]
public partial class CoreFreeRentalApiResponse
{
    [Key(1)] public int BeforeStarPoint { get; set; }
    [Key(2)] public int StarPoint { get; set; }

    /// <summary>Star capsules earned by this rental.</summary>
    [Key(3)] public int StarCoreNum { get; set; }

    [Key(4)] public DateTime StarPointExpireAt { get; set; }
    [Key(5)] public int PresentStarCoreNum { get; set; }
}
