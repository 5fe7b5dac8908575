/*
 * Holds the outcome of a draw: the prizes, the gold, the tickets one by one and whether a redraw
 * is allowed.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class GachaDrawApiResponse
{
    [Key(1)] public List<GachaResultItem> ResultItemList { get; set; }
    [Key(2)] public int Gold { get; set; }
    [Key(3)] public List<GachaTicket> GachaTicketList { get; set; }
    [Key(4)] public bool EnableRedraw { get; set; }
}
