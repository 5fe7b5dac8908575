using System.Numerics;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Sets out at once, goes longer ways, and rests after each.</summary>
public abstract class LongPatrol : Patrol
{
    const float StepLength = 5;

    protected override void OnEnter(Character chara)
    {
        base.OnEnter(chara);
        SetOutAtOnce();
    }

    protected override Vector2 ChooseStep(Character chara) => new(StepLength, 0);

    protected override void OnArrived(Character chara)
    {
        chara.StopMoveToPoint();
        Rest();
    }
}
