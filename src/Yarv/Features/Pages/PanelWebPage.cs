using System;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A page of the servers, such as news or help, shown inside the game. The page fills the panel's own rectangle.</summary>
public sealed class PanelWebPage : PanelBase
{
    const string NoAddress = "目的のURLを発見できませんでした";

    [Stored] public Image FooterImage;

    /// <summary>For news, and for help and terms.</summary>
    [Stored] public Sprite[] FooterSprits = [];

    /// <summary>Stands in place of a page.</summary>
    [Stored] public Label ErrorMessageText;

    PageView? page;
    LockingContext? dialogsWait;
    Action? closeFunc;

    /// <summary>Loads the page. The panel is opened by its caller.</summary>
    /// <param name="cookieName">Empty for pages that needn't know the player.</param>
    /// <param name="closeFunc">Runs when the panel has closed.</param>
    public void Init(string? url, string? cookieName, string? cookieValue, WebviewType webType, Action? closeFunc)
    {
        Object.Active = true;
        dialogsWait ??= UIManager.I.DialogLocker.Hold(this);
        this.closeFunc = closeFunc;
        if (page == null)
            page = this.AddPage(ErrorMessageText);
        if (FooterOf(webType) is { } footer)
            FooterImage.Sprite = FooterSprits[footer];

        url ??= "";
        if (!string.IsNullOrEmpty(cookieName) && !string.IsNullOrEmpty(cookieValue))
            page.SetCookie(url, cookieName, cookieValue);
        ErrorMessageText.Object.Active = false;
        if (url == "")
            SetupErrorMessage(NoAddress);
        else
            page.Show(url);
    }

    public void SetupErrorMessage(string errorMessage)
    {
        ErrorMessageText.Text = errorMessage;
        ErrorMessageText.Object.Active = true;
        page!.Shown = false;
    }

    public void OnClickClose() => Close();

    protected override void OnCompleteCloseTween()
    {
        LetDialogsShow();
        Destroy(Object);
        closeFunc?.Invoke();
    }

    protected override void OnDestroyed()
    {
        LetDialogsShow();
        base.OnDestroyed();
    }

    static int? FooterOf(WebviewType type) => type switch
    {
        WebviewType.News => 0,
        WebviewType.Help or WebviewType.PaymentLaw or WebviewType.Privacy or WebviewType.Terms or WebviewType.GoldTerms
            or WebviewType.CommercialTransactions or WebviewType.Authentication => 1,
        _ => null,
    };

    void LetDialogsShow()
    {
        dialogsWait?.Dispose();
        dialogsWait = null;
    }
}
