namespace Yarv;

/// <summary>For screens on which gold is spent.</summary>
public static class GoldShop
{
    /// <summary>Lets the player buy some, once. The panel takes no input meanwhile.</summary>
    public static PanelVisit<PanelBuyAccountingItem> Open(PanelBase parent) =>
        PanelBuyAccountingItem.OpenPanel(static shop => shop.OnCompleteBuy = () => shop.Close()).Hold(parent.InputLocker.Hold(parent));
}
