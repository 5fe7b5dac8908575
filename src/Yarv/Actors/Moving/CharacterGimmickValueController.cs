using System.Collections.Generic;
using System.Numerics;
using Math = Dravik.Math;

namespace Yarv;

/// <summary>What gimmicks do to a character that touches them. Each has its own share, so several can work together.</summary>
public sealed class CharacterGimmickValueController
{
    readonly Dictionary<PlacementObject, (Vector2 Velocity, float Friction)> shares = [];
    Character owner = null!;
    float slowedSpeed;

    /// <summary>Replaces the character's own speed when it isn't 0.</summary>
    public float GimmickMoveSpeed { get; set; }

    /// <summary>Multiplies the speed when it isn't 0.</summary>
    public float GimmickCoefficient { get; set; }

    /// <summary>How slippery the ground is: up to 1 not at all, 100 the most.</summary>
    public float GimmickFrictionalForce { get; private set; }

    /// <summary>Units a second on top of the character's own.</summary>
    public Vector2 GimmickVelocity { get; private set; }

    public bool GimmickMovingDisable { get; set; }

    public bool GimmickJumpDisable { get; set; }

    public void Setup(Character owner)
    {
        this.owner = owner;
        ClearParameter();
    }

    /// <summary>For a character that leaves its gimmicks without touching them any more.</summary>
    public void ClearParameter()
    {
        GimmickMoveSpeed = GimmickCoefficient = slowedSpeed = 0;
        shares.Clear();
        AddUp();
        SetGimmckDisableAction(false);
    }

    /// <summary>Replaces what the gimmick gave before.</summary>
    public void Give(PlacementObject gimmick, Vector2 velocity, float friction = 0)
    {
        shares[gimmick] = (velocity, friction);
        AddUp();
    }

    /// <summary>Does nothing for a gimmick that has given nothing.</summary>
    public void TakeBack(PlacementObject gimmick)
    {
        if (shares.Remove(gimmick))
            AddUp();
    }

    public void SetGimmckDisableAction(bool flag) => GimmickMovingDisable = GimmickJumpDisable = flag;

    /// <summary>Changes the owner's speed. A speed that has been multiplied once is left alone, however many ticks a frame has.</summary>
    public void SetGimmckActionData()
    {
        if (GimmickMovingDisable)
        {
            owner.CurrentMovement = 0;
            owner.MoveSpeed = 0;
            return;
        }

        if (!Math.FloatEqual(GimmickMoveSpeed, 0))
            owner.MoveSpeed = GimmickMoveSpeed;
        else if (owner.MoveSpeed == slowedSpeed)
            return;
        if (!Math.FloatEqual(GimmickCoefficient, 0))
            owner.MoveSpeed = slowedSpeed = owner.MoveSpeed * GimmickCoefficient;
    }

    void AddUp()
    {
        (GimmickVelocity, GimmickFrictionalForce) = (default, 0);
        foreach (var (velocity, friction) in shares.Values)
        {
            GimmickVelocity += velocity;
            GimmickFrictionalForce += friction;
        }
    }
}
