using System.Numerics;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>For people: longer ways, also without a territory.</summary>
public sealed class PatrolNPC : Patrol
{
    const float StepLength = 5;

    protected override float StepTime => 1;

    protected override Vector2 ChooseStep(Character chara) => new(StepLength, 0);
}
