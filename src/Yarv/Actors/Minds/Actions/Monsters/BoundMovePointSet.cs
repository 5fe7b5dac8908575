using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Sends the rabbit on to its next bounce.</summary>
public sealed class BoundMovePointSet : RabbitAction
{
    /// <summary>Not 0: a new series begins to the left.</summary>
    [Stored] public FsmInt ActionInt = new();

    /// <summary>Bounces so far.</summary>
    [Stored] public FsmInt BoundCnt = new();

    protected override void OnEnter(RabbitMonster rabbit) => Bounce(rabbit, ActionInt, BoundCnt);

    internal static void Bounce(RabbitMonster rabbit, FsmInt isLeft, FsmInt count)
    {
        rabbit.SetDirection(isLeft.Value != 0, count.Value);
        rabbit.SetMovePosition();
        count.Value = rabbit.BoundCount;
    }
}
