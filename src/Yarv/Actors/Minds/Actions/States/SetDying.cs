using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>The character has died long enough, and vanishes.</summary>
public sealed class SetDying : CharacterAction
{
    protected override void OnEnter(Character chara) => chara.OnCompleteDying();
}
