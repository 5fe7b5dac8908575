/*
 * Asks the room about enemies that aren't here and spawns them from the answer. ReservePopEnemy
 * holds an id from the request until the spawn has ended, and CacheParam keeps the newest status
 * heard meanwhile. OnReceive queues the spawn as a task of the character manager, whose callback
 * frees the id and sets the enemy up.
 */
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>What an enemy is. Its answer brings the enemy to life here.</summary>
public static class InfoNpc
{
    /// <summary>The last that was heard of enemies that were asked about.</summary>
    static readonly Dictionary<long, StatusNpc.Parameter> CacheParam = new(20);

    static InfoNpc() => World.OnReload(Forget);

    /// <summary>Enemies that were asked about and don't stand here yet.</summary>
    public static HashSet<long> ReservePopEnemy { get; } = [];

    public static void Send(StatusNpc.Parameter param)
    {
        // An id that is already reserved only gets its status renewed, without a second request.
        if (ReservePopEnemy.Contains(param.SyncId) || Ask(param.SyncId))
            CacheParam[param.SyncId] = param;
    }

    /// <summary>
    /// Asks even if the id is already reserved, and keeps no status for it.
    /// </summary>
    public static void Send(long syncId)
    {
        if (syncId > 0)
            Ask(syncId);
    }

    /// <summary>Whatever was asked has been lost with the map.</summary>
    public static void Forget()
    {
        CacheParam.Clear();
        ReservePopEnemy.Clear();
    }

    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var info = reader.ReadModel<Response>();
        var manager = CharacterManager.I;
        if (info.SyncId == 0 || manager.FindCharacterFromSyncID(info.SyncId, TeamID.Enemy, out _))
        {
            ReservePopEnemy.Remove(info.SyncId);
            return;
        }

        // The enemy may have moved since the answer was written, so place and direction come from
        // the newest status; the hit points remain those of the answer.
        if (CacheParam.Remove(info.SyncId, out var latest))
            (info.Pos, info.IsDirLeft) = (latest.Pos, latest.IsDirLeft);
        manager.GetTaskGroup().Enqueue(manager.ConnectionSpawnEnemy(info, enemy =>
        {
            ReservePopEnemy.Remove(info.SyncId);        // also when it doesn't come: the next status asks anew
            if (enemy != null)
                SetUp(enemy, info);
        }));
    }

    static bool Ask(long syncId)
    {
        if (!MmoManager.IsSendable(MmoManager.I.MainRoom))
            return false;
        ReservePopEnemy.Add(syncId);
        return MmoManager.I.MainRoom.SendReliable(new InfoNpcApi { Param = { SyncId = syncId } });
    }

    static void SetUp(Character enemy, Response info)
    {
        (enemy.Hp, enemy.DpsHpScale) = (info.Hp, info.DpsHpScale);
        if (info.Hp < info.MaxHp)
            enemy.SetUpHpGaugeData();
        // Matches a list of exactly four numbers. [10, 5, -8, 4] gives the point (10, 5) and the
        // size (8, 4).
        if (info.Territory is [var x, var y, var width, var height])
            enemy.SetTerritory(new Vector2(x, y), Vector2.Abs(new Vector2(width, height)));
        if (enemy.Controller is BattleAIController mind)
            mind.SyncType = (SpawnPoint.EnemySyncType)info.SyncType;
    }

    public sealed class Response : InfoNpcApiResponse
    {
        public Vector2 Position => Pos.ToVector();

        public Vector2 BasePosition => BasePos.ToVector();

        public bool IsDirLeft
        {
            get => (Flags & 1) != 0;
            // Changes the lowest bit alone: 6 becomes 7 for left and 6 again for right.
            set => Flags = value ? Flags | 1 : Flags & ~1;
        }
    }
}
