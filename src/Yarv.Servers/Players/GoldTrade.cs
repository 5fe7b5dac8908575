using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Gold for real money, of which none changes hands here. What the player may spend holds as in any store.</summary>
sealed class GoldTrade(Player player)
{
    /// <summary>What may be spent in a month below an age, the youngest first.</summary>
    static readonly (int Age, int Yen)[] Limits = [(16, 5_000), (18, 20_000)];

    PlayerState State => player.State;

    /// <summary>Tells whether the product may be bought. Only then can it be, once.</summary>
    public GoldCanPurchaseApiResponse Ask(string? productId, string passwordHash)
    {
        State.PermittedProductId = "";
        if (player.Game.World.SaleProducts.Find(product => product.ProductId == productId) is not { } product)
            return Refuse(StatusCode.ErrGoldNotGetData, "その商品は、もう売っていません。");
        if (State.Setting.Birthday == default)
            return Refuse(StatusCode.ErrGoldChargeIsNotEnabled, "生まれた年と月を、先に教えてください。");
        if (State.Setting.ParentalFlag && !player.ParentalLock.Opens(passwordHash))
            return Refuse(StatusCode.ErrGoldSafetyLockPasswordIsNotValid, "パスワードがちがいます。");
        if (SpentThisMonth() + product.PriceTaxInclude > Limit())
            return Refuse(StatusCode.ErrGoldOverLimitOfCharge, $"{Limit():N0}円までしか、ひと月に使えません。");

        State.PermittedProductId = product.ProductId;
        return State.Setting.StopperFlag        // it only makes the player think again
            ? Refuse(StatusCode.ErrGoldOverLimiterOveruse, "使いすぎストッパーが動作しました。")
            : new GoldCanPurchaseApiResponse { Result = true, StatusMessage = "" };
    }

    /// <summary>Hands out the product that the player may buy.</summary>
    /// <param name="amount">All that it brings.</param>
    public bool Buy(int amount)
    {
        var product = player.Game.World.SaleProducts.Find(product => product.ProductId == State.PermittedProductId);
        if (product is null || product.GoldCount + product.FreeGoldCount != amount)
            return false;
        (State.SpentYen, State.SpentMonth) = (SpentThisMonth() + product.PriceTaxInclude, Month());
        State.PermittedProductId = "";
        player.Gifts.Give(ItemIds.Value(ItemSubCategory.Gold, amount));
        return true;
    }

    static GoldCanPurchaseApiResponse Refuse(StatusCode code, string reason) => new() { StatusCode = code, StatusMessage = reason };

    int SpentThisMonth() => State.SpentMonth == Month() ? State.SpentYen : 0;

    int Month()
    {
        var month = player.Game.Clock.MonthOf(player.Game.Clock.Now);
        return month.Year * 12 + month.Month;
    }

    int Limit()
    {
        foreach (var (age, yen) in Limits)
            if (!player.IsAged(age))
                return yen;
        return int.MaxValue;
    }
}
