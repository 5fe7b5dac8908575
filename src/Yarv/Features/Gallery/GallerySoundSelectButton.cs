/*
 * Shows the number and title of one piece and passes a tap, with itself as argument, to the
 * callback from Setup; until Setup has run, a tap does nothing.
 */
using System;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A piece in the gallery's list of music.</summary>
public sealed class GallerySoundSelectButton : Component
{
    [Stored] public Label Number;
    [Stored] public Label Caption;
    [Stored] public GalleryChildSoundIndicator SoundIndicator;

    Action<GallerySoundSelectButton>? onClick;

    public MasterGallery MasterGallery { get; private set; } = null!;

    /// <summary>
    /// Serial number 7 reads No.007. The panel copies both texts when it chooses the piece.
    /// </summary>
    public void Setup(MasterGallery music, Action<GallerySoundSelectButton> onClick)
    {
        (MasterGallery, this.onClick) = (music, onClick);
        (Number.Text, Caption.Text) = ($"No.{music.SerialNumber:D3}", music.Title);
    }

    public void OnClick() => onClick?.Invoke(this);
}
