/*
 * Holds the character on a rope without gravity and moves it by the pad or, with IsAuto, by
 * itself. OnEnter and each OnUpdate call Move, which either climbs or halts the height and allows
 * a slow sideways walk. OnExit gives back gravity and movement and notes the time, which decides
 * whether the next grip has to wait before moving sideways.
 */
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character hangs on a rope, which also takes it off again.</summary>
public sealed class HumanStateRope : CharacterStateBase<Character>
{
    // In seconds. Who grips anew at once may move to the side at once.
    const double StartMoveXSpan = 0.2;
    const double GripMemory = 0.5;

    double movableTime;
    double prevExitTime = double.NegativeInfinity;
    bool isUp;

    public override CharacterStateType Type => CharacterStateType.Rope;

    /// <summary>The rope carries the character by itself, faster, and up only once it was asked to.</summary>
    public bool IsAuto { get; set; }

    public override void OnEnter()
    {
        base.OnEnter();
        Mover.GravityScale = 0;
        Owner.IsTopReached = true;
        Param.IsGripRope = true;
        Param.IsLockMovement = true;
        // After leaving at 10.0, a grip at 10.3 keeps the old waiting time, while one at 10.6
        // allows sideways movement only after 10.8. The first grip always waits, as the exit time
        // starts at minus infinity.
        if (Clock.Time > prevExitTime + GripMemory)
        {
            movableTime = Clock.Time + StartMoveXSpan;
            Log.Info($"{Owner.GetName()} holds a rope");
        }

        Move();
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        Move();
        if (UIManager.IsValid && UIManager.I.PanelDabpad != null)
            UIManager.I.PanelDabpad!.SetLockTrackY(true);
        Owner.ToEnemyColliderController.TrySetEnabled(false);
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Log.Info($"{Owner.GetName()} has left the rope");
        Param.IsLockMovement = false;
        Param.IsGripRope = false;
        Mover.GravityScale = 1;
        prevExitTime = Clock.Time;
        IsAuto = isUp = false;
    }

    public override bool CheckTransition() => true;

    /// <summary>
    /// Standing on the ground isn't enough: with up or down held, the character stays on the rope.
    /// </summary>
    public override bool IsEnableTransition() => Owner.IsGround && !Param.Input.IsUp && !Param.Input.IsDown;

    void Move()
    {
        var input = Param.Input;
        if (IsAuto)
        {
            // Up is remembered until down is pressed; before any input the automatic ride goes
            // down.
            isUp = input.IsUp || isUp && !input.IsDown;
            Climb(isUp ? 1.5f : -1.5f);
        }
        else if (input.IsUp)
            Climb(1);
        else if (input.IsDown)
            Climb(-1);
        else
        {
            Mover.Velocity = new Vector2(Mover.Velocity.X, 0);
            Owner.MoveSpeed = Param.MoveType == CharacterMoveType.Run && Clock.Time > movableTime ? Mover.GetSpeed(SpeedType.Walk) : 0;
        }
    }

    void Climb(float ratio)
    {
        Mover.Velocity = new Vector2(0, ratio * Mover.GetSpeed(SpeedType.Rope));
        Owner.MoveSpeed = 0;
    }
}
