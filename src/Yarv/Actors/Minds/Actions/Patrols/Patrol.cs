using System;
using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>
/// Wanders about: stops, walks on, turns back, by chance. A wall turns the character round, and from outside it walks back into its
/// territory. An enemy without one stands still.
/// </summary>
public class Patrol : CharacterAction
{
    /// <summary>Seconds after which the way back is looked for anew.</summary>
    const float ReturnTime = 2;

    const float MaxStep = 3;
    const float Arrived = 0.1f;

    /// <summary>Chance in percent that the next thing is a stop.</summary>
    [Stored] public int WaitRatio = 50;

    /// <summary>Further chance in percent of turning back.</summary>
    [Stored] public int FlipRatio = 25;

    /// <summary>Of a stop, in seconds.</summary>
    [Stored] public float DurationMin = 1;

    [Stored] public float DurationMax = 2;

    /// <summary>Whoever has a target may leave the territory.</summary>
    [Stored] public bool IsCheckTarget;

    float timeLeft;
    bool wasAtWall;
    bool wasInside;

    /// <summary>Seconds that a step may take.</summary>
    protected virtual float StepTime => 1.5f;

    /// <summary>The time of the present step or rest is over.</summary>
    protected bool IsOverdue => timeLeft < 0;

    protected override void OnEnter(Character chara)
    {
        Rest();
        chara.MoveSetPoint = Vector2.Zero;
        wasAtWall = false;
        wasInside = IsInside(chara);
    }

    protected override void OnUpdate(Character chara)
    {
        if (!CanWalk(chara) || IsSteeredByOthers(chara))
            return;
        timeLeft -= (float)Clock.Delta;
        var isInside = IsInside(chara);
        if (isInside)
            Wander(chara);
        else if (wasInside || timeLeft <= 0)
            GoTo(chara, Home(chara), ReturnTime);
        (wasInside, wasAtWall) = (isInside, chara.StageHitCheck.IsHitWall);
    }

    /// <summary>From where the character stands, while it faces right.</summary>
    protected virtual Vector2 ChooseStep(Character chara) => new(GetReach(chara).X, 0);

    protected virtual bool HasArrived(Vector2 way) => MathF.Abs(way.X) < Arrived;

    /// <summary>The end of a step.</summary>
    protected virtual void OnArrived(Character chara) => ChooseMove(chara);

    protected void Rest() => timeLeft = Engine.Random.Float(DurationMin, DurationMax);

    protected void SetOutAtOnce() => timeLeft = 0;

    /// <summary>Half the territory, within limits.</summary>
    protected static Vector2 GetReach(Character chara) =>
        chara.HasTerritory ? Vector2.Min(chara.Territory.Size / 2, new Vector2(MaxStep)) : Vector2.Zero;

    bool IsInside(Character chara) =>
        IsCheckTarget && chara.TargetController.HasTargetObject || !chara.HasTerritory || chara.Territory.Contains(chara.GetPosition2D());

    void Wander(Character chara)
    {
        var isWalking = chara.MoveSetPoint != Vector2.Zero;
        if (isWalking && chara.StageHitCheck.IsHitWall && !wasAtWall)
            Step(chara, true);
        else if (wasInside && isWalking && HasArrived(chara.MoveSetPoint - chara.GetPosition2D()))
            OnArrived(chara);
        else if (!wasInside || IsOverdue)
            ChooseMove(chara);
    }

    void ChooseMove(Character chara)
    {
        var draw = Engine.Random.Int(0, 100);
        if (draw >= WaitRatio)
        {
            Step(chara, draw < WaitRatio + FlipRatio);
            return;
        }

        chara.StopMoveToPoint();
        Rest();
    }

    void Step(Character chara, bool turnBack)
    {
        chara.HoldDirection = false;
        var step = ChooseStep(chara);
        var side = turnBack ? -chara.MoveDirection : chara.MoveDirection;
        GoTo(chara, chara.GetPosition2D() + step with { X = step.X * side }, StepTime);
    }

    void GoTo(Character chara, Vector2 place, float seconds)
    {
        timeLeft = seconds;
        chara.MoveToPoint(new Vector3(place, 0), CharacterMoveType.Walk);
    }
}
