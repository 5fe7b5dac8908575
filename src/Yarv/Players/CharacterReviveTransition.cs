using System;
using System.Collections;
using System.Collections.Generic;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Brings fallen characters of the player back for gold.</summary>
public static class CharacterReviveTransition
{
    static Routine? offer;

    static CharacterReviveTransition() => World.OnReload(static () => IsRequestingRevive = false);

    /// <summary>The player has paid, and the answer is on its way.</summary>
    public static bool IsRequestingRevive { get; private set; }

    /// <summary>Nobody needs the gold any more: ends the offer, wherever the player is in it.</summary>
    public static void ClosePanelBuyAccountingItem() => offer?.Stop();

    /// <summary>Ends when all is done or the player has read why it isn't. One at a time.</summary>
    /// <param name="onRevived">Runs once they are paid for; they stand as soon as the room has told.</param>
    public static IEnumerator ReviveMember(List<long> ids, int cost, Action? onRevived)
    {
        if (UserManager.I.Gold < cost)
        {
            offer = UIManager.I.Run(OfferGold());
            yield return offer;
            yield break;
        }

        if (IsRequestingRevive)
            yield break;
        IsRequestingRevive = true;
        yield return NetworkManager.Request(
            new UserReviveApi { Param = { UserCharaIds = ids } }, Book, onComplete: static () => IsRequestingRevive = false);

        // What was paid counts even if nobody waits for it any more: a friend may have been faster.
        void Book(UserReviveApiResponse response)
        {
            UseOperationTicket.Send(response.Tickets);
            UserManager.I.Gold = response.CurrentGold;
            if (LocalPlayer.Hud() is { } hud)
                hud.StartCountGold(response.CurrentGold);
            onRevived?.Invoke();
        }
    }

    static IEnumerator OfferGold()
    {
        var isWanted = false;
        yield return UIManager.I.AttendDialog(MessageManager.I.Get(MessageKey.REVIVE_SHORT_GOLD), DialogType.YesNo, () => isWanted = true);
        if (isWanted)
            yield return GoldShop.Open().Attend();
    }
}
