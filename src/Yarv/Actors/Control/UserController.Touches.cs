/*
 * Turns touches on the pad into wishes in the owner's StateParam. AddDabpadEvents hooks the tap
 * handler and the groups from CreateDetectors to the input detector, and RemoveDabpadEvents takes
 * them off again. Finger positions run through OnUpdateMoveAlways to WalkFrom, Go and Turn;
 * strokes end in Jump, OnFlickEnd or SetNormalAttackTrigger; taps go to SetShortTapTrigger. Three
 * flags, hasJumpedInTouch, movedCurrentInput and downFlickCurrentInput, tell later handlers what
 * the same touch has done already, until OnUpReset clears them.
 */
using System;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// The gestures. Distances are centimetres from the pad's middle; angles are degrees from the side that the finger went to, 90 being up.
public abstract partial class UserController : ITouchController
{
    /// <summary>
    /// Negative is below the middle, so the finger must be a centimetre or more down.
    /// </summary>
    const float CrouchInputThresholdY = -1;

    /// <summary>A plain stroke stands or runs; there is no walking between.</summary>
    const float RunInputThresholdX = 0.2f;

    /// <summary>
    /// Wider than for running, so that a finger held down to crouch may slant a little: 0.4 to the
    /// side leaves a crouching character in place.
    /// </summary>
    const float CrouchWalkInputThresholdX = 1;

    /// <summary>Beyond the ring of skills by this factor, the character walks.</summary>
    const float RingFactor = 1.5f;

    /// <summary>From here on the pad follows the finger, and stays behind it by the second length.</summary>
    const float TrackXLength = 1.5f;

    const float TrackingSpanX = 1;

    /// <summary>Half the cone in which one jump follows another.</summary>
    const float JumpContinuoslyAngleRange = 15;

    /// <summary>Half the cone in which each stroke jumps once.</summary>
    const float JumpAngleRange = 68;

    /// <summary>
    /// How far the finger must have gone before a stroke can be a jump or a roll.
    /// </summary>
    const float JumpRadius = 0.56f;
    const float RollRadius = 0.69f;

    bool addedEvents;
    /// <summary>
    /// Set by Go. A touch that has moved the character is no tap when it ends.
    /// </summary>
    bool movedCurrentInput;

    /// <summary>Kept when the finger leaves the cone, which readies the next jump.</summary>
    bool hasJumpedInTouch;

    /// <summary>
    /// Set by OnFlickDownClimbing and read by OnDiveAttack, which listens to the same angles in
    /// another group; without it one stroke could do both.
    /// </summary>
    bool downFlickCurrentInput;

    bool ITouchController.IsFlipXInput => State.Input.IsFlipX;

    bool ITouchController.IsOpenableSkillButton => Owner.CurrentStateType.IsOpenableSkillButtons();

    /// <summary>Lets the finger lead this character.</summary>
    public void AddDabpadEvents()
    {
        // A second subscription would make each tap count twice.
        if (addedEvents)
            return;
        addedEvents = true;
        ((ITouchController)this).OnUpReset();       // the last finger here may have gone up while another character played
        var detector = InputManager.I.Detector!;
        detector.OnTap += OnUpdateShortTap;
        detector.SetupDetectors(CreateDetectors(), this);
        // The second length is a sum, 1.5 + 1 = 2.5, so it stays above the first when either
        // constant changes.
        detector.SetTrackLength(TrackXLength, TrackXLength + TrackingSpanX);
    }

    public void RemoveDabpadEvents()
    {
        if (!addedEvents)
            return;
        // Cleared before the manager is looked for: this also runs on destruction, when the
        // manager may be gone and there is nothing left to unhook.
        addedEvents = false;
        if (!InputManager.IsValid || InputManager.I.Detector is not { } detector)
            return;
        detector.OnTap -= OnUpdateShortTap;
        detector.RemoveDetectors(this);
    }

