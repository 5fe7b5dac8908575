using Engine;
using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The character has nothing to do, or has.</summary>
public sealed class IsIdle : CharacterCondition
{
    [Stored] public FsmBool Expected = new();

    protected override bool Validate(Character chara) => chara.CurrentStateType == CharacterStateType.Idle == Expected.Value;
}
