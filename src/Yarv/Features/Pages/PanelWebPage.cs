using System;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Networking;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A page of the servers, such as news or help, shown inside the game. The page fills the panel's own rectangle.</summary>
public sealed class PanelWebPage : PanelBase
{
    const string NoAddress = "目的のURLを発見できませんでした";
    const string NoPage = "ページを表示できませんでした";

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
            page = CreatePage();
        if (FooterOf(webType) is { } footer)
            FooterImage.Sprite = FooterSprits[footer];

        url ??= "";
        if (!string.IsNullOrEmpty(cookieName) && !string.IsNullOrEmpty(cookieValue))
            page.SetCookie(url, cookieName, cookieValue);
        page.SetCookie(url, "app_version", Device.VersionName);
        ChangeScreenRatioWebviewSet(url, EngineUtility.GetScreenRectFromRectTransform((RectTransform)page.Transform, UIManager.I.MainCanvas));
    }

    public void SetupErrorMessage(string errorMessage)
    {
        ErrorMessageText.Text = errorMessage;
        ErrorMessageText.Object.Active = true;
        page!.Shown = false;
    }

    /// <summary>The page asks the game for something.</summary>
    public void OnWebPageEvent(string msg) => UrlUtils.DoUrlAction(msg);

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

    PageView CreatePage()
    {
        var rect = new SceneObject("WebPage", Transform).MakeRect();
        (rect.AnchorMin, rect.AnchorMax, rect.SizeDelta) = (Vector2.Zero, Vector2.One, Vector2.Zero);
        var view = rect.Add<PageView>();
        view.Client = Credentials.ContentClient;
        view.TrustedHosts = [.. new[] { Credentials.ApiHost, Credentials.ApiCdnHost, Credentials.AssetHost }.Select(host => host.TrimEnd('/'))];
        (view.Font, view.Ink, view.FailureText) = (ErrorMessageText.Font, ErrorMessageText.Colour, NoPage);
        view.OnMessage = OnWebPageEvent;
        return view;
    }

    /// <param name="rect">In pixels of the stage, which may have fewer than the display.</param>
    void ChangeScreenRatioWebviewSet(string url, Rect rect)
    {
        var scale = Screen.Native / new Vector2(Screen.Width, Screen.Height);
        page!.SetMargins(
            (int)(rect.X * scale.X), (int)(rect.Y * scale.Y),
            (int)((Screen.Width - rect.Right) * scale.X), (int)((Screen.Height - rect.Top) * scale.Y));
        page.Shown = true;
        ErrorMessageText.Object.Active = false;
        if (url == "")
            SetupErrorMessage(NoAddress);
        else
            page.Load(url);
    }
}
