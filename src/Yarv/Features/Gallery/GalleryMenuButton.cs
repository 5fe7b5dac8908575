using Engine;

namespace Yarv;

/// <summary>The way to a page of the gallery, with how much of it the player has.</summary>
public sealed class GalleryMenuButton : Component
{
    [Stored] public Label ReleaseText;

    /// <summary>Something there hasn't been seen yet.</summary>
    [Stored] public SceneObject NewObject;

    public bool IsNew
    {
        get => NewObject.Active;
        set => NewObject.Active = value;
    }
}
