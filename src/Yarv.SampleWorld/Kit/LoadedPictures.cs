using Engine;

namespace Yarv.SampleWorld;

/// <summary>Pictures that are loaded when they are asked for.</summary>
public static class LoadedPictures
{
    /// <summary>Shows one picture or several in turn, as its kind says.</summary>
    public static T LoadedPicture<T>(this Kit kit, Component parent, Place place) where T : LoadAsyncImageBase, new()
    {
        var image = kit.Make<Image>(parent, "picture", place);
        image.HitTest = false;
        var loaded = image.Add<T>();
        loaded.Image = image;
        return loaded;
    }

    /// <summary>The picture of any item; a sign stands for it until it has come.</summary>
    public static ItemIconImage ItemPicture(this Kit kit, Component parent, Place place, float size)
    {
        var item = kit.Make<ItemIconImage>(parent, "item", place, size, size);
        item.LoadingImage = kit.Sign(item, "reload", Place.Middle(), size * 0.4f, Palette.Ink.Light);
        item.Thumbnail = kit.Make<RawImage>(item, "picture", Place.Fill());
        item.Thumbnail.HitTest = false;
        item.Thumbnail.Object.Active = false;
        return item;
    }
}
