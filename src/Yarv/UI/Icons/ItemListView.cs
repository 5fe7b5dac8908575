using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The player's items as a grid of icons with pages. A tap tells what an item is. Its owner fills the lists.</summary>
public sealed class ItemListView : Component
{
    const string TemplateName = "ItemList/ItemIconButton";
    const int NumTextSize = 20;

    /// <summary>Shown when there is nothing to list.</summary>
    [Stored] public Label NoneItemText;
    [Stored] public UIScrollPagingGrid ItemListList;
    [Stored] public SceneObject PageBackButton;
    [Stored] public SceneObject PageNextButton;

    readonly AssetHolder<IconButton> buttonTemplate = new();

    public List<UserItem> ConsumeUserItems { get; } = [];

    public List<UserItem> MatUserItems { get; } = [];

    public List<UserItem> CoreUserItems { get; } = [];

    public List<UserItem> ValuablesUserItems { get; } = [];

    /// <summary>Loads the icons' template. <see cref="CreateItemButtons"/> needs it.</summary>
    public AssetBundleLoading SetUp() => buttonTemplate.LoadUITemplate(TemplateName);

    /// <summary>Without the stacks that are used up.</summary>
    public List<UserItem> CheckItemContents(List<UserItem> checkItems) => checkItems.FindAll(static stack => stack.Amount != 0);

    /// <summary>Null for kinds without a list of their own.</summary>
    public UserItem[]? SetItemlist(ItemSubCategory itemCategory) => itemCategory switch
    {
        ItemSubCategory.Item => [.. MatUserItems],
        ItemSubCategory.Key => [.. ValuablesUserItems],
        ItemSubCategory.CoreMaterial => [.. CoreUserItems],
        ItemSubCategory.MeatEggCooking => [.. ConsumeUserItems],
        _ => null,
    };

    public void CreateItemButtons(UserItem[] items)
    {
        NoneItemText.Object.Active = items.Length == 0;
        if (buttonTemplate.Asset != null)
            ItemListList.SetupGrid(items, buttonTemplate.Asset, SetUpCell);
    }

    public string GetPageNum() => ItemListList.PageText;

    public void SetActivePageButton()
    {
        PageBackButton.Active = ItemListList.HasPrevPage;
        PageNextButton.Active = ItemListList.HasNextPage;
    }

    public void OnClickPageBack() => ItemListList.PrevPage();

    public void OnClickPageNext() => ItemListList.NextPage();

    protected override void OnDestroyed() => buttonTemplate.Release();

    static void SetUpCell(UserItem stack, IconButton icon, int index)
    {
        if (MasterDataManager.I.GetMasterDataItem(stack.ItemId) is not { } item)
            return;
        icon.ChangeIconNumTextSize(NumTextSize);
        icon.Transform.LocalScale = Vector3.One;
        icon.SetUpIcon(item, IconButtonMode.Information, 0, stack.Amount);
        icon.SetClickAction(() => ItemInfoWindow.CreatePopup(item.Category, item.Id, static window => window.Open()));
    }
}
