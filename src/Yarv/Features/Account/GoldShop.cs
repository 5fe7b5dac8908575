using Engine;

namespace Yarv;

/// <summary>Where the currency is bought that is paid for with real money.</summary>
public static class GoldShop
{
    /// <summary>Opens it over a panel, which takes no input meanwhile.</summary>
    /// <returns>Waits for its end.</returns>
    public static IWaitable Open(PanelBase parent)
    {
        var isRead = false;
        var hold = parent.InputLocker.Hold(parent);
        UIManager.I.OpenDialog("ゴールドの売り場は、まだ じゅんび中です。", DialogType.Close, onCompleteClose: _ =>
        {
            isRead = true;
            hold.Dispose();
        });
        return Wait.Until(() => isRead);
    }
}
