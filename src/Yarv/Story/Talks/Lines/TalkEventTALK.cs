/*
 * Play puts the line into a new balloon and moves the speakers' mouths, then waits twice: until
 * the text is written and until it is read. A skip cuts both waits short, yet the balloon is still
 * added to the panel.
 */
using System.Collections;

namespace Yarv;

/// <summary>Somebody says a line, and the player reads it.</summary>
public sealed class TalkEventTALK : TalkEventBase
{
    string speaker = "";
    string text = "";
    TargetPositionFlag places;
    TalkBalloon.FormType form;
    CharacterMouthMode mouth;
    int characterId;

    public override IEnumerator Play()
    {
        // Counted first, since the progress bar and AddText's test for the last line both read
        // this number.
        Controller.NowTalkNum++;
        Panel.UpdateProgress();
        var balloon = Panel.AddText(text, speaker, form, places, characterId);
        SetMouths(mouth);
        while (!balloon.IsWritten)
        {
            // Loops again without yielding, so EndSendChar has to leave IsWritten true.
            if (IsSkip)
                balloon.EndSendChar();
            else
                yield return null;
        }

        // Only lip sync ends with the text; any other mouth mode stays after the line.
        if (mouth == CharacterMouthMode.LipSync)
            SetMouths(CharacterMouthMode.Close);
        while (!balloon.IsRead && !IsSkip)
            yield return null;
    }

    protected override void Setup(TalkLine line)
    {
        (places, speaker, form) = (line.Places(), line[TalkLine.Target], line.Name<TalkBalloon.FormType>(TalkLine.Param1));
        mouth = line[TalkLine.Param2].Length == 0 ? CharacterMouthMode.Close : line.Name<CharacterMouthMode>(TalkLine.Param2);
        (characterId, text) = (line.Int(TalkLine.Param3), line[TalkLine.Value]);
    }

    void SetMouths(CharacterMouthMode mode)
    {
        foreach (var person in Panel.GetCharacters(places))
            if (person.FacialController is { } face)
                face.MouthMode = mode;
    }
}
