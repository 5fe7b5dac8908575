/*
 * Keeps a mushroom's place, in or out of the ground, in step between its graph, its animator and
 * StateParam. The graph's ActionFlg variable leads: FollowGraph finds it once and from then on
 * copies its value through Show. Timelines change the place through SetOutGround, which writes the
 * variable as well. While the mushroom is in the ground, it moves at its plain speed, without
 * MoveSpeedRate.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Hides in the ground and comes out of it, as its graph and its timelines say. One that is a boss stays out.</summary>
public sealed class MushroomMonster() : GroundMonsterBase(MonsterKind.Mushroom)
{
    const int NeutralResistance = 100;

    /// <summary>
    /// The graph's own variable, not a copy; null until FollowGraph finds it. Dropped between
    /// lives, since the next one may bring another graph.
    /// </summary>
    FsmBool? outGroundFlag;

    public bool IsOutGround { get; private set; }

    /// <summary>The last blow came from a weapon against which it is weak.</summary>
    public bool IsWeakDamage { get; private set; }

    public override void Setup()
    {
        base.Setup();
        outGroundFlag = null;
        if (EnemyCharaType.IsBoss())
            SetOutGround(true);
    }

    public override void OnUpdate()
    {
        FollowGraph();
        // Runs after FollowGraph, which may just have found the variable or shown its false; a
        // boss is put out again before the base update.
        if (EnemyCharaType.IsBoss() && outGroundFlag is { Value: false })
            SetOutGround(true);
        base.OnUpdate();
    }

    public override void CheckSystemData()
    {
        base.CheckSystemData();
        FollowGraph();
    }

    public override void CheckDamageReaction(DamageData damage)
    {
        base.CheckDamageReaction(damage);
        // Higher means weaker: 120 counts as weak, exactly 100 does not.
        IsWeakDamage = CurrentStatus.ResWeapons.GetValue(damage.WeaponType) > NeutralResistance;
    }

    public override void FinalForCache()
    {
        outGroundFlag = null;
        IsOutGround = IsWeakDamage = false;
        base.FinalForCache();
    }

    protected override void UpdateVelocity()
    {
        // This X stands while in the ground, because UpdateVelocityX then does nothing. With
        // MoveSpeed 2, direction 1, rate 1.5 and no gimmick, it moves at 2 in the ground and at 3
        // outside.
        if (MoveController.IsEnablePhysics)
            MoveController.Velocity = new Vector2(
                MoveSpeed * MoveDirection + CharacterGimmickValue.GimmickVelocity.X, CharacterGimmickValue.GimmickVelocity.Y + MoveController.Velocity.Y);
        base.UpdateVelocity();
    }

    /// <summary>In the ground nothing makes it faster or slower.</summary>
    protected override void UpdateVelocityX()
    {
        if (IsOutGround)
            base.UpdateVelocityX();
    }

    protected override void SetupOrderingActionDelegates()
    {
        var actions = OrderingActionDelegates;
        actions["SyncDeathAction"] = _ => CharacterManager.I.InvalidateCharacter(this);
        actions["SetPlayFlash"] = args => PlayActionFlash(new Color((float)args[0], (float)args[1], (float)args[2], 0));
        actions["SetOutGround"] = args => SetOutGround((bool)args[0]);
        actions["SetTurnMove"] = _ => SetWallTurnMove();
        actions["CheckTerritoryCharacterDir"] = _ => CheckTerritoryCharacterDir();
    }

    void FollowGraph()
    {
        // The first successful call only finds the variable, and its value is shown from the next
        // call on. Until there is a graph with such a bool, each call tries again.
        if (outGroundFlag is { } flag)
            Show(flag.Value);
        else if (CharacterType != CharacterControlType.None && MyVistrel != null)
            outGroundFlag = MyVistrel.StateMachine.GetVariable(VistrelDataManager.ActionFlg) as FsmBool;
    }

    void SetOutGround(bool isOut)
    {
        // Without this, the next FollowGraph would show the old value again.
        if (outGroundFlag is not null)
            outGroundFlag.Value = isOut;
        Show(isOut);
    }

    void Show(bool isOut)
    {
        if (IsOutGround != isOut)
            AnimationController?.MyCharacterAnimator?.SetParameter(AnimationID.IsOutGround, isOut);
        IsOutGround = StateParam.IsOutGround = isOut;
    }

    /// <summary>Turns to the side where more players stand in its territory; right when there is no such side.</summary>
    void CheckTerritoryCharacterDir()
    {
        // Each player to the right adds 1, any other takes 1 away, also one at the same X. Two on
        // the left and one on the right give -1, so it turns left.
        var balance = 0;
        if (HasTerritory)
            foreach (var chara in CharacterManager.I.GetAliveCharaList(TeamID.Character))
                if (Territory.Contains(chara.GetPosition2D()))
                    balance += chara.Transform.Position.X > Transform.Position.X ? 1 : -1;
        IsLeft = balance < 0;
        TurnBody();
    }
}
