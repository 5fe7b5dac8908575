using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Adds a colour to the character's own.</summary>
public sealed class SetCharacterColor : CharacterAction
{
    [Stored] public FsmColor Color = new();

    protected override void OnEnter(Character chara) => chara.BaseAddColor = Color.Value;
}
