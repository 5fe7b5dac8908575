using Dravik;
using Engine;

namespace Yarv;

/// <summary>What the clips of the small stage call: sounds, and pictures that tell how rare the prize is.</summary>
public sealed class DevelopingAnimationTriggerHelper : BehaviourBase
{
    const int Heavy = 2;

    [Stored] public Renderer[] MagicCircleRenderers = [];

    /// <summary>Before it is told how rare the prize is.</summary>
    [Stored] public Texture MagicCircleDefaultTexture;

    // Two sets of pictures by rarity.
    [Stored] public Texture[] MagicCircleTextures0 = [];
    [Stored] public Texture[] MagicCircleTextures1 = [];

    int rarity;

    public void SetupRarity(int value)
    {
        rarity = value;
        if (MagicCircleDefaultTexture != null)
            SetMagicCircleTexture(MagicCircleDefaultTexture);
    }

    public void SetMagicCircleTexture(Texture texture)
    {
        var look = new PropertyBlock();
        look.Set(GraphicsManager.I.PropertyID.MainTex, texture);
        foreach (var renderer in MagicCircleRenderers)
            if (renderer != null)
                renderer.SetBlock(look);
    }

    /// <param name="index">Of the set.</param>
    public void ChangeMagicCircleColor(int index)
    {
        if (MagicCircleRenderers.Length > 0)
            SetMagicCircleTexture((index != 0 ? MagicCircleTextures1 : MagicCircleTextures0)[rarity]);
    }

    public void PlaySE(string soundName) => SoundManager.I.PlayOnce(SoundType.SE, soundName);

    /// <summary>What is rare lands harder.</summary>
    public void PlayLandingSE() => PlaySE(rarity < Heavy ? Cues.CapsuleLands : Cues.HeavyCapsuleLands);
}
