using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A shop in the list of shops.</summary>
public sealed class ShopButton : Component
{
    [Stored] public LoadAsyncImage BaseImage;
    [Stored] public Label NameText;

    /// <summary>There is something new in the shop.</summary>
    [Stored] public Image NewImage;

    /// <summary>Until when the shop is open.</summary>
    [Stored] public Label LimitTime;

    public ShopData Shop { get; private set; } = null!;

    /// <returns>The load of its picture.</returns>
    public IWaitable Setup(ShopData shop)
    {
        var master = shop.Master;
        (Shop, NameText.Text) = (shop, master.Name);
        NewImage.Object.Active = shop.IsNew;
        LimitTime.ShowLimit(master.EndAt, PanelShop.Rgb(master.TopLimitTextR, master.TopLimitTextG, master.TopLimitTextB));
        return BaseImage.LoadAsync(AssetPath.Shop.Button.Of(master.ButtonImageId));
    }
}
