using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// Moves a character: its speeds, its gravity, the body that it moves with, and what every tick makes of them.
/// </summary>
public sealed partial class MoveController
{
    const float StandardGravity = -9.81f;

    /// <summary>Highest steps that a run takes in a hop, and without one.</summary>
    const float AutoJumpHeight = 1.01f;
    const float WalkThroughHeight = 0.51f;

    static readonly Hit2D[] Hits = new Hit2D[1];

    readonly float baseGravityFactor;
    Character owner = null!;
    Body2D? body;
    bool isAllowPhysics;

    public MoveController(float baseGravityFactor)
    {
        this.baseGravityFactor = baseGravityFactor;
        Refresh();
    }

    /// <summary>Units a second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>Downwards, and negative so.</summary>
    public Vector2 Gravity => new(0, baseGravityFactor * StandardGravity * GravityScale);

    public float GravityScale
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    } = 1;

    /// <summary>Off, the character counts as grounded and stays where it is put.</summary>
    public bool IsEnablePhysics
    {
        get => isAllowPhysics && body != null;
        set
        {
            isAllowPhysics = value;
            SyncIsEnabledPhysics();
        }
    }

    public Vector2 Position => body == null ? default : body!.Position;

    /// <summary>Where the last tick wants the body.</summary>
    public Vector2 FixPos { get; set; }

    public string StepSeName { get; set; } = "";

    public bool IsPlayableStepSe { get; set; }

    public void Setup(Character owner)
    {
        IsForceVelocityX = IsForceVelocityY = false;
        ForceVelocityX = ForceVelocityY = 0;
        ConnectionVelocityX = 0;
        StepSeName = owner.GetStepSeName();
        this.owner = owner;
        body = owner.Get<Body2D>();
        SyncIsEnabledPhysics();
        GravityScale = 1;
        ResetIsPlayableStepSe();
    }

    /// <summary>Gives the character a body, if it has none.</summary>
    public void AddRigidbody2D(Character owner)
    {
        if (body != null)
            return;
        owner.Add<Body2D>();
        Setup(owner);
    }

    /// <summary>Takes the body away.</summary>
    public void Cleanup()
    {
        if (body == null)
            return;
        EngineObject.DestroyNow(body);
        body = null;
        isAllowPhysics = false;
    }

    /// <summary>Only the player's own character is heard.</summary>
    public void ResetIsPlayableStepSe() => IsPlayableStepSe = owner.CharacterType == CharacterControlType.User;

    /// <summary>Ends a scripted move and stands the character still.</summary>
    public void Reset()
    {
        CompleteAutoMove();
        ResetSpeeds();
        Velocity = default;
        GravityScale = 1;
    }

    public void OnCharacterChange()
    {
        GravityScale = 1;
        Velocity = default;
        isDiving = false;
    }

    public void OnExitAction()
    {
        GravityScale = 1;
        isDiving = false;
        ConnectionVelocityX = 0;
    }

    /// <summary>Asks for a place at the end of this tick. False when an enemy stands in the way.</summary>
    public bool TryMovePosition(Vector2 pos)
    {
        if (body == null)
            return false;
        var from = body.Position;
        if (owner.CharacterType == CharacterControlType.User)
        {
            if (IsBlockedByEnemy(from, ref pos))
                return false;
            if (Velocity.Y < 0 && pos.Y < from.Y)
                pos.Y = MathF.Max(pos.Y, GroundBelow(from, 10) ?? pos.Y);
        }

        body.MoveTo(pos);
        return true;
    }

    /// <summary>Whether a run takes the wall ahead in a hop.</summary>
    public bool CheckClimbAutoJump() => IsWithin(AutoJumpHeight);

    /// <summary>Whether the wall ahead is so low that a run goes right over it.</summary>
    public bool CheckClimbWalkThrough() => IsWithin(WalkThroughHeight);

    /// <summary>Sounds a step while the character moves on its feet.</summary>
    public void PlayRunSe()
    {
        if (IsPlayableStepSe && owner.CurrentStateType.IsMoving() && StepSeName.Length > 0)
            PreloadSoundHolder.I.Play(StepSeName);
    }

    static float? GroundBelow(Vector2 from, float distance) =>
        Physics2D.Raycast(from, -Vector2.UnitY, distance, CommonLayerMask.StageLayerMask, Hits) > 0 ? Hits[0].Point.Y : null;

    void SyncIsEnabledPhysics()
    {
        if (body != null)
            body.Solid = isAllowPhysics;
    }

    bool IsWithin(float height) => owner.StageHitCheck.ClimbingWallHeight <= Position.Y + height;

    /// <summary>
    /// On the ground an enemy stops the character. In the air the character drops beside it, or passes when it is above. It also passes an
    /// enemy that it stands in: there may be a wall behind it.
    /// </summary>
    bool IsBlockedByEnemy(Vector2 from, ref Vector2 pos)
    {
        const float Margin = 1.1f;
        const float Inside = 0.95f;

        var blocker = owner.ToEnemyColliderController;
        if (!blocker.Enabled || pos == from || !blocker.IsBlocked(from, pos, Margin))
            return false;
        if (owner.IsGround && !blocker.IsOverlapEnemy(from, Inside))
            return true;
        if (blocker.IsHoverOnEnemy(from, pos))
            blocker.TrySetEnabled(false);
        else
            pos.X = from.X;
        return false;
    }
}
