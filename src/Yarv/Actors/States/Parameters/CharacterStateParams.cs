using System.Collections;
using Engine;
using Yarv.WebAPI.Model;
using Math = Dravik.Math;

namespace Yarv;

/// <summary>
/// What controllers ask of a character, what its movement finds out, and what its states make of both. Part of it drives the animator.
/// </summary>
public sealed partial class CharacterStateParams
{
    const float JumpPause = 0.1f;

    Character? owner;
    Routine? enableJumpRoutine;

    public InputParams Input { get; } = new();

    public TriggerParams Trigger { get; } = new();

    public LockParams Locks { get; } = new();

    /// <summary>Also makes its owner that of the parameters.</summary>
    public CharacterAnimator? Animator
    {
        get;
        set
        {
            field = value;
            if (value is not null)
                owner = value.Owner;
        }
    }

    /// <summary>False while the character dies; its AI rests then.</summary>
    public bool Enabled { get; set; } = true;

    /// <summary>The player's character may jump.</summary>
    public bool EnableJump { get; set; } = true;

    /// <summary>Where the player last pushed.</summary>
    public bool InputLeft { get; set; }

    /// <summary>The action lets the player steer.</summary>
    public bool ActionMoving { get; set; }

    /// <summary>Something in reach can be collected.</summary>
    public bool IsCanCollecting { get; set; }

    public bool IsCompletedCollect { get; set; }

    /// <summary>There is water to fish in.</summary>
    public bool IsFishing { get; set; }

    /// <summary>A notice board is in reach.</summary>
    public bool IsFieldAction { get; set; }

    /// <summary>The finger has jumped already.</summary>
    public bool JumpedCurrentInput { get; set; }

    /// <summary>The way of moving last asked for, allowed or not.</summary>
    public CharacterMoveType TriedMoveType { get; private set; }

    /// <summary>A forbidden run becomes a walk, or nothing.</summary>
    public CharacterMoveType MoveType
    {
        get;
        set
        {
            TriedMoveType = value;
            if (Locks.EventMove || value == field)
                return;
            if (value == CharacterMoveType.Run && !Locks.ForbiddenMove.IsRunable())
                value = CharacterMoveType.Walk;
            if (value == CharacterMoveType.Walk && !Locks.ForbiddenMove.IsWalkable())
                return;
            field = value;
            SetMoveRate(GetMoveRate(value));
        }
    }

    /// <summary>The run has become a dash.</summary>
    public bool RunHighSpeed { get; set; }

    /// <summary>The skill asked for or running; 0 for none.</summary>
    public int SkillId { get; set; }

    /// <summary>The timeline asked for by an emotion or another action without a skill; 0 for none.</summary>
    public int ActionId { get; set; }

    public bool IsGuard { get; set; }

    public bool IsOutGround { get; set; }

    /// <summary>Landing ends a dive. The player's character can jump again a moment later.</summary>
    public bool IsGround
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            if (value)
                Trigger.DiveAttack = false;
            Animator?.SetParameter(AnimationID.IsGround, value);
            if (owner.Alive() is not { CharacterType: CharacterControlType.User })
                return;

            StopCurrentEnableJumpRoutine();
            if (value)
                enableJumpRoutine = CharacterManager.I.Run(EnableJumpRoutine());
            else
                EnableJump = false;
        }
    }

    public bool IsHitWall { get; set; }

    public bool IsCrouching
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            Animator?.SetParameter(AnimationID.IsCrouching, value);
        }
    }

    public bool IsGripRope
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            Animator?.SetParameter(AnimationID.IsGripRope, value);
        }
    }

    /// <summary>Few hit points are left.</summary>
    public bool IsPinch
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            if (owner != null)
                OnChangeIsPinch(owner);
        }
    }

    public float VelocityY
    {
        get;
        set
        {
            if (Math.FloatEqual(value, field))
                return;
            field = value;
            Animator?.SetParameter(AnimationID.VelocityY, value);
        }
    }

    /// <summary>No action is running.</summary>
    public bool IsEndAction
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            Animator?.SetParameter(AnimationID.IsEndAction, value);
        }
    }

    /// <summary>The state keeps the pad from moving and turning the character.</summary>
    public bool IsLockMovement { get; set; }

    /// <summary>A jump that the player didn't ask for is running.</summary>
    public bool IsAutoJumpimg { get; set; }

    /// <summary>A ledge has stopped the character.</summary>
    public bool StopOnEnd { get; set; }

    StayType Stay { get; set; }

    /// <summary>How the animator blends between standing and running.</summary>
    public static float GetMoveRate(CharacterMoveType moveType) => moveType switch
    {
        CharacterMoveType.Run => 1,
        CharacterMoveType.Walk => 0.5f,
        _ => 0,
    };

    public void SetMoveRate(float rate) => Animator?.SetParameter(AnimationID.MoveRate, rate);

    public void SyncStayType(CharacterStateType stateType)
    {
        Stay = stateType == CharacterStateType.Phone ? StayType.Phone : IsPinch ? StayType.Pinch : StayType.Normal;
        Animator?.SetParameter(AnimationID.StayType, (int)Stay);
    }

    /// <summary>Tells the animator everything anew. It must follow every change of its clips.</summary>
    public void SyncAnimatorParams()
    {
        if (Animator is not { } animator)
            return;
        SetMoveRate(GetMoveRate(MoveType));
        animator.SetParameter(AnimationID.IsEndAction, IsEndAction);
        animator.SetParameter(AnimationID.IsGround, IsGround);
        animator.SetParameter(AnimationID.HitWall, IsHitWall);
        animator.SetParameter(AnimationID.IsCrouching, IsCrouching);
        animator.SetParameter(AnimationID.IsGripRope, IsGripRope);
        animator.SetParameter(AnimationID.IsGuard, IsGuard);
        animator.SetParameter(AnimationID.VelocityY, VelocityY);
        animator.SetParameter(AnimationID.IsOutGround, IsOutGround);
        animator.SetParameter(AnimationID.StayType, (int)Stay);
    }

    /// <summary>Lets go of the animator.</summary>
    public void InitAnimator() => Animator = null;

    /// <summary>For the character's next life.</summary>
    public void Clear()
    {
        StopCurrentEnableJumpRoutine();
        ActionId = 0;
        ActionMoving = InputLeft = IsAutoJumpimg = false;
        Enabled = EnableJump = true;
        Trigger.Reset();
        Input.Clear();
    }

    /// <summary>Forgets what the last controller asked for.</summary>
    public void Reset()
    {
        Input.Reset();
        Trigger.Reset();
    }

    public void StopCurrentEnableJumpRoutine()
    {
        enableJumpRoutine?.Stop();
        enableJumpRoutine = null;
    }

    IEnumerator EnableJumpRoutine()
    {
        yield return Yielders.Get(JumpPause);
        EnableJump = true;
        enableJumpRoutine = null;
    }

    void OnChangeIsPinch(Character character)
    {
        SyncStayType(character.CurrentStateType);
        if (character.CharacterType != CharacterControlType.User)
            return;
        if (LocalPlayer.User() is { } user)
            user.OnChangeIsPinch(character, IsPinch);
        if (IsPinch && character.Hp > 0 && character.VoiceController is not { IsPlaying: true })
            character.PlayVoice(CharacterVoiceUtils.voiceIdPinch);
    }

    enum StayType
    {
        Normal = 0,
        Pinch = 1,
        Phone = 2,
    }
}
