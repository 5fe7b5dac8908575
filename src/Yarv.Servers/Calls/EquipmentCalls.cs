/*
 * Locks and unlocks a player's pieces of equipment by setting IsLock to 1 or 0, both through
 * Piece, so a call about a piece he doesn't have changes nothing.
 */
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Favourite pieces, which can't be sold or used up.</summary>
static class EquipmentCalls
{
    public static void Add(CallTable calls)
    {
        calls.Add((EquipmentLockApi call, Player player) =>
        {
            Piece(player, call.Param.UserEquipmentId).IsLock = 1;
            return new EquipmentLockApiResponse();
        });
        calls.Add((EquipmentUnlockApi call, Player player) =>
        {
            Piece(player, call.Param.UserEquipmentId).IsLock = 0;
            return new EquipmentUnlockApiResponse();
        });
    }

    /// <summary>
    /// Never null: an id missing from the player's list ends the call with a Refusal.
    /// </summary>
    static UserEquipment Piece(Player player, long id) =>
        player.State.Equipments.Find(piece => piece.Id == id)
        ?? throw new Refusal(StatusCode.ErrEquipmentNotExist, "その装備は、もう持っていません。");
}
