using System;
using System.Collections;
using System.Text;
using Engine;

namespace Yarv;

/// <summary>Speaks for a character, one line at a time.</summary>
public sealed class CharacterVoiceController
{
    const float OtherUserCharacterVolume = 0.3f;

    static readonly StringBuilder Name = new(32);

    readonly Transform ownerTransform;
    ISoundSource? soundSource;
    ISoundSource? cacheSource;
    SoundBinder? binder;
    Tween? fade;
    bool isLoaded;
    bool isPlayableCharacter = true;

    public CharacterVoiceController(int voiceId, SceneObject owner)
    {
        VoiceId = voiceId;
        ownerTransform = owner.Transform;
    }

    /// <summary>Whose voice it is; 0 for somebody who never speaks.</summary>
    public int VoiceId { get; }

    public bool IsPlaying => soundSource is not null && soundSource.IsPlaying();

    /// <summary>Steps that make the voice ready. It stays silent until they have ended.</summary>
    public IEnumerator Load()
    {
        Release();
        if (VoiceId < 1)
            yield break;
        var manager = SoundManager.I;
        var sheet = VoiceName.GetGeneralCueSheet(VoiceId);
        var isBound = false;
        binder = manager.LoadBinder(SoundType.Voice, sheet, () => isBound = true);
        var source = cacheSource = manager.LoadQueSheet(SoundType.Voice, sheet);     // keeps the bank in memory
        while (source.IsLoading() || !isBound || manager.IsLoadingVoiceDataList())
            yield return null;
        if (cacheSource != source)
            yield break;        // released meanwhile
        isPlayableCharacter = manager.IsPlayableCharacter(VoiceId);
        isLoaded = true;
    }

    public void Release()
    {
        isLoaded = false;
        fade?.Kill();
        soundSource?.Release();
        cacheSource?.Release();
        soundSource = cacheSource = null;
    }

    /// <param name="id">See <see cref="CharacterVoiceUtils"/>.</param>
    /// <param name="isConvertNonPlayableId">Those who are no playable characters say something else in its place.</param>
    public void Play(int id, bool isOtherUser, bool isConvertNonPlayableId)
    {
        if (isLoaded && isConvertNonPlayableId && !isPlayableCharacter)
            id = SoundManager.I.GetNonPlayableId(id);
        if (id == 0)
            return;     // they have nothing to say to that
        Play(Name.Clear().AppendGeneralVoice(VoiceId, id).ToString(), isOtherUser);
    }

    /// <param name="subId">Which variant of the line.</param>
    public void Play(int id, int subId, bool isOtherUser) => Play(VoiceName.GetGeneralVoice(VoiceId, id, subId), isOtherUser);

    /// <summary>Cuts off what is being said.</summary>
    public void Play(string voiceName, bool isOtherUser)
    {
        if (!isLoaded)
            return;
        fade?.Kill();
        soundSource?.Stop();
        soundSource?.Release();
        soundSource = SoundManager.I.Load(binder, SoundType.Voice, voiceName, ownerTransform);
        soundSource.SetVolume(isOtherUser ? OtherUserCharacterVolume : 1);
        soundSource.Play(voiceName);
    }

    public void Stop() => soundSource?.Stop();

    /// <summary>Brings the line that is being said to another volume. It does nothing while the voice is silent.</summary>
    /// <param name="onComplete">Doesn't run if another line cuts this one off.</param>
    public void FadeVoice(float endValue, double duration, Action? onComplete = null)
    {
        if (!isLoaded || !IsPlaying)
            return;
        fade?.Kill();
        fade = Tween.To(soundSource!, static source => source.GetVolume(), static (source, volume) => source.SetVolume(volume), endValue, duration)
            .OnComplete(onComplete);
    }
}
