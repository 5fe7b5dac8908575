using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// Who takes hold of the rope, where they are held, and how they get off. The climbing itself is their own state's.
public sealed partial class Rope
{
    /// <summary>Speeds of the jumps from the ground up to the rope, and from the rope onto the floor above.</summary>
    const float GroundJumpSpeed = 14;
    const float FloorJumpSpeed = 16;

    /// <summary>How high such a jump goes before hands close round the rope.</summary>
    const float GripHeight = 0.9f;

    /// <summary>How far somebody slips below the floor who climbs down through it.</summary>
    const float FloorDrop = 1;

    /// <summary>Units a second by which those who take hold are drawn to the rope.</summary>
    const float HoldSpeed = 8;

    /// <summary>Seconds after which the rope has forgotten somebody who was away.</summary>
    const double Memory = 0.2;

    readonly Dictionary<Character, Climber> climbers = [];
    Action<ICharacterState>? initializeGrip;

    protected override void OnUpdateToCharacter(Character target)
    {
        if (target.CharacterType is not (CharacterControlType.User or CharacterControlType.OtherUser))
            return;
        var (climber, state) = (GetClimber(target), target.StateParam);
        if (target.IsGround)
            climber.HasDropped = false;
        if (target.IsOwnCharacter && InputManager.IsValid && InputManager.I.Detector is { } detector)
            detector.InvalidTrackTrigger = true;

        var isTouching = Crosses(target, climber) || Touches(target);
        state.StopCurrentEnableJumpRoutine();
        if (CanCatch(target) && state.Locks.ForbiddenMove.IsMovable() && Lead(target, climber, isTouching))
            Finish(target, climber);
    }

    protected override bool IsExitEvent(Collider2D coll) => coll.Trigger;

    /// <summary>Also runs for everybody when the rope itself goes.</summary>
    protected override void OnExitEvent(Collider2D coll)
    {
        if (coll.Get<Character>() is not { } character)
            return;
        if (character.CurrentStateType == CharacterStateType.Rope)
            character.SetState(
                character.StateParam.Input.IsUp && !HasFloor ? CharacterStateType.Jump : CharacterStateType.Idle,
                static state => (state as HumanStateJump)?.IsForce = false);
        character.CharacterGimmickValue.GimmickMovingDisable = false;
        character.StateParam.EnableJump = character.CurrentState is not HumanStateJump { IsForce: true };       // up is still held
    }

    Climber GetClimber(Character target)
    {
        if (!climbers.TryGetValue(target, out var climber) || Clock.Time > climber.SeenAt + Memory)
            climbers[target] = climber = new Climber { IsLeft = target.GetPosition2D().X < anchor.X, WasUp = target.StateParam.Input.IsUp };
        climber.SeenAt = Clock.Time;
        return climber;
    }

    /// <summary>The first of the players who hang on the rope.</summary>
    Character? FindHolder()
    {
        foreach (var character in TaskCharas!.TaskCharacters)
            if (character != null && character.CurrentStateType == CharacterStateType.Rope)
                return character;
        return null;
    }

    /// <summary>The copy of another player's character may fly past where that player doesn't.</summary>
    bool Touches(Character target)
    {
        var place = target.Controller is NetworkController friend ? friend.TargetPos : target.Transform.Position;
        return MathF.Abs(place.X - anchor.X) < NumAirAdsorption;
    }

    /// <summary>The player's own character passes the rope from one frame to the next.</summary>
    bool Crosses(Character target, Climber climber)
    {
        var wasLeft = climber.IsLeft;
        climber.IsLeft = target.GetPosition2D().X < anchor.X;
        return climber.IsLeft != wasLeft && target.IsOwnCharacter;
    }

    /// <summary>The stroke that asks to climb down from the floor also crouches.</summary>
    bool CanCatch(Character target) => target.CurrentStateType.IsCatchableRope()
        || target.CurrentStateType == CharacterStateType.Crouch && target.StateParam.Input.IsDown && HeadOf(target) >= floorHeight;

    static float HeadOf(Character target) => target.GetPosition2D().Y + target.ColliderHeight;

    /// <returns>False when nothing else is to happen in this frame.</returns>
    bool Lead(Character target, Climber climber, bool isTouching)
    {
        var (input, state, height) = (target.StateParam.Input, target.CurrentStateType, target.GetPosition2D().Y);
        var isInAir = state is CharacterStateType.Jump or CharacterStateType.Fall;
        if (input.IsDown && !input.IsUp && height < lowerEnd)
            return LeaveBelow(target);

        if (!input.IsDown && (input.IsUp || state == CharacterStateType.Rope) && HeadOf(target) >= floorHeight)
        {
            if (height < floorHeight && Touches(target) && (isInAir || state == CharacterStateType.Rope))
                JumpOntoFloor(target);
            return true;
        }

        if (input.IsUp || input.IsDown)
            return Climb(target, climber, isTouching);
        climber.IsHeld = false;
        if (isInAir && isTouching && !climber.HasDropped && input.IsCatchableCrossRope()
            && height > lowerEnd && HeadOf(target) < floorHeight)
        {
            target.Transform.Position = target.Transform.Position with { X = anchor.X };
            Grip(target);
        }

        return true;
    }

