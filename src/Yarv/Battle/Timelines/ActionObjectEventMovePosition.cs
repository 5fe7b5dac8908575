/*
 * Shifts the owner by an offset that is mirrored when it faces left. OnReach first rules out moves
 * that must not happen, then either places the owner outright or sweeps its body box along the way
 * and asks for the part that is free.
 */
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Puts the character somewhere else.</summary>
public sealed class ActionObjectEventMovePosition : ActionObjectEvent
{
    /// <summary>A body slips through gaps that are a little narrower.</summary>
    const float BodyRatio = 0.9f;

    static readonly int Mask = CommonLayerMask.StageLayerMask | 1 << LayerID.GimmickHitAttackOnly;
    static readonly Hit2D[] Hits = new Hit2D[1];

    [Stored] public Vector2 Offset;

    /// <summary>Stops at walls, and at the edge of the ground for who keeps to it.</summary>
    [Stored] public bool CheckCollider;

    public override void OnReach(ActionEventParam param)
    {
        var owner = param.Owner;
        // Only a level step forward is refused at the edge; one with a vertical part goes on to
        // the other checks.
        var isEdge = CheckCollider && Offset.X > 0 && Math.FloatEqual(Offset.Y, 0) && owner.IsSafetyMove
            && owner.StageHitCheck.IsStandingOnEnd();
        var way = owner.IsLeft ? Offset with { X = -Offset.X } : Offset;
        var from = new Vector2(owner.Transform.Position.X, owner.Transform.Position.Y);
        // The field check takes the full way, before a wall shortens it.
        if (isEdge || way == Vector2.Zero || owner.IsOutOfFieldMovingPoint(way.X < 0, new Vector3(from + way, 0)))
            return;
        if (!CheckCollider)
            Place(owner, from + way);
        else if (owner.GetBodyCollider2D() is BoxCollider2D body)
            owner.SetMovePosition(from + way * FreeShare(owner, body, way));
        owner.ToEnemyColliderController.TrySetEnabled(false);
    }

    static void Place(Character owner, Vector2 position)
    {
        owner.MoveController.FixPos = position;
        owner.Transform.Position = new Vector3(position, owner.Transform.Position.Z);
    }

    static float FreeShare(Character owner, BoxCollider2D body, Vector2 way)
    {
        var centre = owner.GetCollidersPosition(body);
        var count = Physics2D.BoxCast(
            new Vector2(centre.X, centre.Y), body.Size * BodyRatio, 0, Vector2.Normalize(way), way.Length(), Mask, Hits);
        // A share of the way: with an offset of 4 and a wall met after 1, 0.25 lets the owner move
        // by 1.
        return count > 0 ? Hits[0].Fraction : 1;
    }
}
