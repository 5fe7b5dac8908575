/*
 * Holds for a Golem whose AngryMode is set; another kind of character fails.
 */
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The golem is angry.</summary>
public sealed class CheckAngryMode : CharacterCondition
{
    protected override bool Validate(Character chara) => chara is Golem { AngryMode: true };
}
