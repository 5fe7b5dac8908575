/*
 * Drives one arm through waiting and attacking. OnUpdate heads for MoveSetPoint, keeps the mark on
 * the target while isMoveTargetPos is set, and outside the SkillAttack state lets WaitAtShoulder
 * put the arm back. The attack itself comes from the named actions in
 * SetupOrderingActionDelegates: SetTargetMarker creates the mark, SetTargetMove sends the hand
 * towards it, and StopTargetMarker fixes the final goal. The mark has to exist before the hand is
 * sent, since the goal is worked out from it.
 */
using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// An arm of a golem, as an enemy of its own. It waits at its shoulder, and leaves it to reach for a target that it has marked first.
/// </summary>
public sealed class GolemArm : MonsterPartsBase
{
    /// <summary>Nearer than this on an axis, it doesn't move along that.</summary>
    const float ArmMoveLimit = 0.3f;

    const float BodyDepth = 0.01f;

    /// <summary>Before its golem.</summary>
    static readonly Vector3 Place = new(0, 0, -1);

    /// <summary>From the mark to the shoulder of a hand that reaches it.</summary>
    static readonly Vector2 Reach = new(-1, 3.5f);

    static readonly int Return = Crc32.Of("Return");

    readonly MonsterStateContext context = new(MonsterKind.AttackingParts);
    Quaternion dirMemory = Quaternion.Identity;

    /// <summary>The arm turns as its shoulder does. A timeline lets it reach straight ahead instead.</summary>
    bool setChangeTransform = true;

    bool isMoveTargetPos;
    Golem? golemMonster;

    /// <summary>
    /// The same numbers as the hands in Golem.PartsName; BirthPlace is cast straight to them, and
    /// without master data the arm counts as Right.
    /// </summary>
    enum ArmPosition
    {
        Right = 0,
        Left = 1,
        RightUp = 2,
        LeftUp = 3,
    }

    /// <summary>Marks where the arm will strike; none while it doesn't attack.</summary>
    public EffectController? TargetMaker { get; private set; }

    public override bool IsTargetable => IsActiveParts;

    public override bool IsPlayableEffect => true;

    protected override ICharacterStateContext StateContext => context;

    protected override bool IsFloatType => true;

    ArmPosition Shoulder => (ArmPosition)(DataSet.MasterBaseCharacter?.BirthPlace ?? 0);

    bool IsLeftArm => Shoulder is ArmPosition.Left or ArmPosition.LeftUp;

    public override void Setup()
    {
        // Cleared before base.Setup, which already looks for a boss; clearing later would undo
        // whatever the boss sets on the arm.
        golemMonster = null;
        IsActiveParts = isMoveTargetPos = false;
        setChangeTransform = IsIgnoreCulling = true;
        base.Setup();
        SetUpTransform();
        AnimationController?.PlayAnime(Return, false);
        SetSortingLayerId(SortingLayerID.BackCharacter);
        SetSortingOrder(2);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (MoveSetPoint != Vector2.Zero)
            MoveUpdate();
        else
            MoveSpeed = 0;
        if (isMoveTargetPos && TargetMaker != null)
            MoveHandAction();
        WaitAtShoulder();
        SetUpTransform();
        if (ParentBossMonster == null)
            return;
        if (golemMonster == null)
            golemMonster = ParentBossMonster as Golem;
        // Only a fully faded boss hands its colour on; a half-faded one leaves the arm as it is.
        if (ParentBossMonster!.BaseMulColor.A <= 0)
            BaseMulColor = ParentBossMonster.BaseMulColor;
    }

    public override void UpdatePosture()
    {
        base.UpdatePosture();
        Transform.LocalRotation = dirMemory;
        // Turning a left arm by 180 degrees about Y flips X and depth alike. The negative Z scale
        // flips depth back, so only the mirroring in X remains.
        Transform.LocalScale = Transform.LocalScale with { Z = IsLeftArm ? -BodyDepth : BodyDepth };
    }

    public override bool MoveToPoint(Vector3 pos, CharacterMoveType moveType)
    {
        base.MoveToPoint(pos, moveType);
        SetMoveFloatVelocity();
        return true;
    }

    public override void SyncDeath()
    {
        // Must come before base.SyncDeath, which detaches the arm from its boss.
        if (golemMonster != null)
            golemMonster!.DeathArmCheck(this);
        golemMonster = null;
        base.SyncDeath();
        FinishTargetMarker();
    }

    public override void DeathSetUp()
    {
        base.DeathSetUp();
        // Forgotten without DeathArmCheck, so a SyncDeath that follows doesn't report the arm to a
        // golem that is dying itself.
        golemMonster = null;
        FinishTargetMarker();
    }

    public override void FinalForCache()
    {
        base.FinalForCache();
        FinishTargetMarker();
    }

    /// <summary>An attack that was broken off leaves the arm at its shoulder.</summary>
    public override void MovingSpeedReset()
    {
        base.MovingSpeedReset();
        setChangeTransform = true;
        isMoveTargetPos = false;
        StopMoveToPoint();
    }

