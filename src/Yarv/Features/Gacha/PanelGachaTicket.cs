/*
 * Shows how many tickets the player has and a scrolling list of them, whose rows are filled from
 * the list given to Setup as they are needed.
 */
using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The player's tickets for the ふくびき, and how long each of them holds.</summary>
[Template("Gacha/PanelGachaTicket")]
public sealed class PanelGachaTicket : FadingPanel
{
    const int MostShown = 999;

    [Stored] public Label TicketCountText;
    [Stored] public RecyclingList LimitedScroll;
    [Stored] public Label NoTicketText;

    protected override double FadeTime => 0.25;

    public void Setup(List<GachaTicket> gachaTickets)
    {
        NoTicketText.Object.Active = gachaTickets.Count == 0;
        NoTicketText.Text = MessageManager.I.Get(MessageKey.GACHA_NOTICKET);
        // 999 tickets show as 999, and 1000 as 999+. Only this text is capped; the scroll gets the
        // full count.
        TicketCountText.Text = gachaTickets.Count > MostShown ? $"{MostShown}+" : gachaTickets.Count.ToString();
        // Reads the caller's list by index whenever a row is wanted, so that list mustn't shrink
        // while the panel is open.
        LimitedScroll.OnRow = (index, row, isThere) =>
        {
            if (isThere)
                row.Get<GachaTicketItem>()!.UpdateItem(gachaTickets[index]);
        };
        LimitedScroll.Count = gachaTickets.Count;
    }

    public void OnClickBack() => OnPressBackKey();
}
