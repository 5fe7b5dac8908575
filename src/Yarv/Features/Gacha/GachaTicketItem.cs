using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A ticket for the ふくびき.</summary>
public sealed class GachaTicketItem : TicketRow
{
    public void UpdateItem(GachaTicket gachaTicket) => Show(gachaTicket.Memo, gachaTicket.ExpireAt);
}
