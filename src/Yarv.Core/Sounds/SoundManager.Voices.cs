using System;
using Dravik;

namespace Yarv;

// Whose voices say which lines.
public sealed partial class SoundManager
{
    readonly AssetHolder<VoiceDataList> voiceDataList = new();
    AssetBundleLoading? voiceDataLoading;

    VoiceDataList? VoiceDataList => voiceDataList.Asset;

    /// <summary>Begins to load the list of voices if nobody has yet, and if there is one.</summary>
    public bool IsLoadingVoiceDataList()
    {
        var list = AssetPath.Sound.VoiceDataList;
        if (voiceDataLoading is null && SoundResourceManager.IsOffered(list.Bundle))
            voiceDataLoading = voiceDataList.Load(list);
        return voiceDataLoading is { Waiting: true };
    }

    /// <summary>Without the list all are.</summary>
    public bool IsPlayableCharacter(int voiceId) => VoiceDataList == null || GetPlayableCharacterData(voiceId) is not null;

    public PlayableCharacterData? GetPlayableCharacterData(int voiceId) =>
        VoiceDataList != null ? Array.Find(VoiceDataList.PlayableCharacterList, data => data.VoiceId == voiceId) : null;

    /// <summary>The line in place of a playable character's, or 0.</summary>
    public int GetNonPlayableId(int playableId) =>
        playableId != 0 && VoiceDataList != null && Array.Find(VoiceDataList.Voices, data => data.PlayableId == playableId) is { } voice
            ? voice.NonPlayableId
            : 0;
}
