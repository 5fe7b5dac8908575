using Engine;
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The character has come to a wall or to the ground.</summary>
public sealed class IsCharacterHitWall : CharacterCondition
{
    [Stored] public FsmBool IsOneHit = new();

    protected override bool Validate(Character chara) => (chara.StateParam.IsHitWall || chara.IsGround) && !IsOneHit.Value;
}
