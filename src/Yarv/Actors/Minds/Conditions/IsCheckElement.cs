/*
 * Compares the element number in the character's spawn model with Element; a character without a
 * spawn model never matches.
 */
using Engine;
using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The enemy is of that element.</summary>
public sealed class IsCheckElement : CharacterCondition
{
    [Stored] public ElementType Element;

    protected override bool Validate(Character chara) => chara.SpawnModel?.ElementType == (int)Element;
}
