using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The last blow has thrown the character back.</summary>
public sealed class CheckHitBack : CharacterCondition
{
    protected override bool Validate(Character chara) => chara.DamageReactionController.IsHitBack();
}
