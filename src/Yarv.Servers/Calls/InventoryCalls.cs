/*
 * Shows what a player owns, clears the unread marks of what he has looked at, and swaps items.
 * Lists come from player.Inventory and swaps go through player.Shopping, while the marks are
 * cleared right in State.UnreadInventory.
 */
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What the player owns.</summary>
static class InventoryCalls
{
    public static void Add(CallTable calls)
    {
        calls.Add((ItemTopApi _, Player player) => new ItemTopApiResponse
        {
            User = player.ToUser(),
            UnreadInventoryType = player.Inventory.Unread.ConvertAll(static kind => (int)kind),
            SwapRarityRate = player.Game.World.SwapRate,
        });

        calls.Add((ItemListApi call, Player player) => player.Inventory.List(call.Param));

        calls.Add((ItemChangeInventoryTypeReadApi call, Player player) =>
        {
            var shown = call.Param.ReadInventoryType ?? [];
            // Just the kinds that the client names go; one it leaves out stays unread.
            player.State.UnreadInventory.RemoveAll(kind => shown.Contains((int)kind));
            return new ItemChangeInventoryTypeReadApiResponse();
        });

        calls.Add((ItemSwapItemApi call, Player player) =>
        {
            // Swapped first, so that the answer carries both lists as they stand afterwards.
            player.Shopping.Swap(call.Param.Item);
            return new ItemSwapItemApiResponse { Success = true, UserItems = player.State.Items, UserEquipments = player.State.Equipments };
        });
    }
}
