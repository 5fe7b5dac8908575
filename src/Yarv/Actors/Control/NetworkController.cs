using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Replays what another player's client tells. The copy moves by the sender's speed; when it has drifted off, it catches up before the
/// next status counts, and jumps when that would take too long.
/// </summary>
public sealed partial class NetworkController : ControllerBase
{
    /// <summary>A copy that nobody steers for so many seconds is removed.</summary>
    const float CheckSelfDeleteCount = 10;

    readonly Queue<(StatusPc.Parameter Model, Footing Footing)> receiveModels = new();
    StatusPc.Parameter? reservedParam;

    /// <summary>Where the player looks, while the copy may still turn round to catch up.</summary>
    bool isPlayerLeft;

    NetworkUser? user;
    Human? human;
    float disableCount;
    float depth = float.PositiveInfinity;
    int lastAttackCount;
    int waitingEmotion;
    bool wasInSkill;

    public override CharacterControlType CharacterType => CharacterControlType.OtherUser;

    public override bool IsRemote => true;

    public int WaitingModels => receiveModels.Count;

    /// <summary>Where the player was last.</summary>
    public Vector3 TargetPos { get; set; }

    /// <summary>Takes over a status, after all that still wait.</summary>
    public void EnqueueReceiveModels(StatusPc.Parameter model)
    {
        isPlayerLeft = model.IsDirLeft;
        if (reservedParam is null && receiveModels.Count == 0)
            SetUp(model);
        else
            receiveModels.Enqueue((model, FindFooting(model)));
    }

    public void ClearWaitingModels() => receiveModels.Clear();

    /// <summary>Replays a skill or a shot.</summary>
    public void SetUp(AttackPc.Parameter model)
    {
        if (!IsReady() || Owner.CurrentStateType == CharacterStateType.Dying)
            return;
        switch ((AttackPc.AttackTypes)model.AttackType)
        {
            case AttackPc.AttackTypes.Bullet:
                BulletManager.I.CreateBulletForOtherUser(
                    Owner, model.AttackId, model.HitId, model.Speed, new Vector3(model.Position, 0), model.Rotation, isPlayerLeft,
                    model.LifeTime, model.TargetSyncId);
                break;
            case AttackPc.AttackTypes.Skill when model.AttackCount != lastAttackCount && IsForPlayers(model.AttackId):
                lastAttackCount = model.AttackCount;
                Owner.SkillCastTime = MathF.Max((model.CastTime - TimeManager.I.GetNowTimeMilliSec()) / 1000f, 0);
                Owner.PlaySkillFromID(model.AttackId, model.EffectValues);
                TargetPos = new Vector3(model.Position, 0);
                break;
        }
    }

    /// <summary>Replays an emotion as soon as the copy stands where the player does.</summary>
    public void PlayEmotion(int actionId) => waitingEmotion = actionId;

    /// <summary>Replays a blow or a heal.</summary>
    public void SetUp(HpPc.Parameter model)
    {
        if (!IsReady() || Owner.CurrentStateType == CharacterStateType.Dying)
            return;
        ParameterEffectData? data = (ParameterEffectType)model.Type switch
        {
            ParameterEffectType.DamageData => Damage(model),
            ParameterEffectType.HealData => new HealData(model.Value, null, true),
            _ => null,
        };
        if (data is null)
            return;
        (data.Effect, data.EffectValue) = ((EffectType)model.Effect, model.EffectValue);
        (data.Enchant.Id, data.Enchant.Value) = (model.EnchantId, model.EnchantValue);
        (data.HitEffect, data.FontColorType) = (HasEffect(model.HitEffect) ? model.HitEffect : 0, (ParameterEffectData.ColorType)model.ColorType);
        if (data is HealData || model.IsHasDamageEffect)
        {
            data.PlayEffectInternal(Owner);
            data.PlaySEInternal(Owner);
        }

        data.Apply(Owner);
        ShowHp();
    }

