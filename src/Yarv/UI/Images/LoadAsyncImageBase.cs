using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Loads what an image shows, and gives it back when it isn't shown any more.</summary>
public abstract class LoadAsyncImageBase : Component
{
    /// <summary>The one beside it, unless another is named.</summary>
    [Stored] public Image Image;

    /// <summary>There is something to show.</summary>
    public abstract bool IsLoadedAsset();

    /// <summary>Gives everything back; the image is off then.</summary>
    public virtual void Cleanup()
    {
        if (Image != null)
            Image.Enabled = false;
    }

    public void ResetSprite()
    {
        if (Image == null)
            return;
        Image.Sprite = null;
        Image.Enabled = false;
    }

    public void SetSprite(Sprite sprite)
    {
        Image.Sprite = sprite;
        Image.Enabled = true;
    }

    /// <param name="onComplete">Gets the sprite, maybe within this call, unless the image is gone by then.</param>
    protected AssetBundleLoading LoadAsyncSprite(AssetAddress asset, Action<AssetRef<Sprite>> onComplete) =>
        AssetManager.LoadAsync<Sprite>(asset, sprite =>
        {
            if (Image == null)
                sprite.Release();
            else
                onComplete(sprite);
        });

    protected override void OnCreated()
    {
        if (Image == null)
            Image = Get<Image>()!;
        Image.Enabled = IsLoadedAsset();
    }

    protected override void OnDestroyed() => Cleanup();
}
