/*
 * Setup gives the button its wallpaper number and tap handler and starts loading the thumbnail,
 * which the button holds until it is destroyed.
 */
using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A wallpaper to choose.</summary>
public sealed class PanelSmartPhoneOptionWallPaperButton : Component
{
    /// <summary>Shown while it is chosen.</summary>
    [Stored] public SceneObject SelectingBg;

    [Stored] public RawImage Thumbnail;

    readonly AssetHolder<Texture> thumbnailAsset = new();
    Action<int>? onClick;

    public int WallPaperId { get; private set; }

    public void Setup(int id, Action<int> onClick)
    {
        (WallPaperId, this.onClick) = (id, onClick);
        // Hidden until the picture has loaded, so that no blank or earlier image shows meanwhile.
        Thumbnail.Enabled = false;
        var names = AssetPath.OmbrPhone.BG.Thumbnail;
        thumbnailAsset.LoadUI(names.Of(id), picture => (Thumbnail.Texture, Thumbnail.Enabled) = (picture, true));
    }

    public void OnClick() => onClick?.Invoke(WallPaperId);

    protected override void OnDestroyed() => thumbnailAsset.Release();
}
