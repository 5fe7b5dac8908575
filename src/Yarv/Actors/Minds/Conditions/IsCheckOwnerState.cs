using System.Collections.Generic;
using Engine;
using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The character is in one of these states, or in none of them.</summary>
public sealed class IsCheckOwnerState : CharacterCondition
{
    [Stored] public List<CharacterStateType> States = [];
    [Stored] public bool Agreement = true;

    protected override bool Validate(Character chara) => States.Contains(chara.CurrentStateType) == Agreement;
}
