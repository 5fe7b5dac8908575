using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// A text with readings, emoji, and names that it looks up itself. It can appear character by character. Settings that change take effect
/// with the next <see cref="RefreshLayout"/>, which runs each frame.
/// </summary>
[Needs(typeof(RectTransform))]
public sealed class YarvText : BehaviourBase
{
    [Stored] public Font? Font;
    [Stored] public float FontSize = 14;

    /// <summary>A round stroke added to the letters, in em.</summary>
    [Stored] public float Weight;

    /// <summary>From line to line, in font sizes.</summary>
    [Stored] public float LineSpacing = 1;

    /// <summary>Size of readings as a share of the font's.</summary>
    [Stored] public float RubyScale = 0.5f;

    /// <summary>Gives a line with readings a larger share of the height.</summary>
    [Stored] public bool AutoStuffLineSpace;

    /// <summary>Added to each letter's room, as a share of it. A text that is already there keeps its own.</summary>
    [Stored] public float Kerning;

    [Stored] public TextAlignment TextAnchor = TextAlignment.MiddleCentre;
    [Stored] public Color Color = Color.White;

    /// <summary>0 for none.</summary>
    [Stored] public float OutlineSize;

    [Stored] public Color OutlineColor = Color.Black;

    /// <summary>Offset of the shadow; zero for none.</summary>
    [Stored] public Vector2 ShadowLength;

    [Stored] public Color ShadowColor = Color.Black;

    /// <summary>The rectangle takes the text's size.</summary>
    [Stored] public bool IsAutoFitting;

    /// <summary>How many characters are shown, see <see cref="GetNonTagLength"/>; negative for all.</summary>
    [Stored] public int LengthOfView = -1;

    [Stored] string text = "";
    [Stored] bool horizontalOverflow;

    /// <summary>All elements below. Stored so that the copy of a text that is in use can do away with those that came along.</summary>
    [Stored] readonly List<SceneObject> elements = [];

    int nonTagLength;
    bool isDirty;

    /// <summary>Once set, names stand in place of their ids, and line breaks in place of "\n".</summary>
    public string Text
    {
        get => text;
        set
        {
            if (text == value)
                return;
            text = value ?? "";
            if (!Object.IsTemplate)
                UpdateLineData();
        }
    }

    public List<YarvTextLine> Lines { get; } = [];

    /// <summary>Lets long lines run over the edge; otherwise they break.</summary>
    public bool HorizontalOverflow
    {
        get => horizontalOverflow;
        set
        {
            if (horizontalOverflow == value)
                return;
            horizontalOverflow = value;
            RefreshLayout();
        }
    }

    public RectTransform MyRectTransform => (RectTransform)Transform;

    /// <summary>In whole units, as small type needs it.</summary>
    internal float RubySize => (int)(FontSize * RubyScale);

    /// <summary>Brings everything below up to date at once.</summary>
    public void RefreshLayout()
    {
        UpdateRectTransform();
        if (isDirty)
            CreateObjects();
        foreach (var line in Lines)
            line.UpdateTextComponent();
        StackLines();
        ShowLength();
    }

    /// <summary>Fits the rectangle to the text, if that is wanted.</summary>
    public void UpdateRectTransform()
    {
        if (!IsAutoFitting)
            return;
        var size = new Vector2(GetMaxWidth(), GetHeight());
        MyRectTransform.Size = size;
        if (Get<LayoutElement>() is { } element)
            (element.PreferredWidth, element.PreferredHeight) = (size.X, size.Y);
    }

    /// <summary>Of the widest line.</summary>
    public float GetMaxWidth()
    {
        var width = 0f;
        foreach (var line in Lines)
            width = MathF.Max(width, line.Width);
        return width;
    }

    /// <summary>Without the readings of the first line, which stand above it.</summary>
    public float GetHeight()
    {
        var height = 0f;
        foreach (var line in Lines)
            height += (height == 0 ? FontSize : MathF.Max(FontSize * LineSpacing, HeightWithRuby(line))) + MoreRows(line);
        return height;
    }

    /// <summary>How many lines high it is if readings count as lines.</summary>
    public int GetNeedLineNum(bool ignoreRuby)
    {
        var number = Lines.Count;
        foreach (var line in Lines)
            number += !ignoreRuby && line.IsRuby ? 1 : 0;
        return number;
    }

    public bool IsRuby() => Lines.Exists(static line => line.IsRuby);

    /// <summary>Counts visible characters, emoji and line breaks.</summary>
    public int GetNonTagLength() => nonTagLength;

    internal T Make<T>(string name) where T : Graphic, new()
    {
        var element = new SceneObject(name, Transform) { Layer = Object.Layer };
        elements.Add(element);
        var graphic = element.Add<T>();
        graphic.HitTest = false;
        if (graphic is Label)
        {
            graphic.Add<Outline>();
            graphic.Add<Shadow>();
        }

        return graphic;
    }

    protected override void OnCreated()
    {
        DestroyElements();
        UpdateLineData();
    }

    protected override void OnLateFrame() => RefreshLayout();

    void UpdateLineData()
    {
        isDirty = true;
        text = TextReferences.Resolve(text.Replace("\\n", "\n"));
        var lines = text.Length == 0 ? [] : text.Split('\n');
        if (Lines.Count > lines.Length)
            Lines.RemoveRange(lines.Length, Lines.Count - lines.Length);
        for (var i = 0; i < lines.Length; i++)
            if (i < Lines.Count)
                Lines[i].SetText(lines[i]);
            else
                Lines.Add(new YarvTextLine(this, lines[i]));
        nonTagLength = System.Math.Max(lines.Length - 1, 0);
        foreach (var line in Lines)
            nonTagLength += line.NonTagText.Length;
    }

    void CreateObjects()
    {
        isDirty = false;
        DestroyElements();
        for (var i = 0; i < Lines.Count; i++)
            Lines[i].CreateObjects(i);
    }

    void DestroyElements()
    {
        foreach (var element in elements)
            Destroy(element);
        elements.Clear();
    }

    void StackLines()
    {
        var y = GetStartY();
        for (var i = 0; i < Lines.Count; i++)
        {
            var line = Lines[i];
            if (i > 0 && line.IsRuby)
                y -= FontSize * MathF.Max(RubyScale - (LineSpacing - 1), 0);
            line.SetPosition(y);
            y -= MathF.Max(FontSize * LineSpacing, AutoStuffLineSpace ? HeightWithRuby(line) : 0) + MoreRows(line);
        }
    }

    /// <summary>Upper edge of the first line, seen from the middle of the rectangle.</summary>
    float GetStartY() => ((int)TextAnchor / 3) switch
    {
        0 => MyRectTransform.Size.Y / 2,
        1 => GetHeight() / 2,
        _ => GetHeight() - MyRectTransform.Size.Y / 2,
    };

    float HeightWithRuby(YarvTextLine line) => FontSize * (line.IsRuby ? 1 + RubyScale : 1);

    float MoreRows(YarvTextLine line) => (line.Rows - 1) * FontSize * LineSpacing;

    /// <summary>A line's end counts as one character.</summary>
    void ShowLength()
    {
        var left = LengthOfView;
        foreach (var line in Lines)
        {
            line.SetLengthOfView(left);
            if (left >= 0)
                left = System.Math.Max(left - line.NonTagText.Length - 1, 0);
        }
    }
}
