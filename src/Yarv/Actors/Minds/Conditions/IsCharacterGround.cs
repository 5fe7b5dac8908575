using Engine;
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The character stands on the ground, or doesn't.</summary>
public sealed class IsCharacterGround : CharacterCondition
{
    [Stored] public FsmBool CheckNull = new();

    protected override bool Validate(Character chara) => chara.IsGround == CheckNull.Value;
}
