using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Networking;

namespace Yarv;

/// <summary>Pages of the servers inside the game's own screens.</summary>
static class PageViews
{
    const string NoPage = "ページを表示できませんでした";

    extension(Component parent)
    {
        /// <summary>A page that fills its parent, and looks like the text that stands in for it.</summary>
        public PageView AddPage(Label likeText)
        {
            var rect = new SceneObject("WebPage", parent.Transform).MakeRect();
            (rect.AnchorMin, rect.AnchorMax, rect.SizeDelta) = (Vector2.Zero, Vector2.One, Vector2.Zero);
            var view = rect.Add<PageView>();
            view.Client = Credentials.ContentClient;
            view.TrustedHosts = [.. new[] { Credentials.ApiHost, Credentials.ApiCdnHost, Credentials.AssetHost }.Select(host => host.TrimEnd('/'))];
            (view.Font, view.Ink, view.FailureText) = (likeText.Font, likeText.Colour, NoPage);
            view.OnMessage = UrlUtils.DoUrlAction;
            return view;
        }
    }

    extension(PageView page)
    {
        public void Show(string url)
        {
            page.SetCookie(url, "app_version", Device.VersionName);
            page.Fit();
            page.Shown = true;
            page.Load(url);
        }

        /// <summary>Margins count pixels of the display, which may have more than the stage.</summary>
        void Fit()
        {
            var rect = EngineUtility.GetScreenRectFromRectTransform((RectTransform)page.Transform, UIManager.I.MainCanvas);
            var scale = Screen.Native / new Vector2(Screen.Width, Screen.Height);
            page.SetMargins(
                (int)(rect.X * scale.X), (int)(rect.Y * scale.Y), (int)((Screen.Width - rect.Right) * scale.X), (int)((Screen.Height - rect.Top) * scale.Y));
        }
    }
}
