using Engine;

namespace Yarv;

/// <summary>Somebody in the field moves, once or until the talk ends.</summary>
public sealed class TalkEventPLAYANIMATIONINGAME : TalkFieldStep
{
    bool isOnce;
    int motion;
    Character? actor;

    protected override int LeastCells => 8;

    public override void Release()
    {
        if (!isOnce && actor != null)
            actor!.StateParam.IsEndAction = false;
    }

    protected override void Read(TalkLine line) => (isOnce, motion) = (line[TalkLine.Param1] == "ONCE", Crc32.Of(line[7]));

    protected override void Do(Character character)
    {
        actor = character;
        character.PlayAnime(motion, false);
        if (!isOnce)
            character.StateParam.IsEndAction = true;
    }
}
