using System.Numerics;
using Dravik;
using Yarv.Network;

namespace Yarv.Tests;

/// <summary>A game in which some pictures were downloaded. They are told apart by their width.</summary>
public abstract class PictureTest : PanelTest
{
    protected PictureTest()
    {
        MasterDataManager.CreateObject();
        MessageManager.CreateObject();
    }

    /// <summary>A bundle with a texture and its sprite.</summary>
    protected static void StorePicture(AssetAddress asset, int width)
    {
        var texture = new Texture("", width, 1);
        var writer = new BundleWriter();
        writer.Add($"{asset.Bundle}/{asset.Name}.png", texture);
        writer.Add($"{asset.Bundle}/{asset.Name}", new Sprite(texture));
        ShippedBundles.Add(asset.Bundle, writer);
    }

    /// <summary>The picture of an item's icon id; its width is that id.</summary>
    protected static void StoreIcon(int id) => StorePicture(AssetPath.ItemIcon.Thumbnail.Of(id), id);

    protected static void Keep(int id) => Keep(AssetPath.ItemIcon.Thumbnail.Of(id));

    /// <summary>Keeps a picture at hand, so that it comes within the call.</summary>
    protected static void Keep(AssetAddress asset)
    {
        var kept = false;
        AssetManager.LoadAsync<Sprite>(asset, _ => kept = true);
        Until(() => kept);
    }

    protected static T Make<T>(Transform parent, string name = "") where T : Component, new()
    {
        var made = new SceneObject(name, parent);
        made.MakeRect().SizeDelta = new Vector2(10);
        return made.Add<T>();
    }
}
