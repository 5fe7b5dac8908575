using System;
using System.Collections;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Pages of the servers.</summary>
public static class WebPages
{
    extension(UIManager ui)
    {
        /// <summary>The latest page that is open.</summary>
        public PanelWebPage? OpenPanelWebPage => ui.Part<Part>().Latest;

        /// <param name="isUseCookie">The page needs to know the player.</param>
        /// <param name="closeFunc">Runs when the page has closed, or if it can't be shown.</param>
        public Routine CreateWebPage(string? url, bool isUseCookie, WebviewType webType, Action? closeFunc = null) =>
            ui.Run(ui.Part<Part>().Show(url, isUseCookie, webType, closeFunc));

        /// <summary>Asks where the terms of use stand, and shows them. Ends when the page has closed.</summary>
        /// <inheritdoc cref="CreateWebPage"/>
        public IEnumerator ShowTerms(bool isUseCookie)
        {
            var request = NetworkManager.Request(new WebviewGetTermsUrlApi());
            yield return request;
            if (request.Response?.TermsUrl is { } page)
                yield return new WaitForCallback(done => ui.CreateWebPage(page.Url, isUseCookie, WebviewType.Terms, done));
        }

        public void ClosePanelWebPage()
        {
            if (ui.OpenPanelWebPage != null)
                ui.OpenPanelWebPage!.Close();
        }
    }

    sealed class Part : UIPart
    {
        readonly AssetHolder<SceneObject> template = new();

        public PanelWebPage? Latest { get; private set; }

        public IEnumerator Show(string? url, bool isUseCookie, WebviewType webType, Action? closeFunc)
        {
            while (template.IsLoading)
                yield return null;
            if (!template.HasAsset)
                yield return template.LoadUITemplate("PanelWebPage");
            if (!template.HasAsset || UI.CreatePanelToMain<PanelWebPage>(template) is not { } panel)
            {
                closeFunc?.Invoke();
                yield break;
            }

            Latest = panel;
            var token = isUseCookie ? NetworkManager.I.Communicator.GetToken() : null;
            panel.Init(url, "pt", token, webType, closeFunc);
            panel.Open();
            panel.OnCompleteClose = () =>
            {
                if (ReferenceEquals(Latest, panel))
                    Latest = null;
            };
        }

        protected internal override void Release() => template.Release();
    }
}
