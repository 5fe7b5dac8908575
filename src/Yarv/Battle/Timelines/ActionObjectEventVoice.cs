/*
 * Plays a voice of the owner through one of two calls; a negative sub id goes the same way as 0.
 */
using Engine;

namespace Yarv;

public sealed class ActionObjectEventVoice : ActionObjectEvent
{
    [Stored] public int VoiceId;

    /// <summary>One line of several; 0 for whichever.</summary>
    [Stored] public int VoiceSubId;

    public override void OnReach(ActionEventParam param)
    {
        if (VoiceSubId > 0)
            param.Owner.PlayVoice(VoiceId, VoiceSubId);
        else
            param.Owner.PlayVoiceNonConvert(VoiceId);
    }
}
