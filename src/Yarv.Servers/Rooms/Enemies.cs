using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.Proto.Game2room;

namespace Yarv.Servers;

/// <summary>
/// The enemies of a room. The room lets them appear and die; in between the client of one player steers each of them, its owner, and the
/// others follow.
/// </summary>
sealed class Enemies
{
    const int SpawnPointType = 2;

    static readonly TimeSpan AnnounceTime = TimeSpan.FromSeconds(2);
    static readonly TimeSpan OwnerSilence = TimeSpan.FromSeconds(3);

    readonly Room room;
    readonly List<SpawnPoint> points;

    public Enemies(Room room)
    {
        this.room = room;
        points = [.. from map in room.World.Maps
            let field = room.World.Fields.Find(field => field.FieldId == map.FieldId)
            from layer in map.FieldObjects ?? []
            from placed in layer.Events
            where placed.EventType == SpawnPointType
            select new SpawnPoint(placed, field!.Rect[0], field.Rect[1])];
    }

    /// <summary>Every kind that can appear here.</summary>
    public List<Enemy> Kinds =>
        [.. points.Select(point => point.EnemyId).Distinct().Select(id => room.Game.World.Enemies[id].Enemy)];

    /// <summary>Null for one that is dead or never was here.</summary>
    public RoomEnemy? Find(long syncId) => points.Find(point => point.Enemy?.SyncId == syncId)?.Enemy;

    public void Step(DateTime now)
    {
        foreach (var point in points)
        {
            if (point.Enemy is null && point.IsDue(now))
                point.Enemy = new RoomEnemy(room.Rooms.NextEnemyId(), point, room.Game.World.Enemies[point.EnemyId]);
            if (point.Enemy is not { } enemy)
                continue;
            if (enemy.Owner is not null && now - enemy.HeardAt > OwnerSilence)
                enemy.Free();
            if (enemy.Owner is null && now >= enemy.AnnounceAt)
                Announce(enemy, now);
        }
    }

    /// <summary>Whoever sees a free enemy may take it over.</summary>
    void Announce(RoomEnemy enemy, DateTime now)
    {
        enemy.AnnounceAt = now + AnnounceTime;
        var status = enemy.ToFreeStatus();
        foreach (var member in room.Members)
            if (member.IsInField && member.Sees(enemy.Pos))
                room.Rooms.Outbox.Add(member.Connection, EnemyOperations.Status, status, reliable: false);
    }

    /// <summary>Somebody new should see at once whom nobody steers.</summary>
    public void AnnounceSoon()
    {
        foreach (var point in points)
            if (point.Enemy is { } enemy)
                enemy.AnnounceAt = default;
    }

    /// <summary>The player's enemies wait for another owner, where they are.</summary>
    public void Free(Member owner)
    {
        foreach (var point in points)
            if (point.Enemy is { } enemy)
            {
                enemy.Attackers.Remove(owner);
                if (enemy.Owner == owner)
                    enemy.Free();
            }
    }

    /// <summary>Everybody hears of it at once; then each who has hit the enemy gets a reward of his own.</summary>
    public void Die(RoomEnemy enemy)
    {
        var now = room.Game.Clock.Now;
        enemy.Point.Clear(now);
        room.Tell(RoomNotice.DeadNpc, new DeadNpcNotifyApiParam { SyncId = enemy.SyncId });
        foreach (var (attacker, hitAt) in enemy.Attackers)
            if (now - hitAt < RoomEnemy.AttackerTime)
                attacker.Send(RoomNotice.GetReward, new GetRewardApiParam
                {
                    Dropper = ObjectType.EnemyCharacter,
                    SyncId = enemy.SyncId,
                    Reward = room.Game.Rewards.OfEnemy(attacker.Player, enemy.Point.EnemyId, enemy.Point.Level, enemy.Point.RewardGroupId),
                });
    }
}
