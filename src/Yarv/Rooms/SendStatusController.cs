/*
 * Decides in each physics step whether the player's character and the enemies that this client
 * owns are due for a report to the room. OnFrameStep lets the two send timers grow; OnPhysicsStep
 * checks them, and a report or a round of enemies sets its timer back to zero. The player's
 * present state is compared with sent, the last report, so SendPlayer, which refills it, also lays
 * the base for the next comparison. Reactions of enemies to hits wait in changes until SendEnemies
 * runs.
 */
using System;
using System.Collections.Generic;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.MMO;

/// <summary>
/// Tells the room how the player's character is, and the enemies that this client steers: at once when something changes that others
/// see, and otherwise seldom.
/// </summary>
public sealed class SendStatusController
{
    const double UpdatePlayerInterval = 1;
    const double UpdateEnemyInterval = 0.5;
    const double LongestIdleInterval = MmoManager.DefaultClientTimeoutTime / 3;

    /// <summary>Who has stood so long reports a second later.</summary>
    const double IdleStep = 30;

    const float VelocityTolerance = 0.25f;
    const float WalkTolerance = 1;
    const float ClimbTolerance = 0.5f;

    readonly Dictionary<long, Character> ownerEnemies = [];
    readonly List<long> walk = [];
    readonly Queue<ChangeNpcStateApiParam> changes = [];
    readonly StatusPc.Parameter sent = new();
    bool hasSent;
    double playerSendTime;
    double enemySendTime;
    double idlingTime;

    public bool IsOwnerEnemy(long syncId) => ownerEnemies.ContainsKey(syncId);

    /// <summary>
    /// An enemy that isn't set up yet is passed over and has to be offered again. For a SyncId
    /// already held, TryAdd keeps the earlier character.
    /// </summary>
    public void SetOwnerEnemyData(Character character)
    {
        if (character.IsCompleteSetup)
            ownerEnemies.TryAdd(character.SyncId, character);
    }

    public void RemoveOwnerEnemyData(long syncId) => ownerEnemies.Remove(syncId);

    public void OwnerEnemyReset() => ownerEnemies.Clear();

    /// <summary>How an enemy of this client has reacted to a hit. Others' owners see to theirs.</summary>
    public void AddChangeStateData(long syncId, long attackerSyncId, bool isDown, bool isHitBack, bool isStagg, EnchantEntity? enchant)
    {
        if (IsOwnerEnemy(syncId))
            changes.Enqueue(new ChangeNpcStateApiParam
            {
                SyncId = syncId,
                AttackerSyncId = attackerSyncId,
                Down = isDown,
                Hitback = isHitBack,
                Stagg = isStagg,
                Enchants = enchant is null ? null : [new Enchant { Id = enchant.Id, Expires = enchant.GetExpires() }],
            });
    }

    public void OnFrameStep()
    {
        if (!BattleSceneManager.IsValid)
            return;
        playerSendTime += Clock.Delta;
        enemySendTime += Clock.Delta;
    }

    /// <summary>After a loss: the room believes only what is done near the place that it knows.</summary>
    public void TellPlace()
    {
        if (UserManager.I.MyUser.MainChara is Human player && player != null && player.IsCompleteSetup)
            SendPlayer(player, isReliable: true);
    }

    /// <summary>Only while the player is in the field of his room.</summary>
    public void OnPhysicsStep()
    {
        if (UserManager.I.MyUser.MainChara is Human player && IsTimeForPlayer(player))
            SendPlayer(player);
        SettleReservedDeath();
        if (enemySendTime <= UpdateEnemyInterval || !BattleSceneManager.IsValid)
            return;
        enemySendTime = 0;
        SendEnemies();
    }

    bool IsTimeForPlayer(Human player)
    {
        if (player == null || !player.IsCompleteSetup || !StageManager.I.ContainsFields(player.GetPosition2D()))
            return false;
        // Until the first report, sent holds nothing to compare with.
        if (!hasSent)
            return true;
        if (UseFastTravel.IsFastTravel)
            return false;

        var state = player.CurrentStateType;
        var hasChanged = state != (CharacterStateType)sent.State;
        if (state is CharacterStateType.Idle or CharacterStateType.Phone)
            idlingTime += Clock.Delta;
        // A new state, or a full second since the last report, goes to IsTimeFor, which may still
        // hold it back. Within the second an unchanged state is left to HasVisiblyChanged.
        return hasChanged || playerSendTime >= UpdatePlayerInterval ? IsTimeFor(state, hasChanged) : HasVisiblyChanged(player, state);
    }

