/*
 * Tests the loading panel that UI opens and closes: the count of open waits, fades, the step
 * gauge, state labels and tips. The constructor creates the managers, then hands templates to
 * SetupLoading, after which UI.PanelLoading holds the instance used here. Fill supplies the parts
 * that a finished panel would bring along.
 */
using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;
using static Yarv.PanelLoading;

namespace Yarv.Tests;

public sealed class LoadingTests : PanelTest
{
    readonly PanelLoading loading;

    public LoadingTests()
    {
        UserManager.CreateObject();
        MasterDataManager.CreateObject();
        var cover = Template<PanelTransition>("Cover", panel => panel.MyRawImage = Part<RawImage>(panel));
        UI.SetupLoading(Template<PanelLoading>("PanelLoading", Fill), cover, Template<PanelTapReaction>("PanelTapReaction"));
        loading = UI.PanelLoading!;
    }

    [Fact]
    public void The_sign_stays_until_everyone_has_finished()
    {
        // Three opens need three closes, whatever their state: after one close the sign is still
        // there, after the third it is gone. The later single pair shows that the count is back at
        // zero.
        UI.OpenLoadUI();
        UI.OpenLoadUI();
        UI.OpenLoadUI(LoadState.Connect);
        UI.CloseLoadingUI();
        Assert.True(loading.Object.Active);
        UI.CloseLoadingUI();
        UI.CloseLoadingUI();
        Assert.False(loading.Object.Active);
        UI.OpenLoadUI(LoadState.Connect);
        UI.CloseLoadingUI();
        Assert.False(loading.Object.Active);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_wait_that_begins_just_as_the_screen_goes_is_seen_too(bool behindCover)
    {
        loading.OpenOutGameLoadingUI();
        Frames(20);
        loading.Close();
        // One frame lets the closing begin before the next wait opens. That wait has to turn it
        // round, ending active at alpha 1 and with the out-game root shown only if it was asked
        // for.
        Frame();
        if (behindCover)
            loading.OpenOutGameLoadingUI();
        else
            UI.OpenLoadUI();
        Frames(20);
        Assert.Equal((true, behindCover, 1f), (loading.Object.Active, loading.OutGameRoot.Object.Active, loading.MyCanvasGroup.Alpha));
    }

    [Fact]
    public void Each_step_lights_one_more_until_it_begins_anew()
    {
        // Select is lazy, so the opens happen while the assertion reads the results. Nothing
        // closes in between; the fourth open puts out all the lights and the fifth begins again
        // with one.
        var lit = Enumerable.Range(0, 5).Select(_ =>
        {
            UI.OpenLoadUI();
            return loading.StackGaugeImages.Count(image => image.Object.Active);
        });
        Assert.Equal([1, 2, 3, 0, 1], lit);
    }

    [Fact]
    public void A_state_that_lasts_shorter_than_its_fade_is_never_seen()
    {
        loading.OpenOutGameLoadingUI();
        Frames(20);
        // Both changes come without a frame between them, so the label must settle on the later
        // one at full alpha and not stop at "Connecting".
        loading.StateLabelChange(LoadState.Connect);
        loading.StateLabelChange(LoadState.Load);
        Frames(20);
        Assert.Equal(("Loading", 1f), (loading.OutGameStateText.Text, loading.OutGameStateText.Colour.A));
        loading.StateLabelChange(LoadState.Connect);
        Frames(20);
        Assert.Equal(("Connecting", 1f), (loading.OutGameStateText.Text, loading.OutGameStateText.Colour.A));
    }

    [Fact]
    public void Tips_are_drawn_once_each_from_those_that_fit_the_player()
    {
        // TipsCount is 3, yet two tips come out: a short supply is not filled up by repeating one.
        // Order() is there because the draw may give them in either order.
        loading.TipsUI.Open(
        [
            Tip(1), Tip(2), new() { Id = 3, Layout = 1, Priority = 0 }, new() { Id = 4, Layout = 1, Priority = 9, TutorialStatus = 10 },
            new() { Id = 5, Layout = 3, Priority = 9 },
        ]);
        Assert.Equal([1, 2], loading.TipsUI.SelectedTips.Select(tips => tips.Id).Order());
    }

    static MasterTips Tip(int id) => new() { Id = id, FileId = id, Layout = 1, Priority = 1 };

    static void Fill(PanelLoading panel)
    {
        (panel.OutGameRoot, panel.InGameRoot) = (Part<Image>(panel).RectTransform, Part<Image>(panel).RectTransform);
        (panel.OutGameStateText, panel.OutGameProgressText, panel.InGameStateText) =
            (Part<Label>(panel), Part<Label>(panel), Part<Label>(panel));
        panel.StackGaugeImages = [Part<Image>(panel), Part<Image>(panel), Part<Image>(panel), Part<Image>(panel)];
        var tips = panel.TipsUI = Part<LoadingTipsUI>(panel);
        (tips.MyCanvasGroup, tips.TipsCount) = (tips.Add<AlphaGroup>(), 3);
        tips.CharaTipsLayout = tips.OtherTipsLayout = new TipsLayout { Root = Part<Image>(tips).Object };
    }
}
