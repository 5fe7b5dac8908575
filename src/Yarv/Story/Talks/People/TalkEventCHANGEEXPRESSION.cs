/*
 * Puts a named expression on a person's face, or resets it for the name "default"; a face
 * controller of another type than TalkHumanFacialController is passed over.
 */
using System.Collections;

namespace Yarv;

/// <summary>Something lies over somebody's whole face, until it is told to look as always.</summary>
public sealed class TalkEventCHANGEEXPRESSION : TalkEventBase
{
    int characterId;
    string expression = "";

    public override IEnumerator? Play() =>
        Panel.GetTalkHuman(characterId) is { FacialController: TalkHumanFacialController face } person ? WithoutTaps(Change(person, face)) : null;

    protected override void Setup(TalkLine line) => (characterId, expression) = (line.Int(TalkLine.Param1), line[TalkLine.Param2]);

    IEnumerator Change(TalkHumanBase person, TalkHumanFacialController face)
    {
        // The person can be destroyed during the wait: this test ends the loop, and the next one
        // keeps the face from being touched.
        while (person != null && !face.IsCompleteSetup)
            yield return null;
        if (person == null)
            yield break;
        if (expression == "default")
            face.ResetDefaultExpression();
        else
            face.ChangeExpression(expression);
    }
}