    /// <summary>The player has fallen silent: whoever was on the way stops.</summary>
    public void Stand()
    {
        if (reservedParam is not null)
            ForceSetPosition();
        receiveModels.Clear();
        reservedParam = null;
        Owner.MoveController.ConnectionVelocityX = 0;
        Owner.SetForceVelocityX(0);
        Owner.StateParam.MoveType = CharacterMoveType.Stop;
        if (Owner.CurrentStateType.IsMoving())
            Owner.SetState(CharacterStateType.Idle);
    }

    public override float GetPositionZ()
    {
        if (!float.IsPositiveInfinity(depth))
            return depth;
        if (BattleSceneManager.IsValid && IsPerspective())
            return BattleDepth(BattleDepthType.OtherPlayerCharacter)!.Value;
        return depth = BattleDepth(BattleDepthType.OtherPlayerCharacter) ?? SchoolDepthValue.Get(BattleDepthType.OtherPlayerCharacter);
    }

    public override int GetSortingOrder() => SchoolSceneManager.IsValid && !BattleSceneManager.IsValid ? OrderByDepth() : 10;

    public override void Dismiss()
    {
        if (user != null)
            user!.IsRemove = true;
        else
            base.Dismiss();
    }

    public override void Cleanup()
    {
        IsEnable = false;
        depth = float.PositiveInfinity;
        waitingEmotion = 0;
        wasInSkill = false;
        receiveModels.Clear();
        reservedParam = null;
        footing = default;
        base.Cleanup();
    }

    protected override void SetOwner(Character? value)
    {
        base.SetOwner(value);
        human = value as Human;
    }

    protected override void OnFrame()
    {
        if (!IsEnable)
        {
            disableCount += (float)Clock.Delta;
            if (disableCount >= CheckSelfDeleteCount && Owner != null)
                CharacterManager.I.InvalidateCharacter(Owner);
            return;
        }

        disableCount = 0;
        if (Owner == null || !Owner.MoveController.IsEnablePhysics)
            return;
        EndLunge();
        if (Owner.IsOverlapOperableRect && forcePositionTimer >= ForcePositionTime)
            ForceSetPosition();
        if (reservedParam is null && receiveModels.TryDequeue(out var waiting))
            SetUp(waiting.Model, waiting.Footing);
        GoAlong();
        UpdateDiff();
        UpdateState();
        CatchUp();
        if (waitingEmotion != 0 && reservedParam is null)
        {
            Owner.PlayEmotion(waitingEmotion);
            waitingEmotion = 0;
        }

        if (Owner.CurrentStateType == CharacterStateType.Rope)
            (Owner.StateParam.Input.IsUp, Owner.StateParam.Input.IsDown) = (diff.Y > 0.5f * ToleranceY, diff.Y < -0.5f * ToleranceY);
    }

    /// <summary>A skill that moves the copy is over before the player tells of what comes next: it doesn't glide on until then.</summary>
    void EndLunge()
    {
        var isInSkill = Owner.CurrentStateType == CharacterStateType.SkillAttack;
        if (wasInSkill && !isInSkill)
        {
            Owner.SetForceVelocityX(0);
            Owner.MoveController.ConnectionVelocityX = 0;
        }

        wasInSkill = isInSkill;
    }

    bool IsReady() => Owner != null && Owner.IsCompleteSetup;

    DamageData Damage(HpPc.Parameter model)
    {
        if (model.IsDamageReaction)
            Owner.SetState(CharacterStateType.Damaged);
        return new DamageData(-model.Value, null, model.IsDamageReaction, false, ElementType.None, 0);
    }

    /// <summary>Enemies' skills ask for what only they can do.</summary>
    static bool IsForPlayers(int skillId) =>
        MasterDataManager.I.MasterDataSkills.Get(skillId) is { Type: not ((int)SkillType.EnemyAttack or (int)SkillType.EnemySpecialAttack) };

    /// <summary>A missing one would end at the title.</summary>
    static bool HasEffect(int id) => AssetManager.Has(AssetPath.Effect.GetAssetBundleName(id));

    void ShowHp()
    {
        if (Owner.HpGauge == null)
            return;
        Owner.SetUpHpGaugeData();
        Owner.HpGauge.ResetVisibleTimer();
        Owner.HpGauge.SetVisible(true);
    }
}
