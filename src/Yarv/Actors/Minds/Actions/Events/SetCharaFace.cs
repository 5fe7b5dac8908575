/*
 * Sets the eye mode, the mouth mode or both on the actor's face, as ReflectionList says.
 */
using System;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>How eyes and mouth move.</summary>
public sealed class SetCharaFace : EventCharacterStep
{
    [Stored] public CharacterEyeMode EveMode;
    [Stored] public CharacterMouthMode MouthMode;

    /// <summary>What is set at all.</summary>
    [Stored] public SetFaceParts ReflectionList;

    /// <summary>
    /// The values combine as bits: 3 sets both, and None leaves the face as it is.
    /// </summary>
    [Flags]
    public enum SetFaceParts
    {
        None = 0,
        EveMode = 1,
        MouthMode = 2,
    }

    protected override void Do(Character actor)
    {
        // An actor without a facial controller is passed over.
        if (actor.FacialController is not { } face)
            return;
        if (ReflectionList.HasFlag(SetFaceParts.EveMode))
            face.EyeMode = EveMode;
        if (ReflectionList.HasFlag(SetFaceParts.MouthMode))
            face.MouthMode = MouthMode;
    }
}
