/*
 * Handles what clients report and ask about enemies. Add registers the handlers, which look up an
 * enemy by SyncId in the member's own room and change nothing if it isn't there. Status reports go
 * through KeepStatus and hits through Hit; either can end in Enemies.Die, which pays those noted
 * in the enemy's Attackers. What is accepted goes to the other members in the field through the
 * Outbox.
 */
using System;
using Sunderbow.ProtoGen;
using Yarv.Proto.Game2room;

namespace Yarv.Servers;

/// <summary>What clients tell and ask about enemies.</summary>
static class EnemyOperations
{
    /// <summary>
    /// Enemies.Announce sends under this code too, so clients get free and steered enemies through
    /// the same operation.
    /// </summary>
    public static readonly int Status = new StatusNpcApi().GetOperationCode();

    static readonly int HitsOperation = new UpdateNpcHpApi().GetOperationCode();
    static readonly int AttackOperation = new AttackNpcApi().GetOperationCode();

    public static void Add(OperationTable table)
    {
        table.Add<StatusNpcApi, StatusNpcApiParam>(KeepStatus);
        table.Answer<InfoNpcApi, InfoNpcApiParam>((member, message) =>
            member.Room.Enemies.Find(message.SyncId)?.Describe() ?? new InfoNpcApiResponse { Pos = [0, 0], Territory = [0, 0, 0, 0], BasePos = [0, 0] });
        table.Add<UpdateNpcHpApi, UpdateNpcHpApiParam>(Hit);
        table.Add<AttackNpcApi, AttackNpcApiParam>((member, message, reliable) =>
        {
            // For a dead or unknown enemy the left side is null, which equals no member, so
            // nothing is sent.
            if (member.Room.Enemies.Find(message.SyncId)?.Owner == member)
                TellOthers(member, AttackOperation, message, reliable);
        });
        table.Add<ChangeNpcStateApi, ChangeNpcStateApiParam>(static (_, _, _) => { });
        table.Add<RespawnNpcApi, RespawnNpcApiParam>(static (member, message, _) =>
        {
            if (member.Room.Enemies.Find(message.SyncId) is { } boss)
                member.Room.Enemies.Restore(boss);
        });
    }

    static void KeepStatus(Member member, StatusNpcApiParam message, bool reliable)
    {
        var room = member.Room;
        if (room.Enemies.Find(message.SyncId) is not { } enemy || !member.IsNear(enemy.Pos))
            return;
        // A free enemy passes this check, so a report from any member near it is accepted and gets
        // his Id as OwnerId.
        if (enemy.Owner is { } owner && owner != member)
        {
            // Who thinks that the enemy is his hears at once that it isn't.
            if (enemy.Status is { } last)
                room.Rooms.Outbox.Add(member.Connection, Status, last, reliable: false);
            return;
        }

        (message.OwnerId, message.Pos) = (member.Id, enemy.Point.Confine(message.Pos));
        enemy.Keep(member, message, room.Game.Clock.Now);
        if (enemy.Hp > 0)
            TellOthers(member, Status, message, reliable, other => other.Sees(message.Pos));
        else
        {
            // Must come before Die, which rewards only those in Attackers.
            enemy.Attackers[member.Player] = room.Game.Clock.Now;      // the last hit may have been lost on its way
            room.Enemies.Die(enemy);
        }
    }

    static void Hit(Member member, UpdateNpcHpApiParam message, bool reliable)
    {
        var room = member.Room;
        if (room.Enemies.Find(message.SyncId) is not { } enemy || !member.IsNear(enemy.Pos))
            return;
        // One positive value rejects the whole message: [-30, 5] from somebody who isn't the owner
        // changes nothing, not even by the -30.
        if (enemy.Owner != member && message.Values.Exists(static value => value > 0))
            return;         // only who steers it knows what heals it
        var now = room.Game.Clock.Now;
        foreach (var value in message.Values)
            enemy.Change(value, now);
        // Zero counts as a hit, too; a message that only heals makes nobody an attacker.
        if (message.Values.Exists(static value => value <= 0))
            (enemy.Attackers[member.Player], enemy.LastHit) = (now, message);
        TellOthers(member, HitsOperation, message, reliable);
        if (enemy.Hp == 0)
            room.Enemies.Die(enemy);
    }

    /// <summary>Only the enemy's own room knows it, whatever other room the player is in.</summary>
    static void TellOthers(Member from, int operation, ProtoGenModelBase message, bool reliable, Func<Member, bool>? isFor = null)
    {
        // Without isFor the call yields null, which differs from false, so all others in the field
        // are told.
        foreach (var other in from.Room.Members)
            if (other != from && other.IsInField && isFor?.Invoke(other) != false)
                from.Room.Rooms.Outbox.Add(other.Connection, operation, message, reliable);
    }
}