    /// <summary>
    /// The threshold depends on the situation: 1 cm when crouching, 1.5 times the ring's radius
    /// when the skill buttons are open, else 0.2 cm. Crouching is asked first and so wins over open
    /// buttons.
    /// </summary>
    public virtual void OnUpdateMoveAlways(Vector2 delta, bool hasSkillButton)
    {
        var x = MathF.Abs(delta.X);
        var isLeft = delta.X < 0;
        if (State.IsCrouching)
            WalkFrom(CrouchWalkInputThresholdX, x, isLeft);
        else if (hasSkillButton)
            WalkFrom(RingFactor * LongTapButtons.RadiusCm, x, isLeft);
        else if (x >= RunInputThresholdX)
            Go(State.Locks.ForbiddenMove.IsRunable() ? CharacterMoveType.Run : CharacterMoveType.Walk, isLeft);
        else
            State.MoveType = CharacterMoveType.Stop;
        // Comes after the move, which still went by the former crouch. Open skill buttons rule
        // crouching out, since the finger may go down to reach one.
        State.Trigger.Crouch = !hasSkillButton && delta.Y <= CrouchInputThresholdY;
    }

    void ITouchController.OnDown()
    {
    }

    void ITouchController.OnUpdateNone()
    {
        State.MoveType = CharacterMoveType.Stop;
        // Under this lock the wish to crouch outlasts the finger's rest.
        if (!State.Locks.KeepCrouch)
            State.Trigger.Crouch = false;
    }

    void ITouchController.OnUpReset()
    {
        State.JumpedCurrentInput = State.Trigger.DownRope = false;
        hasJumpedInTouch = movedCurrentInput = downFlickCurrentInput = false;
    }

    void ITouchController.OnEndLongTouch() => Owner.FinishFlg = true;

    void ITouchController.ResetEndUpdate() => State.Reset();

    /// <summary>Asks for an attack, or takes the wish back.</summary>
    /// <returns>Whether there will be one.</returns>
    protected virtual bool SetNormalAttackTrigger(bool value)
    {
        // Only a wish is refused during an automatic jump; taking one back gets through. Overrides
        // rely on the result to know whether a blow was accepted.
        if (value && State.IsAutoJumpimg)
            return false;
        State.Trigger.NormalAttack = value;
        return value;
    }

    protected virtual void Jump()
    {
        State.JumpedCurrentInput = false;
        // Assigned also when it comes out false, so a jump that isn't allowed wipes out an earlier
        // wish.
        State.Trigger.Jump = State.EnableJump && !State.Locks.ForbiddenJump;
    }

    /// <summary>A quick stroke has ended.</summary>
    protected virtual void OnFlickEnd(Flick flick, Vector2 delta)
    {
        // The input flags are recorded even when movement is locked; only the roll and the turn
        // depend on the locks.
        var input = State.Input;
        if (flick == Flick.Roll)
            (input.LeftFlick, input.RightFlick) = (delta.X < 0, delta.X > 0);
        input.IsDownFlick = flick == Flick.Down;
        if (State.IsLockMovement || !State.Locks.ForbiddenMove.IsRollable())
            return;
        State.Trigger.Roll = flick != Flick.Roll ? null : delta.X < 0 ? Direction.Left : Direction.Right;
        // Reads as (Roll or CancelRoll) and a sideways part. A stroke straight up or down keeps
        // the facing.
        if (flick is Flick.Roll or Flick.CancelRoll && delta.X != 0)
            Owner.IsLeft = delta.X < 0;
    }

    static InputDetectorStretchAngle On(
        InputState state, float minRadius, float startAngle, float endAngle, Func<Vector2, bool> handler, Action<Vector2>? otherwise = null) =>
        new(minRadius, 0, startAngle, endAngle, state, false, handler, otherwise);

