/*
 * Loads, plays and releases the jingles of the room. LoadSounds must run before any of them is
 * played, and the craft jingle started by PlayCraft is stopped before one for completion sounds.
 */
namespace Yarv;

public sealed partial class CraftRoom
{
    ISoundSource equipSe = null!;
    ISoundSource otherSe = null!;
    ISoundSource craftSe = null!;

    public void PlayCraftCompleteSe(bool isEquip)
    {
        craftSe.Stop();
        PlayJingle(isEquip ? equipSe : otherSe);
    }

    static void PlayJingle(ISoundSource jingle) => jingle.Play();

    void LoadSounds()
    {
        equipSe = SoundManager.I.Load(SoundType.Jingle, "JIN027");
        otherSe = SoundManager.I.Load(SoundType.Jingle, "JIN025");
        craftSe = SoundManager.I.Load(SoundType.Jingle, "JIN026");
    }

    void ReleaseSounds()
    {
        equipSe.SafeRelease();
        otherSe.SafeRelease();
        craftSe.SafeRelease();
    }
}
