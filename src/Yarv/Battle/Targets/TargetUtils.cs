using System;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Finds the best target: near, in front, in sight, and rather the one that was hit before.</summary>
public static class TargetUtils
{
    /// <summary>Archers in the air don't lose a target that is nearer than this.</summary>
    const float KeepDistance = 6;

    const float PrevTargetRatio = 1.5f;
    const float BehindRatio = 0.1f;

    static readonly Hit2D[] Hits = new Hit2D[1];

    /// <summary>What is used up or broken isn't a target any more, also while it is still seen.</summary>
    public static bool IsTargetable([NotNullWhen(true)] BaseObject? target) =>
        target != null && target.IsTargetable && !target.IsDead() && target.Object.ActiveInTree
            && target is not PlacementObject { MyState: PlacementObjectState.Completed };

    /// <summary>Characters come first, then placed objects, then capsules that lie about.</summary>
    public static BaseObject? SearchTarget(int teamId, BaseObject owner, SearchRange searchRange)
    {
        var targets = owner.TargetController;
        var current = IsTargetable(targets.Target) ? targets.Target : null;
        if (current != null && owner.IsKeepTarget()
            && Vector3.DistanceSquared(current.GetCenterPosition(), owner.GetCenterPosition()) < KeepDistance * KeepDistance)
            return current;
        if (targets.PrevAttackTarget != null && targets.PrevAttackTarget.IsDead())
            targets.PrevAttackTarget = null;

        var best = 0f;
        var found = current != null && EvalTargetPriority(current, owner, searchRange, ref best) ? current : null;
        Choose(CharacterManager.I.GetAliveCharaList(teamId), owner, searchRange, ref best, ref found);
        if (found == null)
            Choose(StageManager.I.TargetablePlacementObjects, owner, searchRange, ref best, ref found);
        if (found == null)
            Choose(DropCoreBox.ActiveBoxes, owner, searchRange, ref best, ref found);
        return found;
    }

    /// <summary>Whether a target is at least as good as the best so far, which it then becomes.</summary>
    public static bool EvalTargetPriority(BaseObject target, BaseObject owner, SearchRange searchRange, ref float maxValue)
    {
        if (!target.Object.ActiveInTree || !searchRange.Contains(owner, target))
            return false;
        var (from, to) = (owner.GetCenterPosition(), target.GetCenterPosition());
        var way = new Vector2(to.X - from.X, to.Y - from.Y);
        var value = 1 / way.Length();
        if (target == owner.TargetController.PrevAttackTarget)
            value *= PrevTargetRatio;
        if (owner.IsLeft != way.X < 0)
            value *= BehindRatio;
        if (value < maxValue || !IsInSight(new Vector2(from.X, from.Y), new Vector2(to.X, to.Y), target))
            return false;
        maxValue = value;
        return true;
    }

    static void Choose<T>(
        IReadOnlyList<T> candidates, BaseObject owner, SearchRange searchRange, ref float best, ref BaseObject? found) where T : BaseObject
    {
        for (var i = 0; i < candidates.Count; i++)
            if (candidates[i] != owner && IsTargetable(candidates[i]) && EvalTargetPriority(candidates[i], owner, searchRange, ref best))
                found = candidates[i];
    }

    /// <summary>Neither a wall nor anybody else stands between.</summary>
    static bool IsInSight(Vector2 from, Vector2 to, BaseObject target)
    {
        var mask = CommonLayerMask.InterruptTargetLayerMask | 1 << target.Object.Layer;
        return Physics2D.LineCast(from, to, mask, Hits) == 0 || target.MyColliders is { } own && Array.IndexOf(own, Hits[0].Collider) >= 0;
    }
}