    /// <summary>In each group the first that uses a stroke keeps it.</summary>
    InputDetectorStretchAngle[][] CreateDetectors() =>
    [
        [
            On(InputState.Move, 1, 27, 153, _ => State.Input.IsUp = true),
            On(InputState.Move, 1, 207, 333, _ => State.Input.IsDown = true),
        ],
        [
            On(InputState.Move, JumpRadius, 90 - JumpContinuoslyAngleRange, 90 + JumpContinuoslyAngleRange, OnStretchJumpContinuosly),
            On(InputState.Move, JumpRadius, 90 - JumpAngleRange, 90 + JumpAngleRange, OnStretchJump, OnStretchJumpReset),
            On(InputState.Flick, RollRadius, -37, 18, OnFlickRolling),
            On(InputState.Flick, 0, -55, 55, OnFlickCancelRolling),
            On(InputState.Flick, 0, 234, 306, OnFlickDownClimbing),
        ],
        [On(InputState.Flick, 0, 234, 306, OnDiveAttack)],
    ];

    void WalkFrom(float threshold, float x, bool isLeft)
    {
        if (x >= threshold)
            Go(CharacterMoveType.Walk, isLeft);
        else
            State.MoveType = CharacterMoveType.Stop;
    }

    void Go(CharacterMoveType type, bool isLeft)
    {
        // Leaves before anything is set: the former MoveType stays, and the touch may still count
        // as a tap. Run isn't checked here, because OnUpdateMoveAlways asks for it only where it
        // is allowed.
        if (type == CharacterMoveType.Walk && !State.Locks.ForbiddenMove.IsWalkable())
            return;
        State.MoveType = type;
        movedCurrentInput = true;
        Turn(isLeft);
    }

    void Turn(bool isLeft)
    {
        // The wished side is kept even when the character can't turn now, as when it is locked,
        // pushed, hurt or dead.
        State.InputLeft = isLeft;
        if (State.IsLockMovement || Owner.MoveController.IsMovingForce || Owner.IsDead()
            || Owner.DamageChangeStateType != CharacterStateType.None || !Owner.CurrentStateType.IsTurnable())
            return;
        // Must come before IsLeft is assigned, or the two would be equal and a turn would never be
        // noticed.
        if (Owner.IsLeft != isLeft)
            Owner.CheckClimbFlg = false;
        if (isLeft)
            State.Input.IsLeft = true;
        else
            State.Input.IsRight = true;
        Owner.IsLeft = isLeft;
    }

    /// <summary>
    /// Covers 75 to 105 degrees and uses each stroke there, so OnStretchJump, with 22 to 158
    /// degrees, gets what lies beside it.
    /// </summary>
    bool OnStretchJumpContinuosly(Vector2 delta)
    {
        Jump();
        UIManager.I.PanelDabpad!.SetLockTrackY(true);
        return true;
    }

    bool OnStretchJump(Vector2 delta)
    {
        // One jump for each stroke, unless the setting allows more. OnStretchJumpReset lifts the
        // bar.
        if (State.JumpedCurrentInput && !GlobalDataManager.I.SettingManager.EnabledJumpContinuosly)
            return false;
        Jump();
        return true;
    }

    void OnStretchJumpReset(Vector2 delta)
    {
        // The jump is noted before its flag is cleared. In the other order a roll or a tap could
        // follow from the same touch.
        hasJumpedInTouch |= State.JumpedCurrentInput;
        State.JumpedCurrentInput = false;
    }

    /// <summary>Who has just jumped with this stroke doesn't roll too.</summary>
    bool OnFlickRolling(Vector2 delta) => CancelRoll(hasJumpedInTouch ? Flick.CancelRoll : Flick.Roll, delta);

    /// <summary>
    /// Takes what OnFlickRolling, with -37 to 18 degrees and 0.69 cm, leaves over up to 55 degrees
    /// either way: a stroke at 30 degrees, or a shorter one, cancels without rolling.
    /// </summary>
    bool OnFlickCancelRolling(Vector2 delta) => CancelRoll(Flick.CancelRoll, delta);

