/*
 * Sets the character's state once, on entering; leaving the graph's state doesn't undo it here.
 */
using Engine;
using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Lets the character do something else.</summary>
public sealed class SetStateChange : CharacterAction
{
    [Stored] public CharacterStateType Type;

    protected override void OnEnter(Character chara) => chara.SetState(Type);
}
