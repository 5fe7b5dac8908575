using System;
using System.Collections;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// Pages of the servers.
public sealed partial class UIManager
{
    readonly AssetHolder<SceneObject> webPageAsset = new();

    /// <summary>The latest page that is open.</summary>
    public PanelWebPage? OpenPanelWebPage { get; private set; }

    /// <param name="isUseCookie">The page needs to know the player.</param>
    /// <param name="closeFunc">Runs when the page has closed, or if it can't be shown.</param>
    public Routine CreateWebPage(string? url, bool isUseCookie, WebviewType webType, Action? closeFunc = null) =>
        Run(ShowWebPage(url, isUseCookie, webType, closeFunc));

    public void ClosePanelWebPage()
    {
        if (OpenPanelWebPage != null)
            OpenPanelWebPage.Close();
    }

    IEnumerator ShowWebPage(string? url, bool isUseCookie, WebviewType webType, Action? closeFunc)
    {
        while (webPageAsset.IsLoading)
            yield return null;
        if (!webPageAsset.HasAsset)
            yield return webPageAsset.LoadUITemplate("PanelWebPage");
        if (!webPageAsset.HasAsset || CreatePanelToMain<PanelWebPage>(webPageAsset) is not { } panel)
        {
            closeFunc?.Invoke();
            yield break;
        }

        OpenPanelWebPage = panel;
        var token = isUseCookie ? NetworkManager.I.Communicator.GetToken() : null;
        panel.Init(url, "pt", token, webType, closeFunc);
        panel.Open();
        panel.OnCompleteClose = () =>
        {
            if (ReferenceEquals(OpenPanelWebPage, panel))
                OpenPanelWebPage = null;
        };
    }
}
