using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What the player can turn machines with, as the servers last told it.</summary>
public sealed class GachaPurse
{
    List<GachaTicket> tickets = [];
    List<UserMedal> medals = [];

    public int TicketCount => tickets.Count(static ticket => ticket.ExpireAt >= TimeManager.I.UtcNow());

    public void Take(int gold, List<GachaTicket> ownedTickets) => (UserManager.I.Gold, tickets) = (gold, ownedTickets);

    public void Take(List<UserMedal> ownedMedals) => medals = ownedMedals;

    public void Take(UserMedal medal)
    {
        medals.RemoveAll(old => old.ItemId == medal.ItemId);
        medals.Add(medal);
    }

    /// <summary>How much the player has of what the button takes.</summary>
    public int CountFor(ModelGachaButton button) =>
        button.IsMedalMode ? medals.Find(medal => medal.ItemId == button.TicketId)?.Amount ?? 0
        : button.IsForGold ? UserManager.I.Gold
        : TicketCount;
}
