/*
 * Fills one product row and passes a tap on to the shop panel that made it. Init must run before
 * the row can be tapped, as it supplies the panel and the product. The icon loads in the
 * background and is released with the row.
 */
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>An amount of gold and what it costs.</summary>
public sealed class PanelBuyAccountingItemButton : Component
{
    /// <summary>
    /// Local height of the total when there is no bonus note.
    /// </summary>
    const float TotalY = -52;

    /// <summary>Where there is a note below it.</summary>
    const float TotalYWithNote = -44;

    /// <summary>Tells what comes on top.</summary>
    [Stored] public Label ItemName;

    [Stored] public Label ItemPrice;
    [Stored] public RawImage IconImage;
    [Stored] public Label TotalText;

    readonly AssetHolder<Texture> icon = new();
    PanelBuyAccountingItem owner = null!;
    SaleProduct product = null!;

    public void Init(PanelBuyAccountingItem owner, SaleProduct product)
    {
        (this.owner, this.product) = (owner, product);
        var (texts, hasBonus) = (MessageManager.I, product.FreeGoldCount > 0);
        // With 100 gold and 20 free, the note reads (100+おまけ20個), the total is 120 and sits at
        // -44. Without free gold the note is empty and the total sits at -52.
        ItemName.Text = hasBonus ? $"({product.GoldCount}+<color=#FF649B>おまけ{product.FreeGoldCount}個</color>)" : "";
        ItemPrice.Text = $"{texts.Get(MessageKey.YEN)}{product.PriceTaxInclude:N0}";
        TotalText.Text = $"{product.GoldCount + product.FreeGoldCount}{texts.Get(MessageKey.COUNT)}";
        TotalText.Transform.LocalPosition = TotalText.Transform.LocalPosition with { Y = hasBonus ? TotalYWithNote : TotalY };
        icon.Load(AssetPath.Purchase.Of(product.IconName), texture =>
        {
            // The texture may arrive after the image has been destroyed.
            if (IconImage != null)
                IconImage.Texture = texture;
        });
    }

    public void OnClickBuyJewel() => owner.OnClickBuyJewel(product);

    protected override void OnDestroyed()
    {
        // Gives back the icon that Init loaded.
        icon.Release();
        base.OnDestroyed();
    }
}
