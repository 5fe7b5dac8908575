/*
 * Opens what lies over the machines when the player touches the star capsule, the tickets, the
 * gold or a capsule on the road. The handlers do nothing during the tutorial, and those for stars
 * and for a capsule's details also wait until machines have stopped moving up. Before a panel or
 * the shop opens, LeaveWindows declines an open purchase and hides the balloon, so neither stays
 * behind under the new window.
 */
using System;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// What opens over the machines: how far a capsule is, tickets, stars, gold.
public sealed partial class PanelDeveloping
{
    [Stored] public DevelopingTicketPoint TicketPointInfo;

    int currentTicketPoint;
    DateTime ticketPointReactivateAt;

    public void OnClickStarCapsuleButton()
    {
        if (IsPlayingTutorial || isPlayingMoveAnimation)
            return;
        LeaveWindows();
        ShowPanel<PanelDevelopingStarCapsule>(panel =>
            panel.Setup(starCapsuleExpireAt, TimeSpan.FromSeconds(Param(GeneralParamsGroupId.StarPointLifeTime))));
    }

    public void OnClickTicket()
    {
        if (IsPlayingTutorial)
            return;
        LeaveWindows();
        SetEnableParticles(false);
        FactoryCanvasGroup.FadeTo(0, FadeTime);
        ShowPanel<PanelDevelopingTicket>(panel => panel.Setup(coreTickets, currentTicketPoint, ticketPointReactivateAt))
            .OnEnded(() =>
            {
                // The ticket panel can end after this screen is gone, and then its particles and
                // canvas must not be touched.
                if (this == null)
                    return;
                SetEnableParticles(true);
                FactoryCanvasGroup.FadeTo(1, FadeTime);
            });
    }

    public void OnClickBuySuperJewel()
    {
        if (IsPlayingTutorial)
            return;
        LeaveWindows();
        GoldShop.Open(this);
    }

    void OnClickCoreInfo(DevelopingNode node)
    {
        if (IsPlayingTutorial || isPlayingMoveAnimation)
            return;
        InfoBalloon.Object.Active = true;
        InfoBalloon.Setup(node);
    }

    /// <summary>A question that is open counts as declined.</summary>
    void LeaveWindows()
    {
        if (BuyWindow.IsOpen)
            BuyWindow.OnClickNo();
        InfoBalloon.Object.Active = false;
    }
}
