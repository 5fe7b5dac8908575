/*
 * Shows the present box page by page and hands over what the player takes. PresentGetApi goes
 * through the wanted ids one by one, jobs to TakeJob and the others to Take, and then has PageOf
 * cut the page to show next. State.Presents is the box itself and changes in place, so whatever is
 * needed of the earlier state is noted before the loop.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What waits for a player in his present box.</summary>
static class PresentCalls
{
    const int PageSize = 30;

    public static void Add(CallTable calls)
    {
        calls.Add((PresentListApi call, Player player) =>
        {
            // PageOf throws out expired presents, so it has to run before TotalNum is read.
            var (presents, page, maxPage) = PageOf(player, call.Param.Page);
            return new PresentListApiResponse { UserPresents = presents, Page = page, MaxPage = maxPage, TotalNum = player.State.Presents.Count };
        });

        calls.Add((PresentGetApi call, Player player) =>
        {
            var wanted = call.Param.UserPresentIds ?? [];
            var box = player.State.Presents;
            // Leads back to the page where the taking began: index 29 gives page 1, index 30 page
            // 2. Found before the loop, since taking moves the others up. If none is there, -1
            // becomes 0, which is page 1.
            var first = Math.Max(box.FindIndex(present => wanted.Contains(present.Id)), 0);
            var changes = new Changes(player);
            // A copy, so that stamps won in the loop can be told from those the player had.
            var stamps = player.State.StampIds.ToHashSet();
            var denied = 0;
            GachaJob? job = null;
            List<GeneralItem> from = [], to = [];
            // Without Distinct, an id sent twice would count as denied the second time.
            foreach (var id in wanted.Distinct())
                if (box.Find(present => present.Id == id) is not { } present)
                    denied++;
                else if (present.Item.Type != ItemSubCategory.JobReleaseItem)
                    denied += Take(player, present) ? 0 : 1;
                else if (TakeJob(player, present) is { } instead)
                {
                    // Both lists grow together, so what was given up and what came instead share
                    // an index.
                    from.Add(present.Item);
                    to.Add(instead);
                }
                else
                    job = Describe(player, Gifts.JobOf(present.Item.Id));
            var (presents, page, maxPage) = PageOf(player, first / PageSize + 1);
            return new PresentGetApiResponse
            {
                DeniedNum = denied, User = player.ToUser(), CurrentGold = player.State.Gold, UserItems = changes.Items, UserFoods = changes.Foods,
                UserEnableStamps = [.. player.Game.World.Stamps.Where(stamp => player.State.StampIds.Contains(stamp.Id) && !stamps.Contains(stamp.Id))],
                TransFromItems = from, TransToItems = to, Job = job, UserPresents = presents, Page = page, MaxPage = maxPage, TotalNum = box.Count,
                ActiveBadgeList = [new() { AppType = PhoneAppType.Present, BadgeType = PhoneBadgeType.Count, BadgeParam = box.Count }],
            };
        });
    }

    /// <returns>What has come instead of a job that the player has already.</returns>
    static GeneralItem? TakeJob(Player player, UserPresent present)
    {
        // The present leaves the box in either case; null means that the job is new to the player.
        player.State.Presents.Remove(present);
        return player.Gifts.GiveJob(Gifts.JobOf(present.Item.Id));
    }

    /// <summary>The job, and the super skill of the one who has it.</summary>
    static GachaJob Describe(Player player, int jobId)
    {
        var world = player.Game.World;
        var talents = world.Talents[world.Jobs[jobId].PlayerCharaId].Select(static talent => talent.AbilityId);
        // AbilityId is 0 if none of the talents has a super skill.
        return new GachaJob { JobId = jobId, AbilityId = talents.FirstOrDefault(id => world.Abilities[id].SuperSkillId > 0) };
    }

    /// <summary>What there is no room for stays in the box.</summary>
    static bool Take(Player player, UserPresent present)
    {
        // Money is taken whole or not at all: with a limit of 1000 and 900 in hand, 100 is taken
        // and 101 stays.
        if (present.Item.Type == ItemSubCategory.Money && present.Item.Amount > player.Game.World[GeneralParamsGroupId.MaxMoney] - player.State.Money)
            return false;
        var box = player.State.Presents;
        box.Remove(present);
        // Counted after the removal, so a longer box after Give means that something was put back
        // at its end.
        var before = box.Count;
        player.Gifts.Give(present.Item);
        if (box.Count == before)
            return true;
        // What came back is moved onto the old present, which takes the last place and keeps its
        // id and expiry. The caller counts it as denied.
        present.Item = box[^1].Item;        // not changed: others may have got the same
        box[^1] = present;
        return false;
    }

    /// <param name="page">0 for the first; one behind the end leads to the last.</param>
    static (List<UserPresent> Presents, int Page, int MaxPage) PageOf(Player player, int page)
    {
        var box = player.State.Presents;
        // A present without a date doesn't expire.
        box.RemoveAll(present => present.ExpireAt != default && present.ExpireAt < player.Game.Clock.Now);
        var last = Math.Max((box.Count + PageSize - 1) / PageSize, 1);
        page = Math.Clamp(page, 1, last);
        return ([.. box.Skip((page - 1) * PageSize).Take(PageSize)], page, last);
    }
}
