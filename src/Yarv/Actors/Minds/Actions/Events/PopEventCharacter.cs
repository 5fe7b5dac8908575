using Engine;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Brings a character by its body.</summary>
public sealed class PopEventCharacter : PopCharacterAction
{
    [Stored] public int CharacterId;

    protected override int BaseCharaId => CharacterId;
}
