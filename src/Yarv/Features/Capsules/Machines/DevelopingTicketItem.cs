using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A ticket for a capsule machine.</summary>
public sealed class DevelopingTicketItem : TicketRow
{
    public void UpdateItem(CoreTicket coreTicket) => Show(coreTicket.Memo, coreTicket.ExpireAt);
}
