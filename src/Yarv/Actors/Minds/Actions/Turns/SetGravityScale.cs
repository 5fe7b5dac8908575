using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Makes the character heavier or lighter.</summary>
public sealed class SetGravityScale : CharacterAction
{
    [Stored] public float Scale;

    protected override void OnEnter(Character chara) => chara.MoveController.GravityScale = Scale;
}
