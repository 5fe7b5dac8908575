/*
 * Sets how the eyes and mouth of a person found by id move, after waiting for the face to be set
 * up; a mode whose cell is empty stays as it was.
 */
using System.Collections;

namespace Yarv;

/// <summary>How somebody's eyes and mouth move by themselves.</summary>
public sealed class TalkEventSETCHARAFACEMODE : TalkEventBase
{
    int characterId;
    FaceModes modes;

    public override IEnumerator? Play() =>
        Panel.GetTalkHuman(characterId) is { FacialController: { } face } person ? WithoutTaps(Change(person, face)) : null;

    protected override void Setup(TalkLine line) => (characterId, modes) = (line.Int(TalkLine.Param1), FaceModes.Read(line));

    IEnumerator Change(TalkHumanBase person, CharacterFacialControllerBase face)
    {
        while (person != null && !face.IsCompleteSetup)
            yield return null;
        modes.Apply(face);
    }
}
