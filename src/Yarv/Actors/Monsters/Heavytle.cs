/*
 * Runs a guard whose state lives in the graph. SetUpVistrelVariable fetches the variables,
 * FollowGraph copies the guard flag to the monster at each update, and blows and elapsed time are
 * written back. Being crushed is read from the animator: it blocks attacks and doubles damage.
 * Apart from that, CheckWallHit launches a bounce that UpdateVelocity carries on until the monster
 * is on the ground. FinalForCache lets go of the graph's variables, so they must be fetched again
 * before a guard can work.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// Raises a guard that each blow wears down. Once it is crushed, the monster can't attack, and blows hurt twice. Its graph decides when it
/// guards.
/// </summary>
public sealed class Heavytle() : GroundMonsterBase(MonsterKind.Heavytle)
{
    /// <summary>The graph's number of blows that the guard still stands.</summary>
    public const string GuardHp = "GuardHp";

    public const string GuardHpMax = "GuardHpMax";

    /// <summary>The graph's seconds of guard that are left.</summary>
    public const string GuardTime = "GuardTime";

    const float BounceGravity = -30;

    static readonly int IsGuardCrush = Crc32.Of("IsGuardCrush");

    FsmBool? guardFlag;
    FsmInt? guardHp;
    FsmInt? guardHpMax;
    FsmInt? guardTime;
    /// <summary>
    /// Keeps the fraction of a second that the graph's whole number can't hold.
    /// </summary>
    float guardTimeLeft;
    bool isCrushed;
    EffectTicket guardEffect;

    /// <summary>Away from the wall, and up. Zero while it isn't bouncing.</summary>
    Vector2 bounce;

    float bounceTime;

    public bool IsGuardFlg { get; private set; }

    bool IsCrushShown => AnimationController?.MyCharacterAnimator?.GetParameterBool(IsGuardCrush) == true;

    public override void Setup()
    {
        base.Setup();
        isCrushed = false;
    }

    public override void OnUpdate()
    {
        FollowGraph();
        // Read only while the guard is down; during a guard the last value stays.
        if (!IsGuardFlg)
            isCrushed = IsCrushShown;
        base.OnUpdate();
        if (!IsGuardFlg || guardTime is null)
            return;
        guardTimeLeft -= (float)Clock.Delta;
        // Cut down to whole seconds: 2.9 left shows as 2, and the last second shows as 0.
        guardTime.Value = (int)guardTimeLeft;
    }

    public override void PlayAttack(int attackIndex)
    {
        if (!IsCrushShown)
            base.PlayAttack(attackIndex);
    }

    public override void CheckDamageReaction(DamageData damage)
    {
        base.CheckDamageReaction(damage);
        if (!IsGuardFlg)
            return;
        // One for each blow, however much it hurts.
        if (guardHp is not null)
            guardHp.Value--;
        damage.HitEffect = Effects.ArmourHolds;
    }

    /// <summary>The weaker the guard, the redder its sparks.</summary>
    public override void SetHitEffect(EffectController effect)
    {
        if (!IsGuardFlg)
            return;
        // With 1 of 4 blows left this is 0.25, so green and blue drop to a quarter. Without a
        // maximum above zero it is 1, which leaves the sparks white.
        var strength = guardHpMax is { Value: > 0 } max ? (float)(guardHp?.Value ?? 0) / max.Value : 1;
        using var particles = TemporaryListPool<ParticleSystem>.Get;
        effect.Object.GetAll(Scope.Children, particles.List);
        foreach (var system in particles.List)
            system.Colour = new Color(1, strength, strength, 1);
        // Kept so that FollowGraph can remove the effect when the guard breaks.
        guardEffect = new EffectTicket(effect);
    }

    public override void OnForceIdleByEnchant()
    {
        base.OnForceIdleByEnchant();
        if (!IsCrushShown)
            return;
        // Ends the crush; while the parameter is set, PlayAttack refuses to attack.
        AnimationController.MyCharacterAnimator!.SetParameter(IsGuardCrush, false);
        DefenseStateController.SetStateForce(DefenseState.None);
    }

    public override void FinalForCache()
    {
        (guardFlag, guardHp, guardHpMax, guardTime, guardEffect) = (null, null, null, null, default);
        IsGuardFlg = false;
        bounce = Vector2.Zero;
        base.FinalForCache();
    }

    protected override void SetUpDamageCalculation(DamageData damage)
    {
        if (isCrushed)
            damage.Value *= 2;
        base.SetUpDamageCalculation(damage);
    }

    protected override void SetUpVistrelVariable()
    {
        var graph = MyVistrel!.StateMachine;
        // A variable that is missing or of another type becomes null. Without the flag or the time
        // FollowGraph does nothing; without the number of blows they just aren't counted.
        guardFlag = graph.GetVariable(VistrelDataManager.ActionFlg) as FsmBool;
        guardHp = graph.GetVariable(GuardHp) as FsmInt;
        guardHpMax = graph.GetVariable(GuardHpMax) as FsmInt;
        guardTime = graph.GetVariable(GuardTime) as FsmInt;
    }

    protected override void UpdateVelocity()
    {
        if (bounce != Vector2.Zero)
            Bounce();
        base.UpdateVelocity();
    }

    protected override void SetupOrderingActionDelegates()
    {
        base.SetupOrderingActionDelegates();
        OrderingActionDelegates["SetHoldDirection"] = args => HoldDirection = (bool)args[0];
        OrderingActionDelegates["CheckWallHit"] = args => CheckWallHit(new Vector2((float)args[0], (float)args[1]), (bool)args[2]);
        OrderingActionDelegates["MoveTargetPosition"] = _ => MoveTargetPosition();
    }

    void FollowGraph()
    {
        if (guardTime is null || guardFlag is null)
            return;
        // The time is loaded once, when the guard goes up. When it goes down, the effect is
        // destroyed only if no blows are left; a guard lowered in good order keeps it.
        if (guardFlag.Value && !IsGuardFlg)
            guardTimeLeft = guardTime.Value;
        else if (!guardFlag.Value && IsGuardFlg && guardHp is { Value: < 1 })
            DestroyEffectData(guardEffect.Effect);

        // Compared before the next line overwrites the old state, so the animator hears of changes
        // only.
        if (IsGuardFlg != guardFlag.Value)
            AnimationController?.MyCharacterAnimator?.SetParameter(AnimationID.IsGuard, guardFlag.Value);
        IsGuardFlg = StateParam.IsGuard = guardFlag.Value;
    }

    /// <summary>Throws the monster back from a wall; without the question for one, at once.</summary>
    void CheckWallHit(Vector2 launch, bool checkWall)
    {
        // A bounce under way needs a wall even if none is asked for; without one, this call ends
        // it.
        if (checkWall || bounce != Vector2.Zero)
        {
            if (!StageHitCheck.IsHitWall)
            {
                bounce = Vector2.Zero;
                return;
            }

            // Used up, so that one contact can't launch two bounces.
            StageHitCheck.ClearHitWall();
        }

        bounceTime = 0;
        // Bounce ends as soon as it finds the monster on the ground, so this must be cleared
        // before the launch.
        IsGround = false;
        MoveSpeed = 0;
        bounce = launch;
    }

    void Bounce()
    {
        if (IsGround)
        {
            bounceTime = 0;
            SetForceVelocityX(0);
            bounce = Vector2.Zero;
            return;
        }

        bounceTime += (float)Clock.Delta;
        // With a launch of 6 upwards and a gravity scale of 1, the speed is 3 after 0.1 seconds, 0
        // after 0.2, and downwards from then on.
        MoveController.Velocity = new Vector2(0, bounce.Y + MoveController.GravityScale * bounceTime * BounceGravity);
        // A positive X in the launch moves it against the way it faces.
        SetForceVelocityX(-bounce.X * MoveDirection);
    }

    void MoveTargetPosition()
    {
        if (!TargetController.TryGetTargetObject(out var target))
            return;
        Transform.Position = target.Transform.Position;
        ToEnemyColliderController.TrySetEnabled(false);
    }
}
