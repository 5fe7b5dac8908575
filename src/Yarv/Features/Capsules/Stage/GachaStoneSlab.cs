using System;
using Engine;

namespace Yarv;

/// <summary>The cards of a draw. Their clip turns one after the other and stops at each.</summary>
public sealed class GachaStoneSlab : Component
{
    [Stored] public Animator BaseAnimator;

    /// <summary>In the order of the draw.</summary>
    [Stored] public Slab[] Slabs = [];

    /// <summary>Tells nothing yet.</summary>
    [Stored] public Texture SlabDefaultTexture;

    // Two sets of faces by rarity.
    [Stored] public Texture[] SlabTextures0 = [];
    [Stored] public Texture[] SlabTextures1 = [];

    /// <summary>A card is turned and waits.</summary>
    public event Action? OnPause;

    /// <summary>The clip has turned a card.</summary>
    public void Pause() => OnPause?.Invoke();

    public void Reset()
    {
        foreach (var slab in Slabs)
            slab.SetSlabTexture(SlabDefaultTexture);
    }

    /// <summary>The clip lets the cards show how rare they are.</summary>
    /// <param name="index">Of the set.</param>
    public void UpdateSlabTexture(int index)
    {
        foreach (var slab in Slabs)
            slab.UpdateSlabTexture(index != 0 ? SlabTextures1 : SlabTextures0);
    }

    /// <summary>One card: its paper, and the prize on its front.</summary>
    public sealed class Slab
    {
        readonly PropertyBlock look = new();

        [Stored] public Renderer ResultRenderer;
        [Stored] public Renderer[] Renderers = [];

        int rarity;

        static PropertyIDList Ids => GraphicsManager.I.PropertyID;

        public void SetSlabTexture(Texture texture)
        {
            look.Set(Ids.MainTex, texture);
            foreach (var renderer in Renderers)
                renderer.SetBlock(look);
        }

        public void UpdateSlabTexture(Texture[] faces) => SetSlabTexture(faces[System.Math.Clamp(rarity, 0, faces.Length - 1)]);

        public void SetActive(bool isActive)
        {
            foreach (var renderer in Renderers)
                renderer.Enabled = isActive;
        }

        public void SetupRarity(int value) => rarity = value;

        public void SetResultTexture(Texture texture)
        {
            var prize = new PropertyBlock();
            prize.Set(Ids.MainTex, texture);
            prize.Set(Ids.Color, Color.White);
            ResultRenderer.SetBlock(prize);
        }

        public void ClearResultTexture()
        {
            var nothing = new PropertyBlock();
            nothing.Set(Ids.Color, Color.White.Faded(0));
            ResultRenderer.SetBlock(nothing);
        }
    }
}
