using System;
using System.Collections.Generic;
using System.Linq;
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

    /// <summary>What each feat adds, in percent of the enemy's own points.</summary>
    const int FeatShare = 10;

    readonly SortedDictionary<RushFeat, int> bonusPoints = [];
    int basePoint;
    int combo;
    DateTime startAt;
    DateTime comboEnds;
    bool isHurt;
    bool isOver;
    bool isEndTold;

    int TotalPoint => basePoint + bonusPoints.Values.Sum();

    public void Begin() => startAt = room.Game.Clock.Now;

    public void OnBeaten(Member fighter, RoomEnemy enemy, bool isBoss)
    {
        if (isOver)
            return;
        var (world, now) = (room.Game.World, room.Game.Clock.Now);
        combo = now <= comboEnds ? combo + 1 : 1;
        comboEnds = now.AddMilliseconds(world[GeneralParamsGroupId.RushComboKeepTime]);
        var point = world[GeneralParamsGroupId.RushBasePoint] * enemy.Level * (isBoss ? BossShare : 1);
        basePoint += point;
        List<PointBonus> bonuses = [.. FeatsIn(enemy).Select(feat => new PointBonus
        {
            RushBonusId = (int)feat, Point = point * FeatShare * (feat == RushFeat.Combo ? combo - 1 : 1) / 100,
        })];
        foreach (var bonus in bonuses)
            bonusPoints[(RushFeat)bonus.RushBonusId] = bonusPoints.GetValueOrDefault((RushFeat)bonus.RushBonusId) + bonus.Point;
        isHurt = false;
        fighter.Send(RoomNotice.RushPoint, new RushPointNotifyApiParam
        {
            TotalPoint = TotalPoint,
            AddPoint = point,
            Bonuses = bonuses,
            ComboNum = combo,
            SyncId = enemy.SyncId,
        });
    }

    public void OnHurt() => isHurt = true;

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
            TotalPoint = TotalPoint,
            BonusesInResult = [.. bonusPoints.Select(static bonus => new RushBonus { RushBonusId = (int)bonus.Key, Point = bonus.Value })],
        });
        room.Rooms.Count(player, WebAPI.Model.TargetType.GetRushPointTotal, times: TotalPoint);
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

    /// <summary>The rarest first: screens tell of one at a time.</summary>
    IEnumerable<RushFeat> FeatsIn(RoomEnemy enemy)
    {
        var world = room.Game.World;
        if (enemy.IsStriking)
            yield return RushFeat.Interrupted;
        if (enemy.LastHit is { } hit)
        {
            if (world.FinalSkillIds.Contains(hit.SkillId))
                yield return RushFeat.FinalBlow;
            if (world.Enemies[enemy.Point.EnemyId].IsWeakTo((ElementType)hit.Element))
                yield return RushFeat.WeakPoint;
        }

        if (combo > 1)
            yield return RushFeat.Combo;
        if (!isHurt)
            yield return RushFeat.Unhurt;
    }

    RushNotifyApiParam Describe(RushState state) => new()
    {
        State = state,
        TotalPoint = TotalPoint,
        ComboNum = room.Game.Clock.Now <= comboEnds ? combo : 0,
        StartAt = startAt,
    };
}
