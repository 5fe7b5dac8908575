using System;
using System.Numerics;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

// How the copy gets to where the player is.
public sealed partial class NetworkController
{
    const float ToleranceX = 0.5f;
    const float ToleranceY = 1;

    /// <summary>Seconds of catching up after which a copy in view jumps.</summary>
    const float ForcePositionTime = 3;

    /// <summary>A gap closes within so many frames, if the speed allows.</summary>
    const int ForceSetPositionFlame = 10;

    const float MaxCatchUpSpeed = 8;

    /// <summary>While it runs along, the copy may be so far off.</summary>
    const float MovingTolerance = 5;

    /// <summary>How far above or below the player's last place a floor may have moved by now.</summary>
    const float FloorReach = 0.7f;

    static readonly Hit2D[] Floors = new Hit2D[1];

    Footing footing;
    Vector2 diff;

    /// <summary>Whether the copy still has to catch up that way.</summary>
    bool isCollectionPosX;

    /// <inheritdoc cref="isCollectionPosX"/>
    bool isCollectionPosY;
    float forcePositionTimer;

    /// <summary>Puts the copy to where the player was last, and lets it stand.</summary>
    public void ForceSetPosition()
    {
        Owner.SetForceVelocityX(0);
        Owner.IsThrough = false;
        Owner.MoveController.Reset();
        Owner.MoveController.ConnectionVelocityX = 0;
        Owner.MaximumAltitude = 0;
        Owner.Transform.Position = TargetPos with { Z = Owner.Transform.Position.Z };
        Owner.StageHitCheck.CurrentGroundY = TargetPos.Y;
        Owner.StateParam.Reset();
        isCollectionPosX = isCollectionPosY = false;
        forcePositionTimer = 0;
        UpdateDiff();
    }

    /// <summary>Most players stand on ground that stays where it is.</summary>
    static Footing FindFooting(StatusPc.Parameter param)
    {
        var above = param.Position + new Vector2(0, FloorReach);
        if (!param.IsGrounded || Physics2D.Raycast(above, -Vector2.UnitY, 2 * FloorReach, CommonLayerMask.StageLayerMask, Floors) == 0)
            return default;
        var floor = Floors[0].Collider!.Get<MovingFloor>(Scope.Parents);
        return floor == null ? default : new Footing(floor, floor!.SaveData, floor.GetPosition2D());
    }

    /// <summary>Who stands still on a floor that moves is where the floor is. It pushes the copy, too.</summary>
    void GoAlong()
    {
        var floor = footing.Floor;
        if (floor == null || !floor.Working || floor.SaveData != footing.Record)
            return;
        var place = floor.GetPosition2D();
        TargetPos += new Vector3(place - footing.Place, 0);
        footing = footing with { Place = place };
        if (Owner.StateParam.MoveType == CharacterMoveType.Stop)
            Owner.MoveController.ConnectionVelocityX = 0;
    }

    void UpdateDiff() => diff = TargetPos.AsVector2() - Owner.GetPosition2D();

    void CheckX(CharacterStateType state)
    {
        var gap = MathF.Abs(diff.X);
        isCollectionPosX = gap > ToleranceX && state switch
        {
            CharacterStateType.NormalAttack or CharacterStateType.Roll or CharacterStateType.Fall or CharacterStateType.CrouchWalk
                or CharacterStateType.HitBack or CharacterStateType.Down => false,
            CharacterStateType.SkillAttack => Owner.StateParam.ActionMoving,
            CharacterStateType.Walk or CharacterStateType.Run => Owner.CurrentStateType != state || gap > MovingTolerance,
            CharacterStateType.Jump => Owner.CurrentStateType != CharacterStateType.Jump,
            _ => true,
        };
    }

    void CheckY(CharacterStateType state)
    {
        if (MathF.Abs(diff.Y) <= ToleranceY)
            return;
        isCollectionPosY = state switch
        {
            CharacterStateType.Jump or CharacterStateType.Fall => false,
            CharacterStateType.JumpAttack or CharacterStateType.DiveAttack => Owner.CurrentStateType != CharacterStateType.Fall,
            _ => Owner.CurrentStateType is not (CharacterStateType.Jump or CharacterStateType.Fall),
        };
    }

    void CatchUp()
    {
        if (isCollectionPosY && Owner.CurrentStateType != CharacterStateType.Rope && !CatchUpY())
            return;
        if (isCollectionPosX)
            CatchUpX();
        if (Owner.CurrentStateType == CharacterStateType.Roll)
            TargetPos = Owner.Transform.Position;
    }

    /// <returns>False when the copy has jumped to its place.</returns>
    bool CatchUpY()
    {
        isCollectionPosY = false;
        if (MathF.Abs(diff.Y) > MovingTolerance)
        {
            ForceSetPosition();
            return false;
        }

        var isSenderInAir = reservedParam is null or { IsStandingThrow: true } or { IsGrounded: false };
        var chip = Owner.StageHitCheck.CenterMapChip;
        if (chip is { IsPassGround: true } && diff.Y < -ToleranceY && !Owner.IsThrough)
            Owner.IsThrough = true;
        if (diff.Y >= ToleranceY && (chip is null || isSenderInAir && !chip.IsSlope) || diff.Y >= 2 * ToleranceY)
            Owner.ForceJump(TargetPos + Vector3.UnitY);
        return true;
    }

    void CatchUpX()
    {
        switch (Owner.CurrentStateType)
        {
            case CharacterStateType.Dying:
                ForceSetPosition();
                return;
            case CharacterStateType.Rope:
                Owner.SetState(CharacterStateType.Fall);
                return;
        }

        Owner.IsLeft = diff.X < 0;
        var speed = System.Math.Clamp(diff.X / ((float)Clock.Delta * ForceSetPositionFlame), -MaxCatchUpSpeed, MaxCatchUpSpeed);
        Owner.StateParam.MoveType = MathF.Abs(speed) < RunSpeed ? CharacterMoveType.Walk : CharacterMoveType.Run;
        Owner.SetForceVelocityX(speed + Owner.CharacterGimmickValue.GimmickVelocity.X);
    }

    /// <summary>The floor that takes a player along, and where it was when he told of himself, or when the copy last went along.</summary>
    /// <param name="Record">By which the floor stood there. Once it has left the view it may be another one.</param>
    readonly record struct Footing(MovingFloor? Floor, PlacementSaveData? Record, Vector2 Place);
}
