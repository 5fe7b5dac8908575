/*
 * Hands each enchant in the notice to the enchant controller of the player's character that its
 * entry names, and skips entries whose character isn't found.
 */
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>The room enchants the player's characters.</summary>
public static class EnchantNotify
{
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        foreach (var entry in reader.ReadModel<EnchantNotifyApiParam>().InvokeEnchants)
            if (UserManager.I.MyUser.FindCharacter(entry.CharaId) is { } chara && chara != null)
                foreach (var enchant in entry.Enchants)
                    chara.EnchantController.Add(enchant);
    }
}
