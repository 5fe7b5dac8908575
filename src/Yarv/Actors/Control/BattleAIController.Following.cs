using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

// How the enemy follows the client that owns it.
public sealed partial class BattleAIController
{
    /// <summary>So many seconds without a word, and up to as many again, and the owner counts as gone.</summary>
    const float LostAIChangeTime = 3;

    const int MaxWaitingModels = 5;
    const float Tolerance = 0.5f;

    /// <summary>While it walks along, the enemy may be so far off.</summary>
    const float MovingTolerance = 2;

    /// <summary>Seconds of catching up after which the enemy jumps.</summary>
    const float ForcePositionTime = 1.5f;

    /// <summary>A gap closes within so many frames, if the speed allows.</summary>
    const int ForceSetPositionFlame = 5;

    const float MaxCatchUpSpeed = 8;
    const float RunSpeed = 5;

    /// <summary>Seconds that a hit may take to the owner and back with its next report.</summary>
    const double HitTravelTime = 2;

    readonly Queue<StatusNpc.Parameter> receiveModels = new(MaxWaitingModels);
    StatusNpc.Parameter? reservedParam;
    Vector2 diff;
    float lostOwnerTime = LostAIChangeTime;
    float timeOutOtherSync;
    double lastHitTime;
    float forcePositionTimer;
    bool isCollectionPosX;
    bool isCollectionPosY;

    /// <summary>The enemy keeps its side during attacks, whatever others report.</summary>
    public bool AttackHoldDir { get; set; }

    /// <summary>The same for all else that it does.</summary>
    public bool StatusHoldDir { get; set; }

    /// <summary>The graph switches catching up off, sideways and upwards.</summary>
    public bool IsNoComplementsX { get; set; }

    public bool IsNoComplementsY { get; set; }

    /// <summary>Where the owner has the enemy.</summary>
    public Vector3 TargetPos { get; set; }

    public void EnqueueReceiveModels(StatusNpc.Parameter model)
    {
        if (!IsEnable)
            return;
        timeOutOtherSync = 0;
        var isNext = reservedParam is null && receiveModels.Count == 0;
        if (NowOwnerType != OwnerType.Others || isNext || IsRepetition(model))
        {
            SetUp(model);
            return;
        }

        if (receiveModels.Count >= MaxWaitingModels)
        {
            TargetPos = new Vector3(model.Position, 0);
            ForceSetPosition();
            Forget();
        }

        receiveModels.Enqueue(model);
    }

    public void EnqueueReceiveModels(AttackNpc.Parameter model)
    {
        if (!IsEnable || !IsReady() || NowOwnerType == OwnerType.Myself)
            return;
        timeOutOtherSync = 0;
        Owner.SkillCastTime = MathF.Max((model.CastTime - TimeManager.I.GetNowTimeMilliSec()) / 1000f, 0);
        if (!AttackHoldDir)
            Face(model.IsDirLeft);
        Owner.PlaySkillFromID(model.SkillId);
        MoveOnTo(model.Position, model.MovePos);
    }

    /// <summary>Somebody else has hit or healed the enemy.</summary>
    public void SetUp(HpNpc.Parameter param)
    {
        if (!IsReady())
            return;
        lastHitTime = Clock.Time;
        var sum = param.Values.Sum();
        var attacker = FindAttacker(param.AttackerSyncId);
        var data = sum > 0 ? new HealData(sum, attacker, true) : (ParameterEffectData)TakeBlow(param, -sum, attacker);
        if (NowOwnerType == OwnerType.Myself)
        {
            (data.Effect, data.EffectValue) = ((EffectType)param.Effect, param.EffectValue);
            (data.Enchant.Id, data.Enchant.Value) = (param.EnchantId, param.EnchantValue);
        }

        data.Apply(Owner);
        Owner.SetUpHpGaugeData();
    }

    static Character? FindAttacker(long syncId) =>
        CharacterManager.I.FindCharacterFromSyncID(syncId, TeamID.Character, out var attacker) ? attacker : null;

    void SetUp(StatusNpc.Parameter param)
    {
        if (!IsReady())
            return;
        TakeHp(param.Hp);
        if (param.OwnerId == 0)
        {
            RemoveOwnerControl();
            return;
        }

        if (param.OwnerId == UserManager.I.MyUserModel?.Id)
            return;
        if (NowOwnerType != OwnerType.Others)
        {
            RemoveOwnerControl();
            LockMovement(true);
            NowOwnerType = OwnerType.Others;
        }

        reservedParam = param;
        Owner.EnchantController?.UpdateCurrentEnchants(param.Enchants);
        MoveOnTo(param.Position, param.Position);
        Target = param.TargetId != 0 && CharacterManager.I.FindUserCharacter((int)param.TargetId, out var target) ? target : null;
        Owner.TargetController.SetTarget(Target);
    }

