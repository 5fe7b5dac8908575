using Engine;

namespace Yarv;

/// <summary>Lets clips speak the lines of one character in one story scene.</summary>
public sealed class PlayVoiceHelper : Component
{
    [Stored] public int PlaceId;
    [Stored] public int OasisId;
    [Stored] public int VoiceId;

    public void PlayVoice(int id)
    {
        var voice = SoundManager.I.LoadQueSheet(SoundType.Voice, VoiceName.GetScenarioCueSheet(PlaceId, OasisId));
        voice.Play(VoiceName.GetScenarioVoice(VoiceId, PlaceId, OasisId, id));
        voice.Release();
    }
}
