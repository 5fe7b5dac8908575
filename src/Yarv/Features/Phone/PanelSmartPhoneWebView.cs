/*
 * Shows either a server page or an error text in the same panel. The page view is made on the
 * first SetupWebView and reused by later calls, so SetupErrorMessage and OnTouchClose must allow
 * for there being none yet. Closing only hides the page.
 */
using System;
using Engine;

namespace Yarv;

/// <summary>An app that shows a page of the servers.</summary>
public abstract class PanelSmartPhoneWebView : PanelSmartPhoneBase
{
    /// <summary>The page fills this part of the app.</summary>
    [Stored] public RectTransform PageRoot;

    /// <summary>Stands in place of a page.</summary>
    [Stored] public Label ErrorMessageText;

    PageView? page;

    public override void Setup(PanelSmartPhone? panel, Transform? root, Action? onComplete)
    {
        Setup(panel, root);
        onComplete?.Invoke();
    }

    public void SetupWebView(string url)
    {
        // Made only once; the label for errors is handed over, too.
        if (page == null)
            page = PageRoot.AddPage(ErrorMessageText);
        ErrorMessageText.Object.Active = false;
        // The cookie is set before the page is shown; without a token its value is empty.
        page.SetCookie(url, "pt", NetworkManager.I.Communicator.GetToken() ?? "");
        page.Show(url);
    }

    public void SetupErrorMessage(string errorMessage)
    {
        ErrorMessageText.Text = errorMessage;
        ErrorMessageText.Object.Active = true;
        if (page != null)
            page.Shown = false;
    }

    public override void OnTouchClose()
    {
        base.OnTouchClose();
        if (page != null)
            page.Shown = false;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ErrorMessageText.Object.Active = false;
    }
}
