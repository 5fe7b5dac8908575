/*
 * Plays one airborne blow of the combo and, if its target is out of reach, dashes towards it for
 * at most a tenth of a second. OnEnter lets the base load skill and hit rectangles, then decides
 * once whether to chase. OnFixedUpdate repeats the dash velocities until the range is reached, the
 * time is up or the character lands. Landing also lets the timeline named by NextActionOnGround
 * take over.
 */
using System;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The combo in the air. It begins with a short dash to a target that is out of reach.</summary>
public sealed class HumanStateJumpAttack : HumanStateNormalAttackBase
{
    /// <summary>Highest point of a chase above the ground of the jump.</summary>
    const float MaxChaseOffsetY = 5;

    /// <summary>Where the dash ends beside the target.</summary>
    const float ChaseDistance = 2.5f;

    const float MaxChaseVelocityY = 30;

    /// <summary>In seconds.</summary>
    const float ChaseDuration = 0.1f;

    bool isLanded;
    bool isChasing;
    Vector2 chasePos;
    double startChaseTime;
    float moveSpeed;
    float velocityY;

    public override CharacterStateType Type => CharacterStateType.JumpAttack;

    protected override int SkillId => Owner.GetNormalAttackSkillId(Owner.NormalAttackComboCount);

    /// <summary>The timeline that takes over on the ground; 0 for none.</summary>
    public int NextActionOnGround { get; set; }

    public override void OnEnter()
    {
        // Cleared before the base starts the blow, so a value set during that start survives.
        NextActionOnGround = 0;
        base.OnEnter();
        isLanded = false;
        Owner.IsNormalJumpAttack = true;
        // Must follow base.OnEnter, which fills the hit rectangles that OverlapsHitRect tests.
        isChasing = Skill?.SearchRange is { } range
            && Owner.TargetController.TryGetTargetObject(out var target)
            && target.GetEventType() == PlacementType.Event && !OverlapsHitRect(target)
            && ChaseTarget(target, range);
    }

    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        if (!isLanded && Owner.IsGround)
        {
            isLanded = true;
            isChasing = false;
            Owner.MoveSpeed = 0;
        }

        // The number is cleared before Begin, so the follow-up starts once and may name another in
        // turn.
        if (Owner.IsGround && Owner.ActionObjectInfos.TryGetValue(NextActionOnGround, out var next))
        {
            NextActionOnGround = 0;
            Begin(next);
        }

        if (!isChasing)
            return;
        // Either limit ends the dash, and both speeds are then dropped so that no momentum is left
        // over.
        if (Clock.Time <= startChaseTime + ChaseDuration && !IsInRange(chasePos - Centre, Skill!.SearchRange!))
        {
            Chase();
            return;
        }

        isChasing = false;
        Mover.Velocity = Vector2.Zero;
        Owner.MoveSpeed = 0;
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Owner.MoveSpeed = 0;
    }

    public override bool CheckTransition() => !Owner.IsGround && base.CheckTransition();

    protected override void PlayVoice(MasterSkill skill) => CharacterVoiceUtils.PlayVoiceNormalAttack(Owner, skill.VoiceId);

    Vector2 Centre => Owner.GetCenterPosition().AsVector2();

    /// <summary>The range is in hundredths.</summary>
    static bool IsInRange(Vector2 way, MasterSkillRange range) =>
        MathF.Abs(way.X) <= range.Width / 100f && MathF.Abs(way.Y) <= range.Height / 100f;

    /// <summary>False when the target is near enough.</summary>
    bool ChaseTarget(BaseObject target, MasterSkillRange range)
    {
        var centre = Centre;
        var goal = target.GetNearColliderCenterPosition(Owner.GetCenterPosition()).AsVector2();
        // Stops on the character's own side of the target: from x 0 towards 10, the dash aims at
        // 7.5.
        chasePos = new Vector2(
            goal.X + (centre.X < goal.X ? -ChaseDistance : ChaseDistance),
            MathF.Min(goal.Y, Stage.StartJumpGroundPosY + MaxChaseOffsetY));
        var way = chasePos - centre;
        if (IsInRange(way, range))
            return false;

        startChaseTime = Clock.Time;
        // With a way of 7.5 and a width of 200, this is (7.5 + 2) / 0.1 = 95. It has no sign; only
        // the height keeps one.
        moveSpeed = (MathF.Abs(way.X) + range.Width / 100f) / ChaseDuration;
        // A rise of 4 would need 40 and is cut to 30, so a dash may end below its goal.
        velocityY = Math.Clamp(way.Y / ChaseDuration, -MaxChaseVelocityY, MaxChaseVelocityY);
        Chase();
        return true;
    }

    void Chase()
    {
        Owner.MoveSpeed = moveSpeed;
        Mover.Velocity = new Vector2(Mover.Velocity.X, velocityY);
    }
}
