using Engine;
using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Lets the character do something else when the state is over.</summary>
public sealed class SetStateExitChange : CharacterAction
{
    [Stored] public CharacterStateType Type;

    protected override void OnExit(Character chara) => chara.SetState(Type);
}
