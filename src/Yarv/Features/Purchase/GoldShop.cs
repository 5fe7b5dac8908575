namespace Yarv;

/// <summary>For those who have too little gold for something.</summary>
public static class GoldShop
{
    /// <summary>Lets the player buy some, once.</summary>
    /// <param name="parent">Takes no input meanwhile.</param>
    public static PanelVisit<PanelBuyAccountingItem> Open(PanelBase? parent = null)
    {
        var visit = PanelBuyAccountingItem.OpenPanel(static shop => shop.OnCompleteBuy = () => shop.Close());
        return parent == null ? visit : visit.Hold(parent.InputLocker.Hold(parent));
    }
}
