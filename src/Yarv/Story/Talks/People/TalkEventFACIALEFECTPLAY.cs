/*
 * Plays an effect on a person found by id and doesn't wait for it; in a skip, or if nobody has
 * that id, nothing plays.
 */
namespace Yarv;

/// <summary>A mark over somebody's head: a lamp, a drop of sweat.</summary>
public sealed class TalkEventFACIALEFECTPLAY : TalkStep
{
    int characterId;
    int effectId;
    bool hasSound;
    bool isFollowing;

    /// <summary>
    /// Only the exact text "update" makes the effect follow the person.
    /// </summary>
    protected override void Setup(TalkLine line) => (characterId, effectId, hasSound, isFollowing) = (
        line.Int(TalkLine.Param1), line.Int(TalkLine.Param2), line.Flag(TalkLine.Param3, true), line[TalkLine.Value] == "update");

    protected override void Do()
    {
        if (!IsSkip && Panel.GetTalkHuman(characterId) is { } person)
            TalkEffectController.Play(effectId, person, PanelTalk.TalkFrameType.OutGame, isFollowing, hasSound);
    }
}
