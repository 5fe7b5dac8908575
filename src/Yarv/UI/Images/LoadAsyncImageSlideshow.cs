/*
 * Keeps a set of sprites and shows them in rotation on one image. Add starts a loading; when it
 * arrives, the sprite moves from the loadings to the loaded list and the rotation starts over. An
 * id is in one of the two at a time, and Remove and Cleanup cancel or release accordingly.
 */
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Shows several sprites in turn, a second each, in the order in which they have arrived. Its owner knows them by ids.</summary>
public sealed class LoadAsyncImageSlideshow : LoadAsyncImageBase
{
    const double SecondsEach = 1;

    readonly Dictionary<int, AssetBundleLoading> assetBundleLoadings = new(3);
    readonly List<(int Id, AssetRef<Sprite> Sprite)> loadedSprites = new(3);
    Tween? rotation;
    /// <summary>
    /// Index into loadedSprites of the one on show; RemoveAt keeps it right.
    /// </summary>
    int currentEnchantIconIndex;

    /// <summary>Those that are still being loaded count too.</summary>
    public int Count => assetBundleLoadings.Count + loadedSprites.Count;

    public override bool IsLoadedAsset() => loadedSprites.Count > 0;

    /// <summary>Not for an id that is there already.</summary>
    public void Add(int id, AssetAddress asset)
    {
        // The callback may run before LoadAsyncSprite returns. Without this flag the finished
        // loading would be stored afterwards and counted twice.
        var arrived = false;
        var loading = LoadAsyncSprite(asset, sprite =>
        {
            arrived = true;
            assetBundleLoadings.Remove(id);
            loadedSprites.Add((id, sprite));
            // Only SetSprite switches the image on; ShowSprite merely swaps the picture.
            if (loadedSprites.Count == 1)
                SetSprite(sprite.Asset);
            StartSlideshow();
        });
        if (!arrived)
            assetBundleLoadings[id] = loading;
    }

    public void Remove(int id)
    {
        if (assetBundleLoadings.Remove(id, out var loading))
            loading.Cancel();
        if (loadedSprites.FindIndex(loaded => loaded.Id == id) is >= 0 and var at)
            RemoveAt(at);
        // One that is still loading counts, so the rotation may go on with a single loaded sprite,
        // which then follows itself.
        if (Count <= 1)
            StopSlideshow();
    }

    public void GetIds(List<int> res)
    {
        res.Clear();
        res.AddRange(assetBundleLoadings.Keys);
        res.AddRange(loadedSprites.Select(static loaded => loaded.Id));
    }

    /// <summary>Begins anew with the first sprite.</summary>
    public void StartSlideshow()
    {
        StopSlideshow();
        // A single sprite needs no rotation; -1 repeats it without end.
        if (loadedSprites.Count > 1)
            rotation = new TweenSequence().Interval(SecondsEach).Callback(ShowNext).Loops(-1).On(this);
    }

    /// <summary>Stays at the first sprite.</summary>
    public void StopSlideshow()
    {
        rotation?.Kill();
        rotation = null;
        ShowSprite(0);
    }

    public override void Cleanup()
    {
        // Killed first, so that no step shows a sprite already released.
        rotation?.Kill();
        foreach (var loading in assetBundleLoadings.Values)
            loading.Cancel();
        assetBundleLoadings.Clear();
        foreach (var (_, sprite) in loadedSprites)
            sprite.Release();
        loadedSprites.Clear();
        base.Cleanup();
    }

    void RemoveAt(int at)
    {
        loadedSprites[at].Sprite.Release();
        loadedSprites.RemoveAt(at);
        // If the one on show goes, the first follows. If an earlier one goes, the index moves
        // along: showing 2 and removing 0 gives 1, the same sprite.
        if (at == currentEnchantIconIndex)
            ShowSprite(0);
        else if (at < currentEnchantIconIndex)
            currentEnchantIconIndex--;
    }

    void ShowNext() => ShowSprite(currentEnchantIconIndex + 1);

    /// <summary>An image that its owner has switched off stays off.</summary>
    void ShowSprite(int index)
    {
        if (loadedSprites.Count == 0)
        {
            ResetSprite();
            return;
        }

        // Wraps around: with three sprites, index 3 becomes 0.
        currentEnchantIconIndex = index % loadedSprites.Count;
        Image.Sprite = loadedSprites[currentEnchantIconIndex].Sprite.Asset;
    }
}
