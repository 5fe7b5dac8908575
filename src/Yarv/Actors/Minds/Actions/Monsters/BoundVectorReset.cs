using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Lets the rabbit's next series of bounces begin to one side.</summary>
public sealed class BoundVectorReset : RabbitAction
{
    /// <inheritdoc cref="BoundMovePointSet.ActionInt"/>
    [Stored] public FsmInt ActionInt = new();

    protected override void OnEnter(RabbitMonster rabbit) => rabbit.SetDirection(ActionInt.Value != 0, 0);
}
