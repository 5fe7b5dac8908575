using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The end of a quest: the player hands over what was asked for, and is paid if it was the last one of its story.</summary>
sealed class QuestReports(Player player)
{
    /// <summary>Nothing is left to be done, nor to be chosen: the quest can end without a visit.</summary>
    public bool IsDue(MasterOpenQuest quest) =>
        player.Quests.IsTaken(quest) && player.Quests.LeftOf(quest).TrueForAll(static left => left <= 0) && Collect(quest, []) is not null;

    /// <summary>What the player gives for the quest; null if he can't.</summary>
    /// <param name="chosen">Tells which pieces of equipment he gives. All else is known.</param>
    public List<ConsumeItem>? Collect(MasterOpenQuest quest, List<ConsumeItem> chosen)
    {
        List<ConsumeItem> given = [];
        foreach (var target in quest.TargetParams.Where(static target => target.TargetType == TargetType.DeliverItem))
        {
            if (ItemIds.Category(target.TargetValue) != ItemCategory.Equipment)
            {
                given.Add(new ConsumeItem { ItemId = target.TargetValue, Value = target.TargetNum });
                continue;
            }

            var pieces = chosen.Where(piece => IsFree(piece, target.TargetValue) && !given.Exists(other => other.Value == piece.Value))
                .DistinctBy(static piece => piece.Value).Take(target.TargetNum).ToList();
            if (pieces.Count < target.TargetNum)
                return null;
            given.AddRange(pieces);
        }

        return given;
    }

    public void Take(List<ConsumeItem> given)
    {
        foreach (var thing in given)
            if (ItemIds.Category(thing.ItemId) == ItemCategory.Equipment)
                player.State.Equipments.RemoveAll(piece => piece.Id == thing.Value);
            else
                player.Belongings.Take(thing.ItemId, (int)thing.Value);
    }

    /// <summary>Only the last quest of a story pays.</summary>
    /// <returns>What it pays, and what was in the boxes among that.</returns>
    public (QuestReward Reward, List<RewardBoxResult> Boxes) Pay(MasterScenario story, bool isFirst)
    {
        List<GeneralItem> rewards =
        [
            .. Value(ItemSubCategory.Gold, AmountOf(story.Gold, story.ClearGold)),
            .. Value(ItemSubCategory.GachaTicket, AmountOf(story.FirstGachaTicketNum, story.ClearGachaTicketNum)),
            .. Value(ItemSubCategory.CoreTicket, AmountOf(story.TicketNum, story.ClearTicketNum)),
            .. Value(ItemSubCategory.Money, story.Money),
            .. story.ClearRewards ?? [],
        ];
        List<GeneralItem> first = isFirst ? story.FirstRewards ?? [] : [];
        List<RewardBoxResult> boxes = [];
        foreach (var gift in rewards.Concat(first))
            if (gift.Type == ItemSubCategory.BoxCore)
                boxes.AddRange(player.Gifts.Open(gift));
            else
                player.Gifts.Give(gift);
        return (new() { Rewards = rewards, FirstRewards = first }, boxes);

        // Where nothing is said of the first time, it is like all others.
        int AmountOf(int firstTime, int later) => isFirst && firstTime > 0 ? firstTime : later;
    }

    static GeneralItem[] Value(ItemSubCategory type, int amount) =>
        amount > 0 ? [ItemIds.Value(type, amount)] : [];

    /// <summary>Nobody gives away what he has locked or what somebody wears.</summary>
    bool IsFree(ConsumeItem chosen, int equipmentId) => player.State.Equipments.Exists(piece =>
        piece.Id == chosen.Value && piece.EquipmentId == equipmentId && piece is { IsLock: 0, EquipedCharaId: <= 0 });
}
