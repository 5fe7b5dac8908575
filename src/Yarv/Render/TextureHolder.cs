using Dravik;
using Engine;

namespace Yarv;

/// <summary>Textures that a template brings along for its scripts.</summary>
public sealed class TextureHolder : BehaviourBase
{
    [Stored] public Texture[] Textures = [];

    public Texture? Get(int index) => index >= 0 && index < Textures.Length ? Textures[index] : null;
}
