namespace Yarv;

/// <summary>The voice of the next line. Whoever still speaks falls silent.</summary>
public sealed class TalkEventVOICE : TalkSound
{
    protected override SoundType Type => SoundType.Voice;

    protected override void Play(ISoundSource loaded)
    {
        Controller.CurrentVoiceSource.SafeStop();
        Controller.CurrentVoiceSource = loaded;
        Panel.SetNextTalkSound(loaded);
    }
}
