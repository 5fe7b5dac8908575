/*
 * Declares the call to /gacha/draw, which sends an id, the current gold and ticket figures and a
 * token, and returns the prizes with the gold and tickets.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/gacha/draw")]
public partial class GachaDrawApi : ProtoGenApi<GachaDrawApiResponse>;

[Model]
public partial class GachaDrawApiParam
{
    [Key(1)] public int Id { get; set; }
    /// <summary>
    /// This and the next field give a name beside their key, which the other fields here don't.
    /// </summary>
    [Key(2, Name = "currentGold")] public int CurrentGold { get; set; }
    [Key(3, Name = "currentTicket")] public int CurrentTicket { get; set; }

    /// <summary>The frame count at the draw, as eight hexadecimal digits.</summary>
    [Key(4)] public string Token { get; set; }
}

[Model]
public partial class GachaDrawApiResponse
{
    [Key(1)] public List<GachaResultItem> ResultItemList { get; set; }
    [Key(2)] public int Gold { get; set; }
    /// <summary>
    /// Separate tickets, each with its own expiry, where the request has a plain number.
    /// </summary>
    [Key(3)] public List<GachaTicket> GachaTicketList { get; set; }
    [Key(4)] public bool EnableRedraw { get; set; }
}
