using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>None of the golem's arms attacks.</summary>
public sealed class ArmStateCheck : CharacterCondition
{
    protected override bool Validate(Character chara) => chara is Golem golem && golem.GetArmStateCheck();
}
