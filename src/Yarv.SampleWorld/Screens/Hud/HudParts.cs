using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Parts that several screens over the field share. Touches go through them to the field.</summary>
static class HudParts
{
    /// <summary>On the dark strip that carries it.</summary>
    public static readonly Lettering Name = Lettering.Body with { Size = 22, Colour = Palette.White };

    /// <summary>Straight on the field.</summary>
    public static readonly Lettering Free = Lettering.Body with { Colour = Palette.White, Outline = Palette.Ink, OutlineWidth = 3 };

    /// <summary>The template of something that panels make copies of.</summary>
    public static T Part<T>(this Kit kit, string name, Place place, float width, float height) where T : Component, new()
    {
        var part = kit.Screen<T>(name);
        place.Apply((RectTransform)part.Transform, new Vector2(width, height));
        return part;
    }

    /// <summary>A part of the HUD as large as the screen, which begins out of view.</summary>
    /// <param name="x">The way out, to the right.</param>
    /// <param name="y">Up.</param>
    public static TweenUI Region(this Kit kit, Component parent, string name, float x, float y)
    {
        var root = kit.Box(parent, name, Place.Fill());
        root.AnchoredPosition = new Vector2(x, y);
        return new TweenUI { Root = root, ClosePos = root.AnchoredPosition };
    }

    /// <summary>Paper that others lie on.</summary>
    public static RectTransform Frame(this Kit kit, Component parent, string picture, Place place)
    {
        var source = PictureBook.Get(picture);
        var frame = kit.Box(parent, picture[(picture.IndexOf('/') + 1)..], place, source.Frame.Width, source.Frame.Height);
        kit.Picture(frame, picture, Place.Fill());
        return frame;
    }

    /// <summary>A round window for a face, 92 wide, with a ring around it.</summary>
    /// <param name="ground">Behind the face; it can take any colour.</param>
    public static RawImage Face(this Kit kit, Component parent, out Image ground)
    {
        const float size = 92;
        ground = kit.Picture(parent, "ui/medal_ground", Place.Middle(), 2.6f);
        kit.Picture(parent, "ui/medal_ground", Place.Middle(), 2.6f).Colour = Color.White with { A = 0.35f };     // softens what it takes
        var window = kit.Picture(parent, "ui/medal_ground", Place.Middle(), 2.6f);
        window.Add<Mask>().ShowsGraphic = false;
        var face = kit.Make<RawImage>(window, "face", Place.Middle(), size, size);
        face.HitTest = false;
        kit.Picture(parent, "ui/face_ring", Place.Middle());
        return face;
    }

    /// <summary>A bar alone, as parts of faces have them.</summary>
    public static Image Bar(this Kit kit, Component parent, string fill, Place place)
    {
        var gauge = kit.ThinGauge(parent, fill, place);
        gauge.Lost.Object.Active = false;
        return gauge.Fill;
    }

    /// <summary>A picture that game code chooses.</summary>
    public static Image Blank(this Kit kit, Component parent, string name, Place place, float size)
    {
        var image = kit.Make<Image>(parent, name, place, size, size);
        image.HitTest = false;
        return image;
    }

    /// <summary>A row of pictures that are loaded one by one.</summary>
    public static LoadAsyncImage[] Icons(this Kit kit, Component parent, int count, float size, float left, float bottom)
    {
        var icons = new LoadAsyncImage[count];
        for (var i = 0; i < count; i++)
            icons[i] = kit.LoadedPicture<LoadAsyncImage>(parent, Place.BottomLeft(left + i * (size + 2), bottom).Sized(size, size));
        return icons;
    }

    /// <summary>Not seen itself: the panel makes copies.</summary>
    public static SceneObject AsTemplate(this Component part)
    {
        part.Object.Active = false;
        return part.Object;
    }
}
