using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>Somebody in the field moves, once or until the talk ends. If the talk leaves that out, he can still end in its last pose.</summary>
public sealed class TalkEventPLAYANIMATIONINGAME : TalkFieldStep
{
    bool isOnce;
    bool isEndPose;
    int motion;
    Character? actor;

    protected override int LeastCells => 8;

    public override void Release()
    {
        if (!isOnce && actor != null)
            actor!.StateParam.IsEndAction = false;
        if (isEndPose && actor == null && Controller.Charas.GetValueOrDefault(CharacterName).Alive() is { } absent)
            absent.AnimationController?.ShowEnd(motion);
    }

    protected override void Read(TalkLine line) =>
        (isOnce, isEndPose, motion) = (line[TalkLine.Param1] == "ONCE", line.Flag(TalkLine.Param3), Crc32.Of(line[7]));

    protected override void Do(Character character)
    {
        actor = character;
        character.PlayAnime(motion, false);
        if (!isOnce)
            character.StateParam.IsEndAction = true;
    }
}
