using System;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;
using Math = Dravik.Math;

namespace Yarv;

/// <summary>
/// Finds out how a character stands on the stage. Its feet never rest on colliders: rays look for the ground, and the character is held on it.
/// </summary>
public sealed partial class CharacterStageHitCheck
{
    const int ReturnTimeParam = 6001;
    const float SideRaycastDistance = 1.8f;

    /// <summary>Whoever is farther off than this since the last tick hasn't walked there.</summary>
    const float LongestStep = 1;

    static readonly Hit2D[] Hits = new Hit2D[1];

    readonly CachedHit centre = new();
    readonly CachedHit left = new();
    readonly CachedHit right = new();
    Character owner = null!;
    float prevGroundPosY;
    bool prevStopGround;
    Vector2 sidesFeet;

    /// <summary>Rounded to hundredths; −1 for none.</summary>
    public float CurrentGroundY { get; set; } = -1;

    /// <summary>The ground below can be passed.</summary>
    public bool PassGround { get; private set; }

    /// <summary>Height of the ground from which the last jump took off.</summary>
    public float StartJumpGroundPosY { get; private set; }

    /// <summary>The character floats and has no ground.</summary>
    public bool IsCheckFloatType { get; set; }

    /// <summary>Off, the character keeps the ground that it had.</summary>
    public bool IsCheckRayCast { get; set; } = true;

    public Hit2D CenterCastHit => centre.Hit;

    /// <summary>Below a point to the right: sides are those of a character that faces the viewer.</summary>
    public Hit2D LeftCastHit => left.Hit;

    public Hit2D RightCastHit => right.Hit;

    public ChipInfo? CenterMapChip => centre.MapChip;

    public ChipInfo? LeftMapChip => left.MapChip;

    public ChipInfo? RightMapChip => right.MapChip;

    public static bool RaycastCenterToGround(Vector2 origin, Hit2D[] hits) => Raycast(origin, float.PositiveInfinity, hits);

    /// <summary>None for gimmicks, characters and walls without a chip.</summary>
    public static ChipInfo? GetMapChip(Collider2D? collider)
    {
        if (collider == null || StageManager.CurrentField == null)
            return null;
        if (StageManager.CurrentField.GetChipInfo(collider) is { } chip)
            return chip;
        var fields = StageManager.I.Fields;
        for (var i = 0; i < fields.Count; i++)
            if (fields[i] != StageManager.CurrentField && fields[i].GetChipInfo(collider) is { } other)
                return other;
        return null;
    }

    public void Setup(Character owner)
    {
        this.owner = owner;
        recoveryTime = 0;
        savePlayerPosY = null;
        isAnnounced = false;
        if (MasterDataManager.IsValid && MasterDataManager.I.MasterGeneralParamLists.TryGetValue(ReturnTimeParam, out var seconds))
            returnTime = seconds.Val;
    }

    /// <summary>Decides whether the character is grounded, and where. Once a tick.</summary>
    public void CheckStageCollisions()
    {
        if (owner.CharacterType == CharacterControlType.User)
            CheckFallReturnRecoveryPosition();
        else if (StaysAtRest())
            return;

        var step = owner.IsGround && centre.HasCollider ? MathF.Abs(owner.Transform.Position.X - centre.Hit.Point.X) : 0;
        var found = IsCheckRayCast ? RaycastCenterToGround() || RaycastAfterStep(step) : centre.HasCollider;
        if (!found)
            centre.SetHit(default);
        var hit = centre.Hit;
        prevGroundPosY = hit.Point.Y;
        if (!found || hit.Distance > 2 * owner.GroundIgnoreRange || owner.MoveController.Velocity.Y > 0)
        {
            owner.IsGround = false;
            return;
        }

        CurrentGroundY = MathUtility.RoundEx(hit.Point.Y);
        var chip = centre.MapChip;
        PassGround = chip?.IsPassGround ?? hit.Collider!.Object.Layer == LayerID.StagePassGround;
        if (IsCheckFloatType && Floats())
            return;

        var isSlope = chip is { IsSlope: true };
        owner.IsGround = MathUtility.FloorEx(owner.Transform.Position.Y) <= CurrentGroundY + (isSlope ? 0.5f : 0.2f);
        if (owner.IsGround && isSlope && !owner.MoveController.IsMovingForce)
            owner.SetMovePosition(new Vector2(owner.MoveController.Position.X, CurrentGroundY));
    }

