using System.Numerics;
using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>
/// Builds screens out of parts that all look alike. Every part is made below a component of a template and handed back, so that a panel
/// keeps what it needs and binds its own methods.
/// </summary>
/// <param name="cache">Keeps the drawn pictures between builds; without one, each is drawn anew.</param>
public sealed class Kit(BuildCache? cache = null)
{
    public SpriteBook Sprites { get; } = new(cache);

    public Font Font { get; } = new("MotoyaLMaru", "VL Gothic")
    {
        Name = "dynamicmain",
        Advances = [new FixedAdvance { Characters = ",.:'", Width = 0.3f }, new FixedAdvance { Characters = " ", Width = 0.35f }],
    };

    /// <summary>The template of a panel that fills its canvas.</summary>
    public T Screen<T>(string name) where T : Component, new()
    {
        var root = SceneObject.Template(name);
        Place.Fill().Apply(root.MakeRect(), default);
        return root.Add<T>();
    }

    /// <summary>An object with a component.</summary>
    public T Make<T>(Component parent, string name, Place place, float width = 0, float height = 0) where T : Component, new()
    {
        var made = Box(parent, name, place, width, height);
        return made.Add<T>();
    }

    /// <summary>An empty rectangle that holds others.</summary>
    public RectTransform Box(Component parent, string name, Place place, float width = 0, float height = 0)
    {
        var rect = new SceneObject(name, parent.Transform).MakeRect();
        place.Apply(rect, new Vector2(width, height));
        return rect;
    }

    /// <summary>A picture from the book. The place is that of the thing itself; its line and shadow reach beyond.</summary>
    public Image Picture(Component parent, string picture, Place place, float scale = 1)
    {
        var source = PictureBook.Get(picture);
        var name = picture[(picture.IndexOf('/') + 1)..];
        var image = Make<Image>(parent, name, place, source.Frame.Width * scale, source.Frame.Height * scale);
        image.Sprite = Sprites[picture];
        image.HitTest = false;
        var (rect, rim) = (image.RectTransform, source.Overhang);
        rect.OffsetMin -= new Vector2(rim.Left, rim.Bottom) * scale;
        rect.OffsetMax += new Vector2(rim.Right, rim.Top) * scale;
        return image;
    }

    /// <summary>A picture whose anchor, such as a figure's feet, stands at the place.</summary>
    public Image Figure(Component parent, string picture, Place place)
    {
        var image = Picture(parent, picture, place);
        var rect = image.RectTransform;
        place.Sized(rect.SizeDelta.X, rect.SizeDelta.Y).On(image.Sprite!.Pivot).Apply(rect, default);
        return image;
    }

    /// <summary>An icon in the version whose lines suit its size.</summary>
    public Image Icon(Component parent, string icon, Place place, float size)
    {
        var picture = size < 44 ? $"icon/{icon}_small" : $"icon/{icon}";
        return Picture(parent, picture, place, size / PictureBook.Get(picture).Frame.Width);
    }

    /// <summary>A sign of one colour.</summary>
    public Image Sign(Component parent, string glyph, Place place, float size, SKColor colour)
    {
        var sign = Picture(parent, $"glyph/{glyph}", place, size / 24);
        sign.Colour = colour.ToColor();
        return sign;
    }

    /// <summary>A sheet of paper, or whatever else lies under other parts. Pointers stop at it.</summary>
    public RectTransform Sheet(Component parent, string picture, Place place)
    {
        var source = PictureBook.Get(picture);
        var sheet = Box(parent, picture[(picture.IndexOf('/') + 1)..], place, source.Frame.Width, source.Frame.Height);
        Picture(sheet, picture, Place.Fill()).HitTest = true;
        return sheet;
    }

    /// <summary>A text on one line, as long as it fits; then it shrinks, and in the end it breaks.</summary>
    public Label Text(Component parent, string text, Lettering style, Place place, TextAlignment alignment = TextAlignment.MiddleCentre)
    {
        var label = Make<Label>(parent, "text", place, 0, style.Size);
        (label.Text, label.Font, label.Alignment, label.HitTest) = (text, Font, alignment, false);
        (label.Size, label.Weight, label.Colour, label.LetterSpacing) = (style.Size, style.Weight, style.Colour.ToColor(), style.Spacing);
        (label.Wraps, label.JapaneseBreaks) = (false, true);
        if (label.RectTransform.Size.X > 0)
            (label.Fits, label.SmallestSize, label.LargestSize) = (true, Lettering.Smallest, (int)style.Size);
        if (style.Outline is { } line)
        {
            var outline = label.Add<Outline>();
            (outline.Width, outline.Colour) = (style.OutlineWidth, line.ToColor());
        }

        return label;
    }

    /// <summary>A text of several lines in a rectangle.</summary>
    public Label Paragraph(Component parent, string text, Lettering style, Place place, TextAlignment alignment = TextAlignment.UpperLeft)
    {
        var label = Text(parent, text, style, place, alignment);
        (label.Wraps, label.Fits, label.LineSpacing) = (true, false, 1.4f);
        return label;
    }
}
