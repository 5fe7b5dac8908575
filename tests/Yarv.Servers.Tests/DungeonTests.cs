using System;
using System.Linq;
using System.Threading.Tasks;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

public class DungeonTests
{
    const int ObjectOperation = 13, EnemyStatusOperation = 32, StatusOperation = 71, WaveOperation = 78;

    [Fact]
    public async Task A_dungeon_is_won_wave_by_wave_and_pays_at_its_end()
    {
        await using var servers = await TestServers.Start(startZone: TestWorld.DungeonZone);
        using var player = await RoomClient.Enter(servers.Running, 10);
        Assert.Equal(DungeonPartyStatus.Matching, player.Hear<StatusDungeonApiParam>(StatusOperation).PartyStatus);
        player.Send(new ReadyDungeonNotifyApi { Param = { Ready = true } });
        var begin = player.Hear<StatusDungeonApiParam>(StatusOperation);
        Assert.Equal((DungeonPartyStatus.Playing, servers.Clock.Now.AddSeconds(600).UtcDateTime), (begin.PartyStatus, begin.Expires));

        Assert.Empty(player.Heard<StatusNpcApiParam>(EnemyStatusOperation));
        player.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.WaveCall, State = 1 } });
        Hear(WaveEventState.PhaseStart, 0);
        Beat();
        Assert.Equal(2, player.Hear<StatusGimmickApiParam>(ObjectOperation, message => message.SyncId == TestWorld.FirstWave).State);
        Hear(WaveEventState.PhaseEnd, 0);
        servers.Clock.Now += TimeSpan.FromSeconds(5);
        Hear(WaveEventState.PhaseStart, 1);
        Beat();
        Hear(WaveEventState.EventEnd, 1);
        Assert.Equal(2, player.Hear<StatusGimmickApiParam>(ObjectOperation, message => message.SyncId == TestWorld.WaveCall).State);
        Assert.Equal(DungeonPartyStatus.Cleared, player.Hear<StatusDungeonApiParam>(StatusOperation).PartyStatus);

        var result = player.Ask<FinishDungeonApiResponse>(new FinishDungeonApi { Param = { Complete = true } });
        Assert.Equal((true, 14, 50), (result.Complete, result.Drop!.Money, result.Clear!.Money));

        void Hear(WaveEventState state, int phase) =>
            player.Hear<WaveNotifyApiParam>(WaveOperation, message => message.State == (int)state && message.Phase == phase);

        void Beat()
        {
            var enemy = player.Hear<StatusNpcApiParam>(EnemyStatusOperation, message => message.Hp > 0).SyncId;
            player.Send(new UpdateNpcHpApi { Param = { SyncId = enemy, Values = [-100], ElementValues = [0] } });
            player.Hear<DeadNpcNotifyApiParam>(35, message => message.SyncId == enemy);
        }
    }

    [Fact]
    public async Task A_lock_area_calls_its_crowd_and_hears_of_its_end()
    {
        await using var servers = await TestServers.Start(startZone: TestWorld.DungeonZone);
        using var player = await RoomClient.Enter(servers.Running, 10);
        player.Send(new StatusGimmickApi { Param = { SyncId = TestWorld.LockArea, State = 1 } });
        var enemy = player.Hear<StatusNpcApiParam>(EnemyStatusOperation);
        Assert.Equal(20, enemy.Pos[0]);
        player.Send(new UpdateNpcHpApi { Param = { SyncId = enemy.SyncId, Values = [-100], ElementValues = [0] } });
        Assert.Equal(2, player.Hear<StatusGimmickApiParam>(ObjectOperation, message => message.SyncId == TestWorld.FirstWave).State);

        using var late = await RoomClient.Enter(servers.Running, 10);
        Assert.Equal(
            [(TestWorld.LockArea, 1), (TestWorld.FirstWave, 2)],
            late.Heard<StatusGimmickApiParam>(ObjectOperation).Select(message => ((int)message.SyncId, message.State)));
    }

    [Fact]
    public async Task Time_runs_out_and_who_gives_up_leaves_his_finds_behind()
    {
        await using var servers = await TestServers.Start(startZone: TestWorld.DungeonZone);
        using var player = await RoomClient.Enter(servers.Running, 10);
        player.Send(new ReadyDungeonNotifyApi { Param = { Ready = true } });
        player.Hear<StatusDungeonApiParam>(StatusOperation, message => message.PartyStatus == DungeonPartyStatus.Playing);
        servers.Clock.Now += TimeSpan.FromSeconds(601);
        player.Hear<StatusDungeonApiParam>(StatusOperation, message => message.PartyStatus == DungeonPartyStatus.Failed);
        var result = player.Ask<FinishDungeonApiResponse>(new FinishDungeonApi());
        Assert.Equal((false, null), (result.Complete, result.Drop));
    }
}
