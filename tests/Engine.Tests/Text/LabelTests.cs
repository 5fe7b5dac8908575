/*
 * Checks how text becomes lines and mesh corners: markup, line breaking, measuring, fitting,
 * carets, effects and the glyph texture. Most tests make a label through the Label helper at size
 * 20, where a Japanese character is 20 units wide, and read back its mesh, lines or widths; the
 * breaking test drives a TextLayout without a label. A label that changes after its probe was
 * attached is rebuilt with RebuildNow before the mesh is read again.
 */
using System.Linq;
using System.Numerics;

public class LabelTests : CanvasTest
{
    /// <summary>
    /// Comma and full stop are 0.3 of the font size wide, so 6 units at size 20; the measuring row
    /// with a comma counts on it: 20 + 6 = 26.
    /// </summary>
    readonly Font font = new("VL Gothic", "MotoyaLMaru") { Advances = { new FixedAdvance { Characters = ",.", Width = 0.3f } } };

    /// <summary>
    /// Spaces count as characters; line breaks and complete tags do not, even with an unknown name
    /// or a value like -5. A &lt; that opens no tag stays text, so all 12 characters of the fifth
    /// row have corners. 𠮟 takes two chars in the string but is one character here.
    /// </summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData("a b", 3)]
    [InlineData("a\nb\r\n", 2)]
    [InlineData("<b>a</b><i>b</i><color=red>c</color><size=30>d</size>", 4)]
    [InlineData("<unknown=3>a</unknown>", 1)]
    [InlineData("1 < 2 > <3 <", 12)]
    [InlineData("<b", 2)]
    [InlineData("</color></size></b>x", 1)]
    [InlineData("<size=-5>a<size=1e9>b<color=#12>c", 3)]
    [InlineData("𠮟る", 2)]
    public void Each_character_has_six_corners_and_tags_have_none(string text, int characters)
    {
        var label = Label(text, 300, 100);
        Assert.Equal(6 * characters, MeshProbe.On(label).Mesh.Count);
        Assert.Empty(Logged);
    }

    [Fact]
    public void Markup_colours_letters_and_fades_with_the_label()
    {
        var label = Label("a<color=#FF0000>b</color><color=lime>c<color=#FFFFFF00>d", 300, 100);
        label.Colour = Color.Black.Faded(0.5f);
        var probe = MeshProbe.On(label);
        // A tag's colour replaces the label's, but its alpha is multiplied by the label's 0.5: 255
        // becomes 128 for b and c, and 0 stays 0 for d.
        Assert.Equal(
            [new(0, 0, 0, 128), new(255, 0, 0, 128), new(0, 255, 0, 128), new(255, 255, 255, 0)],
            Enumerable.Range(0, 4).Select(i => probe.Mesh[i * 6].Colour));

        // Without markup the tags are drawn as text too, so the whole string counts.
        label.Markup = false;
        label.RebuildNow();
        Assert.Equal(6 * label.Text.Length, probe.Mesh.Count);
    }

    /// <summary>
    /// Widths are in Japanese characters, and | marks a break. Without JapaneseBreaks a full line
    /// breaks even before 。, while with it う moves down to stay with its 。. Phrases stay together
    /// where they fit, yet チェック at width 1 is still cut. A Latin word moves down whole unless it is
    /// longer than a line, and a space stays at the end of its line even beyond the width.
    /// </summary>
    [Theory]
    [InlineData("あいうえお", 3, false, "あいう|えお")]
    [InlineData("あいう。えお", 3, false, "あいう|。えお")]
    [InlineData("あいう。えお", 3, true, "あい|う。|えお")]
    [InlineData("あい「うえ」お", 3, true, "あい|「う|え」お")]
    [InlineData("チェック", 1, true, "チ|ェ|ッ|ク")]
    [InlineData("工作部のムードメーカー", 7, true, "工作部の|ムードメーカー")]
    [InlineData("画びょうがにげだした", 9, true, "画びょうがにげだし|た")]
    [InlineData("紙のお金を出す", 5, true, "紙のお金を|出す")]
    [InlineData("三びきつれもどす森", 4, true, "三びきつ|れもどす|森")]
    [InlineData("どの紙が見つかりませんか。", 10, true, "どの紙が|見つかりませんか。")]
    [InlineData("この紙ふぶきでしたよ紙だよもの。", 6, true, "この紙ふぶき|でしたよ|紙だよもの。")]
    [InlineData("紙が出たら、この紙をあそこへ出してきた。", 6, true, "紙が出たら、|この|紙をあそこへ|出してきた。")]
    [InlineData("この「紙」で作るものです。", 5, true, "この「紙」|で作るもの|です。")]
    [InlineData("red apple", 3, false, "red |apple")]
    [InlineData("unbreakable", 3, false, "unbrea|kable")]
    [InlineData("あいう えお", 3, false, "あいう |えお")]
    [InlineData("a\n\nb", 3, false, "a||b")]
    public void Lines_break_where_the_language_lets_them(string text, int width, bool japanese, string lines)
    {
        var layout = new TextLayout();
        layout.Arrange(text, new TextStyle(font, 20, 1) { JapaneseBreaks = japanese }, width * 20);
        var letters = layout.Letters.ToArray();
        // First and End index the letters, not the string, and line breaks belong to no line, so
        // an empty line gives an empty range.
        Assert.Equal(lines, string.Join('|', layout.Lines.ToArray().Select(line =>
            string.Concat(letters[line.First..line.End].Select(letter => char.ConvertFromUtf32(letter.Character))))));
    }

