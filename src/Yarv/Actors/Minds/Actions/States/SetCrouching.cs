using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>The character ducks, or stands up.</summary>
public sealed class SetCrouching : CharacterAction
{
    [Stored] public bool Value;

    protected override void OnEnter(Character chara) => chara.StateParam.IsCrouching = Value;
}
