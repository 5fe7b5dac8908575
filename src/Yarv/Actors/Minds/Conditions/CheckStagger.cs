using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The last blow has made the character stagger.</summary>
public sealed class CheckStagger : CharacterCondition
{
    protected override bool Validate(Character chara) => chara.DamageReactionController.IsStagger();
}
