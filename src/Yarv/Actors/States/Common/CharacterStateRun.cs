/*
 * Moves the character at run speed and, for the player's own, times the dash, the dust and the
 * voice. OnEnter sets the moments that OnUpdate compares with Clock.Time, and the fields outlive a
 * run, so OnExit can leave its end in dashTime for the next OnEnter. OnFixedUpdate only raises
 * CheckClimbFlg at a low wall; the climb itself is another state. Spring influence and the running
 * effect are switched on entry and switched back on exit.
 */
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;
using Random = Engine.Random;

namespace Yarv;

/// <summary>The character runs, and hops onto low walls. After two seconds the player's own dashes.</summary>
public sealed class CharacterStateRun : CharacterStateGroundBase<Character>
{
    // In seconds.
    const double DashDelay = 2;
    const double DashMemory = 1;
    const double FirstDustDelay = 0.1;
    const double DustSpan = 0.33;
    const float VoiceTime = 15;

    const float WallRange = 0.5f;
    const float MotionSpeed = 1.1f;

    Transform? rightFoot;
    Transform? leftFoot;
    bool isRightFoot;
    bool isLeft;
    double dustTime;
    double dashTime;
    float voiceTimer;

    public override CharacterStateType Type => CharacterStateType.Run;

    /// <summary>
    /// Playback speed of the run animation: 1.1, and in a dash HighSpeedAddRatio on top.
    /// </summary>
    float DashRatio => Param.RunHighSpeed ? MotionSpeed + Mover.HighSpeedAddRatio : MotionSpeed;

    public override void SetCharacter(Character ownerCharacter)
    {
        base.SetCharacter(ownerCharacter);
        // The feet are looked up once per character, since RaiseDust needs them again and again.
        rightFoot = EngineUtility.SearchTransform(Owner.Transform, "j_r_foot");
        leftFoot = EngineUtility.SearchTransform(Owner.Transform, "j_l_foot");
    }

    public override void OnEnter()
    {
        base.OnEnter();
        if (IsUser)
        {
            // A dash outlives a short break. From here on, dashTime is when the run becomes one; between runs, when the last ended.
            Param.RunHighSpeed &= Clock.Time < dashTime + DashMemory;
            dustTime = Clock.Time + FirstDustDelay;
            dashTime = Clock.Time + DashDelay;
        }

        // For characters other than the player's own, this class doesn't read the speed again
        // during the run.
        Speed = Mover.GetSpeed(SpeedType.Run);
        isLeft = Owner.IsLeft;
        isRightFoot = false;
        voiceTimer = VoiceTime;
        Owner.SetIKActive(false);
        Param.SetMoveRate(1);
        if (Owner.PhysicsAnimationController is { } springs)
            springs.Influence = 0;
        Owner.EquipController?.SetActiveRunningEffect(true);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (!IsUser)
            return;

        Speed = Mover.GetSpeed(SpeedType.Run);
        if (Clock.Time > dustTime)
            RaiseDust();
        SpeakSometimes();
        // Turning round restarts the two-second wait for a dash. A dash already under way goes on,
        // as RunHighSpeed isn't touched.
        if (isLeft != Owner.IsLeft)
        {
            isLeft = Owner.IsLeft;
            dashTime = Clock.Time + DashDelay;
        }

        // Setting the flag also closes this branch, so the burst of dust comes once, when the dash
        // begins.
        if (!Param.RunHighSpeed && dashTime < Clock.Time)
        {
            Param.RunHighSpeed = true;
            Owner.PlayEffect(Effects.RollDust, Owner.Transform, Vector3.Zero);
        }

        Animation.ChangeMotionSpeed(DashRatio);
    }

    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        // The cheap tests come first, so enemies and characters in the air cause no wall query.
        // The flag is only ever set here, not cleared.
        if (Owner.CharacterType != CharacterControlType.Enemy && Owner.IsGround
            && Stage.TryGetWallHeightForClimb(WallRange, out _) && Mover.CheckClimbAutoJump())
            Owner.CheckClimbFlg = true;
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        if (Owner.PhysicsAnimationController is { } springs)
            springs.Influence = 1;
        Owner.EquipController?.SetActiveRunningEffect(false);
        if (!IsUser)
            return;
        dashTime = Clock.Time;
        // Undoes the ratio from OnUpdate, which would otherwise carry over to the next state.
        Animation.ChangeMotionSpeed(1);
    }

    public override bool CheckTransition() => CheckTransitionGround(CharacterMoveType.Run);

    /// <summary>Only a dash leaves dust, under one foot after the other.</summary>
    void RaiseDust()
    {
        // The faster the legs move, the closer the puffs. At a ratio of 1.1 the gap is 0.33
        // seconds; with a HighSpeedAddRatio of 0.55 it would be 0.33 * 1.1 / 1.65 = 0.22. The time
        // moves on without a dash too, so the first puff of a dash needn't come at once.
        dustTime = Clock.Time + DustSpan * MotionSpeed / DashRatio;
        if (!Param.RunHighSpeed)
            return;
        Owner.PlayEffect(Effects.StepDust, isRightFoot ? rightFoot : leftFoot, Vector3.Zero, static dust =>
        {
            if (dust != null)
                dust.LocalScale = Vector3.One;
        });
        // Reached only when dust was raised, so the feet alternate by puffs and not by spans of
        // time.
        isRightFoot = !isRightFoot;
    }

    void SpeakSometimes()
    {
        voiceTimer -= (float)Clock.Delta;
        if (voiceTimer >= 0)
            return;
        // Set back before the draw: a draw of 0 stays silent and waits another 15 seconds.
        voiceTimer = VoiceTime;
        if (Random.Int(0, 10) >= 1)
            Owner.PlayVoice(CharacterVoiceUtils.GetVoiceIdRunning());
    }
}
