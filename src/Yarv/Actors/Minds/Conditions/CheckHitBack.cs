using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The last blow would throw the character back, however it defends itself.</summary>
public sealed class CheckHitBack : CharacterCondition
{
    protected override bool Validate(Character chara) => chara.DamageReactionController.HitBackLottery.IsSucceed;
}
