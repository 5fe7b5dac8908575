/*
 * Declares the call to /gacha/top, which sends no fields and returns the gachas together with the
 * tickets and gold that their buttons can ask for.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/gacha/top")]
public partial class GachaTopApi : ProtoGenApi<GachaTopApiResponse>;

[Model]
public partial class GachaTopApiParam;

[Model]
public partial class GachaTopApiResponse
{
    [Key(1)] public List<Gacha> GachaList { get; set; }
    [Key(2)] public List<GachaTicket> GachaTicketList { get; set; }
    [Key(3)] public int Gold { get; set; }

    /// <summary>Shown when there is no gacha.</summary>
    [Key(4)] public string Message { get; set; }
}
