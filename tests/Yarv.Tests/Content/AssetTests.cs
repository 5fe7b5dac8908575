using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dravik;
using Engine;
using Sunderbow;
using Yarv.Asset;

namespace Yarv.Tests;

public sealed class AssetTests(ContentServers servers) : ContentTest(servers)
{
    [Fact]
    public void A_template_comes_with_what_it_refers_to_and_all_go_with_the_last_reference()
    {
        LoadManifest();
        var panel = Load<SpriteRenderer>("ui/panel", "panel.prefab");
        var sprite = panel.Asset.Sprite!;
        Assert.Equal(2, sprite.Texture.Width);

        var second = Load<SceneObject>("ui/panel", "panel.prefab");
        var copy = second.Copy()!;
        var icon = Load<Sprite>("pictures/icon", "icon");
        Assert.Same(sprite, icon.Asset);
        panel.Release();
        panel.Release();
        second.Release();
        Assert.True(copy.Asset != null && sprite != null);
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
        Load<SceneObject>("ui/panel", "panel.prefab");
        Wait(AssetManager.CancelAll());
        AssetManager.ClearMemoryCache();

        StartGame();
        HashSet<string> urls = [];
        AssetManager.OnDownloadProgress += (url, _, _) => urls.Add(url);
        LoadManifest();
        Load<SceneObject>("ui/panel", "panel.prefab");
        Assert.Equal([$"{Servers.Running.Host}/assetbundles/Android/originalmanifest.bundle?hash={Servers.AssetVersion}"], urls);
    }

    [Theory]
    [InlineData("truncated", 100)]
    [InlineData("damaged", -1)]
    public void A_damaged_file_on_the_device_is_fetched_again(string damage, int length)
    {
        LoadManifest();
        Wait(AssetManager.Download("ui/panel", AssetLoadPriority.Normal));
        var file = Files.List("AssetBundles/ui").Single();
        var bytes = Files.Read(file);
        bytes[^1] ^= 1;
        Files.Write(file, length < 0 ? bytes : bytes[..length]);

        Repair = () => { };
        Load<SceneObject>("ui/panel", "panel.prefab");
        Assert.True(Questions is ["読み込みに失敗しました"], damage);
    }

    [Fact]
    public void What_is_not_the_promised_file_never_gets_into_the_cache()
    {
        LoadManifest();
        var served = Servers.World.Bundle("ui/panel.bundle");
        var right = File.ReadAllBytes(served);
        File.WriteAllText(served, "<html>Please log in");
        Repair = () =>
        {
            Assert.Empty(Files.List("AssetBundles/ui"));
            File.WriteAllBytes(served, right);
        };
        Load<SceneObject>("ui/panel", "panel.prefab");
        Assert.Equal(["ダウンロードに失敗しました"], Questions);
    }

    [Fact]
    public void A_killed_download_leaves_nothing_behind()
    {
        LoadManifest();
        AssetManager.Download("ui/panel", AssetLoadPriority.Normal);
        Frame();
        Assert.Contains("bundletmp/ui/panel.part", Files.List("bundletmp", "*", true));

        StartGame();
        Assert.Empty(Files.List("bundletmp", "*", true));
        LoadManifest();
        Load<SceneObject>("ui/panel", "panel.prefab");
        Assert.Empty(Questions);
    }

    [Fact]
    public void A_cancelled_load_calls_nobody_and_keeps_nothing()
    {
        LoadManifest();
        var calls = 0;
        var load = AssetManager.LoadAsync<SceneObject>("ui/panel", "panel.prefab", _ => calls++, _ => calls++);
        Frame();
        load.Cancel();
        Wait(AssetManager.CancelAll());
        Frames(3);
        Assert.Equal(0, calls);

        StartGame();
        LoadManifest();
        Load<SceneObject>("ui/panel", "panel.prefab");
    }

    [Fact]
    public void A_holder_keeps_its_asset_until_the_next_has_come()
    {
        LoadManifest();
        var holder = new AssetHolder<EngineObject>();
        Wait(holder.Load("pictures/icon", "icon.png"));
        var icon = holder.Asset;
        ErrorBase? error = null;
        Wait(holder.Load("ui/panel", "missing", onError: e => error = e));
        Assert.Same(AssetError.AssetBundleLoadFailed, error);
        Assert.Same(icon, holder.Asset);

        holder.Load("pictures/icon", "missing", _ => Assert.Fail("This load was replaced."));
        Wait(holder.Load("ui/panel", "panel.prefab"));
        Assert.IsType<SceneObject>(holder.Asset);
        holder.Release();
        Assert.False(holder.HasAsset);
        Assert.True(icon == null);
    }

    [Fact]
    public void What_comes_with_the_program_needs_no_server()
    {
        using var shipped = new ShippedBundles();
        var writer = new BundleWriter();
        writer.Add("hint.txt", new TextAsset { Text = "hint" });
        ShippedBundles.Add("hint", writer);

        StartGame();
        Assert.Equal("hint", Load<TextAsset>("hint", "hint.txt").Asset.Text);
        Assert.Equal(0, AssetManager.CalcDownloadSize(["hint", "unknown"]));
        AssetRef<AssetBundleOriginalManifest>? builtIn = null;
        Wait(AssetManager.LoadAsyncResource<AssetBundleOriginalManifest>("InternalAssets", loaded => builtIn = loaded));
        Assert.Single(builtIn!.Copy()!.Asset.Datas);
    }

    [Fact]
    public void Missing_files_send_the_player_to_the_title()
    {
        LoadManifest();
        AssetManager.LoadAsync<SceneObject>("ui/unknown", "unknown.prefab", _ => Assert.Fail("There is none."));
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

    static AssetRef<T> Load<T>(string bundle, string asset) where T : EngineObject
    {
        AssetRef<T>? loaded = null;
        Wait(AssetManager.LoadAsync<T>(bundle, asset, arrived => loaded = arrived));
        return loaded!;
    }
}
