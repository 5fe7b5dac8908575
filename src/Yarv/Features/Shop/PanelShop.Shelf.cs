/*
 * Fills the panel with one shop's pictures, currency and goods, and takes the results of purchases
 * back in. Furnish loads the pictures and ends in ShowShelf, which sets the tabs and calls
 * ShowGoods; that rebuilds the goods of the chosen category, also when the tab changes. A tap on
 * an item opens the buy dialog with a BuyTrade, and its result returns through OnBuyComplete and
 * Refresh. The steps after Furnish look the shop up again by its id, since TakeShops replaces the
 * list and the shop may be gone from it.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.Networking;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// The shop that the player is in, and what it sells.
public sealed partial class PanelShop
{
    /// <summary>Seconds between the answer to a purchase and what follows from it.</summary>
    const double AfterPurchase = 0.2;

    [Stored] public LoadAsyncImage ShopBackBG;

    /// <summary>Before the keeper.</summary>
    [Stored] public LoadAsyncImage ShopFrontBG;

    /// <summary>Pattern behind the goods.</summary>
    [Stored] public LoadAsyncImage ShopBGTile;

    /// <summary>What is paid with, and how much of it the player has.</summary>
    [Stored] public LoadAsyncImage MoneyIcon;
    [Stored] public Label MoneyValue;

    /// <summary>Until when the shop is open.</summary>
    [Stored] public Label LimitTimeText;
    [Stored] public ShopTabGroup ShopTabGroup;
    [Stored] public ScrollView ScrollRect;
    [Stored] public ShopListItem ShopListItem;
    [Stored] public RectTransform NoItemText;
    [Stored] public LoadAsyncImage NewsButton;

    /// <summary>Holds the way back to the list. With a single shop the menu is there instead.</summary>
    [Stored] public Image FooterBGImage;

    /// <summary>
    /// The amount of the shop's exchange item, or the player's money when the shop has none.
    /// </summary>
    int PossessionCount => CurrentShop is { ExchangeItem: { } item } ? item.Amount : UserManager.I.Money;

    public void OnClickNews()
    {
        if (CurrentShop?.Master.NewsUrl is not { Length: > 0 } address)
            return;
        // The lock is handed on to the web page's callback and lasts until that runs. A relative
        // address is resolved against the API host; an absolute one is used as it is.
        var input = InputLocker.Hold(this);
        UIManager.I.CreateWebPage(new Uri(new Uri(Credentials.ApiHost), address).AbsoluteUri, true, WebviewType.News, input.Dispose);
    }

    public void OnClickItem(ShopListItem item)
    {
        if (item.IsSoldOut || CurrentShop is not { } shop)
            return;
        // Checked at the tap, because the shop's time can run out while the player is inside.
        if (shop.CheckOutOfTerm())
            UIManager.I.OpenDialog(BuyTrade.OutOfTerm, DialogType.Yes);
        else
            ShopBuyDialog.Show(this, new BuyTrade(item.Goods, shop.Master.EndAt, PossessionCount, OnBuyComplete));
    }

    /// <summary>Ends when the shop looks like itself.</summary>
    IEnumerator Furnish(ShopData shop)
    {
        // Set first, because ShowShelf and CharacterId find the shop through this id.
        currentShopId = shop.ShopId;
        var master = shop.Master;
        var (place, hasNews) = (master.BackgroundId, !string.IsNullOrEmpty(master.NewsUrl));
        NewsButton.Object.Active = hasNews;
        // The pictures load side by side and are awaited together; the texts and colours change
        // after that, so old and new don't mix for long.
        var loads = new List<IWaitable>
        {
            ShopBackBG.LoadAsync(AssetPath.Shop.BG.Of(place, false)),
            ShopFrontBG.LoadAsync(AssetPath.Shop.BG.Of(place, true)),
            ShopBGTile.LoadAsync(AssetPath.Shop.BGTile.Of(place)),
            MoneyIcon.LoadAsync(AssetPath.ItemIcon.Thumbnail.Of(shop.IconId)),
        };
        if (hasNews)
            loads.Add(NewsButton.LoadAsync(AssetPath.Shop.NewsButton.Of(place)));
        yield return loads.ToTaskSet();

        TitleText.Text = master.Name;
        FooterBGImage.Colour = Rgb(master.FooterR, master.FooterG, master.FooterB);
        LimitTimeText.ShowLimit(master.EndAt, Rgb(master.LimitTextR, master.LimitTextG, master.LimitTextB));
        FooterBGImage.Object.Active = shopData.Count != 1;
        ShowShelf(false);
    }

    /// <param name="keepActive">Stays with the chosen tab.</param>
    void ShowShelf(bool keepActive)
    {
        // After a refresh the shop may be missing from the new data; then the player is led back
        // to the list.
        if (CurrentShop is not { } shop)
        {
            OnClickBack();
            return;
        }

        MoneyValue.Text = PossessionCount.ToString("#,0");
        ShopTabGroup.SetCategories([.. shop.ShopItemData.Select(static goods => goods.Master.ShopItemCategory).Distinct()], keepActive);
        ShowGoods();
    }

    void ShowGoods()
    {
        var shelf = ScrollRect.Content!;
        // The item that serves as the template for the copies below is spared. The children are
        // copied to an array first, so that removing them can't disturb the loop.
        foreach (var old in shelf.Children.ToArray())
            if (old != ShopListItem.Transform)
                Destroy(old.Object);
        var goods = CurrentShop!.ShopItemData.FindAll(one => one.Master.ShopItemCategory == ShopTabGroup.CurrentCategory);
        foreach (var one in goods)
        {
            var item = Instantiate(ShopListItem, shelf);
            item.Object.Active = true;
            item.SetItem(one, PossessionCount);
        }

        NoItemText.Object.Active = goods.Count == 0;
        ScrollRect.Normalized = new(0, 1);
    }

    void OnBuyComplete(IReadOnlyCollection<ReloadType> reloadTypes, ShopBuyApiResponse response)
    {
        if (reloadTypes.Count > 0)
            ReloadInfo.Send(reloadTypes);
        SoundManager.I.After(AfterPurchase, static () => SoundManager.I.PlayOnce(SoundType.SE, Cues.Paid), true);
        // The panel may have been destroyed while the purchase was under way. The reload and the
        // sound don't need it, the shelf does.
        if (this != null)
            Refresh(response.BuyShopData);
    }

    void Refresh(List<ShopData> shops)
    {
        TakeShops(shops);
        // The data is replaced at once, but the shelf is redrawn 0.2 s later, as long as the sound
        // of a purchase waits.
        After(AfterPurchase, () => ShowShelf(true), true);
    }
}
