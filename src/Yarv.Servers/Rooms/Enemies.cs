using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.Proto.Game2room;
using TargetType = Yarv.WebAPI.Model.TargetType;

namespace Yarv.Servers;

/// <summary>
/// The enemies of a room. The room lets them appear and die; in between the client of one player steers each of them, its owner, and the
/// others follow.
/// </summary>
sealed class Enemies
{
    /// <summary>Milliseconds for which a line is read.</summary>
    const int NewsTime = 4000;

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
            where placed.TypeName == ThingKind.SpawnPoint
            select new SpawnPoint(placed, placed.Read<SpawnPointParams>(), field.Rect[0], field.Rect[1])];
    }

    /// <summary>Every kind that can appear here.</summary>
    public List<Enemy> Kinds =>
        [.. points.Select(point => point.EnemyId).Distinct().Select(id => room.Game.World.Enemies[id].Enemy)];

    /// <summary>Null for one that is dead or never was here.</summary>
    public RoomEnemy? Find(long syncId) => points.Find(point => point.Enemy?.SyncId == syncId)?.Enemy;

    /// <summary>Points that others know by name.</summary>
    public IEnumerable<SpawnPoint> PointsOf(List<long> syncIds) => points.Where(point => syncIds.Contains(point.SyncId));

    /// <summary>Lets the enemies come that wait for that number.</summary>
    public void Call(int eventId)
    {
        foreach (var point in points)
            if (eventId >= 0 && point.EventId == eventId)
                point.Call(room.Game.Clock.Now);
    }

    /// <summary>All whom that number calls are gone. False for one that calls nobody.</summary>
    public bool AreBeaten(int eventId) => points.Exists(point => point.EventId == eventId && point.IsBeaten)
        && !points.Exists(point => point.EventId == eventId && !point.IsBeaten);

    /// <summary>A boss asks for the parts that it has lost. They come as soon as their clients can take them.</summary>
    public void Restore(RoomEnemy boss)
    {
        foreach (var point in points)
            if (point.Enemy is null && BossOf(point) == boss.Point.EnemyId)
                point.Hurry();
    }

    public void Step(DateTime now)
    {
        foreach (var point in points)
        {
            if (point.Enemy is null && point.IsDue(now) && HasBoss(point) && IsWanted(point))
                point.Enemy = new RoomEnemy(
                    room.Rooms.NextEnemyId(), point, room.Game.World.Enemies[point.EnemyId], room.Game.EnemyHp * (room.Dungeon?.EnemyHp ?? 100) / 100,
                    room.Game.EnemyAttack, room.Dungeon?.EnemyLevels ?? 0);
            if (point.Enemy is not { } enemy)
                continue;
            if (enemy.Owner is not null && now - enemy.HeardAt > OwnerSilence)
                enemy.Free();
            enemy.GoHome(now);
            if (enemy.Owner is null && now >= enemy.AnnounceAt)
                Announce(enemy, now);
        }
    }

    bool IsWanted(SpawnPoint point) => point.QuestId == 0 || room.Game.World.Quests.TryGetValue(point.QuestId, out var quest)
        && room.Members.Exists(member => member.Player.Quests.IsTaken(quest));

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
            if (point.Enemy is { } enemy && enemy.Owner == owner)
                enemy.Free();
    }

    /// <summary>
    /// Everybody hears of it at once; then each who is here and has hit the enemy gets his own reward: in a dungeon also who has lain there or
    /// was away since. Its parts die with a boss.
    /// </summary>
    public void Die(RoomEnemy enemy)
    {
        var now = room.Game.Clock.Now;
        enemy.Point.Clear(now);
        room.Tell(RoomNotice.DeadNpc, new DeadNpcNotifyApiParam { SyncId = enemy.SyncId });
        foreach (var (player, hitAt) in enemy.Attackers)
            if (room.MemberOf(player) is { IsInMap: true, HasFinished: false } attacker
                && (room.Dungeon is not null || now - hitAt < RoomEnemy.AttackerTime))
                Pay(attacker, enemy);
        foreach (var part in points)
            if (part.Enemy is { } sitting && BossOf(part) == enemy.Point.EnemyId)
                Die(sitting);
        room.OnBeaten(enemy.Point);
    }

    /// <summary>Parts of a boss appear only while he is there. All others need none.</summary>
    bool HasBoss(SpawnPoint point) =>
        BossOf(point) is var boss && (boss == 0 || points.Exists(other => other.EnemyId == boss && other.Enemy is not null));

    /// <summary>The enemy on which those of the point sit; 0 for all that stand by themselves.</summary>
    int BossOf(SpawnPoint point) => room.Game.World.Enemies[point.EnemyId].Enemy.ParentId;

    /// <summary>Others sit on it.</summary>
    bool IsBoss(SpawnPoint point) => points.Exists(other => BossOf(other) == point.EnemyId);

    /// <summary>Whoever sees a free enemy may take it over.</summary>
    void Announce(RoomEnemy enemy, DateTime now)
    {
        enemy.AnnounceAt = now + AnnounceTime;
        var status = enemy.ToFreeStatus();
        foreach (var member in room.Members)
            if (member.IsInField && member.Sees(enemy.Pos))
                room.Rooms.Outbox.Add(member.Connection, EnemyOperations.Status, status, reliable: false);
    }

    /// <summary>What the enemy leaves, and what it counts for.</summary>
    void Pay(Member attacker, RoomEnemy enemy)
    {
        var (player, point) = (attacker.Player, enemy.Point);
        attacker.Send(RoomNotice.GetReward, new GetRewardApiParam
        {
            Dropper = ObjectType.EnemyCharacter,
            SyncId = enemy.SyncId,
            Reward = room.Game.Rewards.OfEnemy(player, point.EnemyId, enemy.Level, point.RewardGroupId),
        });

        room.Rooms.Count(player, TargetType.Enemy, point.EnemyId);
        if (BossOf(point) == 0)
            room.Rooms.Count(player, TargetType.AllEnemy);
        room.Dungeon?.Rush?.OnBeaten(attacker, enemy, IsBoss(point));
        Practise(attacker, enemy.Level);
        var kind = room.Game.World.Enemies[point.EnemyId];
        if (kind.Luck != 0)
        {
            player.Capsules.BringLuck(kind.Luck);
            attacker.TellLuck();
            attacker.Tell("★で、カプセルが 早くあたたまる！", NewsTime);
        }

        room.Rooms.Count(player, TargetType.GetEther, times: kind.Enemy.Ether);
        if (player.Capsules.Charge(kind.Enemy.Ether))
            attacker.TellCapsules();
    }

    /// <summary>The character that is played learns from the fight.</summary>
    void Practise(Member fighter, int level)
    {
        var player = fighter.Player;
        var character = player.Characters.Played;
        var risen = player.Characters.Practise(character, level);
        room.Rooms.Changed(player);
        if (risen.Count > 0)
            fighter.Tell(character, risen);
    }
}
