using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Shows that the character has been stunned.</summary>
public sealed class SetStanMode : CharacterAction
{
    protected override void OnEnter(Character chara) => chara.PlayAnime("StanMode", false);
}
