using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>One line of a <see cref="YarvText"/>: a label, and a small label for each reading and a picture for each emoji in it.</summary>
public sealed class YarvTextLine
{
    readonly YarvText owner;
    readonly List<RawImage> emojis = [];
    LineMarkup markup;

    internal YarvTextLine(YarvText owner, string text)
    {
        this.owner = owner;
        SetText(text);
    }

    /// <summary>What is seen, without markup. An emoji counts as a blank.</summary>
    public string NonTagText => markup.VisibleText;

    /// <summary>Null until the text has been laid out.</summary>
    public Label? LabelText { get; private set; }

    /// <summary>For balloons that write a line on their own; comes and goes with the label.</summary>
    public TextMaxVisibleCharacters? MaxVisibleCharacters { get; private set; }

    public List<Label> RubyTexts { get; } = [];

    public bool IsRuby => markup.Rubys.Count > 0;

    internal float Width => (owner.Font == null ? Font.Default : owner.Font).Width(markup.LabelText, owner.FontSize) * (1 + owner.Kerning);

    /// <summary>More than 1 where the line was too long for the text's rectangle.</summary>
    internal int Rows => LabelText == null ? 1 : LabelText.LineCount;

    [MemberNotNull(nameof(markup))]
    internal void SetText(string text) => markup = new LineMarkup(text, SettingManager.Current is { IsRubyAll: true });

    /// <summary>Makes the elements anew; the former ones are gone.</summary>
    internal void CreateObjects(int number)
    {
        RubyTexts.Clear();
        emojis.Clear();
        LabelText = owner.Make<Label>($"Line{number}");
        (LabelText.Text, LabelText.LetterSpacing) = (markup.LabelText, owner.Kerning);
        MaxVisibleCharacters = LabelText.Add<TextMaxVisibleCharacters>();
        foreach (var ruby in markup.Rubys)
        {
            var label = owner.Make<Label>("ruby");
            (label.Text, label.Wraps, label.Alignment) = (ruby.Markup, false, TextAlignment.LowerCentre);
            label.LetterSpacing = RubySpacing(ruby);
            RubyTexts.Add(label);
        }

        foreach (var emoji in markup.Emojis)
        {
            var image = owner.Make<RawImage>("emoji");
            image.Texture = MessageManager.IsValid ? MessageManager.I.GetEmojiTexture(emoji.Id) : Texture.White;
            emojis.Add(image);
        }
    }

    /// <summary>Takes over the text's settings.</summary>
    internal void UpdateTextComponent()
    {
        Dress(LabelText!, owner.FontSize);
        (LabelText!.Alignment, LabelText.LineSpacing) = (owner.TextAnchor, owner.LineSpacing);
        LabelText.Wraps = !owner.HorizontalOverflow && !owner.IsAutoFitting;
        var rect = LabelText.RectTransform;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new Vector2(0, 0.5f), new Vector2(1, 0.5f), new Vector2(0.5f, 1));
        rect.SizeDelta = new Vector2(0, owner.FontSize * (1 + (Rows - 1) * owner.LineSpacing));
        foreach (var ruby in RubyTexts)
            Dress(ruby, owner.RubySize);
    }

    /// <summary>Puts the line's upper edge to a height above the middle of the text's rectangle.</summary>
    internal void SetPosition(float y)
    {
        LabelText!.RectTransform.AnchoredPosition = new Vector2(0, y);
        for (var i = 0; i < RubyTexts.Count; i++)
        {
            var ruby = markup.Rubys[i];
            var (left, right) = (Room(ruby.Start), Room(ruby.Start + ruby.Length - 1));
            // Each letter stands at the left of its widened room.
            var shift = RubyTexts[i].LetterSpacing * owner.RubySize / 2;
            var end = right.Y == left.Y ? right.Right : LabelText.RectTransform.Rect.Right;
            Put(RubyTexts[i], new Vector2((left.X + end) / 2 + shift, left.Top), new Vector2(ruby.Text.Length, 1) * owner.RubySize, 0);
        }

        for (var i = 0; i < emojis.Count; i++)
            Put(emojis[i], Room(markup.Emojis[i].At).Centre, new Vector2(owner.FontSize), 0.5f);
    }

    /// <summary>Shows the first characters, and the readings and emoji that they have reached; all of them for a negative number.</summary>
    internal void SetLengthOfView(int length)
    {
        var isWhole = length < 0 || length >= NonTagText.Length;
        LabelText!.VisibleCharacters = isWhole ? -1 : length;
        for (var i = 0; i < RubyTexts.Count; i++)
            RubyTexts[i].Object.Active = isWhole || markup.Rubys[i].ValidIndex < length;
        for (var i = 0; i < emojis.Count; i++)
            emojis[i].Object.Active = isWhole || markup.Emojis[i].At < length;
    }

    /// <summary>What a visible character takes, in the label's space.</summary>
    Rect Room(int character)
    {
        var place = markup.Place(character);
        var (start, end) = (LabelText!.Caret(place), LabelText.Caret(place + 1));
        return start with { Width = end.Y == start.Y ? end.X - start.X : owner.FontSize };
    }

    /// <summary>Puts an element next to the label that it belongs to.</summary>
    void Put(Graphic element, Vector2 place, Vector2 size, float pivotY)
    {
        var rect = element.RectTransform;
        (rect.Pivot, rect.SizeDelta) = (new Vector2(0.5f, pivotY), size);
        rect.LocalPosition = LabelText!.Transform.LocalPosition + new Vector3(place, 0);
    }

    void Dress(Label label, float size)
    {
        (label.Font, label.Size, label.Weight, label.Colour) = (owner.Font, size, owner.Weight, owner.Color);
        var outline = label.Get<Outline>()!;
        (outline.Enabled, outline.Width, outline.Colour) = (owner.OutlineSize > 0, owner.OutlineSize, owner.OutlineColor);
        var shadow = label.Get<Shadow>()!;
        (shadow.Enabled, shadow.Offset, shadow.Colour) = (owner.ShadowLength != default, owner.ShadowLength, owner.ShadowColor);
    }

    /// <summary>Spreads a short reading over a long base.</summary>
    float RubySpacing(RubyInfo ruby)
    {
        var (reading, ground) = (ruby.Text.Length * owner.RubySize, ruby.Length * owner.FontSize);
        return ruby.Text.Length < 2 || ground <= reading ? 0 : (ground + owner.Kerning * ruby.Length - reading) / reading;
    }
}
