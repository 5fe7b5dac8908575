/*
 * Turns the contacts of a character's body into reactions to walls, ceilings and corners. Contacts
 * that begin or last go through CheckWall, which updates IsHitWall, notes the wall's height, stops
 * sideways movement and may push the character off a corner. Only a beginning contact can end a
 * rise at a ceiling. Heights gather in ClimbingWallHeight until a reset, and
 * TryGetWallHeightForClimb adds those that it finds in a box ahead.
 */
using System;
using System.Numerics;
using Engine;
using Math = Dravik.Math;

namespace Yarv;

// What the character's body runs into: walls, ceilings and the corners of floors.
public sealed partial class CharacterStageHitCheck
{
    const float CeilingWidth = 0.55f;

    /// <summary>
    /// Shared by all characters and overwritten by each search, so results must be read before the
    /// next one.
    /// </summary>
    static readonly Collider2D[] Colliders = new Collider2D[3];

    public bool IsHitWall
    {
        get;
        private set
        {
            field = value;
            if (owner.CharacterType != CharacterControlType.None)
                owner.StateParam.IsHitWall = value;
        }
    }

    /// <summary>Top of the highest wall that the character has run into.</summary>
    public float? ClimbingWallHeight { get; private set; }

    public void OnStageContactEnter(Contact2D contact)
    {
        var chip = GetMapChip(contact.Collider);
        // For an enemy, a true set here lasts, because CheckWall clears the flag on contacts
        // without a chip only for others.
        if (chip is not null)
            StopMoving();
        else if (owner is Human)
            IsHitWall = false;
        else if (owner.CharacterType == CharacterControlType.Enemy && !CommonLayerMask.IsAllCharacterLayer(contact.Object.Layer))
            IsHitWall = true;

        CheckWall(contact, chip);
        if (chip is { IsCeilingHit: true })
            CheckCeiling(contact);
    }

    public void OnStageContactStay(Contact2D contact) => CheckWall(contact, GetMapChip(contact.Collider));

    public void OnStageContactExit(Contact2D contact) => IsHitWall = false;

    public void OnTouchOneWayArea() => IsHitWall = true;

    public void ClearHitWall() => IsHitWall = false;

    public void ClearHitParameter()
    {
        IsHitWall = false;
        CurrentGroundY = -1;
    }

    public void ResetClimbingWallHeight() => ClimbingWallHeight = null;

    /// <summary>Looks for the top of the wall that the character runs into.</summary>
    /// <param name="checkHitRange">How far ahead, in sizes of the character.</param>
    public bool TryGetWallHeightForClimb(float checkHitRange, out float wallHeight)
    {
        wallHeight = 0;
        if (!IsHitWall || !owner.MoveController.IsEnablePhysics)
            return false;

        var count = FindCollidersAhead(checkHitRange);
        if (count == 0)
        {
            // With nothing ahead the old height must go too, since a cached height otherwise only
            // grows.
            IsHitWall = false;
            ResetClimbingWallHeight();
            return false;
        }

        // Entries from count on may be left over from earlier searches.
        foreach (var collider in Colliders.AsSpan(0, count))
            if (collider.Object != owner.Object && GetMapChip(collider) is { IsSlope: false } chip)
                CacheClimbingWallHeight(chip.MaxHeight);
        // A height from an earlier contact counts too, even if no chip was found in the box.
        wallHeight = ClimbingWallHeight ?? 0;
        return ClimbingWallHeight is not null;
    }

    /// <summary>Colliders in a box as high as the character, from a little before its middle on.</summary>
    int FindCollidersAhead(float range)
    {
        // A height of 0 would make the box flat, so it is measured first.
        if (Math.FloatEqual(owner.ColliderHeight, 0))
            owner.CacheColliderInfo();
        var ahead = owner.IsLeft ? -1 : 1;
        var feet = owner.MoveController.Position + new Vector2(0, 0.2f);
        var near = feet + new Vector2(0.1f * ahead, 0);
        // Facing left at (10, 0) with range 1, scale 1 and height 2, near is (9.9, 0.2) and far
        // (8.9, 2.2). Far then has the smaller X, hence the Min and Max below.
        var far = near + new Vector2(range * owner.BaseScale * ahead, owner.ColliderHeight);
        return Physics2D.OverlapBox(Vector2.Min(near, far), Vector2.Max(near, far), CommonLayerMask.AutoClimbLayerMask, Colliders);
    }

