using Engine;
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The character is sent nowhere, or is.</summary>
public sealed class IsCheckMovePoint : CharacterCondition
{
    [Stored] public FsmBool CheckNull = new();

    protected override bool Validate(Character chara) => chara.MoveSetPoint == default == CheckNull.Value;
}
