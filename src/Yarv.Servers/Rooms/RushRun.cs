using System;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;
using PointBonus = Yarv.Proto.Game2room.RushBonus;
using RushBonus = Yarv.WebAPI.Model.RushBonus;

namespace Yarv.Servers;

/// <summary>The points of a player who fights against the time, whoever comes.</summary>
sealed class RushRun(Room room, RushSeason season)
{
    /// <summary>The player's own clock ends the run, and the room waits so long for it.</summary>
    public static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    /// <summary>How many times as much a boss counts.</summary>
    const int BossShare = 10;

    /// <summary>The bonus for beating one enemy soon after the other, and what each step of it adds in percent.</summary>
    const int Combo = 1, ComboStep = 10;

    int basePoint;
    int comboPoint;
    int combo;
    DateTime startAt;
    DateTime comboEnds;
    bool isOver;
    bool isEndTold;

    public void Begin() => startAt = room.Game.Clock.Now;

    public void OnBeaten(Member fighter, RoomEnemy enemy, bool isBoss)
    {
        if (isOver)
            return;
        var (world, now) = (room.Game.World, room.Game.Clock.Now);
        combo = now <= comboEnds ? combo + 1 : 1;
        comboEnds = now.AddMilliseconds(world[GeneralParamsGroupId.RushComboKeepTime]);
        var point = world[GeneralParamsGroupId.RushBasePoint] * enemy.Point.Level * (isBoss ? BossShare : 1);
        var bonus = point * ComboStep * (combo - 1) / 100;
        (basePoint, comboPoint) = (basePoint + point, comboPoint + bonus);
        fighter.Send(RoomNotice.RushPoint, new RushPointNotifyApiParam
        {
            TotalPoint = basePoint + comboPoint,
            AddPoint = point,
            Bonuses = bonus > 0 ? [new PointBonus { RushBonusId = Combo, Point = bonus }] : [],
            ComboNum = combo,
            SyncId = enemy.SyncId,
        });
    }

    /// <summary>Without it, who comes back takes the run for a dungeon that he has to win.</summary>
    public void TellScore() => room.Tell(RoomNotice.Rush, Describe(RushState.Start));

    /// <summary>Counts for the player from now on. He hears of it in the next step, behind the answer to his last message.</summary>
    public void End(Player player)
    {
        if (isOver)
            return;
        isOver = true;
        player.Rushes.Finish(season, new RushResult
        {
            BasePoint = basePoint,
            TotalPoint = basePoint + comboPoint,
            BonusesInResult = comboPoint > 0 ? [new RushBonus { RushBonusId = Combo, Point = comboPoint }] : [],
        });
        room.Rooms.Count(player, WebAPI.Model.TargetType.GetRushPointTotal, times: basePoint + comboPoint);
    }

    /// <summary>Who has lost his line at the end hears of it again.</summary>
    public void OnEntered() => isEndTold = false;

    /// <summary>The player waits for this notice alone. He has left the map by then.</summary>
    public void Step()
    {
        if (!isOver || isEndTold || room.Members.Count == 0)
            return;
        isEndTold = true;
        foreach (var member in room.Members)
            member.Send(RoomNotice.Rush, Describe(RushState.End));
    }

    RushNotifyApiParam Describe(RushState state) => new()
    {
        State = state,
        TotalPoint = basePoint + comboPoint,
        ComboNum = room.Game.Clock.Now <= comboEnds ? combo : 0,
        StartAt = startAt,
    };
}