    protected override string[] GetKeepTransformNames() => [.. base.GetKeepTransformNames(), "Root/j_arm_1/j_arm_2/j_hand"];

    protected override void SetupOrderingActionDelegates()
    {
        var actions = OrderingActionDelegates;
        actions["ResetTransformPosition"] = args => setChangeTransform = (bool)args[0];
        actions["SetTargetMove"] = _ => SetTargetMove();
        actions["StopTargetMove"] = _ => StopTargetMove();
        actions["StopTargetMarker"] = _ => StopTargetMarker();
        actions["SetTargetMarker"] = args => SetTargetMarker((int)args[0]);
        actions["FinishTargetMarker"] = _ => FinishTargetMarker();
        // Needed during an attack, when WaitAtShoulder holds only the depth.
        actions["ReturnPosition"] = _ => Transform.LocalPosition = Place;
        base.SetupOrderingActionDelegates();
    }

    /// <summary>Upper arms hang 40 degrees lower, left ones are mirrored.</summary>
    void SetUpTransform()
    {
        var isUpper = Shoulder is ArmPosition.RightUp or ArmPosition.LeftUp;
        // A left upper arm gets (0, 180, -40), or (0, 180, 0) while it reaches straight ahead.
        dirMemory = Rotations.FromAngles(new Vector3(0, IsLeftArm ? 180 : 0, isUpper && setChangeTransform ? -40 : 0));
    }

    void WaitAtShoulder()
    {
        if (CurrentStateType == WebAPI.Model.CharacterStateType.SkillAttack)
        {
            Transform.LocalPosition = Transform.LocalPosition with { Z = Place.Z };
            return;
        }

        FinishTargetMarker();
        Transform.LocalPosition = Place;
    }

    /// <summary>Slows down as it arrives.</summary>
    void MoveUpdate()
    {
        var way = Vector2.Abs(MoveSetPoint - GetPosition2D());
        MoveSpeed = MoveController.GetSpeed(SpeedType.Run);
        MoveToPoint(Snapped(MoveSetPoint), CharacterMoveType.Walk);
        // With 1 left to go on X and 2 on Y, the speed is at most 1.5.
        MoveSpeed = MathF.Min(MoveSpeed, (way.X + way.Y) / 2);
    }

    /// <summary>The mark follows the target until the hand does.</summary>
    void MoveHandAction()
    {
        if (TargetController.TryGetTargetObject(out var target))
        {
            TargetMaker!.Position = target.Transform.Position;
            return;
        }

        // The target is gone: the attack ends here, and Idle lets WaitAtShoulder take the arm
        // back.
        FinishTargetMarker();
        isMoveTargetPos = false;
        SetState(WebAPI.Model.CharacterStateType.Idle);
    }

    void SetTargetMove()
    {
        // Set even without a mark, because the effect arrives through a callback; one that comes
        // later still follows the target.
        isMoveTargetPos = true;
        if (TargetMaker == null)
            return;
        // For a mark at (5, 0) a right arm goes to (4, 3.5), a left one to (6, 3.5).
        var reach = IsLeftArm ? Reach with { X = -Reach.X } : Reach;
        MoveToPoint(Snapped(TargetMaker.Position.AsVector2() + reach), CharacterMoveType.Walk);
        // MoveToPoint has just set a velocity; UpdateVelocity works it out anew.
        MoveController.Velocity = Vector2.Zero;
    }

    void StopTargetMove()
    {
        StopMoveToPoint();
        MoveSpeed = 0;
    }

    /// <summary>From now on the target can run away from the mark.</summary>
    void StopTargetMarker()
    {
        // Aims once more at the mark's last place. It also sets isMoveTargetPos, so that is
        // cleared afterwards.
        SetTargetMove();
        isMoveTargetPos = false;
    }

    void SetTargetMarker(int effectId) => EffectManager.I.Create(effectId, effect =>
    {
        FinishTargetMarker();
        // The attack may be over by the time the effect is there; a looping mark would then be
        // left without use.
        if (CurrentStateType != WebAPI.Model.CharacterStateType.SkillAttack)
        {
            EffectManager.I.Destroy(effect);
            return;
        }

        TargetMaker = effect;
        effect.IsLoop = true;
        effect.Position = TargetController.TryGetTargetObject(out var target) ? target.Transform.Position : Transform.Position;
    });

    void FinishTargetMarker()
    {
        DestroyEffectData(TargetMaker);
        TargetMaker = null;
    }

    Vector3 Snapped(Vector2 point)
    {
        // An arm at (2, 5) sent to (2.2, 8) gets (2, 8, 0): X is within the limit and stays.
        var place = GetPosition2D();
        return new Vector3(
            MathF.Abs(point.X - place.X) < ArmMoveLimit ? place.X : point.X, MathF.Abs(point.Y - place.Y) < ArmMoveLimit ? place.Y : point.Y, 0);
    }
}