    bool LeaveBelow(Character target)
    {
        if (target.CurrentStateType == CharacterStateType.Jump)
            return false;
        if (target.IsGround && target.StateParam.MoveType != CharacterMoveType.Stop)
            return true;
        if (target.CurrentStateType == CharacterStateType.Rope)
            target.SetState(CharacterStateType.Idle);
        return true;
    }

    /// <summary>Up may still be pushed, so the next jump waits for a new stroke.</summary>
    void JumpOntoFloor(Character target)
    {
        if (target.CurrentState is HumanStateJump { IsForce: true })
            return;
        Hold(target);
        target.MoveController.GravityScale = 1;
        target.ForceJump(FloorJumpSpeed, 0);
        if (target.IsOwnCharacter && Engine.Random.Int(0, 3) == 0)
            target.PlayOneShotVoice(CharacterVoiceUtils.voiceIdJump);
    }

    /// <summary>Up or down is pushed.</summary>
    bool Climb(Character target, Climber climber, bool isTouching)
    {
        var (input, gimmick, height) = (target.StateParam.Input, target.CharacterGimmickValue, target.GetPosition2D().Y);
        if (!target.IsGround && height > floorHeight)
            return false;
        if (input.IsDown && HeadOf(target) >= floorHeight)
        {
            ClimbThroughFloor(target);
            return false;
        }

        gimmick.GimmickMovingDisable = false;
        if (!isTouching && !climber.IsHeld && height >= lowerEnd && !target.IsGround && !IsAuto)
            return true;
        climber.IsHeld = true;
        Hold(target);
        if (input.IsUp && target.IsGround)
        {
            JumpOffGround(target, climber);
            return true;
        }

        if (climber.JumpHeight is { } from && height - from <= GripHeight)
            return true;
        if (target.CurrentStateType == CharacterStateType.Jump && height < lowerEnd)
            return false;
        climber.JumpHeight = null;
        if (target.CurrentStateType != CharacterStateType.Rope)
            Grip(target);
        return true;
    }

    void ClimbThroughFloor(Character target)
    {
        target.CharacterGimmickValue.GimmickMovingDisable = true;
        target.StateParam.Trigger.DownRope = true;
        Hold(target);
        if (!target.IsGround)
            return;
        target.Transform.Position -= new Vector3(0, FloorDrop, 0);
        target.PlayAnime(AnimationID.JumpFall, false);
    }

    void JumpOffGround(Character target, Climber climber)
    {
        target.StateParam.EnableJump = true;
        climber.JumpHeight = target.GetPosition2D().Y;
        target.ForceJump(GroundJumpSpeed, 0);
        target.CharacterGimmickValue.GimmickMovingDisable = true;
    }

    void Grip(Character target) =>
        target.SetState(CharacterStateType.Rope, initializeGrip ??= state => (state as HumanStateRope)?.IsAuto = IsAuto);

    void Hold(Character target)
    {
        var position = target.Transform.Position;
        var step = HoldSpeed * (float)Clock.Delta;
        target.Transform.Position = position with { X = position.X + System.Math.Clamp(anchor.X - position.X, -step, step) };
    }

    /// <summary>What the player may do next.</summary>
    void Finish(Character target, Climber climber)
    {
        var (state, gimmick) = (target.StateParam, target.CharacterGimmickValue);
        if (target.CurrentStateType == CharacterStateType.Rope)
        {
            gimmick.GimmickMovingDisable = false;
            state.EnableJump = !climber.WasUp;
            if (state.Input.IsDownFlick)
            {
                state.Input.IsDownFlick = false;
                climber.HasDropped = true;
                target.SetState(CharacterStateType.Fall);
            }
            else if (!state.Input.IsUp && !state.Input.IsDown && !Touches(target))
                target.SetState(CharacterStateType.Idle);
        }

        state.EnableJump |= !climber.WasUp;
        if (target.IsGround)
            gimmick.GimmickMovingDisable = false;
        climber.WasUp = state.Input.IsUp;
    }

    /// <summary>What the rope remembers of each character.</summary>
    sealed class Climber
    {
        public double SeenAt { get; set; }

        /// <summary>The character was to the left of the rope.</summary>
        public bool IsLeft { get; set; }

        public bool WasUp { get; set; }

        /// <summary>The character is being drawn to the rope, or there already.</summary>
        public bool IsHeld { get; set; }

        /// <summary>The character let go with a flick, and catches the rope again only once it has stood on the ground.</summary>
        public bool HasDropped { get; set; }

        /// <summary>Where the jump up to the rope began.</summary>
        public float? JumpHeight { get; set; }
    }
}
