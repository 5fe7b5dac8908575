using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Stops the character, once or as long as the state lasts.</summary>
public sealed class SetMovePositionNull : CharacterAction
{
    [Stored] public FsmBool EveryFrame = new();

    protected override void OnEnter(Character chara) => chara.StopMoveToPoint();

    protected override void OnUpdate(Character chara)
    {
        if (EveryFrame.Value)
            chara.StopMoveToPoint();
    }
}