    /// <summary>Fewer hit points count at once. More mean that a hit is still on its way or, after a while without any, was lost.</summary>
    void TakeHp(int hp)
    {
        if (hp == Owner.Hp || hp > Owner.Hp && Clock.Time - lastHitTime < HitTravelTime || HpNpc.IsWaitingTarget(Owner.SyncId))
            return;
        Owner.Hp = hp;
        Owner.SetUpHpGaugeData();
    }

    bool IsReady() => isSetUp && Owner != null && Owner.IsCompleteSetup && !Owner.IsDying;

    /// <summary>Nothing new since the status that is waiting: it takes that one's place.</summary>
    bool IsRepetition(StatusNpc.Parameter model) =>
        receiveModels.Count == 0 && reservedParam is { } last && last.State == model.State && last.IsDirLeft == model.IsDirLeft
        && Dravik.Math.FloatEqual(last.Velocity.X, model.Velocity.X) && IsWithin(last.Position - model.Position, Tolerance);

    static bool IsWithin(Vector2 way, float tolerance) => MathF.Abs(way.X) <= tolerance && MathF.Abs(way.Y) <= tolerance;

    DamageData TakeBlow(HpNpc.Parameter param, int value, Character? attacker)
    {
        var damage = new DamageData(value, attacker, false, false, (ElementType)param.Element, param.ElementValues.Sum())
        {
            BreakValue = param.BreakValue, HitBack = param.HitbackValue, Stagger = param.StaggValue, HasDamageEffect = false,
        };
        Owner.CheckDamageReaction(damage);
        Owner.CheckReaction(damage);
        Owner.CheckReactionNodeDamage(damage);
        if (attacker == null)
            return damage;
        SetTarget(attacker);
        if (attacker.CharacterType == CharacterControlType.User)
            return damage;
        isAttackedByUser = false;
        for (var i = 0; i < param.Values.Count; i++)
            if (param.Values[i] < 0)
                DamageData.CreateLabelDamageOthers(
                    -param.Values[i] - param.ElementValues[i], param.ElementValues[i], damage.Element, Owner);
        return damage;
    }

    /// <summary>The graph's own nodes lead the way where every client runs them.</summary>
    void MoveOnTo(Vector2 place, Vector2 next)
    {
        TargetPos = new Vector3(place, 0);
        UpdateDiff();
        if (MyVistrel.CheckNoSyncNode() || Owner.CurrentStateType == CharacterStateType.SkillAttack)
            return;
        Owner.StopMoveToPoint();
        if (!IsWithin(diff, Tolerance) && next != Vector2.Zero)
            Owner.MoveToPoint(new Vector3(next, 0), CharacterMoveType.Walk);
    }

    /// <summary>Whoever was catching up doesn't slide on.</summary>
    void EndFollowing()
    {
        SetForceVelocity(Vector2.Zero);
        Owner.StopMoveToPoint();
    }

    void Forget()
    {
        receiveModels.Clear();
        reservedParam = null;
        timeOutOtherSync = forcePositionTimer = 0;
        isCollectionPosX = isCollectionPosY = false;
    }

    void Follow()
    {
        if (Owner.IsOverlapOperableRect && forcePositionTimer >= ForcePositionTime)
            ForceSetPosition();
        timeOutOtherSync += (float)Clock.Delta;
        if (timeOutOtherSync >= lostOwnerTime)
        {
            RemoveOwnerControl();
            return;
        }

        if (reservedParam is null && receiveModels.TryDequeue(out var model))
            SetUp(model);
        UpdateDiff();
        if (reservedParam is { } param)
            Apply(param);
        MoveComplements();
    }

    void UpdateDiff() => diff = TargetPos.AsVector2() - Owner.GetPosition2D();

    void Apply(StatusNpc.Parameter param)
    {
        var next = (CharacterStateType)param.State;
        (isCollectionPosX, isCollectionPosY) = (NeedsX(param, next), NeedsY(next));
        if (isCollectionPosX || isCollectionPosY)
        {
            forcePositionTimer += (float)Clock.Delta;
            return;
        }

        forcePositionTimer = 0;
        var isMoving = next is not (CharacterStateType.Idle or CharacterStateType.Dying) && !IsWithin(param.Velocity, 0.1f);
        Owner.StateParam.MoveType = isMoving ? CharacterMoveType.Walk : CharacterMoveType.Stop;
        SetForceVelocity(Vector2.Zero);
        if (next != Owner.CurrentStateType && IsAllowed(param, next))
            Owner.SetState(next);
        if (!StatusHoldDir)
            Face(param.IsDirLeft);
        if (param.Node != GetActiveNodeName())
            MyVistrel.SetNode(param.Node);
        if (VistrelDataManager.IsValid)
            VistrelDataManager.I.SetVistrelParam(param);
        reservedParam = null;
    }

