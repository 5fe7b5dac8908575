/*
 * Cell 7 holds an id that Param1 interprets: exactly "TRUE" makes it an emotion, played without
 * voice, and anything else an animation.
 */
namespace Yarv;

/// <summary>Somebody in the field shows an emotion, or moves.</summary>
public sealed class TalkEventPLAYANIMATIONINGAMEBYID : TalkFieldStep
{
    bool isEmotion;
    int id;

    protected override int LeastCells => 8;

    protected override void Read(TalkLine line) => (isEmotion, id) = (line[TalkLine.Param1] == "TRUE", line.Int(7));

    protected override void Do(Character character)
    {
        if (isEmotion)
            character.Emotion(id, isPlayVoice: false);
        else
            character.PlayAnime(id, false);
    }
}
