using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Lets the character follow the variables of its graph at once.</summary>
public sealed class CheckSystemData : CharacterAction
{
    protected override void OnEnter(Character chara) => chara.CheckSystemData();
}