    bool NeedsX(StatusNpc.Parameter param, CharacterStateType state) => MathF.Abs(diff.X) > Tolerance && state switch
    {
        CharacterStateType.NormalAttack or CharacterStateType.SkillAttack or CharacterStateType.Roll or CharacterStateType.Fall
            or CharacterStateType.CrouchWalk or CharacterStateType.HitBack or CharacterStateType.Down => false,
        CharacterStateType.Walk or CharacterStateType.Run =>
            Owner.CurrentStateType != state || Owner.IsLeft != param.IsDirLeft || MathF.Abs(diff.X) > MovingTolerance,
        CharacterStateType.Jump => Owner.CurrentStateType != CharacterStateType.Jump,
        _ => true,
    };

    bool NeedsY(CharacterStateType state) => MathF.Abs(diff.Y) > Tolerance && state is not (CharacterStateType.NormalAttack
        or CharacterStateType.SkillAttack or CharacterStateType.Roll or CharacterStateType.Fall or CharacterStateType.CrouchWalk);

    bool IsAllowed(StatusNpc.Parameter param, CharacterStateType next)
    {
        var now = Owner.CurrentStateType;
        switch (next)
        {
            case CharacterStateType.Walk or CharacterStateType.Run:
                if (!Owner.IsGround || now == CharacterStateType.SkillAttack
                    || Owner.StateParam.MoveType == CharacterMoveType.Stop && Owner.IsLeft == param.IsDirLeft)
                    return false;
                Owner.StageHitCheck.CurrentGroundY = param.Position.Y;
                return true;
            case CharacterStateType.SkillAttack:
                return false;       // it comes with its own message
            case CharacterStateType.Idle:
                return now is not (CharacterStateType.DiveAttack or CharacterStateType.SkillAttack) && Owner.IsGround;
            default:
                return now != CharacterStateType.SkillAttack;
        }
    }

    void MoveComplements()
    {
        if (MyVistrel.CheckNoSyncNode())
        {
            TargetPos = Owner.Transform.Position;
            return;
        }

        if (Owner.StageHitCheck.IsCheckFloatType)
        {
            if (isCollectionPosX || isCollectionPosY)
                CatchUp(new Vector2(isCollectionPosX ? diff.X : 0, isCollectionPosY ? diff.Y : 0));
            return;
        }

        if (isCollectionPosX && !IsNoComplementsX)
            CatchUpX();
        if (isCollectionPosY && !IsNoComplementsY)
            CatchUpY();
    }

    void CatchUpX()
    {
        if (Owner.CurrentStateType == CharacterStateType.Dying)
            ForceSetPosition();
        else if (Owner.CurrentStateType == CharacterStateType.Rope)
            Owner.SetState(CharacterStateType.Fall);
        else
            CatchUp(diff with { Y = 0 });
    }

    void CatchUpY()
    {
        isCollectionPosY = false;
        var chip = Owner.StageHitCheck.CenterMapChip;
        if (diff.Y < -Tolerance && chip is { IsPassGround: true })
            Owner.IsThrough = true;
        else if (diff.Y >= Tolerance && (chip is null || !chip.IsSlope && reservedParam is not null))
            Owner.ForceJump(TargetPos);
    }

    void CatchUp(Vector2 way)
    {
        var limit = new Vector2(MaxCatchUpSpeed);
        var velocity = Vector2.Clamp(way / ((float)Clock.Delta * ForceSetPositionFlame), -limit, limit);
        if (velocity.X != 0)
            Owner.IsLeft = velocity.X < 0;
        Owner.StateParam.MoveType = MathF.Abs(velocity.X) < RunSpeed ? CharacterMoveType.Walk : CharacterMoveType.Run;
        SetForceVelocity(velocity);
    }

    void SetForceVelocity(Vector2 velocity)
    {
        Owner.SetForceVelocityX(velocity.X);
        Owner.SetForceVelocityY(velocity.Y);
    }

    void Face(bool isLeft)
    {
        Owner.IsLeft = isLeft;
        Owner.UpdatePosture();
    }

    void ForceSetPosition()
    {
        if (NoSyncPointFlg)
            return;
        SetForceVelocity(Vector2.Zero);
        Owner.Transform.Position = TargetPos with { Z = Owner.Transform.Position.Z };
        Owner.StateParam.Reset();
        Owner.StageHitCheck.CurrentGroundY = TargetPos.Y;
        isCollectionPosX = isCollectionPosY = false;
        forcePositionTimer = 0;
    }
}
