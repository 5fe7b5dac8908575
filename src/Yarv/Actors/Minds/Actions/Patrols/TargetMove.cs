using System.Numerics;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Runs to and fro over long ways.</summary>
public sealed class TargetMove : Patrol
{
    const float StepLength = 5;

    protected override float StepTime => 3;

    protected override Vector2 ChooseStep(Character chara) => new(StepLength, 0);
}
