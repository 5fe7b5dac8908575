/*
 * Describes one ticket with its expiry; Id is a long, apart from the int TicketId that gives its
 * kind.
 */
using System;

namespace Yarv.WebAPI.Model;

[Model]
public partial class GachaTicket
{
    [Key(1)] public long Id { get; set; }

    /// <summary>The kind of ticket.</summary>
    [Key(2)] public int TicketId { get; set; }

    [Key(3)] public DateTime ExpireAt { get; set; }
    [Key(4)] public string Memo { get; set; }
}
