using System.Numerics;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Runs to and fro. Whoever doesn't get there in time rests where he is.</summary>
public sealed class TargetMove : LongPatrol
{
    protected override float StepTime => 3;

    protected override bool HasArrived(Vector2 way) => IsOverdue || base.HasArrived(way);
}
