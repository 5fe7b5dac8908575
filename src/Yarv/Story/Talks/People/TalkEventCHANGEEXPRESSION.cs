using System.Collections;

namespace Yarv;

/// <summary>Somebody gets a whole new face.</summary>
public sealed class TalkEventCHANGEEXPRESSION : TalkEventBase
{
    int characterId;
    string expression = "";

    public override IEnumerator? Play() =>
        Panel.GetTalkHuman(characterId) is { FacialController: { } face } person ? WithoutTaps(Change(person, face)) : null;

    protected override void Setup(TalkLine line) => (characterId, expression) = (line.Int(TalkLine.Param1), line[TalkLine.Param2]);

    IEnumerator Change(TalkHumanBase person, CharacterFacialControllerBase face)
    {
        while (person != null && !face.IsCompleteSetup)
            yield return null;
        if (expression == "default")
            face.ResetDefaultExpression();
        else if (person != null)
            person.FacialChange(expression, expression, expression);
    }
}
