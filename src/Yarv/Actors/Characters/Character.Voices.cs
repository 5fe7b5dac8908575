namespace Yarv;

// What the character says. In a story only the story lets it speak.
public abstract partial class Character
{
    const float OtherUserVolumeRate = 0.6f;

    bool IsSeen => IsInView && Object.ActiveInTree;

    bool IsOtherUser => CharacterType == CharacterControlType.OtherUser;

    /// <summary>Says a line of <see cref="CharacterVoiceUtils"/>, if anybody is to hear it now.</summary>
    /// <param name="checkVisible">Only while the character is seen.</param>
    /// <param name="checkEvent">Not while a story goes on.</param>
    /// <param name="checkPlaying">Not in the middle of another line.</param>
    /// <param name="isConvertNonPlayableId">Those who are no playable characters say something else in its place.</param>
    public void PlayVoice(
        int voiceId, bool checkVisible = true, bool checkEvent = true, bool checkPlaying = false, bool isConvertNonPlayableId = true)
    {
        if (VoiceController is not { } voice || checkPlaying && voice.IsPlaying
            || checkVisible && !IsSeen || checkEvent && LocalPlayer.IsInEvent)
            return;
        voice.Play(voiceId, IsOtherUser, isConvertNonPlayableId);
    }

    public void PlayOneShotVoice(int voiceId) => PlayVoice(voiceId, checkPlaying: true);

    /// <summary>For lines that only playable characters have.</summary>
    public void PlayVoiceNonConvert(int voiceId) => PlayVoice(voiceId, isConvertNonPlayableId: false);

    public void PlayVoiceForEvent(int voiceId) =>
        PlayVoice(voiceId, checkVisible: false, checkEvent: false, isConvertNonPlayableId: false);

    /// <param name="voiceSubId">Which variant of the line, from 2 on; below, the line itself.</param>
    public void PlayVoice(int voiceId, int voiceSubId)
    {
        if (voiceSubId <= 1)
            PlayVoiceNonConvert(voiceId);
        else if (IsSeen && !LocalPlayer.IsInEvent)
            VoiceController?.Play(voiceId, voiceSubId, IsOtherUser);
    }

    public void PlayVoice(string voiceName)
    {
        if (IsSeen && !LocalPlayer.IsInEvent)
            VoiceController?.Play(voiceName, IsOtherUser);
    }

    public void StopVoice() => VoiceController?.Stop();

    public virtual float GetSEVolume() => IsOtherUser ? OtherUserVolumeRate : 1;

    public virtual string GetStepSeName() => Preload.RunSeNormalName;
}
