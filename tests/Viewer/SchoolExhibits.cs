/*
 * Starts the UI through CommonExhibits.StartUI, with templates added in the callback where an
 * exhibit needs them, and then opens a panel, dialog or page. Help and web pages hand over a
 * callback that opens them anew, so they can be looked at repeatedly. Requests through the content
 * client go to PageFiles, which reads the pages from the source tree.
 */
using System.IO;
using System.Net.Http;
using System.Runtime.CompilerServices;
using System.Threading;
using System.Threading.Tasks;
using Yarv;
using Yarv.Networking;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>The school's screens, and what explains them.</summary>
static class SchoolExhibits
{
    public static void Places(Stage stage)
    {
        var ui = CommonExhibits.StartUI(stage, content => content.Add("QuestDoorButton", AreaButtons.QuestDoorButton(stage.Kit)));
        new SampleField(stage).AddFigure("title/sota", 290, 780);
        var hud = stage.Kit.Screen<PanelTextMessage>("Hud");
        PlaceButtons.RestRoomMenu(stage.Kit, hud, Place.Bottom(170));
        ui.CreatePanelToMain<PanelTextMessage>(hud.Object)!.Open();

        AreaButton? button = null;
        // The lambda refers to the very button it is passed to, so the variable has to be declared
        // first; it is read when the lambda runs, not when it is made.
        button = new AreaButton(() => button!.Dispose());
        ui.Every(0, 2, () => button.Show());
    }

    public static void Classroom(Stage stage)
    {
        var ui = CommonExhibits.StartUI(stage);
        ui.CreatePanelToMain<PanelArea>(ClassroomScreen.Classroom(stage.Kit).Object)!.Open();
    }

    public static void WebPage(Stage stage) => ShowPage(stage, "https://example.com/pages/help.html");

    public static void Prizes(Stage stage) => ShowPage(stage, "https://example.com/pages/gachaitemlist.html");

    public static void MissingPage(Stage stage) => ShowPage(stage, "");

    public static void Help(Stage stage)
    {
        var ui = CommonExhibits.StartUI(stage, content => AddHelp(stage.Kit, content));
        Open();

        // Passes itself on: when the dialog calls back, ui.After(1, Open) brings the same help up
        // again.
        void Open() => HelpDialog.OpenDialog("Fishing", () => ui.After(1, Open), 2);
    }

    static void AddHelp(Kit kit, SampleContent content)
    {
        content.Add("PanelHelpDialog", PageScreens.Help(kit));
        content.Add("Help/HelpInformation", PageScreens.HelpPage(kit));
        content.Add(AssetPath.Help.HelpIndex, HelpContent.Index);
        content.AddFile(AssetPath.Movie.GetAssetPath("fishing" + AssetPath.Movie.Extension), File.ReadAllBytes(BuiltWorld.Film("fishing")));
    }

    static void ShowPage(Stage stage, string address)
    {
        var ui = CommonExhibits.StartUI(stage, content => content.Add("PanelWebPage", PageScreens.WebPage(stage.Kit)));
        GlobalDataManager.CreateObject();
        // Set before Open, so that the client is in place when the page is made.
        Credentials.ContentClient = new HttpClient(new PageFiles());
        Open();

        void Open() => ui.CreateWebPage(address, false, WebviewType.Help, () => ui.After(1, Open));
    }

    /// <summary>Answers with the sample world's pages.</summary>
    sealed class PageFiles : HttpMessageHandler
    {
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellation)
        {
            // Only the file name counts: /pages/help.html reads help.html from the folder,
            // whatever the host. A name without a file makes the task fail.
            var page = Folder() + Path.GetFileName(request.RequestUri!.AbsolutePath);
            return new() { Content = new ByteArrayContent(new PrizeLists().Fill(await File.ReadAllBytesAsync(page, cancellation))) };
        }

        /// <summary>
        /// The compiler fills in the path of this source file when the argument is left out, so
        /// callers must not pass one. The pages are found only where the sources still lie at the
        /// path they were compiled from.
        /// </summary>
        static string Folder([CallerFilePath] string here = "") => Path.Combine(Path.GetDirectoryName(here)!, "../../src/Yarv.SampleWorld/Pages/");
    }
}
