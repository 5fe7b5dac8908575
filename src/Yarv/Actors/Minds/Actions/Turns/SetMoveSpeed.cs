using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Gives the character its speed, once or as long as the state lasts.</summary>
public sealed class SetMoveSpeed : CharacterAction
{
    [Stored] public FsmFloat MoveSpeed = new();
    [Stored] public bool EveryFrame;

    protected override void OnEnter(Character chara) => chara.MoveSpeed = MoveSpeed.Value;

    protected override void OnUpdate(Character chara)
    {
        if (EveryFrame)
            chara.MoveSpeed = MoveSpeed.Value;
    }
}
