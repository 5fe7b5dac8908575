using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>
/// The waves of a dungeon. Somebody calls the first; each of the others comes some seconds after the one before, when somebody is where it
/// lives: who came earlier would be out of its hall before that is shut. A wave is won when all of its enemies are beaten, or its boss.
/// </summary>
sealed class Waves(Room room, List<WorldWave> plan)
{
    static readonly TimeSpan Pause = TimeSpan.FromSeconds(4);

    FieldObjectEvent? caller;
    int phase;
    DateTime nextAt;
    bool isFighting;

    int WaveId => caller?.Read<WaveEventObjectParams>().Waves ?? 0;

    int Left => room.Enemies.PointsOf(plan[phase].SpawnPoints).Count(static point => !point.IsBeaten);

    /// <param name="placed">Waits for the end, too.</param>
    public void Call(FieldObjectEvent placed)
    {
        if (caller is not null || plan.Count == 0)
            return;
        caller = placed;
        nextAt = room.Game.Clock.Now;
    }

    public void Step(DateTime now)
    {
        if (caller is null || isFighting || phase == plan.Count || now < nextAt || phase > 0 && !IsReached())
            return;
        isFighting = true;
        Tell(WaveEventState.PhaseStart);
        foreach (var point in room.Enemies.PointsOf(plan[phase].SpawnPoints))
            point.Call(now);
        OnBeaten();
    }

    /// <summary>An enemy of the room has been beaten.</summary>
    public void OnBeaten()
    {
        if (!isFighting)
            return;
        var left = Left;
        room.Tell(RoomNotice.StatusWave, new StatusWaveApiParam { WaveId = WaveId, RemainNum = left });
        if (left > 0)
            return;
        Tell(WaveEventState.PhaseEnd);
        (isFighting, nextAt) = (false, room.Game.Clock.Now + Pause);
        if (++phase < plan.Count)
            return;
        Tell(WaveEventState.EventEnd);
        foreach (var player in room.Dungeon?.Players ?? room.Members.Select(static member => member.Player))
            room.Rooms.Count(player, TargetType.ClearWaveEvent, WaveId);
        room.Objects.Show(caller!.SyncId, PlacementObjectState.Completed);
        room.Dungeon?.Clear();
    }

    /// <summary>For whoever comes in the middle. Between two waves the one that is over is shown.</summary>
    public void TellStatus(Member member)
    {
        if (isFighting || phase > 0 && phase < plan.Count)
            member.Send(RoomNotice.Wave, Notice(WaveEventState.PhaseDuring));
    }

    bool IsReached() => room.Enemies.PointsOf(plan[phase].SpawnPoints).Any(
        point => room.Members.Any(member => point.IsOverHome(member.Player.Place.Pos)));

    void Tell(WaveEventState state) => room.Tell(RoomNotice.Wave, Notice(state));

    WaveNotifyApiParam Notice(WaveEventState state)
    {
        var shown = isFighting ? phase : phase - 1;
        var wave = plan[shown];
        var type = wave.IsBoss ? WaveVictoryCondType.BeatBoss : WaveVictoryCondType.BeatAllEnemy;
        return new()
        {
            WaveId = WaveId,
            State = (int)state,
            Phase = shown,
            VictoryCondition = new() { CondType = (int)type, Values = [wave.SpawnPoints.Count] },
            EventIds = [],
            RemainNum = isFighting ? Left : 0,
        };
    }
}
