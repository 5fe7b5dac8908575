using System;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Keeps the pictures of the items that were shown last, so that they are there at once the next time.</summary>
public sealed class ItemThumbnailPool(int capacity = 15)
{
    /// <summary>Those shown last are at the end.</summary>
    readonly OrderedDictionary<int, AssetRef<Texture>> thumbs = [];

    /// <param name="id">Of the icon, or of the recipe, which shows what it makes.</param>
    /// <param name="onComplete">Gets a reference of its own; null if there is no such picture.</param>
    /// <returns>Null, without a call, for things of any other category.</returns>
    public AssetBundleLoading? Load(int id, ItemCategory category, Action<AssetRef<Texture>?> onComplete)
    {
        return category switch
        {
            ItemCategory.Item => IconManager.LoadThumbnail(id, Take),
            ItemCategory.Recipe => IconManager.LoadIconRecipe(id, Take),
            _ => null,
        };

        void Take(AssetRef<Texture>? arrived)
        {
            if (arrived?.Copy() is { } kept)
                Keep(id, kept);
            onComplete(arrived);
        }
    }

    public void ReleaseAll()
    {
        foreach (var kept in thumbs.Values)
            kept.Release();
        thumbs.Clear();
    }

    internal void Keep(int id, AssetRef<Texture> picture)
    {
        if (thumbs.Remove(id, out var former))
            former.Release();
        for (; thumbs.Count >= capacity; thumbs.RemoveAt(0))
            thumbs.GetAt(0).Value.Release();
        thumbs.Add(id, picture);
    }
}
