using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The picture of a reward, and how much of it there is.</summary>
public sealed class RewardItem : Component
{
    [Stored] public RawImage ItemImage;
    [Stored] public Label ItemCount;

    AssetRef<Texture>? texture;
    int setUps;

    /// <summary>Null while there is none.</summary>
    public GeneralItem? Item { get; private set; }

    /// <summary>What an earlier set-up has left, or is still loading, gives way.</summary>
    /// <returns>The picture's load; null without one.</returns>
    public IWaitable? Setup(GeneralItem? item)
    {
        var setUp = ++setUps;
        Item = item;
        ItemImage.Object.Active = false;
        ItemCount.Object.Active = item is { Amount: > 0 };
        if (item is null)
            return null;
        ItemCount.Text = item.Amount.ToString();
        return item.Category == ItemCategory.StarCore
            ? IconManager.LoadCapsuleThumbnailImage(item.Id, (CoreRare)item.Rarity, Show)
            : IconManager.LoadThumbnailImage(item, Show);

        void Show(AssetRef<Texture>? arrived)
        {
            if (this == null || setUp != setUps)
            {
                arrived?.Release();
                return;
            }

            texture?.Release();
            texture = arrived;
            ItemImage.Texture = arrived?.Asset;
            ItemImage.Object.Active = arrived is not null;
        }
    }

    protected override void OnDestroyed() => texture?.Release();
}
