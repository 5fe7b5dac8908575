/*
 * Books whatever a player gets into that player's state, by the type of the item. Give handles
 * money, gold, experience and tickets, and passes the rest to GiveThings, which picks the place by
 * category. Boxes are opened on the spot, and a job that is already there can come back to Give as
 * a substitute item. Pieces and capsules are added one at a time; those that find no room go to
 * the present box through Send.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The one way in which a player gains anything, whatever it comes from.</summary>
sealed class Gifts(Player player)
{
    /// <summary>The digits of an item that name its job.</summary>
    const int JobNumbers = 1_000_000;

    public const string NoRoom = "持ち物がいっぱいで受け取れなかったもの";

    PlayerState State => player.State;
    WorldData World => player.Game.World;

    /// <summary>The job that an item releases.</summary>
    public static int JobOf(int itemId) => itemId % JobNumbers;

    public void Give(GeneralItem gift)
    {
        // Stops zero and negative amounts before anything changes, so a gift can't take money or
        // gold away.
        if (gift.Amount < 1)
            throw new ArgumentException($"{gift.Amount} of {gift.Id} is no gift.");

        switch (gift.Type)
        {
            case ItemSubCategory.Money:
                // Added as long, since the sum of two ints could overflow before the cap applies.
                // With 950 in hand, a gift of 100 and a cap of 1000, the player ends with 1000 and
                // the other 50 are lost.
                State.Money = (int)Math.Min((long)State.Money + gift.Amount, World[GeneralParamsGroupId.MaxMoney]);
                break;
            case ItemSubCategory.Gold:
                // Gold has no cap: a sum beyond int throws OverflowException and leaves the old
                // amount in place.
                State.Gold = checked(State.Gold + gift.Amount);
                break;
            case ItemSubCategory.StarEnergy or ItemSubCategory.Exp:
                Grow(player.Characters.Played, gift.Amount);
                break;
            case ItemSubCategory.AbilityExp:
                player.Characters.Practise(player.Characters.AbilityToPractise(player.Characters.Played), gift.Amount);
                break;
            case ItemSubCategory.CoreTicket or ItemSubCategory.GachaTicket:
                GiveTickets(gift);
                break;
            default:
                GiveThings(gift);
                break;
        }
    }

    /// <summary>The player hears at once what a new grade brings.</summary>
    void Grow(OwnedCharacter character, int exp)
    {
        // The experience is booked before anybody is told, so a player without a main member in a
        // room still gets it. The list must hold at least one step, against which the new grade is
        // compared.
        var steps = player.Characters.GainExp(character, exp);
        if (character.Grade > steps[0].Grade)
            player.Game.Rooms.MainMemberOf(player)?.Tell(character, [.. steps.SelectMany(static step => step.NewAbilities)]);
    }

    void GiveTickets(GeneralItem gift)
    {
        // Reckoned once, so that all tickets of a gift expire together.
        var expireAt = player.Game.Clock.Now.AddSeconds(World[GeneralParamsGroupId.CoreTicketLifeTime]);
        var memo = gift.Text ?? "";
        for (var i = 0; i < gift.Amount; i++)
            if (gift.Type == ItemSubCategory.CoreTicket)
                State.CoreTickets.Add(new() { Id = player.NextId(), ExpireAt = expireAt, Memo = memo });
            else
                State.GachaTickets.Add(new() { Id = player.NextId(), TicketId = gift.Id, ExpireAt = expireAt, Memo = memo });
    }

    void GiveThings(GeneralItem gift)
    {
        // The type number without its last two digits is the category: 305 would fall under 3.
        // Cases with a condition stand before the general one of their category.
        switch ((ItemCategory)((int)gift.Type / 100))
        {
            case ItemCategory.Item when gift.Type == ItemSubCategory.JobReleaseItem:
                // The last six digits of the item id are the job, so 21000007 releases job 7.
                // GiveJob hands out a substitute by itself, hence its result isn't needed here.
                GiveJob(JobOf(gift.Id));
                break;
            case ItemCategory.Item:
                player.Belongings.AddItem(gift.Id, gift.Type, gift.Amount);
                if (gift.Type == ItemSubCategory.Medal)
                    CountMedals(gift);
                break;
            case ItemCategory.Food:
                player.Belongings.AddFood(gift.Id, gift.Amount);
                break;
            case ItemCategory.Recipe:
                player.Belongings.AddRecipe(gift.Id, gift.Amount);
                break;
            case ItemCategory.Equipment:
                GiveSingly(gift, () => player.Belongings.AddPiece(gift.Id) is not null);
                break;
            case ItemCategory.StarCore when gift.Type == ItemSubCategory.BoxCore:
                Open(gift);
                break;
            case ItemCategory.StarCore:
                GiveSingly(gift, () => player.Capsules.Add(gift.Id) is not null);
                break;
            case ItemCategory.Stamp:
                // A stamp is held once: the amount doesn't count, and a second one changes
                // nothing.
                if (!State.StampIds.Contains(gift.Id))
                    State.StampIds.Add(gift.Id);
                break;
            case ItemCategory.HonoraryTitle:
                if (!State.TitleIds.Contains(gift.Id))
                    State.TitleIds.Add(gift.Id);
                break;
            default:
                throw new NotSupportedException($"Nothing gives {gift.Type} yet.");
        }
    }

    /// <summary>Boxes aren't kept: the player gets the capsules that are in them.</summary>
    public List<RewardBoxResult> Open(GeneralItem boxes) =>
        [.. Enumerable.Range(0, boxes.Amount).Select(_ => player.Capsules.OpenBox(boxes.Id))];

    /// <summary>A job that the player has already becomes something else.</summary>
    /// <returns>What has come instead.</returns>
    public GeneralItem? GiveJob(int jobId)
    {
        // AddJob must run first, as it does the adding; a substitute is looked for only when it
        // returns false. Null means that nothing came instead.
        if (player.Characters.AddJob(jobId) || World.Jobs[jobId] is not { DuplicateItemNum: > 0 } job)
            return null;
        var instead = ItemIds.Amount(job.DuplicateItemId, job.DuplicateItemNum);
        Give(instead);
        return instead;
    }

    void CountMedals(GeneralItem gift)
    {
        var medal = State.Medals.Find(medal => medal.ItemId == gift.Id);
        if (medal is null)
            State.Medals.Add(medal = new UserMedal { ItemId = gift.Id });
        medal.TotalAmount += gift.Amount;
    }

    /// <param name="hasRoom">Gives one, if there is room.</param>
    void GiveSingly(GeneralItem gift, Func<bool> hasRoom)
    {
        // The count includes the one being tried. Of 5 pieces with room for 3, the fourth fails
        // while 2 are left, and those 2 go out as one present.
        for (var left = gift.Amount; left > 0; left--)
            if (!hasRoom())
            {
                Send(gift, left, NoRoom);
                return;
            }
    }

    /// <summary>Puts it into the present box, where it waits until the player takes it.</summary>
    /// <param name="info">What it is for.</param>
    public void Send(GeneralItem gift, int amount, string info) => State.Presents.Add(new UserPresent
    {
        Id = player.NextId(),
        UserId = State.Id,
        Info = info,
        Item = new GeneralItem { Category = gift.Category, Type = gift.Type, Id = gift.Id, Amount = amount },
    });
}