    void CheckWall(Contact2D contact, ChipInfo? chip)
    {
        var isEnemy = owner.CharacterType == CharacterControlType.Enemy;
        if (chip is not null)
        {
            // Positive when the contact lies on the side that the character faces.
            var isAhead = (contact.First.X - owner.Transform.Position.X) * owner.MoveDirection > 0;
            var isWall = isAhead && chip is { IsPassGround: false, IsSlope: false, IsCeilingHit: false };
            // A plain wall ahead counts only while the character has speed, and one behind clears
            // the flag. Ceiling chips count for enemies alone.
            IsHitWall = isWall ? !Math.FloatEqual(owner.MoveSpeed, 0) : chip.IsCeilingHit && isEnemy;
            if (IsHitWall)
                CacheClimbingWallHeight(chip.MaxHeight);
            if (!chip.IsPassGround)
                SlipFromEnd(contact.First);
        }
        else if (CommonLayerMask.IsGimmickHitCharaLayer(contact.Object.Layer))
            SlipFromEnd(contact.First);
        else if (!isEnemy)
        {
            ResetClimbingWallHeight();
            IsHitWall = false;
        }

        if (IsHitWall)
            StopMoving();
    }

    /// <summary>A rise ends only under what lies above the character's middle.</summary>
    void CheckCeiling(Contact2D contact)
    {
        var velocity = owner.MoveController.Velocity;
        var middle = (contact.First.X + contact.Second.X) / 2;
        // A speed of 0 passes, as the collision may already have stopped the rise.
        if (velocity.Y < 0 || !Math.CheckIfAcceptableRange(owner.Transform.Position.X, middle, CeilingWidth))
            return;
        owner.IsTopReached = true;
        owner.MoveController.Velocity = velocity with { Y = 0 };
    }

    /// <summary>Pushes a character off the corner of a floor that it would hang on. Whoever floats doesn't fall, and may brush the floor.</summary>
    void SlipFromEnd(Vector2 corner)
    {
        const float Speed = 2;

        var place = owner.Transform.Position;
        // A corner half a unit or more above the feet is left alone, and so is a character that
        // already stands at the known ground height.
        if (IsCheckFloatType || owner.MoveController.Velocity.Y > 0 || corner.Y - place.Y >= 0.5f || owner.IsGround && Math.FloatEqual(place.Y, CurrentGroundY))
            return;

        // Between two corners it would only shake.
        if (IsHigh(left) && IsHigh(right))
        {
            RaycastSideToGround(Character.rayHitRangeX, Character.rayHitRangeY);
            return;
        }

        // At a delta of 0.02 seconds this is 0.04 units, away from the corner.
        var way = Speed * (float)Clock.Delta;
        owner.Transform.Position = place with { X = place.X + (corner.X > place.X ? -way : way) };
    }

    /// <summary>
    /// The collider is checked first, because an empty hit has distance 0 and would pass as near.
    /// </summary>
    static bool IsHigh(CachedHit side) => side.HasCollider && side.Hit.Distance < 0.8f;

    /// <summary>
    /// The first height is taken as it is; after 3, a wall of 2 leaves 3.
    /// </summary>
    void CacheClimbingWallHeight(float height) => ClimbingWallHeight = MathF.Max(ClimbingWallHeight ?? height, height);

    /// <summary>
    /// Y is kept, so a fall or jump along the wall goes on.
    /// </summary>
    void StopMoving() => owner.MoveController.Velocity = owner.MoveController.Velocity with { X = 0 };
}
