/*
 * Opens the help dialog from a help index built in memory and checks which pages it shows, when it
 * may be closed and what it tells the running scene. The constructor stores the dialog, its page
 * template and the index under the names they are loaded by, so it has to run before Open. Open
 * waits until the dialog has opened, and its callback counts the closings.
 */
namespace Yarv.Tests;

public sealed class HelpTests : PanelTest
{
    readonly TestField field = new();
    int closed;

    public HelpTests()
    {
        IBattleScene.Running = field;
        Store("PanelHelpDialog", Template<HelpDialog>("PanelHelpDialog", panel =>
        {
            (panel.BgMask, panel.CloseButton) = (Part<Image>(panel), Part<YarvButton>(panel));
            (panel.DialogRoot, panel.PageContentParent) = (Part<Image>(panel).RectTransform, Part<Image>(panel).RectTransform);
        }));
        Store("Help/HelpInformation", Template<HelpPageContent>("HelpInformation", page =>
            (page.SubTitle, page.TextObject) = (Part<Label>(page), Part<Label>(page))));
        var index = new BundleWriter();
        // Two entries share the key "Job", so that the test can tell the first entry's two pages
        // from the second's single one.
        index.Add("help/helpdata/helpdata.asset", new HelpDataList { Entries = [Entry("Job", "one", "two"), Entry("Job", "three")] });
        ShippedBundles.Add(AssetPath.Help.GetHelpIndexAssetBundleName(), index);
    }

    public override void Dispose()
    {
        // The running scene is static and would otherwise reach into later tests.
        IBattleScene.Running = null;
        base.Dispose();
    }

    /// <summary>
    /// Keys are compared with regard to case: "job" finds no entry, and the dialog opens without
    /// pages.
    /// </summary>
    [Theory]
    [InlineData("Job", 2)]
    [InlineData("job", 0)]
    public void A_key_has_the_pages_of_its_first_entry(string key, int pages)
    {
        var dialog = Open(key, 0);
        Assert.Equal(pages, dialog.PageContentParent.Children.Count);
        dialog.OnClickCloseButton();
        Until(() => closed > 0);
        // A few more frames give a second call of the callback the chance to show up.
        Frames(3);
        Assert.Equal(1, closed);
        Assert.Equal(["wait", "go on"], field.Asked);
    }

    [Fact]
    public void The_player_has_to_look_at_it_for_a_while()
    {
        var dialog = Open("Job", 1);
        dialog.OnPressBackKey();
        // With a delay of 1, the back key does nothing at first and the close button is still
        // disabled after 45 frames. After 25 more the delay is over and the same key closes the
        // dialog.
        Frames(45);
        Assert.Equal((true, false), (dialog.IsOpened, dialog.CloseButton.Enabled));

        Frames(25);
        dialog.OnPressBackKey();
        Assert.False(dialog.IsOpened);
    }

    static HelpData Entry(string key, params string[] texts) =>
        new() { IndexKeyName = key, HelpDatas = System.Array.ConvertAll(texts, text => new HelpFileData { HelpValue = text }) };

    HelpDialog Open(string key, float delay)
    {
        var visit = HelpDialog.OpenDialog(key, () => closed++, delay);
        Until(() => visit.Panel is { IsOpened: true });
        return visit.Panel!;
    }
}
