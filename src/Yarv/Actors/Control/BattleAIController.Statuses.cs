/*
 * Turns the room's messages about an enemy into what it does here: status reports, attacks and
 * changes of hit points. While another client owns the enemy, one report is held in reservedParam
 * and later ones wait in receiveModels; Follow works the held one off and then draws the next. An
 * attack passes the queue by and empties it, and hits count on arrival. Both SetUp methods and the
 * attack path drop their message unless IsReady holds.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

// What the room tells of the enemy.
public sealed partial class BattleAIController
{
    /// <summary>
    /// Not counting the one in reservedParam. A report that finds five waiting makes the enemy jump
    /// instead of working them off.
    /// </summary>
    const int MaxWaitingModels = 5;

    /// <summary>Seconds that a hit may take to the owner and back with its next report.</summary>
    const double HitTravelTime = 2;

    readonly Queue<StatusNpc.Parameter> receiveModels = new(MaxWaitingModels);

    /// <summary>The status that the enemy is on its way to.</summary>
    StatusNpc.Parameter? reservedParam;
    /// <summary>
    /// On the scale of Clock.Time; TakeHp measures from it how long ago the last hit or heal came
    /// in.
    /// </summary>
    double lastHitTime;

    public void EnqueueReceiveModels(StatusNpc.Parameter model)
    {
        if (!IsEnable)
            return;
        // Even a report that has to wait is a sign of life, so Follow doesn't give the owner up
        // for lost.
        timeOutOtherSync = 0;
        var isNext = reservedParam is null && receiveModels.Count == 0;
        // A repetition only replaces the held report, and forcePositionTimer runs on, so an enemy
        // that is stuck still gets its jump.
        if (NowOwnerType != OwnerType.Others || isNext || IsRepetition(model))
        {
            SetUp(model);
            return;
        }

        if (receiveModels.Count >= MaxWaitingModels)
        {
            // Too far behind: the enemy goes to the newest place, and the steps between are
            // dropped. Forget comes before the enqueuing, or it would clear this report too.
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
        // Parts tell where they are on their boss.
        var place = Owner.GetPosition2D() + model.Position - Owner.Transform.LocalPosition.AsVector2();
        GoToAttack(place);
        // CastTime is a moment in milliseconds, turned into the seconds left: 1500 ms ahead gives
        // 1.5, a moment already past gives 0, which IsStriking takes as begun.
        Owner.SkillCastTime = MathF.Max((model.CastTime - TimeManager.I.GetNowTimeMilliSec()) / 1000f, 0);
        if (!AttackHoldDir)
            Face(model.IsDirLeft);
        Owner.PlaySkillFromID(model.SkillId);
        MoveOnTo(place, model.MovePos);
    }

    /// <summary>Somebody else has hit or healed the enemy.</summary>
    public void SetUp(HpNpc.Parameter param)
    {
        if (!IsReady())
            return;
        lastHitTime = Clock.Time;
        var sum = param.Values.Sum();
        var attacker = FindAttacker(param.AttackerSyncId);
        // Several hits come as one sum: −30 and −20 make a blow of 50. A sum of zero is a blow
        // too, not a heal.
        var data = sum > 0 ? new HealData(sum, attacker, true) : (ParameterEffectData)TakeBlow(param, -sum, attacker);
        // Only the owner takes effect and enchant from the hit; the others get the enchants with
        // its status reports.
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

    bool IsReady() => isSetUp && Owner != null && Owner.IsCompleteSetup && !Owner.IsDying;

    void SetUp(StatusNpc.Parameter param)
    {
        if (!IsReady())
            return;
        // Hit points are taken before the owner is looked at, so they count even in reports that
        // go no further.
        TakeHp(param.Hp);
        if (param.OwnerId == 0)
        {
            RemoveOwnerControl();
            return;
        }

        // An echo of this client's own report must not steer the enemy that it steers itself.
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

    /// <summary>Nothing new since the status that is waiting: it takes that one's place.</summary>
    bool IsRepetition(StatusNpc.Parameter model) =>
        receiveModels.Count == 0 && reservedParam is { } last && last.State == model.State && last.IsDirLeft == model.IsDirLeft
        && Dravik.Math.FloatEqual(last.Velocity.X, model.Velocity.X) && IsWithin(last.Position - model.Position, Tolerance);

    /// <summary>
    /// Runs the reactions and returns the damage unapplied; the caller applies it.
    /// </summary>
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
        attacker.EquipController?.OnHitOwnAttack(Owner);
        if (attacker.CharacterType == CharacterControlType.User)
            return damage;
        isAttackedByUser = false;
        // One label for each hit, with the element's share split off: −100 with 30 of the element
        // shows 70 and 30. ElementValues needs an entry for each negative value.
        for (var i = 0; i < param.Values.Count; i++)
            if (param.Values[i] < 0)
                DamageData.CreateLabelDamageOthers(
                    -param.Values[i] - param.ElementValues[i], param.ElementValues[i], damage.Element, Owner);
        return damage;
    }
}
