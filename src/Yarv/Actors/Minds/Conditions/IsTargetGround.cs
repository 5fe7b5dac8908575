using Engine;
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The target stands on the ground, or doesn't.</summary>
public sealed class IsTargetGround : CharacterCondition
{
    [Stored] public bool CheckGround;

    protected override bool Validate(Character chara) =>
        chara.TargetController.TryGetTargetCharacter(out var target) && target!.StateParam.IsGround == CheckGround;
}
