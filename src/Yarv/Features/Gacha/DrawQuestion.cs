using System;
using System.Collections;
using System.Collections.Generic;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Before each draw: whether the player means it, and whether he can pay for it.</summary>
public static class DrawQuestion
{
    static MessageManager Messages => MessageManager.I;

    /// <param name="host">The screen that asks. The question ends with it.</param>
    /// <param name="tickets">The player's, for a draw that medals don't pay. Those that have expired are taken out.</param>
    /// <param name="medal">What pays for any other.</param>
    /// <param name="onBuyGold">He has too little, and wants to buy some.</param>
    /// <param name="onAgreed">Isn't called for a draw that doesn't come about.</param>
    public static IEnumerator Ask(
        ModelGachaButton button, PanelBase host, List<GachaTicket>? tickets, UserMedal? medal, Action onBuyGold, Action onAgreed)
    {
        var isConfirmed = false;
        yield return UIManager.I.PreparePanel<PanelGachaConfirm>(panel =>
        {
            panel.OnClickOK += () => isConfirmed = true;
            return panel.Setup(button, tickets, medal, button.IsMedalMode);
        }, host).Attend();
        if (!isConfirmed)
            yield break;
        if (GetShortage(button, tickets, medal) is not { } shortage)
            onAgreed();
        else if (button.IsForGold)
            UIManager.I.OpenDialog(shortage, DialogType.YesNo, onBuyGold);
        else
            UIManager.I.OpenDialog(shortage, DialogType.Close);
    }

    /// <returns>What the player lacks; null if he can pay.</returns>
    static string? GetShortage(ModelGachaButton button, List<GachaTicket>? tickets, UserMedal? medal)
    {
        if (button.IsMedalMode)
            return medal!.Amount >= button.NeedNum ? null
                : Messages.Get(MessageKey.MEDALGACHA_NOTENOUGH_ITEM, MasterDataManager.I.GetMasterDataItem(medal.ItemId)?.Name ?? "");
        if (button.IsForGold)
            return UserManager.I.Gold >= button.NeedNum ? null : Messages.Get(MessageKey.GACHA_NOTENOUGH);
        return tickets!.Count >= button.NeedNum ? null : Messages.Get(MessageKey.GACHA_NOTENOUGH_TICKET);
    }
}
