using System.Collections.Generic;
using Dravik;

namespace Yarv;

/// <summary>Effects that must sound the moment they are asked for.</summary>
public sealed class PreloadSoundHolder : SingletonComponent<PreloadSoundHolder>
{
    readonly Dictionary<string, ISoundSource> sounds = [];

    public void Load(string seName)
    {
        if (!sounds.ContainsKey(seName))
            sounds[seName] = SoundManager.I.Load(SoundType.SE, seName);
    }

    /// <summary>What was not loaded stays silent.</summary>
    public void Play(string seName) => sounds.GetValueOrDefault(seName).SafePlay();

    public void ReleaseAll()
    {
        foreach (var sound in sounds.Values)
            sound.Release();
        sounds.Clear();
    }

    protected override void OnDestroyed()
    {
        ReleaseAll();
        base.OnDestroyed();
    }
}
