/*
 * Runs the background download against test content servers, with groups of assets that partly
 * don't exist. Start begins it, WaitForStep waits for a stage, and Pause and Resume hold it back
 * and let it go. The instance is shared, so Dispose destroys it before the base cleans up.
 */
using System.Collections.Generic;
using Dravik;

namespace Yarv.Tests;

public sealed class PreDownloadTests(ContentServers servers) : ContentTest(servers)
{
    /// <summary>
    /// Runs once, before the first test, so that the group list is there when PreDownload looks for
    /// it. The groups hold one, no and five names.
    /// </summary>
    static PreDownloadTests()
    {
        var content = new BundleWriter();
        content.Add("PreDownloadAssets", new PreDownloadAssets
        {
            Groups = [new() { AssetNames = ["pictures/icon"] }, new(), new() { AssetNames = ["ui/panel", "gone/1", "gone/2", "gone/3", "gone/4"] }],
        });
        Resources.Open(content.ToArray());
    }

    public override void Dispose()
    {
        PreDownload.DestroyInstance();
        base.Dispose();
    }

    [Fact]
    public void Missing_files_stop_nothing()
    {
        Wait(AssetManager.LoadAsyncAssetBundleManifest(Servers.AssetVersion));
        Wait(PreDownload.I.WaitForStep(PreDownload.Step.AllTutorialEnd));      // not begun, so there is nothing to wait for
        Assert.True(PreDownload.I.CalcDownloadSize(PreDownload.Step.TitleEnd, PreDownload.Step.TerraEnd) > 0);

        PreDownload.I.Start();
        List<string> seen = [];
        var progress = new PreDownloadProgress(PreDownload.Step.TerraEnd, (current, total) => seen.Add($"{current}/{total}"), _ => { });
        progress.Register();
        Wait(PreDownload.I.WaitForStep(PreDownload.Step.AllTutorialEnd));
        // One and five names make six: the count gets there only if files that can't be had are
        // counted as done.
        while (PreDownload.I.GetCurrentCount() < 6)
            Frame();
        Assert.Equal(["0/2", "1/2", "2/2"], seen);
    }

    [Fact]
    public void A_pause_holds_back_what_has_not_begun()
    {
        PreDownload.I.Start();
        // No frame has run since Start, so the pause comes before any download could begin.
        PreDownload.Pause();
        Frames(20);
        Assert.False(PreDownload.IsActive());
        var waiting = NetworkManager.I.Run(PreDownload.I.WaitForStep(PreDownload.Step.TerraEnd));
        Frames(20);
        Assert.True(waiting.Waiting);
        PreDownload.Resume();
        Wait(waiting);
    }

    /// <summary>
    /// A unit is left only above its limit: 1,048,576 bytes still read as 1024.00KB, and one byte
    /// more as 1.00MB.
    /// </summary>
    [Theory]
    [InlineData(1000, "1000.00B")]
    [InlineData(1_048_576, "1024.00KB")]
    [InlineData(1_048_577, "1.00MB")]
    public void Sizes_are_told_in_units_that_fit(long bytes, string text)
    {
        var dialog = new SceneObject("dialog").Add<PanelFirstDownloadDialog>();
        dialog.DownloadSizeLabel = new SceneObject("label").Add<Label>();
        dialog.Setup(bytes);
        Assert.Equal(text, dialog.DownloadSizeLabel.Text);
    }
}
