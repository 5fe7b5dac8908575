using System;
using System.Linq;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Draws what enemies and objects leave, and gives it.</summary>
sealed class Rewards(Game game)
{
    public Reward OfEnemy(Player player, int enemyId, int level, int groupId)
    {
        var reward = new Reward { Items = [], Cores = [], EventItems = [] };
        if (game.World.EnemyRewards[enemyId].FirstOrDefault(row => row.QuestId == 0 && level >= row.LevelMin && level <= row.LevelMax) is { } row)
        {
            reward.Money = Between(row.MoneyMin, row.MoneyMax);
            reward.Brave = Between(row.BraveMin, row.BraveMax);
            groupId = groupId > 0 ? groupId : row.RewardGroupId;
        }

        if (reward.Money > 0)
            Give(player, new GeneralItem { Type = ItemSubCategory.Money, Amount = reward.Money });
        if (reward.Brave > 0)
            Give(player, new GeneralItem { Type = ItemSubCategory.StarEnergy, Amount = reward.Brave });
        Draw(player, groupId, reward);
        return reward;
    }

    public Reward OfGroup(Player player, int groupId)
    {
        var reward = new Reward { Items = [], Cores = [], EventItems = [] };
        Draw(player, groupId, reward);
        return reward;
    }

    /// <summary>One row of the group by weight; some are blanks.</summary>
    void Draw(Player player, int groupId, Reward reward)
    {
        var rows = game.World.RewardGroups[groupId].ToList();
        var ticket = game.Random.Next(Math.Max(rows.Sum(row => row.Weight), 1));
        var drawn = rows.Find(row => (ticket -= row.Weight) < 0);
        if (drawn is null || drawn.ItemId == 0)
            return;
        if ((ItemCategory)drawn.Category == ItemCategory.StarCore)
        {
            AddCapsules(player, drawn, reward);
            return;
        }

        Give(player, new GeneralItem
        {
            Category = (ItemCategory)drawn.Category,
            Type = (ItemSubCategory)drawn.Type,
            Id = drawn.ItemId,
            Amount = drawn.Num,
        });
        switch ((ItemSubCategory)drawn.Type)
        {
            case ItemSubCategory.Money:
                reward.Money += drawn.Num;
                break;
            case ItemSubCategory.StarEnergy:
                reward.Brave += drawn.Num;
                break;
            case ItemSubCategory.CoreTicket:
                reward.TicketNum += drawn.Num;
                break;
            default:
                reward.Items!.Add(new Item { Id = drawn.ItemId, Num = drawn.Num });
                game.Rooms.Count(player, TargetType.CollectItem, drawn.ItemId, drawn.Num);
                break;
        }
    }

    /// <summary>
    /// Capsules are the player's at once, also in a dungeon: everybody sees how rare they are. One that there is no room for is money.
    /// </summary>
    void AddCapsules(Player player, MasterRewardGroup drawn, Reward reward)
    {
        for (var i = 0; i < drawn.Num; i++)
            if (player.Capsules.Add(drawn.ItemId) is { } capsule)
            {
                var found = new CoreInfo
                {
                    Guid = capsule.Id.ToString(), CoreId = capsule.CoreId, ReqEther = capsule.ReqEther,
                    Rarity = (int)capsule.CoreRare, ExpireAt = capsule.ExpireAt,
                };
                reward.Cores!.Add(found);
                RunOf(player)?.Gather(player, found);
            }
            else
            {
                var money = game.World[GeneralParamsGroupId.CoreExchangeMoney];
                Give(player, ItemIds.Value(ItemSubCategory.Money, money));
                reward.Money += money;
            }

        game.Rooms.Count(player, TargetType.GetCore, drawn.ItemId, drawn.Num);
        game.Rooms.Changed(player);
    }

    /// <summary>What is found in a dungeon waits for its end. A boss rush can't be lost, and what is found there neither.</summary>
    void Give(Player player, GeneralItem gift)
    {
        if (RunOf(player) is { } dungeon)
        {
            dungeon.Gather(player, gift);
            if (dungeon.Rush is null)
                return;
        }

        player.Gifts.Give(gift);
        game.Rooms.Changed(player);
    }

    /// <summary>The one in which he is. He may have a seat in another, on his way there.</summary>
    DungeonRun? RunOf(Player player) =>
        game.Rooms.MembersOf(player).Select(static member => member.Room.Dungeon).FirstOrDefault(run => run?.IsRunOf(player) == true);

    int Between(int least, int most) => game.Random.Next(least, Math.Max(most, least) + 1);
}
