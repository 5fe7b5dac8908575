/*
 * Shows the ticket count, a recycling list of tickets and a gauge of points. Setup fills all of it
 * from its arguments and registers the gauge update to be repeated, so the countdown gives way to
 * the gauge without further calls once its time has come. The callbacks keep the values passed in,
 * so changed points or tickets need a new Setup.
 */
using System;
using System.Collections.Generic;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The player's tickets for machines, and how soon there is another one.</summary>
[Template("Developing/PanelDevelopingTicket")]
public sealed class PanelDevelopingTicket : FadingPanel
{
    [Stored] public Label TicketCountText;
    [Stored] public Image Gauge;
    [Stored] public Label GaugeText;

    /// <summary>When the gauge goes on.</summary>
    [Stored] public Label ReactivateAtText;

    [Stored] public RecyclingList LimitedScroll;
    [Stored] public Label NoTicketText;

    protected override double FadeTime => 0.25;

    public void Setup(List<CoreTicket> coreTickets, int ticketPoint, DateTime reactivateAt)
    {
        NoTicketText.Object.Active = coreTickets.Count == 0;
        NoTicketText.Text = MessageManager.I.Get(MessageKey.COREMACHINE_NOTICKET);
        // Rows are reused, so the handler writes the ticket of the given index into whatever row
        // it gets; isThere guards the access to the list.
        LimitedScroll.OnRow = (index, row, isThere) =>
        {
            if (isThere)
                row.Get<DevelopingTicketItem>()!.UpdateItem(coreTickets[index]);
        };
        LimitedScroll.Count = coreTickets.Count;
        // 999 is still written out, 1000 becomes "999+".
        TicketCountText.Text = coreTickets.Count > 999 ? "999+" : coreTickets.Count.ToString();
        UpdateTicketGauge(ticketPoint, reactivateAt);
        TimeManager.I.AddUpdatePerSec(Object, () => UpdateTicketGauge(ticketPoint, reactivateAt));
    }

    public void OnClickBack() => OnPressBackKey();

    public void OnClickTicketPoint() => OpenPanel<PanelDevelopingTicketPointTips>();

    static string GetReactivateAtText(DateTime reactivateAt)
    {
        // TotalHours keeps whole days in the hours: 1 day, 2 hours and 5 minutes give 26:05.
        // Seconds are dropped, so the last minute reads 00:00.
        var left = reactivateAt - TimeManager.I.UtcNow();
        return $"開始まで{(int)left.TotalHours:00}:{left.Minutes:00}";
    }

    void UpdateTicketGauge(int ticketPoint, DateTime reactivateAt)
    {
        var rests = TimeManager.I.IsFuture(reactivateAt);
        (ReactivateAtText.Object.Active, GaugeText.Object.Active) = (rests, !rests);
        if (rests)
        {
            (ReactivateAtText.Text, Gauge.FillAmount) = (GetReactivateAtText(reactivateAt), 0);
            return;
        }

        // Without a parameter row the maximum is 0, and the checks below then avoid a modulo and a
        // division by zero.
        var max = MasterDataManager.I.MasterGeneralParamLists.GetFirst(GeneralParamsGroupId.TicketGaugeMaxPoint)?.Val ?? 0;
        // Full rounds are taken off: 250 points with a maximum of 100 show 50 / 100 and a
        // half-filled gauge.
        var current = TimeManager.HasLimit(reactivateAt) || max == 0 ? 0 : ticketPoint % max;
        (GaugeText.Text, Gauge.FillAmount) = ($"{current} / {max}", max == 0 ? 0 : (float)current / max);
    }
}
