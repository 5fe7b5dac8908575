using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Wanders only while the graph says so.</summary>
public sealed class PatrolFlg : Patrol
{
    [Stored] public FsmBool MoveCheck = new();

    protected override void OnUpdate(Character chara)
    {
        if (MoveCheck.Value)
            base.OnUpdate(chara);
    }
}
