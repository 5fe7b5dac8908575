using Dravik;
using Engine;

namespace Yarv;

/// <summary>Shows one sprite by name. A new one takes the place of the old at once, and is seen when it has been loaded.</summary>
public sealed class LoadAsyncImage : LoadAsyncImageBase
{
    readonly AssetHolder<Sprite> holder = new();

    public override bool IsLoadedAsset() => holder.HasAsset;

    public AssetBundleLoading LoadAsync(AssetAddress asset)
    {
        Cleanup();
        return holder.Load(asset, SetSprite);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        holder.Release();
        ResetSprite();
    }
}
