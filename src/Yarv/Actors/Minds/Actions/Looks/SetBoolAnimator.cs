/*
 * Sets a bool parameter, found by the CRC-32 of its name; without an animator nothing happens.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Turns a switch of the character's animator.</summary>
public sealed class SetBoolAnimator : CharacterAction
{
    [Stored] public string ParamName = "";
    [Stored] public bool Value;

    protected override void OnEnter(Character chara) => chara.AnimationController?.MyCharacterAnimator?.SetParameter(Crc32.Of(ParamName), Value);
}
