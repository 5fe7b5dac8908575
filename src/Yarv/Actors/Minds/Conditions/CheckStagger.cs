using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The last blow would make the character stagger, however it defends itself.</summary>
public sealed class CheckStagger : CharacterCondition
{
    protected override bool Validate(Character chara) => chara.DamageReactionController.StaggerLottery.IsSucceed;
}
