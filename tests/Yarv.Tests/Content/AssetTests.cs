/*
 * Drives the asset manager through loading, caching, failing and cancelling against real local
 * servers. Most tests load the manifest first, since it tells which bundles exist and what they
 * depend on, then load the panel, whose sprite lies in a second bundle. Wait and Frame run the
 * game's frames by hand, so nothing arrives between two statements unless a test lets frames pass.
 * Failures reach the retry dialog of the base class, which notes the question and then retries if
 * Repair is set or cancels if it is null. StartGame in the middle of a test plays a new start with
 * the files still on the device.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Net;
using System.Net.Http;
using System.Net.Sockets;
using System.Threading.Tasks;
using Dravik;
using Sunderbow;
using Yarv.Asset;
using Yarv.Networking;

namespace Yarv.Tests;

public sealed class AssetTests(ContentServers servers) : ContentTest(servers)
{
    [Fact]
    public void A_template_comes_with_what_it_refers_to_and_all_go_with_the_last_reference()
    {
        LoadManifest();
        var panel = Load<SpriteRenderer>(AssetPath.TemplateAt("ui/panel"));
        var sprite = panel.Asset.Sprite!;
        Assert.Equal(2, sprite.Texture.Width);

        var second = Load<SceneObject>(AssetPath.TemplateAt("ui/panel"));
        var copy = second.Copy()!;
        var icon = Load<Sprite>(new("pictures/icon", "icon"));
        Assert.Same(sprite, icon.Asset);
        // Releasing one reference twice may count once only. Panel, second and copy make three
        // references; if the repeated release counted, the template would be gone while copy still
        // holds it.
        panel.Release();
        panel.Release();
        second.Release();
        Assert.True(copy.Asset != null && sprite != null);
        // The local variable is never set to null, so the comparison below turns true through the
        // engine's own test for destroyed objects. The sprite outlives the template because icon
        // still refers to it.
        var template = copy.Asset;
        copy.Release();
        Assert.True(template == null && sprite != null);
        icon.Release();
        Assert.True(sprite == null);
    }

    [Fact]
    public void A_second_start_fetches_nothing_but_the_manifest()
    {
        LoadManifest();
        Load<SceneObject>(AssetPath.TemplateAt("ui/panel"));
        // Memory is emptied and the game started anew, so the bundles can now come only from the
        // files on the device.
        Wait(AssetManager.CancelAll());
        AssetManager.ClearMemoryCache();

        StartGame();
        // Progress may be reported several times for one address; the set keeps it once.
        HashSet<string> urls = [];
        AssetManager.OnDownloadProgress += (url, _, _) => urls.Add(url);
        LoadManifest();
        Load<SceneObject>(AssetPath.TemplateAt("ui/panel"));
        Assert.Equal([$"{Servers.Running.Host}/assetbundles/Android/originalmanifest.bundle?hash={Servers.AssetVersion}"], urls);
    }

    [Fact]
    public void A_damaged_file_on_the_device_is_fetched_again()
    {
        LoadManifest();
        Wait(AssetManager.Download("ui/panel", AssetLoadPriority.Normal));
        var file = Files.List("AssetBundles/ui").Single();
        var bytes = Files.Read(file);
        // Flipping one bit keeps the length as it was, so comparing sizes cannot reveal the
        // damage.
        bytes[^1] ^= 1;
        Files.Write(file, bytes);

        // Does nothing, but must not be null, because the dialog would then answer with cancel
        // instead of retry.
        Repair = () => { };
        Load<SceneObject>(AssetPath.TemplateAt("ui/panel"));
        Assert.Equal(["読み込みに失敗しました"], Questions);
    }

    /// <summary>Sounds and films are never opened as bundles, so nobody else would notice.</summary>
    [Fact]
    public void A_file_that_has_lost_its_end_is_fetched_again()
    {
        LoadManifest();
        Wait(AssetManager.DownloadSingle("ui/panel", AssetLoadPriority.Normal));
        var file = Files.List("AssetBundles/ui").Single();
        var bytes = Files.Read(file);
        // One byte less than the manifest promises. The second DownloadSingle has to notice this
        // and bring the whole file, although it never opens it as a bundle.
        Files.Write(file, bytes[..^1]);

        AssetCache? cache = null;
        Wait(AssetManager.DownloadSingle("ui/panel", AssetLoadPriority.Normal, fetched => cache = fetched));
        Assert.Equal(bytes, File.ReadAllBytes(MediaAsset.GetSoundPath(cache!)));
    }

    [Fact]
    public void What_is_not_the_promised_file_never_gets_into_the_cache()
    {
        LoadManifest();
        var served = Servers.World.Bundle("ui/panel.bundle");
        var right = File.ReadAllBytes(served);
        File.WriteAllText(served, "<html>Please log in");
        // Runs after the failure and before the retry, the moment to see that the wrong answer was
        // not stored. It then puts the right file back, so the retry succeeds and one question
        // remains.
        Repair = () =>
        {
            Assert.Empty(Files.List("AssetBundles/ui"));
            File.WriteAllBytes(served, right);
        };
        Load<SceneObject>(AssetPath.TemplateAt("ui/panel"));
        Assert.Equal(["ダウンロードに失敗しました"], Questions);
    }

    [Fact]
    public void What_fails_together_is_asked_about_once()
    {
        LoadManifest();
        var files = new[] { "ui/panel", "pictures/icon" }.Select(name => Servers.World.Bundle(name + ".bundle"))
            .ToDictionary(file => file, File.ReadAllBytes);
        foreach (var file in files.Keys)
            File.WriteAllText(file, "<html>Please log in");
        List<Action> answers = [];
        // Collects the answers without giving any, so that both failures are pending at the same
        // time.
        AssetManager.RetryDialog = (_, onRetry, _) => answers.Add(onRetry);

        var panel = AssetManager.LoadAsync<SceneObject>(AssetPath.TemplateAt("ui/panel"), _ => { });
        // Answering before both bundles have failed would let the later failure ask a question of
        // its own, so the test waits for a logged line about each.
        Wait(Engine.Wait.Until(() => Logged.Count(line => line.Contains("panel.bundle") || line.Contains("icon.bundle")) == files.Count));
        foreach (var (file, right) in files)
            File.WriteAllBytes(file, right);
        // Assert.Single returns the one collected answer, which is called at once; this single
        // retry has to restart both downloads.
        Assert.Single(answers)();
        Wait(panel);
        Assert.True(panel.IsCompleted);
    }

    [Fact]
    public void A_full_disk_is_told_and_tried_again()
    {
        Assert.SkipUnless(File.Exists("/dev/full"), "Only Linux has a disk that is always full.");
        LoadManifest();
        // Writing an empty neighbour creates the folder, without which the link below could not be
        // made.
        Files.Write("bundletmp/ui/other", []);
        // The download writes to this .part file first. As a link to /dev/full it makes writing
        // fail for lack of space, until Repair deletes the link and the retry can create an
        // ordinary file.
        var place = Files.PathOf("bundletmp/ui/panel.part");
        File.CreateSymbolicLink(place, "/dev/full");
        Repair = () => File.Delete(place);
        Load<SceneObject>(AssetPath.TemplateAt("ui/panel"));
        Assert.Equal(["ダウンロードに失敗しました"], Questions);
        Assert.DoesNotContain(Logged, line => line.StartsWith("Exception"));
    }

    [Fact]
    public void A_return_to_the_title_waits_for_no_server()
    {
        // Port 0 lets the system pick a free port. The listener takes connections but never
        // answers, so the manifest request hangs until it is cancelled.
        using var silent = new TcpListener(IPAddress.Loopback, 0);
        silent.Start();
        Credentials.Use(new Credential("", "", $"https://{silent.LocalEndpoint}") { CertificatePins = [] });
        StartGame();
        AssetManager.LoadAsyncAssetBundleManifest(Servers.AssetVersion);
        Frames(5);

        var start = Stopwatch.GetTimestamp();
        Wait(AssetManager.CancelAll());
        Assert.True(Stopwatch.GetElapsedTime(start).TotalSeconds < 5);
    }

    [Fact]
    public void A_killed_download_leaves_nothing_behind()
    {
        LoadManifest();
        var web = Credentials.ContentClient;
        // Silence is a task that never completes, so the download stays unfinished and its .part
        // file remains, as after a kill.
        Credentials.ContentClient = new HttpClient(new TestWeb { Silence = new TaskCompletionSource().Task });
        AssetManager.Download("ui/panel", AssetLoadPriority.Normal);
        Until(() => Files.Exists("bundletmp/ui/panel.part"));

        // The new start itself has to clear the temporary folder. This is checked before the
        // working client is put back and anything else is downloaded.
        StartGame();
        Assert.Empty(Files.List("bundletmp", "*", true));
        Credentials.ContentClient = web;
        LoadManifest();
        Load<SceneObject>(AssetPath.TemplateAt("ui/panel"));
        Assert.Empty(Questions);
    }

    [Fact]
    public void A_cancelled_load_calls_nobody_and_keeps_nothing()
    {
        LoadManifest();
        var calls = 0;
        // Success and failure raise the same counter, so 0 shows that neither was called after the
        // cancel.
        var load = AssetManager.LoadAsync<SceneObject>(AssetPath.TemplateAt("ui/panel"), _ => calls++, _ => calls++);
        Frame();
        load.Cancel();
        Wait(AssetManager.CancelAll());
        Frames(3);
        Assert.Equal(0, calls);

        // Loading the same template after a new start shows that the cancelled load left nothing
        // that blocks it.
        StartGame();
        LoadManifest();
        Load<SceneObject>(AssetPath.TemplateAt("ui/panel"));
    }

    [Fact]
    public void A_holder_keeps_its_asset_until_the_next_has_come()
    {
        LoadManifest();
        var holder = new AssetHolder<EngineObject>();
        Wait(holder.Load(new("pictures/icon", "icon.png")));
        var icon = holder.Asset;
        ErrorBase? error = null;
        // The bundle exists but the asset in it does not. The holder reports the error and goes on
        // holding the icon.
        Wait(holder.Load(new("ui/panel", "missing"), onError: e => error = e));
        Assert.Same(AssetError.AssetBundleLoadFailed, error);
        Assert.Same(icon, holder.Asset);

        // Not waited for: the next Load on the same holder replaces it, so its callback must stay
        // silent.
        holder.Load(new("pictures/icon", "missing"), _ => Assert.Fail("This load was replaced."));
        Wait(holder.Load(AssetPath.TemplateAt("ui/panel")));
        Assert.IsType<SceneObject>(holder.Asset);
        holder.Release();
        Assert.False(holder.HasAsset);
        Assert.True(icon == null);
    }

    [Fact]
    public void A_holder_follows_the_load_that_an_answer_begins()
    {
        LoadManifest();
        // With the icon already in memory, the holder's load can answer before holder.Load has
        // returned, and that answer starts another load. The holder must follow the inner one, so
        // that Release cancels it and its callback never runs.
        Load<Sprite>(new("pictures/icon", "icon"));
        var holder = new AssetHolder<EngineObject>();
        holder.Load(new("pictures/icon", "icon.png"), _ => holder.Load(AssetPath.TemplateAt("ui/panel"), _ => Assert.Fail("It was cancelled.")));
        Assert.True(holder.IsLoading);
        holder.Release();
        Wait(AssetManager.CancelAll());
        Assert.False(holder.HasAsset);
    }

    [Fact]
    public void References_from_before_a_clean_up_touch_nothing_that_came_later()
    {
        LoadManifest();
        var old = Load<SceneObject>(AssetPath.TemplateAt("ui/panel"));
        AssetManager.ClearMemoryCache();
        LoadManifest();
        var first = Load<SceneObject>(AssetPath.TemplateAt("ui/panel"));
        // If this old reference counted against the new template, the only new one would be used
        // up and the next load would bring a different object.
        old.Release();
        Assert.Same(first.Asset, Load<SceneObject>(AssetPath.TemplateAt("ui/panel")).Asset);
    }

    [Fact]
    public void Collected_downloads_begin_together_and_bring_what_they_need()
    {
        LoadManifest();
        // Adding only collects names, and a repeated name does no harm; the downloads begin when
        // the using block ends, which is why no temporary file exists inside it.
        using (var downloads = AssetManager.BulkDownload())
        {
            downloads.Add("ui/panel");
            downloads.Add("ui/panel");
            Frames(2);
            Assert.Empty(Files.List("bundletmp", "*", true));
        }

        // Only the panel was added, so the second file is the icon, fetched as its dependency.
        Wait(Engine.Wait.Until(() => Files.List("AssetBundles/ui").Count + Files.List("AssetBundles/pictures").Count == 2));
        var ended = 0;
        // An empty list, and a list of files already on the device, must still report their end:
        // two calls.
        AssetManager.Download([], AssetLoadPriority.Normal, () => ended++);
        AssetManager.Download(["ui/panel", "pictures/icon"], AssetLoadPriority.Normal, () => ended++);
        Frames(3);
        Assert.Equal(2, ended);
    }

    [Fact]
    public void What_comes_with_the_program_needs_no_server()
    {
        using var shipped = new ShippedBundles();
        var writer = new BundleWriter();
        writer.Add("hint.txt", new TextAsset { Text = "hint" });
        ShippedBundles.Add("hint", writer);

        // The bundle has to be added before the start. No manifest is loaded from a server here,
        // so the built-in one must list it.
        StartGame();
        Assert.Equal("hint", Load<TextAsset>(new("hint", "hint.txt")).Asset.Text);
        // Neither a shipped bundle nor an unknown name adds to the size.
        Assert.Equal(0, AssetManager.CalcDownloadSize(["hint", "unknown"]));
        AssetRef<AssetBundleOriginalManifest>? builtIn = null;
        Wait(AssetManager.LoadAsyncResource<AssetBundleOriginalManifest>("InternalAssets", loaded => builtIn = loaded));
        Assert.Single(builtIn!.Copy()!.Asset.Datas);
    }

    [Fact]
    public void A_restart_tells_nothing_to_who_waits_for_what_comes_with_the_program()
    {
        var told = false;
        var load = AssetManager.LoadAsyncResource<TextAsset>("hint", _ => told = true);
        // Clearing the world before any frame has run ends the load with Cancel, and its callback
        // is not called.
        World.Clear();
        Assert.Same(AssetError.Cancel, load.Error);
        Assert.False(told);
    }

    [Fact]
    public void Names_that_lead_out_of_the_cache_end_the_load()
    {
        using var shipped = new ShippedBundles();
        var writer = new BundleWriter();
        writer.Add("hint.txt", new TextAsset { Text = "hint" });
        ShippedBundles.Add("hint", writer);
        // Changes the built-in manifest in memory so that hint needs a file above the cache
        // folder. The load must then end with Cancel instead of completing without it.
        Resources.Load<AssetBundleOriginalManifest>("InternalAssets")!.Datas.Single().Dependencies = ["../outside.bundle"];

        var load = AssetManager.LoadAsync<TextAsset>(new("hint", "hint.txt"), _ => Assert.Fail("It is not complete."));
        Wait(load);
        Assert.Same(AssetError.Cancel, load.Error);
        Wait(AssetManager.CancelAll());
    }

    [Fact]
    public void Missing_files_send_the_player_to_the_title()
    {
        LoadManifest();
        AssetManager.LoadAsync<SceneObject>(AssetPath.TemplateAt("ui/unknown"), _ => Assert.Fail("There is none."));
        // Repair is null, so the dialog posts a cancel; the two frames after this let it take
        // effect and show the message and the title.
        Wait(Engine.Wait.Until(() => Questions.Count > 0));
        Frames(2);
        Assert.Contains("ファイルが存在しません。", Player.Seen);
        Assert.Contains("title", Player.Seen);
        Wait(AssetManager.CancelAll());
    }

    void LoadManifest()
    {
        Wait(AssetManager.LoadAsyncAssetBundleManifest(Servers.AssetVersion));
        Assert.True(AssetManager.IsManifestLoaded());
    }

    /// <summary>
    /// Gives a reference of its own per call, to be released separately. If the load ends without
    /// success, the callback is not called and the result is null in spite of its type.
    /// </summary>
    static AssetRef<T> Load<T>(AssetAddress asset) where T : EngineObject
    {
        AssetRef<T>? loaded = null;
        Wait(AssetManager.LoadAsync<T>(asset, arrived => loaded = arrived));
        return loaded!;
    }
}