    [Theory]
    [InlineData("あいう", 60)]
    [InlineData("あ\nあい", 40)]
    [InlineData("あ,", 26)]
    [InlineData("<size=40>あ</size>い", 60)]
    [InlineData("<b>あ</b>", 20)]
    public void Measuring_by_font_and_by_label_agrees(string text, float width)
    {
        var label = Label(text, 10, 10);
        Assert.Equal(width, font.Width(text, 20), 0.01f);
        Assert.Equal(width, label.PreferredWidth, 0.01f);
        // Spacing grows with each character's own width and follows the last one too: 26 becomes
        // 39.
        label.LetterSpacing = 0.5f;
        Assert.Equal(width * 1.5f, label.PreferredWidth, 0.01f);

        label.LetterSpacing = 0;
        // A label exactly as wide as it prefers must not wrap through rounding.
        label.RectTransform.SizeDelta = new Vector2(label.PreferredWidth, 10);
        Assert.Equal(text.Count(c => c == '\n') + 1, label.LineCount);
    }

    /// <summary>
    /// Without wrapping, 42 units for three characters give size 14. Six would need 7, below the
    /// smallest size, so they stay at 10 and break after four. With wrapping, size 14 gives two
    /// lines of three, 28 high, which fits into 30.
    /// </summary>
    [Theory]
    [InlineData("あいう", false, 60, 30, 20, 1)]
    [InlineData("あいう", false, 42, 30, 14, 1)]
    [InlineData("あいうえおか", false, 42, 30, 10, 2)]
    [InlineData("あいうえおか", true, 42, 30, 14, 2)]
    [InlineData("", true, 42, 30, 20, 1)]
    [InlineData("あ", true, 0, 0, 10, 1)]
    public void A_text_shrinks_to_its_room_and_only_then_breaks(string text, bool wraps, float width, float height, float size, int lines)
    {
        var label = Label(text, width, height);
        (label.Fits, label.SmallestSize, label.LargestSize, label.Wraps) = (true, 10, 20, wraps);
        Assert.Equal(lines, label.LineCount);
        Assert.Equal(size * text.Length, label.FittedSize * text.Length);
    }

    [Fact]
    public void Outlines_and_shadows_lie_below_follow_the_letters_and_take_over_their_alpha()
    {
        var label = Label("ab", 100, 40);
        label.Colour = Color.White.Faded(0.5f);
        label.Add<Outline>().Colour = Color.Black;
        label.Add<Shadow>().Colour = new Color(1, 0, 0);
        label.RebuildNow();
        // Placed holds four corners a letter, so each layer of "ab" takes 8. The shadow, added
        // last, comes first and thus lies lowest.
        Assert.Equal(
            [new(255, 0, 0, 128), new(0, 0, 0, 128), new(255, 255, 255, 128)],
            Enumerable.Range(0, 3).Select(i => label.Placed[i * 8].Colour));
    }

    /// <summary>
    /// Two characters fit into 45 units, so the lines start at 0, 2, 4, 5 and 8. The line breaks at
    /// 3 and 4 and both halves of 𠮟 at 6 and 7 take an index each.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 20)]
    [InlineData(2, 1, 0)]
    [InlineData(3, 1, 20)]
    [InlineData(4, 2, 0)]
    [InlineData(6, 3, 20)]
    [InlineData(8, 4, 0)]
    [InlineData(9, 4, 20)]
    public void A_caret_is_found_again_where_it_stands(int index, int line, float x)
    {
        var label = Label("あいう\n\nえ𠮟か", 45, 100);
        var caret = label.Caret(index);
        Assert.Equal(new Rect(x, -20 * (line + 1), 0, 20), caret);
        Assert.Equal(index, label.IndexAt(caret.Centre));
    }

    [Fact]
    public void Visible_characters_leave_the_lines_as_they_are()
    {
        var label = Label("あい うえ", 50, 100);
        var probe = MeshProbe.On(label);
        var all = probe.Mesh.ToArray();
        label.VisibleCharacters = 4;
        label.RebuildNow();
        // Four characters, the space among them, are 24 corners, and they equal those of the full
        // text.
        Assert.Equal(all[..24], probe.Mesh);
    }

    [Fact]
    public void Texts_stay_right_when_the_glyphs_outgrow_their_texture()
    {
        var label = Label("あ", 100, 40);
        Frame();
        var height = GlyphAtlas.Texture.Height;
        var version = GlyphAtlas.Version;
        var big = Label("", 500, 500);
        // Each new size needs new glyphs, until the atlas changes its version.
        for (var size = 100; GlyphAtlas.Version == version; size += 3)
        {
            (big.Size, big.Text) = (size, "愛機械");
            Frame();
        }

        Assert.True(GlyphAtlas.Texture.Height > height);
        // The small label was not touched, yet its corners must point to where its glyph lies now.
        var uv = label.Placed[0].Uv * new Vector2(GlyphAtlas.Texture.Width, GlyphAtlas.Texture.Height);
        var glyph = GlyphAtlas.Get(new GlyphKey(font.Find('あ').Face, font.Find('あ').Number, 20, 0, 0, false));
        Assert.Equal(glyph.InAtlas.Min, uv);
    }

    [Fact]
    public void Words_in_the_world_are_made_for_their_size_on_the_stage()
    {
        var label = new SceneObject("sign").Add<WorldLabel>();
        (label.Font, label.Text, label.Size) = (font, "あい", 0.1f);
        Assert.Equal(0.2f, label.Bounds.Size.X, 0.02f);
        Frame();
        Assert.Contains("Glyphs ×4", Device.Calls);
        Assert.Equal(0.2f, label.Bounds.Size.X, 0.02f);
    }

    Label Label(string text, float width, float height)
    {
        var label = Add<Label>("label", new Rect(0, 0, width, height));
        (label.Font, label.Size, label.Text) = (font, 20, text);
        return label;
    }
}
