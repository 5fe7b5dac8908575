using Engine;

namespace Yarv;

/// <summary>Lets clips and buttons play effects by name.</summary>
public sealed class PlaySoundHelper : Component
{
    public void PlaySE(string soundName)
    {
        if (SoundManager.IsValid)
            SoundManager.I.PlayOnce(SoundType.SE, soundName);
    }
}
