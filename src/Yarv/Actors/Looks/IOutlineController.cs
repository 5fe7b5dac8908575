using Engine;

namespace Yarv;

/// <summary>The line round an object that the player aims at.</summary>
public interface IOutlineController
{
    /// <summary>The line is seen.</summary>
    bool IsValidOutline { get; }

    void AttachOutlineMaterial();

    void DetachOutlineMaterial();

    /// <summary>Follows a change of body or clothes.</summary>
    /// <param name="isBodyMask">The body's picture is its mask.</param>
    void RepaintOutline(Texture? body, Texture? equip, bool isBodyMask, float outlineSize);

    void Cleanup();
}
