using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>A text in its rectangle. One that is too tall runs over the edge and is still drawn.</summary>
public sealed class Label : Graphic
{
    static readonly TextLayout Ruler = new();

    readonly TextLayout layout = new();
    string text = "";
    Font? font;
    float size = 14;
    float weight;
    TextAlignment alignment;
    bool wraps = true;
    float lineSpacing = 1;
    float letterSpacing;
    bool fits;
    int smallestSize = 10;
    int largestSize = 40;
    bool markup = true;
    bool japaneseBreaks;
    int visibleCharacters = -1;

    bool arranged;
    Vector2 arrangedFor;
    float arrangedScale;
    int atlasVersion;
    float preferredWidth = -1;
    float preferredHeight = -1;
    float preferredHeightFor;

    [Stored]
    public string Text
    {
        get => text;
        set => Set(ref text, value ?? "");
    }

    /// <summary>Null for <see cref="Font.Default"/>.</summary>
    [Stored]
    public Font? Font
    {
        get => font;
        set => Set(ref font, value);
    }

    /// <summary>Height of an em, in canvas units.</summary>
    [Stored]
    public float Size
    {
        get => size;
        set => Set(ref size, value);
    }

    /// <summary>A round stroke added to the letters, in em.</summary>
    [Stored]
    public float Weight
    {
        get => weight;
        set => Change(ref weight, value);
    }

    [Stored]
    public TextAlignment Alignment
    {
        get => alignment;
        set => Change(ref alignment, value);
    }

    /// <summary>Breaks lines that are wider than the rectangle; otherwise they run over its edge.</summary>
    [Stored]
    public bool Wraps
    {
        get => wraps;
        set => Set(ref wraps, value);
    }

    /// <summary>From line to line, in sizes.</summary>
    [Stored]
    public float LineSpacing
    {
        get => lineSpacing;
        set => Set(ref lineSpacing, value);
    }

    /// <summary>Added to each letter's room, as a share of it.</summary>
    [Stored]
    public float LetterSpacing
    {
        get => letterSpacing;
        set => Set(ref letterSpacing, value);
    }

    /// <summary>
    /// Takes the largest whole size, from <see cref="SmallestSize"/> to <see cref="LargestSize"/>, that the rectangle has room for. A text
    /// that doesn't wrap is then broken only where it is too wide at the smallest size.
    /// </summary>
    [Stored]
    public bool Fits
    {
        get => fits;
        set => Set(ref fits, value);
    }

    [Stored]
    public int SmallestSize
    {
        get => smallestSize;
        set => Set(ref smallestSize, value);
    }

    [Stored]
    public int LargestSize
    {
        get => largestSize;
        set => Set(ref largestSize, value);
    }

    /// <summary>The size that is drawn: <see cref="Size"/>, or what the rectangle has room for.</summary>
    public float FittedSize
    {
        get
        {
            Arrange();
            return fits ? layout.Size : size;
        }
    }

    /// <summary>Reads the tags color, size, b and i. Switch it off for everything that a player has typed.</summary>
    [Stored]
    public bool Markup
    {
        get => markup;
        set => Set(ref markup, value);
    }

    /// <summary>Keeps closing signs and small kana off the beginnings of lines, and opening signs off their ends.</summary>
    [Stored]
    public bool JapaneseBreaks
    {
        get => japaneseBreaks;
        set => Set(ref japaneseBreaks, value);
    }

    /// <summary>How many characters are shown, blanks counted and tags not; −1 for all. Lines stay as they are.</summary>
    [Stored]
    public int VisibleCharacters
    {
        get => visibleCharacters;
        set => Change(ref visibleCharacters, value);
    }

    /// <summary>Of the text on one line for each of its paragraphs.</summary>
    public float PreferredWidth
    {
        get
        {
            CheckScale();
            if (preferredWidth < 0)
            {
                Ruler.Arrange(text, Style(), float.PositiveInfinity);
                preferredWidth = Ruler.Width;
            }

            return preferredWidth;
        }
    }

    /// <summary>At the rectangle's present width.</summary>
    public float PreferredHeight
    {
        get
        {
            CheckScale();
            var width = wraps ? RectTransform.Rect.Width : float.PositiveInfinity;
            if (preferredHeight < 0 || preferredHeightFor != width)
            {
                Ruler.Arrange(text, Style(), width);
                (preferredHeight, preferredHeightFor) = (Ruler.Height, width);
            }

            return preferredHeight;
        }
    }

    public int LineCount
    {
        get
        {
            Arrange();
            return layout.Lines.Length;
        }
    }

    public override Texture MainTexture => GlyphAtlas.Texture;

    protected override bool SnapsToPixels => true;

    private protected override bool IsOutdated => atlasVersion != GlyphAtlas.Version || arrangedScale != Scale;

    /// <summary>
    /// Room of a caret before the character at an index of the text, in the label's own space: no width, and the line's height.
    /// </summary>
    public Rect Caret(int index)
    {
        Arrange();
        return layout.Caret(index, RectTransform.Rect, alignment);
    }

    /// <summary>Index of the text at which a caret stands nearest to a point of the label's own space.</summary>
    public int IndexAt(Vector2 point)
    {
        Arrange();
        return layout.IndexAt(point, RectTransform.Rect, alignment);
    }

    protected override void Populate(List<CanvasVertex> into)
    {
        Arrange();
        atlasVersion = GlyphAtlas.Version;
        new TextMesh(layout, arrangedScale, weight, true).Add(RectTransform.Rect, alignment, Colour, visibleCharacters, into);
    }

    protected internal override void AddOutline(Outline outline, ReadOnlySpan<CanvasVertex> over, List<CanvasVertex> into)
    {
        if (over.Length <= layout.Letters.Length * 6)
            new TextMesh(layout, arrangedScale, weight, true).AddOutline(over, outline.Width, outline.Colour, into);
        else
            base.AddOutline(outline, over, into);
    }

    void Set<T>(ref T field, T value)
    {
        if (!Replace(ref field, value))
            return;
        MarkDirty();
        arranged = false;
        preferredWidth = preferredHeight = -1;
    }

    void CheckScale()
    {
        if (arrangedScale == Scale)
            return;
        arrangedScale = Scale;
        arranged = false;
        preferredWidth = preferredHeight = -1;
    }

    void Arrange()
    {
        CheckScale();
        var room = RectTransform.Rect.Size;
        if (arranged && (arrangedFor == room || !wraps && !fits))
            return;
        (arranged, arrangedFor) = (true, room);
        if (fits)
            layout.Fit(text, Style(), smallestSize, largestSize, room.X, room.Y, wraps);
        else
            layout.Arrange(text, Style(), wraps ? room.X : float.PositiveInfinity);
    }

    TextStyle Style() => new(font is { Destroyed: false } own ? own : Font.Default, size, arrangedScale)
    {
        LetterSpacing = letterSpacing,
        LineSpacing = lineSpacing,
        Markup = markup,
        JapaneseBreaks = japaneseBreaks,
    };
}
