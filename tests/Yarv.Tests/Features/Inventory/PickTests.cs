/*
 * Checks the panel for picking equipment, opened by the constructor with a need of two pieces.
 * Both of its callbacks write to one list, the picked ids as a joined text and a cancelled choice
 * as "nothing", so a test sees which answer came and how often.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class PickTests : PlayerTest
{
    readonly PanelEquipmentSelect panel;
    readonly List<string> answers = [];

    public PickTests()
    {
        CameraManager.CreateObject();
        panel = UI.CreatePanelToMain<PanelEquipmentSelect>(Template<PanelEquipmentSelect>("Pick", static panel =>
        {
            panel.BackGround = Part<BlurredStage>(panel);
            panel.BackGround.Picture = Part<RawImage>(panel);
            panel.MainTransform = panel.ContentRoot = Part<Image>(panel).RectTransform;
            (panel.TitleText, panel.AnnounceText, panel.SelectedText) = (Part<Label>(panel), Part<Label>(panel), Part<Label>(panel));
        }))!;
        panel.Open("", "", 2, [], new MasterEquipment(), [], ids => answers.Add(string.Join(' ', ids)), () => answers.Add("nothing"));
        Until(() => panel.IsOpened);
    }

    [Fact]
    public void No_more_than_needed_can_be_picked_and_one_more_only_for_another()
    {
        // 1 and 2 are picked and 3 is refused because two are enough. Touching 1 again drops it
        // and returns false, which makes room for 3.
        Assert.Equal([true, true, false, false, true], [.. new long[] { 1, 2, 3, 1, 3 }.Select(panel.OnTouchContent)]);
        Assert.Equal("2/2", panel.SelectedText.Text);
    }

    [Fact]
    public void The_back_key_is_an_answer_too()
    {
        PressBack();
        Until(() => panel.IsClosed);
        // Leaving by the back key must call the second callback exactly once, or whoever opened
        // the panel would go on waiting.
        Assert.Equal(["nothing"], answers);
        Assert.False(panel.InputLocker.IsLocked);
    }
}
