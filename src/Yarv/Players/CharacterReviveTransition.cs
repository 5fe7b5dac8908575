using System;
using System.Collections.Generic;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Brings fallen characters of the player back for gold.</summary>
public static class CharacterReviveTransition
{
    static bool isRequestingRevive;

    /// <param name="onRevived">Not called after a failure, of which the player has read.</param>
    /// <param name="onBought">The player had too little gold, and has been to the shop or not.</param>
    /// <returns>The offer to buy gold, if there was one.</returns>
    public static DialogControl? ReviveMember(List<long> ids, int cost, Action? onRevived, Action? onBought = null)
    {
        if (UserManager.I.Gold < cost)
            return UIManager.I.OpenDialog(MessageManager.I.Get(MessageKey.REVIVE_SHORT_GOLD), DialogType.YesNo, onBought, onBought);
        if (isRequestingRevive)
            return null;
        isRequestingRevive = true;
        UIManager.I.Run(NetworkManager.Request(new UserReviveApi { Param = { UserCharaIds = ids } }, response =>
        {
            UseOperationTicket.Send(response.Tickets);
            UserManager.I.Gold = response.CurrentGold;
            onRevived?.Invoke();
        }, onComplete: static () => isRequestingRevive = false));
        return null;
    }
}
