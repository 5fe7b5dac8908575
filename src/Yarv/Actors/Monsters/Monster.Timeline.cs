/*
 * Registers the actions that a timeline can call on a monster by name, and holds what they do.
 * Most of them flip switches or set speeds that the stage checks and UpdateVelocity use later.
 * MovingSpeedReset puts the switches back, and FinalForCache calls it too, so a new action that
 * leaves a lasting change needs its counterpart there. Kinds that add actions call the base
 * SetupOrderingActionDelegates first to keep these.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>What the timelines of monsters can ask for. The names are part of their data.</summary>
public abstract partial class Monster
{
    bool defendsForAttack;

    /// <summary>The screen blurs while the attack goes on.</summary>
    public bool BlarMode { get; set; }

    /// <summary>The kind has no use for ground.</summary>
    protected virtual bool IsFloatType => false;

    /// <summary>Puts back what an attack has changed, also when it was broken off.</summary>
    public override void MovingSpeedReset()
    {
        // Not simply false: a rabbit in the air stays floating, as its IsFloatType follows its
        // graph.
        StageHitCheck.IsCheckFloatType = IsFloatType;
        StageHitCheck.IsCheckRayCast = true;
        // Only when a timeline asked for NoReaction; otherwise a defence state set from elsewhere
        // would be overwritten with None.
        if (defendsForAttack)
            SetNoReaction(false);
        IsGravity = true;
        BlarMode = false;
        EnchantController.CalcSpeed();
        // A hidden monster must not get its shadow back here.
        SetEnableCharacterShadow(IsShown);
    }

    protected override void SetupOrderingActionDelegates()
    {
        // The casts unbox by exact type: an int passed where a float is read throws.
        var actions = OrderingActionDelegates;
        actions["SetMoveSpeed"] = args => MoveSpeed = (float)args[0];
        actions["SetBlarEffect"] = args => SetBlarEffect((float)args[0]);
        actions["SetNoReaction"] = _ => SetNoReaction(true);
        actions["ResetDefenceState"] = _ => SetNoReaction(false);
        actions["HomingShoot"] = args => HomingShoot((int)args[0], (int)args[1], (string)args[2]);
        actions["SetMotionSpeed"] = args => ChangeMotionSpeed((float)args[0]);
        actions["SetWallTurnMove"] = _ => SetWallTurnMove();
        actions["SetRayCastFlg"] = args => SetRayCastFlg((bool)args[0]);
        actions["SetEnemyFloatType"] = args => StageHitCheck.IsCheckFloatType = (bool)args[0];
        actions["TurnCharacter"] = _ => TurnCharacter();
        actions["ShakeDisplay"] = args => ShakeDisplay((float)args[0], (float)args[1]);
        actions["SetActionTargetDirection"] = _ => SetActionTargetDirection();
        actions["JumpAction"] = args => JumpAction((float)args[0]);
        actions["JumpFallAction"] = _ => JumpFallAction();
        actions["SetEnableCharacterShadow"] = args => SetEnableCharacterShadow((bool)args[0]);
    }

    protected void JumpAction(float power)
    {
        IsGravity = false;
        // Sets both axes, so 3 gives (3, 3), but on foot UpdateVelocity replaces X from MoveSpeed,
        // and power decides only the rise.
        MoveController.Velocity = new Vector2(power);
    }

    protected void JumpFallAction()
    {
        IsGravity = true;
        MoveSpeed = 0;
        MoveController.Velocity = Vector2.Zero;
    }

    protected void SetWallTurnMove()
    {
        if (StageHitCheck.IsHitWall)
            TurnCharacter();
    }

    static void ShakeDisplay(float rate, float duration)
    {
        if (BattleSceneManager.IsValid && CameraManager.I.CachedCharacterCamera.Alive() is { } camera)
            camera.Shake(new Vector2(rate, 0), duration, true);
    }

    void SetNoReaction(bool isOn)
    {
        defendsForAttack = isOn;
        DefenseStateController.SetStateForce(isOn ? DefenseState.NoReaction : DefenseState.None);
    }

    void SetBlarEffect(float alpha)
    {
        BlarMode = true;
        if (BattleSceneManager.IsValid)
            CameraManager.I.CaptureFeedbackBlur!.Alpha = alpha;
    }

    /// <summary>A shot at every player in the territory.</summary>
    void HomingShoot(int bulletId, int hitId, string parentName)
    {
        foreach (var chara in CharacterManager.I.GetAliveCharaList(TeamID.Character))
        {
            // Shoot takes no target, so it is set before each shot. Of three living players with
            // two in the territory, two are shot at.
            TargetController.SetTarget(chara);
            if (Territory.Contains(chara.GetPosition2D()))
                Shoot(CurrentSkill, bulletId, hitId, 0, 0, parentName, Vector3.Zero, 0);
        }
    }

    void SetRayCastFlg(bool isOn)
    {
        StageHitCheck.IsCheckRayCast = isOn;
        // Checks at once, so that no result found under the old switch is used in the meantime.
        StageHitCheck.CheckStageCollisions();
    }

    void SetEnableCharacterShadow(bool enable)
    {
        // Kinds with InvisibleShadow skip the base CreateShadow and may have none.
        if (Shadow != null)
            Shadow.Object.Active = enable;
    }
}
