/*
 * Compares a bool parameter of the character's animator with Value, finding it by a hash that is
 * taken on entry.
 */
using Engine;
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>A switch of the character's animator stands so.</summary>
public sealed class CheckBoolAnimator : CharacterCondition
{
    [Stored] public string ParamName = "";
    [Stored] public bool Value;

    int hash;

    protected override void OnEnter(Character chara) => hash = Crc32.Of(ParamName);

    /// <summary>
    /// Without an animator the answer is no, even if Value is false.
    /// </summary>
    protected override bool Validate(Character chara) =>
        chara.AnimationController?.MyCharacterAnimator is { } animator && animator.GetParameterBool(hash) == Value;
}
