/*
 * Fills one copy of the prize template for GachaResults, which puts the waitable from Setup into
 * the set it awaits before any prize appears.
 */
using Engine;

namespace Yarv;

/// <summary>A prize among the results.</summary>
public sealed class GachaPrize : Component
{
    [Stored] public RectTransform IconRoot;
    [Stored] public Label NameText;
    [Stored] public RarityStar Stars;
    [Stored] public SceneObject NewMark;

    public IWaitable Setup(ModelGachaResultItem result)
    {
        // Item must not be null here, for its Id is read at once.
        var item = result.Item!;
        NameText.Text = MessageManager.GetPlainName(item.Id);
        Stars.SetRarity(result.Rarity);
        NewMark.Active = result.IsNew;
        return IconButton.CreateIcon(IconRoot, icon =>
        {
            icon.SetUpIcon(item, IconButtonMode.DungeonReward);
            icon.InvisibleName();
            icon.SetClickAction(() => PanelItemDetail.Show(item));
        });
    }
}
