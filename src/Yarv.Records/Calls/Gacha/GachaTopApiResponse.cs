/*
 * Holds the gachas to show, the tickets and gold to pay with, and a message for when the list is
 * empty.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class GachaTopApiResponse
{
    [Key(1)] public List<Gacha> GachaList { get; set; }
    [Key(2)] public List<GachaTicket> GachaTicketList { get; set; }
    [Key(3)] public int Gold { get; set; }

    /// <summary>Shown when there is no gacha.</summary>
    [Key(4)] public string Message { get; set; }
}
