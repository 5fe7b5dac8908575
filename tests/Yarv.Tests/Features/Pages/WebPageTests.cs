/*
 * Checks web pages shown in a panel, and the actions and mail links that UrlUtils makes from
 * texts. The constructor replaces the network with one prepared reply and stores the panel's
 * template under the name it is loaded by. Open starts a page and waits until it has become the
 * current one, and its callback notes the page's name when it closes. The tests of UrlUtils need
 * no panel and look at the clipboard, the scene or the returned link.
 */
using System.Collections.Generic;
using System.Linq;
using System.Net.Http;
using Yarv.Networking;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class WebPageTests : PanelTest
{
    const string Address = "https://localhost/pages/news.html";

    readonly List<string> closed = [];
    readonly TestWeb web = new();

    public WebPageTests()
    {
        UI.MainCanvas.Camera = new SceneObject("Camera").Add<Camera>();
        GlobalDataManager.CreateObject();
        web.Replies.Enqueue(() => TestWeb.Text("<h1>News</h1>"));
        Credentials.ContentClient = new HttpClient(web);
        Store("PanelWebPage", Template<PanelWebPage>("PanelWebPage", panel =>
            (panel.FooterImage, panel.ErrorMessageText) = (Part<Image>(panel), Part<Label>(panel))));
    }

    [Fact]
    public void Dialogs_wait_until_the_last_page_has_closed()
    {
        var (older, newer) = (Open(Address, "older"), Open(Address, "newer"));
        Assert.Same(newer, UI.OpenPanelWebPage);

        older.Close();
        Frame();
        // Closing the older page must neither replace the newer one nor release the dialogs.
        Assert.Equal((newer, true), (UI.OpenPanelWebPage, UI.DialogLocker.IsLocked));

        UI.ClosePanelWebPage();
        Frame();
        Assert.Equal((null, false), (UI.OpenPanelWebPage, UI.DialogLocker.IsLocked));
        // Each page has reported its closing once, in the order in which they were closed.
        Assert.Equal(["older", "newer"], closed);
        Assert.Empty(UI.Panels);
    }

    [Fact]
    public void Whoever_asked_for_a_page_goes_on_when_it_can_not_be_shown()
    {
        // The stored object now lacks the PanelWebPage component, so loading succeeds but no page
        // can come of it. The callback must still run and the lock be released.
        Store("PanelWebPage", Template<PanelTextMessage>("Other"));
        UI.CreateWebPage(Address, false, WebviewType.Event, () => closed.Add("gone"));
        Until(() => closed.Count > 0);
        Assert.False(UI.DialogLocker.IsLocked);
    }

    /// <summary>
    /// The reply's markup is gone from the shown text. An empty address gives the message that the
    /// page's URL could not be found.
    /// </summary>
    [Theory]
    [InlineData(Address, "News")]
    [InlineData("", "目的のURLを発見できませんでした")]
    public void A_page_or_the_reason_for_its_absence_is_shown(string address, string text)
    {
        var panel = Open(address, "");
        Until(() => Texts().Any());
        Assert.Equal([text], Texts());

        // Collects the texts that are visible right now; it is a function so that the wait above
        // looks afresh each time.
        IEnumerable<string> Texts()
        {
            List<Label> labels = [];
            panel.GetAll(Scope.Children, labels, activeOnly: true);
            return labels.Select(label => label.Text).Where(shown => shown != "");
        }
    }

    /// <summary>
    /// Only the first colon separates action and value, so "copy:a:b" copies "a:b", and an empty
    /// value empties the clipboard. Action names are compared with regard to case, and what isn't
    /// accepted is passed over without a log entry.
    /// </summary>
    [Theory]
    [InlineData("copy:", "")]
    [InlineData("copy:a:b", "a:b")]
    [InlineData("Copy:a", "before")]
    [InlineData("browser:file:///etc/passwd", "before")]
    [InlineData("checkPurchase:x", "before")]
    public void Pages_may_ask_for_few_things(string message, string clipboard)
    {
        Clipboard.Text = "before";
        UrlUtils.DoUrlAction(message);
        Assert.Equal(clipboard, Clipboard.Text);
        Assert.Empty(Logged);
    }

    /// <summary>
    /// In a dungeon the scene isn't even asked to move. A held player is asked for but doesn't get
    /// there, so the medal mode must stay off.
    /// </summary>
    [Theory]
    [InlineData(false, false, "Gacha", true)]
    [InlineData(false, true, "Gacha", false)]
    [InlineData(true, false, "", false)]
    public void Only_who_gets_to_the_gacha_sees_its_medals_first(bool isInDungeon, bool isHeld, string moves, bool showsMedals)
    {
        MessageManager.CreateObject();
        Yarv.Network.MasterDataManager.CreateObject();
        var field = new TestField { IsInDungeon = isInDungeon, HoldsPlayer = isHeld };
        IBattleScene.Running = field;
        UrlUtils.DoUrlAction("goto:medalGacha:now");
        // Cleared before the check, because the scene is static and a failing check would leave it
        // behind.
        IBattleScene.Running = null;
        Assert.Equal((moves, showsMedals), (string.Join(' ', field.Asked), GlobalDataManager.I.IsMedalGachaMode));
    }

    /// <summary>
    /// The subject's space becomes %20, and a backslash followed by n in the body, two characters
    /// here, becomes a line break, %0A. Empty and missing texts leave out their whole parameter.
    /// </summary>
    [Theory]
    [InlineData("紙 1", @"a\nb&c", "mailto:x@y.z?subject=%E7%B4%99%201&body=a%0Ab%26c")]
    [InlineData("", "a", "mailto:x@y.z?body=a")]
    [InlineData(null, null, "mailto:x@y.z")]
    public void Mails_have_their_texts_encoded(string? subject, string? body, string link) =>
        Assert.Equal(link, UrlUtils.MailLink("x@y.z", subject, body));

    PanelWebPage Open(string address, string name)
    {
        // A page may be open already, so the wait is for a different one and not just for any.
        var before = UI.OpenPanelWebPage;
        UI.CreateWebPage(address, false, WebviewType.Event, () => closed.Add(name));
        Until(() => !ReferenceEquals(UI.OpenPanelWebPage, before));
        return UI.OpenPanelWebPage!;
    }
}
