/*
 * Changes the expression of the eyes, the mouth or both, as ReflectionList says, on an actor with
 * a facial controller.
 */
using System;
using Engine;
using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>What the face shows.</summary>
public sealed class SetCharaFaceEmotion : EventCharacterStep
{
    [Stored] public FacialExpression EyeFasical;
    [Stored] public FacialExpression MouthFasical;

    /// <summary>What is set at all.</summary>
    [Stored] public SetFaceParts ReflectionList;

    /// <summary>
    /// Bits that combine: 3 changes both parts, 0 neither.
    /// </summary>
    [Flags]
    public enum SetFaceParts
    {
        None = 0,
        Eve = 1,
        Mouth = 2,
    }

    protected override void Do(Character actor)
    {
        if (actor.FacialController is not { } face)
            return;
        // Brows and eyes share one expression, so they cannot be set apart from each other here.
        if (ReflectionList.HasFlag(SetFaceParts.Eve))
        {
            face.ChangeEyeBrowExpression(EyeFasical);
            face.ChangeEyeExpression(EyeFasical);
        }

        if (ReflectionList.HasFlag(SetFaceParts.Mouth))
            face.ChangeMouth(MouthFasical);
    }
}