    bool CancelRoll(Flick flick, Vector2 delta)
    {
        State.Trigger.CancelRoll = true;
        State.Input.LeftFlick = delta.X < 0;
        OnFlickEnd(flick, delta);
        return true;
    }

    bool OnFlickDownClimbing(Vector2 delta)
    {
        // In the air and off the rope the stroke is refused and the flag stays unset, which leaves
        // it to OnDiveAttack.
        if (!Owner.IsGround && !State.IsGripRope)
            return false;
        downFlickCurrentInput = true;
        OnFlickEnd(Flick.Down, delta);
        return true;
    }

    bool OnDiveAttack(Vector2 delta)
    {
        if (downFlickCurrentInput || State.Trigger.DownRope || Owner.Alive() is not Human { HasDiveAttack: true } || Owner.IsGround
            || State.Locks.ForbiddenAttack || Owner.CurrentStateType == CharacterStateType.DiveAttack
            || Owner.CurrentState is HumanStateJump { IsForce: true })
            return false;
        // The order matters for UserAutoController: its OnFlickEnd ends the automatic fight, and
        // its SetNormalAttackTrigger starts it again.
        OnFlickEnd(Flick.Dive, delta);
        State.Trigger.DiveAttack = true;
        SetNormalAttackTrigger(true);
        return true;
    }

    /// <summary>
    /// A touch that has jumped or moved still passes on false, which takes a standing wish back.
    /// </summary>
    void OnUpdateShortTap() => SetShortTapTrigger(!State.JumpedCurrentInput && !hasJumpedInTouch && !movedCurrentInput);

    /// <summary>A tap does what is at hand: fish, pick, talk, read, or strike.</summary>
    void SetShortTapTrigger(bool value)
    {
        if (Owner.CurrentStateType == CharacterStateType.Fishing)
        {
            State.Trigger.Fishing = value;
            return;
        }

        // A target goes first: with one, nothing nearby is used and the tap becomes a blow.
        if (Owner.TargetController.TryGetTargetObject(out var target))
            effectiveCharaChanger.TryChangeEffectiveCharacter(target);
        else if (UseWhatIsNear(value))
            return;

        // Taking the wish back is possible under the lock too; only a new one is held up.
        if (!value || !State.Locks.ForbiddenAttack)
            SetNormalAttackTrigger(value);
    }

    /// <summary>
    /// The first offer that fits uses up the tap, so the order of the branches is their rank. With
    /// false the fitting branch clears its own wish and still returns true, which leaves the attack
    /// wish untouched.
    /// </summary>
    bool UseWhatIsNear(bool value)
    {
        var finger = InputManager.I.Detector!.FingerPosition;
        // These two act at once at the finger's place, so they need a real tap, firm ground and no
        // talk going on.
        if (value && Owner.IsGround && !State.Locks.Talking && (NPCQuestBalloon.TryCall(finger) || LightingPlacementObjectBase.TryPress(finger)))
            return true;
        var user = UserManager.I.MyUser;
        if (State.IsCanCollecting && (IsOffered(ActionBalloonType.Harvesting) || IsOffered(ActionBalloonType.Mining)))
            State.Trigger.Collecting = value;
        else if (State.IsFishing && IsOffered(ActionBalloonType.Fishing) && !Owner.CurrentStateType.IsTouchEvent())
            State.Trigger.Fishing = value;
        else if (user.NpcTarget != null && user.NpcTarget.Controller is NPCAIController npc && npc.CanTalk)
            State.Trigger.Talk = value;
        else if (State.IsFieldAction)
            State.Trigger.FieldAction = value;
        else
            return false;
        return true;

        bool IsOffered(ActionBalloonType type) => user.ActionBalloon != null && user.ActionBalloon.IsOpen(type);
    }

    /// <summary>What a quick stroke means.</summary>
    protected enum Flick
    {
        Roll,
        CancelRoll,

        /// <summary>Climbs down, or drops through the floor.</summary>
        Down,

        Dive,
    }
}
