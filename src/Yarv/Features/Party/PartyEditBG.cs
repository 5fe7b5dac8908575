using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The stage on which the party stands, with a shadow for each of its places.</summary>
public sealed class PartyEditBG : BehaviourBase
{
    [Stored] public SpriteRenderer BgSprite;

    /// <summary>In the order of the party.</summary>
    [Stored] public MeshRenderer[] Shadows = [];

    PropertyBlock[] blocks = [];

    public void SetShadowColor(int id, Color color)
    {
        blocks[id].Set(Shaders.Colour, color);
        Shadows[id].SetBlock(blocks[id]);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        blocks = Array.ConvertAll(Shadows, static _ => new PropertyBlock());
        foreach (var shadow in Shadows)
            shadow.SortingLayerId = BgSprite.SortingLayerId;
    }
}
