/*
 * Runs the gold shop, from the list of products to the store's answer. On opening it makes a
 * button for each product and, if no valid birthday is known, asks for one and closes without it.
 * A tap on a product starts Buy, which passes through the parental password, the server's
 * permission and the native store in that order, and stops at the first step that isn't passed.
 * Each of these flows holds the input lock to its end, so taps on products or links are ignored
 * meanwhile.
 */
using System;
using System.Collections;
using System.Numerics;
using Dravik;
using Dravik.Plugins;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Sells gold for real money. The store is asked only when the player's age is known, his parents agree, and the servers have nothing against
/// it. One purchase at a time.
/// </summary>
[Template("PanelBuyAccountingItem")]
public sealed class PanelBuyAccountingItem : PanelBase
{
    const double OpenTime = 0.5;
    const double CloseTime = 0.25;

    [Stored] public RectTransform Window;
    [Stored] public PanelBuyAccountingItemButton BuyButton;
    [Stored] public RectTransform BuyListParent;

    /// <summary>Covers the goods until the player's age is known.</summary>
    [Stored] public SceneObject BirthdayNullFilter;

    static GlobalDataManager Global => GlobalDataManager.I;

    /// <summary>Runs when the store has answered, whatever it said.</summary>
    public Action? OnCompleteBuy { get; set; }

    /// <param name="onSetup">Gets the panel before it opens.</param>
    public static PanelVisit<PanelBuyAccountingItem> OpenPanel(Action<PanelBuyAccountingItem>? onSetup = null) =>
        UIManager.I.ShowPanel(onSetup);

    public void OnClickBuyJewel(SaleProduct product)
    {
        // The lock is taken as soon as Buy starts, so a second tap can't begin another purchase.
        if (!InputLocker.IsLocked)
            Run(Buy(product));
    }

    public void OnClickClose() => Close();

    public void OnClickTermsOfServiceLink() => OpenPage(WebviewType.GoldTerms);

    public void OnClickMarkBasedOnSpecificTradeLink() => OpenPage(WebviewType.CommercialTransactions);

    public void OnClickNotationIsBasedOnTheFundSettlementLawArticle13Link() => OpenPage(WebviewType.PaymentLaw);

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        // The opening tween grows the window from here to full size.
        Window.LocalScale = Vector3.Zero;
        foreach (var product in Global.SaleProductList)
        {
            var button = Instantiate(BuyButton, BuyListParent);
            // The copy is switched on explicitly, so it shows even if the template is inactive.
            button.Object.Active = true;
            button.Init(this, product);
        }

        BirthdayNullFilter.Active = !Global.IsValidBirthday;
    }

    protected override Tween CreateOpenTween() => Window.ScaleTo(1, OpenTime).Ease(Ease.OutBack);

    protected override void OnCompleteOpenTween()
    {
        base.OnCompleteOpenTween();
        // Asked only once the window has finished opening, so the dialog doesn't appear over a
        // moving window.
        if (!Global.IsValidBirthday)
            Run(AskBirthday());
    }

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        // A page opened from one of the links would otherwise outlive the shop.
        UIManager.I.ClosePanelWebPage();
    }

    protected override Tween CreateCloseTween() => Window.ScaleTo(0, CloseTime).Ease(Ease.InBack);

    /// <summary>Without an answer there is nothing to buy here.</summary>
    IEnumerator AskBirthday()
    {
        using var input = InputLocker.Hold(this);
        yield return UIManager.I.ShowPanel<PanelBirthdayDialogBox>().Attend();
        // Read again, because the dialog may have been left without a valid date.
        BirthdayNullFilter.Active = !Global.IsValidBirthday;
        if (!Global.IsValidBirthday)
            Close();
    }

    IEnumerator Buy(SaleProduct product)
    {
        using var input = InputLocker.Hold(this);
        // Null means a password is needed and hasn't been entered. Without the parental flag it is
        // empty from the start, so the question is skipped.
        var password = Global.ParentalFlag ? null : "";
        if (password is null)
            yield return AskParents(entered => password = entered);
        // The password dialog was left without an answer, so neither the server nor the store is
        // asked.
        if (password is null)
            yield break;

        // Iterators can't return a value, so the permission comes back through the callback. It
        // stays false on a failed request or a refusal.
        var isAllowed = false;
        yield return AskServers(product, password, () => isAllowed = true);
        if (!isAllowed)
            yield break;
        yield return new WaitForCallback(done =>
        {
            // Registered before the request, so that even an immediate answer finds it. The result
            // is ignored here: the wait ends on success and failure alike.
            NativeReceiver.I.OnCompletePurchaseAction = _ => done();
            Native.RequestPurchase(product.ProductId, Global.UserIdHash);
        });
        OnCompleteBuy?.Invoke();
    }

    /// <summary>
    /// Waits until the dialog has closed. onEntered runs only when a password is submitted, so
    /// leaving the dialog any other way reports nothing.
    /// </summary>
    static IEnumerator AskParents(Action<string> onEntered) =>
        UIManager.I.ShowPanel<PanelParentPassConfirmDialog>(dialog =>
        {
            dialog.SetText("パスワードを入力してください。");
            dialog.OnTouchAction = password =>
            {
                // Handed over before closing, since the close ends the wait and Buy then reads the
                // password.
                onEntered(password);
                dialog.Close();
            };
        }).Attend();

    /// <summary>The player reads why he can't buy it. If he has only asked to be stopped, he may go on all the same.</summary>
    static IEnumerator AskServers(SaleProduct product, string password, Action onAllowed)
    {
        var request = NetworkManager.Request(new GoldCanPurchaseApi { Param = { ProductId = product.ProductId, Password = password } });
        yield return request;
        if (request.Response is not { } answer)
            yield break;
        // Three outcomes: permission goes straight on, the overuse stop goes on only if the player
        // says yes, and any other status shows the server's message and ends the purchase.
        if (answer.Result)
            onAllowed();
        else if (answer.StatusCode == StatusCode.ErrGoldOverLimiterOveruse)
            yield return UIManager.I.AttendDialog("使いすぎストッパーが動作しました。\n購入を続けますか？", DialogType.YesNo, onAllowed);
        else
            yield return UIManager.I.AttendDialog(answer.StatusMessage, DialogType.Close);
    }

    void OpenPage(WebviewType type)
    {
        if (InputLocker.IsLocked || !MasterDataManager.I.MasterWebviewUrls.TryGetValue(type, out var page))
            return;
        // Hold runs now, while the arguments are evaluated, and only its Dispose is passed on;
        // input stays locked until the page calls it.
        UIManager.I.CreateWebPage(page.Url, true, page.Type, InputLocker.Hold(this).Dispose);
    }
}