    /// <summary>
    /// While a walking player faces as last reported, a change of speed counts; after a turn, the
    /// way from the reported place does. With x sent as 10, one who has turned is reported at 11.2
    /// but not at 10.6.
    /// </summary>
    bool HasVisiblyChanged(Human player, CharacterStateType state) => state switch
    {
        CharacterStateType.Idle or CharacterStateType.Phone => player.IsLeft != sent.IsDirLeft,
        CharacterStateType.NormalAttack or CharacterStateType.JumpAttack => player.NormalAttackComboCount != sent.AttackCount,
        CharacterStateType.SkillAttack or CharacterStateType.Walk or CharacterStateType.Run or CharacterStateType.CrouchWalk =>
            player.IsLeft == sent.IsDirLeft
                ? Differs(player.MoveController.Velocity.X, sent.Velocity.X, VelocityTolerance)
                : Differs(player.Transform.LocalPosition.X, sent.Position.X, WalkTolerance),
        CharacterStateType.Rope => Differs(player.Transform.LocalPosition.Y, sent.Position.Y, ClimbTolerance),
        _ => false,
    };

    bool IsTimeFor(CharacterStateType state, bool hasChanged)
    {
        switch (state)
        {
            case CharacterStateType.Idle or CharacterStateType.Phone:
                // The wait grows by a second for each full 30 seconds of idling, up to
                // LongestIdleInterval: after 65 seconds it is 1 + 2 = 3 seconds, if the cap
                // allows.
                return hasChanged || playerSendTime >= Math.Min(1 + Math.Floor(idlingTime / IdleStep), LongestIdleInterval);
            // Within the second this is reached only when the state has just become Crouch. Coming
            // from Idle it is reported at once, otherwise when the second is over.
            case CharacterStateType.Crouch when sent.State != (int)CharacterStateType.Idle && playerSendTime < UpdatePlayerInterval:
                idlingTime += Clock.Delta;
                return false;
            default:
                idlingTime = 0;
                // HasVisiblyChanged doesn't list Ride either, so after the first report
                // OnPhysicsStep sends nothing about a riding player.
                return state != CharacterStateType.Ride;
        }
    }

    static bool Differs(float now, float before, float tolerance) => MathF.Abs(now - before) > tolerance;

    void SendPlayer(Human player, bool isReliable = false)
    {
        (playerSendTime, hasSent) = (0, true);
        // SetUp also moves the point from which the walked distance is measured, so it belongs to
        // a report and not to a mere check.
        sent.SetUp(player);
        StatusPc.Send(MmoManager.I.MainRoom, sent, isReliable);
    }

    /// <summary>One enemy a step that was dead before it stood here.</summary>
    void SettleReservedDeath()
    {
        var reserved = MmoManager.I.ReservationDeathList;
        for (var i = 0; i < reserved.Count; i++)
            if (ownerEnemies.Remove(reserved[i], out var enemy))
            {
                // Both entries are gone before SyncDeath runs, and the return ends the loop over
                // the list that has just shrunk.
                reserved.RemoveAt(i);
                enemy.SyncDeath();
                return;
            }
    }

    void SendEnemies()
    {
        while (changes.TryDequeue(out var change))
            MmoManager.I.MainRoom.SendUnreliable(new ChangeNpcStateApi { Param = change });

        // The ids are copied because enemies drop out of ownerEnemies during the loop.
        walk.AddRange(ownerEnemies.Keys);
        foreach (var syncId in walk)
        {
            var enemy = ownerEnemies[syncId];
            if (enemy == null || enemy.IsDying || !enemy.IsOverlapDetectionRect || !StageManager.I.ContainsFields(enemy.GetPosition2D()))
                ownerEnemies.Remove(syncId);
            else
                StatusNpc.Send(enemy);
        }

        walk.Clear();
    }
}
