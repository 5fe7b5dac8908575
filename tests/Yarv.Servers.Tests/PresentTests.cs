/*
 * Checks what happens when presents are taken out of the box, through calls to running servers.
 * Each test starts the servers, overwrites the rows for new players with presents of its own and
 * restarts, because the changed content has to be read before anyone registers. The client then
 * lists its presents and takes them by id, and the answer tells what was taken, changed into
 * something else or denied.
 */
using System.Threading.Tasks;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

public sealed class PresentTests
{
    [Fact]
    public async Task A_job_comes_out_of_the_box_once_and_then_as_something_else()
    {
        var job = new GeneralItem
        {
            Category = ItemCategory.Item, Type = ItemSubCategory.JobReleaseItem, Id = (int)ItemSubCategory.JobReleaseItem * 1_000_000 + TestWorld.WonJob, Amount = 1,
        };
        await using var servers = await TestServers.Start();
        new TestWorld(servers.ContentFolder).WriteRows(new WorldNewPlayer
        {
            Characters = [new() { PlayerCharaId = 1, WeaponId = 601000101 }], Gifts = [], Presents = [new() { Info = "", Item = job }, new() { Info = "", Item = job }],
        });
        await servers.Restart();
        using var client = await TestClient.Register(servers.Running);
        var presents = (await client.Call(new PresentListApi())).UserPresents;

        var first = await client.Call(new PresentGetApi { Param = { UserPresentIds = [presents[0].Id] } });
        // Nothing was exchanged for the first one: the job itself is the gain.
        Assert.Equal((TestWorld.WonJob, 0, 1), (first.Job!.JobId, first.TransFromItems.Count, first.TotalNum));
        var second = await client.Call(new PresentGetApi { Param = { UserPresentIds = [presents[1].Id] } });
        Assert.Null(second.Job);
        // The job is already there, so the item turns into entry tickets. That counts as taken,
        // not as denied.
        Assert.Equal((job.Id, TestWorld.EntryTicket, 0), (second.TransFromItems[0].Id, second.TransToItems[0].Id, second.DeniedNum));
    }

    [Fact]
    public async Task What_one_player_has_no_room_for_takes_nothing_from_the_next()
    {
        const int many = 10;
        await using var servers = await TestServers.Start();
        new TestWorld(servers.ContentFolder).WriteRows(new WorldNewPlayer
        {
            Characters = [new() { PlayerCharaId = 1, WeaponId = 601000101 }], Gifts = [], Presents = [new() { Info = "", Item = ItemIds.Amount(601000101, many) }],
        });
        await servers.Restart();
        using var first = await TestClient.Register(servers.Running);
        var present = (await first.Call(new PresentListApi())).UserPresents[0];
        var taken = await first.Call(new PresentGetApi { Param = { UserPresentIds = [present.Id] } });
        Assert.Equal((1, present.Id), (taken.DeniedNum, taken.UserPresents[0].Id));
        // Some of the ten pieces fit and the rest stays under the same present id, so one present
        // can be both taken in part and denied.
        Assert.InRange(taken.UserPresents[0].Item.Amount, 1, many - 1);

        using var second = await TestClient.Register(servers.Running);
        // Both players' presents come from the same row. If taking lowered the amount in that row,
        // the second player would find fewer than ten.
        Assert.Equal(many, (await second.Call(new PresentListApi())).UserPresents[0].Item.Amount);
    }

    [Fact]
    public async Task Money_that_the_purse_cant_hold_waits_in_the_box()
    {
        var money = ItemIds.Value(ItemSubCategory.Money, 6_000_000);
        await using var servers = await TestServers.Start();
        new TestWorld(servers.ContentFolder).WriteRows(new WorldNewPlayer
        {
            Characters = [new() { PlayerCharaId = 1, WeaponId = 601000101 }], Gifts = [], Presents = [new() { Info = "", Item = money }, new() { Info = "", Item = money }],
        });
        await servers.Restart();
        using var client = await TestClient.Register(servers.Running);
        var presents = (await client.Call(new PresentListApi())).UserPresents;
        var taken = await client.Call(new PresentGetApi { Param = { UserPresentIds = [presents[0].Id, presents[1].Id] } });
        // Both together would be 12,000,000, above the limit of 9,999,999. The second present
        // stays in the box whole; the purse is not filled up with a part of it.
        Assert.Equal((1, 6_000_000, presents[1].Id), (taken.DeniedNum, taken.User.Money, taken.UserPresents[0].Id));
    }
}
