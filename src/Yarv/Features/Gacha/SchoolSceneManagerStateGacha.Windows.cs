/*
 * Answers the taps that lay something over the machines: contents, tickets, the gold shop and web
 * pages. Windows run through Begin, which drops a tap while the input lock is held, and then
 * ShowBefore, which closes the menu, fades the machines out, waits for the window and ends in
 * ReturnToTop. Web pages start no routine; they keep the lock until the page calls back.
 */
using System;
using System.Collections;
using Engine;
using Yarv.Network;
using Yarv.Networking;
using Yarv.WebAPI.Model;

namespace Yarv;

// What opens before the machines, and goes again.
public sealed partial class SchoolSceneManagerStateGacha
{
    static PanelGlobalMenu Menu => UIManager.I.PanelGlobalMenu!;

    public void OnClickContent(ModelGacha gacha) => Begin(ShowBefore(
        () => UIManager.I.PreparePanel<PanelGachaContents>(window => window.Setup(gacha, this)).Attend()));

    public void OnClickTicket()
    {
        // Done before the window gets the list, so that it is set up without expired tickets.
        RemoveExpiredTicket();
        Begin(ShowBefore(() => UIManager.I.ShowPanel<PanelGachaTicket>(window => window.Setup(gachaTicketList)).Attend()));
    }

    public void OnClickJewel() => Begin(BuyGold());

    /// <summary>What is new about a machine.</summary>
    public void OnClickBanner(ModelGacha gacha)
    {
        if (!string.IsNullOrEmpty(gacha.NewsUrl))
            OpenPage(new Uri(new Uri(Credentials.ApiHost), gacha.NewsUrl).AbsoluteUri, WebviewType.News);
    }

    /// <summary>The chances of a machine.</summary>
    public void OnClickDetail(ModelGacha gacha)
    {
        if (MasterDataManager.I.MasterWebviewUrls.TryGetValue(WebviewType.GachaItemList, out var page))
            OpenPage($"{page.Url}&id={gacha.Id}", WebviewType.News);
    }

    public void OpenPage(WebviewType type)
    {
        // A type without a row opens nothing.
        if (MasterDataManager.I.MasterWebviewUrls.TryGetValue(type, out var page))
            OpenPage(page.Url, type);
    }

    void OpenPage(string url, WebviewType type)
    {
        // No using here: the method returns at once, and the lock has to outlast it. Its release
        // is handed on as the page's callback.
        var input = BasePanel.InputLocker.Hold(this);
        UIManager.I.CreateWebPage(url, true, type, input.Dispose);
    }

    /// <summary>Shows something in the machines' place. They come back when it has closed.</summary>
    IEnumerator ShowBefore(Func<IEnumerator> show)
    {
        // Held until the iterator ends, so taps are refused during the return as well.
        using var input = BasePanel.InputLocker.Hold(this);
        Menu.Close();
        BasePanel.SetActiveNonUI(false, FadeTime);
        BasePanel.RootCanvasGroup.FadeTo(0, FadeTime);
        yield return show();
        yield return ReturnToTop(FadeTime);
    }

    IEnumerator ReturnToTop(double duration)
    {
        if (!isMedalMode)
            BasePanel.UpdateJewelAndTicket(gachaTicketList.Count, CountTime);
        yield return BasePanel.RootCanvasGroup.FadeTo(1, FadeTime);
        BasePanel.SetActiveNonUI(true, duration);
        // Where only medals are allowed the menu stays closed after a window.
        if (!isMedalOnly)
            Menu.Open();
    }

    IEnumerator BuyGold()
    {
        yield return GoldShop.Open(BasePanel);
        BasePanel.UpdateJewelAndTicket(gachaTicketList.Count, CountTime);
    }

    void RemoveExpiredTicket()
    {
        PanelGachaConfirm.RemoveExpiredTicket(gachaTicketList);
        BasePanel.UpdateJewelAndTicket(gachaTicketList.Count, CountTime);
    }
}
