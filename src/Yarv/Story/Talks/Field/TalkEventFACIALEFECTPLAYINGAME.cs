/*
 * Plays the effect from Param2 on the named character, unless the talk is skipped. It follows him
 * only if cell 7 is present and reads exactly "update".
 */
namespace Yarv;

/// <summary>A mark over somebody's head in the field.</summary>
public sealed class TalkEventFACIALEFECTPLAYINGAME : TalkFieldStep
{
    int effectId;
    bool hasSound;
    bool isFollowing;

    protected override void Read(TalkLine line) =>
        (effectId, hasSound, isFollowing) = (line.Int(TalkLine.Param2), line.Flag(TalkLine.Param3, true), line.Holds(7) && line[7] == "update");

    protected override void Do(Character character)
    {
        if (!IsSkip)
            TalkEffectController.Play(effectId, character, PanelTalk.TalkFrameType.InGame, isFollowing, hasSound);
    }
}
