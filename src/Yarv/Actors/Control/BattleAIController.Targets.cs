using System.Collections.Generic;
using Engine;
using EnemySyncType = Yarv.SpawnPoint.EnemySyncType;

namespace Yarv;

// Whom the enemy is after.
public sealed partial class BattleAIController
{
    /// <summary>Seconds without an attack after which somebody who only just keeps in reach is let go.</summary>
    const double LostTargetDuraton = 10;

    /// <summary>Seconds that a boss runs on the spot before it looks for somebody else.</summary>
    const float StuckTime = 5;

    /// <summary>Shared by all enemies within a call.</summary>
    static readonly List<Character> Candidates = new(10);

    readonly SearchRange searchRange = new();
    BaseObject? chaseGiveUpTarget;
    double lastActionTime;
    float stuckTimer = StuckTime;
    float? oldX;

    public long GetTargetID => Target == null ? 0 : Target!.SyncId;

    public void SearchPlayer()
    {
        if (IsWatchingEvent() || Target != null && TrySetTarget(Target!))
            return;
        var players = CharacterManager.I.GetAliveCharaList(TeamID.Character);
        for (var i = 0; i < players.Count; i++)
            if (players[i] != Target && TrySetTarget(players[i]))
                return;
    }

    public override void SearchEnemyRandom(int enemyTeamId)
    {
        if (IsWatchingEvent())
            return;
        RandomTargetSystem = true;
        stuckTimer = StuckTime;
        Candidates.Clear();
        foreach (var chara in CharacterManager.I.GetAliveCharaList(enemyTeamId))
            if (IsInRange(chara))
                Candidates.Add(chara);
        SetTarget(Candidates.Count == 0 ? null : Candidates[Random.Int(0, Candidates.Count)]);
    }

    /// <summary>The target is shared with the room, unless each player meets the enemy alone.</summary>
    public override void SetTarget(BaseObject? target)
    {
        if (target != null && target.SyncId == BaseEvent.InvalidSyncId)
            return;
        if (target != null && IsResting(target))
        {
            if (target != Target)
                return;
            target = null;
        }

        if (!VistrelDataManager.IsValid || !VistrelDataManager.I.IsManaged(Owner.SyncId))
            return;
        if (SyncType == EnemySyncType.Myself && target is not Character { CharacterType: CharacterControlType.User or CharacterControlType.OtherUser })
            target = null;
        if (target != Target)
            lastActionTime = Clock.Time;
        if (SyncType == EnemySyncType.AllMembers || target == null || target == UserManager.I.MyUser.MainChara)
            VistrelDataManager.I.SetTargetSyncID(Owner.SyncId, target == null ? 0 : target.SyncId);
        Target = target;
        Owner.TargetController.SetTarget(target);
        if (target != null)
            chaseGiveUpTarget = null;
    }

    static bool IsResting(BaseObject target) =>
        StageManager.IsValid && StageManager.I.GetFieldData(target.GetPosition2D()) is { } field && field.Data.FieldType == FieldTypes.RestRoom;

    /// <summary>Who has only run off is still followed, until that has lasted too long.</summary>
    bool TrySetTarget(BaseObject candidate)
    {
        if (IsInRange(candidate))
        {
            SetTarget(candidate);
            return Target != null;
        }

        if (candidate == chaseGiveUpTarget)
        {
            chaseGiveUpTarget = null;
            SetTarget(null);
        }

        return false;
    }

    bool IsInRange(BaseObject candidate) =>
        candidate.TargetController.IsTargetableByEnemy && searchRange.SearchContains(Owner, candidate);

    /// <summary>A boss leaves the scene to its event.</summary>
    bool IsWatchingEvent() =>
        Owner.EnemyCharaType.IsBoss() && NowOwnerType == OwnerType.Myself && EventManager.I.IsPlayingVistrelEvent;

    /// <summary>Lets go of a character that is gone or safe, or that has only run away for long.</summary>
    void CheckTarget()
    {
        if (Target is not Character target || target == null)
            return;
        if (!target.TargetController.IsTargetableByEnemy || !searchRange.ChaseContains(Owner, target) || IsResting(target))
            SetTarget(null);
        else if (Clock.Time - lastActionTime > LostTargetDuraton)
            chaseGiveUpTarget = target;
    }

    void FreeStuckBoss()
    {
        var x = Owner.Transform.Position.X;
        if (oldX is { } old && Dravik.Math.FloatEqual(old, x))
        {
            stuckTimer -= (float)Clock.Delta;
            if (stuckTimer <= 0)
                SearchEnemyRandom(TeamID.Character);
        }
        else
            (oldX, stuckTimer) = (x, StuckTime);
    }
}
