using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Stops the rabbit or lets it go on, with no bounce behind it.</summary>
public sealed class RabbitMoveStopFlg : RabbitAction
{
    [Stored] public FsmBool Stop = new();

    protected override void OnEnter(RabbitMonster rabbit) => (rabbit.MoveStop, rabbit.BoundCount) = (Stop.Value, 0);
}
