/*
 * Finds a person by character id and starts the motion by the CRC-32 hash of its name; if nobody
 * is found, nothing happens.
 */
using Engine;

namespace Yarv;

/// <summary>Somebody on the stage moves.</summary>
public sealed class TalkEventANIM : TalkStep
{
    int characterId;
    string motion = "";

    protected override void Setup(TalkLine line) => (characterId, motion) = (line.Int(TalkLine.Param1), line[TalkLine.Value]);

    protected override void Do()
    {
        if (Panel.GetTalkHuman(characterId) is { } person)
            person.PlayAnime(Crc32.Of(motion), false);
    }
}