    /// <summary>Looks for the ground below the feet, from half a unit above them.</summary>
    public bool RaycastCenterToGround() => RaycastCenterToGround(owner.GroundIgnoreRange);

    /// <summary>Looks for the ground on both sides, from a height above the feet. True when either side has some.</summary>
    public bool RaycastSideToGround(float rangeX, float rangeY)
    {
        var feet = owner.Transform.Position.AsVector2();
        if (prevStopGround && feet == sidesFeet && StandsOnChip(left) && StandsOnChip(right))
            return true;
        sidesFeet = feet;
        return Cast(feet + new Vector2(rangeX, rangeY), SideRaycastDistance, left)
            | Cast(feet + new Vector2(-rangeX, rangeY), SideRaycastDistance, right);
    }

    /// <summary>The floor ends right before the character.</summary>
    public bool IsStandingOnEnd() => owner.IsGround && !IsHitWall && !(owner.IsLeft ? right : left).HasCollider;

    public bool IsOverGroundDistance(float distance) => owner.Transform.Position.Y - prevGroundPosY > distance;

    /// <summary>Shortens a fall so that it ends on the ground.</summary>
    public Vector2 ClampPositionCheckGround(Vector2 current, Vector2 delta)
    {
        var room = prevGroundPosY - current.Y;
        if (centre.HasCollider && delta.Y < 0 && delta.Y < room)
            delta *= System.Math.Clamp(room / delta.Y, 0, 1);
        return current + delta;
    }

    public void OnJump() => StartJumpGroundPosY = prevGroundPosY;

    public void OnOwnerDisable() => prevStopGround = false;

    public void ClearCastHit()
    {
        centre.SetHit(default);
        left.SetHit(default);
        right.SetHit(default);
    }

    /// <summary>Takes over from the character whose place this one takes.</summary>
    public void CopyOnChange(CharacterStageHitCheck source)
    {
        ClimbingWallHeight = source.ClimbingWallHeight;
        LastStandPoint = source.LastStandPoint;
        CurrentGroundY = source.CurrentGroundY;
        prevGroundPosY = source.prevGroundPosY;
        prevStopGround = source.prevStopGround;
        centre.Copy(source.centre);
        left.Copy(source.left);
        right.Copy(source.right);
    }

    /// <summary>A dash or a push leads deeper into a slope than half a unit. No slope rises by more than the way that it takes.</summary>
    bool RaycastAfterStep(float step) => step is > 0 and < LongestStep && RaycastCenterToGround(owner.GroundIgnoreRange + step);

    bool RaycastCenterToGround(float height)
    {
        var feet = MathUtility.FloorEx(owner.Transform.Position.AsVector2());
        return Cast(feet + new Vector2(0, height), float.PositiveInfinity, centre);
    }

    static bool Raycast(Vector2 origin, float distance, Hit2D[] hits) =>
        Physics2D.Raycast(origin, -Vector2.UnitY, distance, CommonLayerMask.StageLayerMask, hits) > 0;

    static bool Cast(Vector2 origin, float distance, CachedHit into)
    {
        var found = Raycast(origin, distance, Hits);
        into.SetHit(found ? Hits[0] : default);
        return found;
    }

    static bool StandsOnChip(CachedHit side) => side is { HasCollider: true, MapChip: not null };

    /// <summary>Whoever idles on a chip, and isn't pushed, needs no ray: chips don't move. It takes effect from the second tick.</summary>
    bool StaysAtRest()
    {
        var rests = owner.IsGround && owner.CurrentStateType == CharacterStateType.Idle && owner.StateParam.MoveType == CharacterMoveType.Stop
            && !owner.MoveController.IsForceVelocityX && centre.MapChip is not null;
        var stays = rests && prevStopGround
            && Math.CheckIfAcceptableRange(centre.Hit.Point.X, owner.Transform.Position.X, 0.5f);
        prevStopGround = rests;
        return stays;
    }

    /// <summary>A floating character only passes floors, and stands when it sinks onto solid ground. True when that is all there is to say.</summary>
    bool Floats()
    {
        owner.IsThrough = PassGround;
        if (PassGround)
            return true;
        if (!Math.FloatEqual(owner.MoveController.Velocity.Y, 0))
            return false;
        owner.IsGround = false;
        return true;
    }
}
