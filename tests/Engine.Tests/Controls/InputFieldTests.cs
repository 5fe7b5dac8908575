/// <summary>
/// Checks an input field through taps and through TextEntry, the static side of the keyboard. Each
/// test starts with a field copied from a template, 200 by 50 in the middle of the canvas, whose
/// listeners write changes and endings to Told. Begin or a tap makes a field the one that Commit,
/// Compose and Press act on; before that they change nothing. A second field that begins takes over
/// from the first.
/// </summary>
public class InputFieldTests : PointerTest
{
    readonly InputField field;

    public InputFieldTests()
    {
        var copy = SceneObject.Template("field");
        var made = copy.Add<InputField>();
        copy.Add<HitArea>();
        made.Label = new SceneObject("text", copy.Transform).Add<Label>();
        made.Label.Size = 20;
        made.Label.RectTransform.SizeDelta = new(200, 30);
        field = EngineObject.Instantiate(made, Canvas.Transform);
        field.RectTransform.SizeDelta = new(200, 50);
        field.OnChanged.Add(text => Told.Add(text));
        field.OnEnded.Add(text => Told.Add($"ended with {text}"));
        Frame();
    }

    public override void Dispose()
    {
        base.Dispose();
        // TextEntry is static, so a field that still held it here would reach into the next test.
        Assert.False(TextEntry.Active);
    }

    [Fact]
    public void A_tap_begins_and_a_press_elsewhere_ends()
    {
        TextEntry.Commit("lost");
        Tap(288, 512);
        Assert.True(TextEntry.Active);
        TextEntry.Commit("ひな");
        Tap(10, 10);
        Expect("ひな, ended with ひな");
        TextEntry.Commit("た");
        Expect("");
    }

    [Fact]
    public void Composed_text_is_shown_at_the_caret_and_counts_once_committed()
    {
        field.Text = "AB";
        field.Begin();
        TextEntry.Press(EditKey.Left, false);
        // Drops what setting the text may have told, so that only the composing is judged.
        Told.Clear();
        TextEntry.Compose("ひな", 0, 2);
        Assert.Equal("AひなB", field.Label!.Text);
        // While text is being composed this key must not reach the field's own text, or the A
        // before the caret would go.
        TextEntry.Press(EditKey.Backspace, false);
        TextEntry.Compose("日向", 2, 0);
        Expect("");
        TextEntry.Commit("日向");
        TextEntry.Compose("", 0, 0);
        Expect("A日向B");
        Assert.Equal("A日向B", field.Label.Text);
    }

    /// <summary>
    /// A leading + holds shift. In the copy case two shifted steps select bc, the plain Left drops
    /// the selection and goes to its start, and pasting there gives a, bc, bc. Home goes to the
    /// start of the caret's line only, so in the second line Delete takes the b.
    /// </summary>
    [Theory]
    [InlineData("abc", "Left Backspace", "ac")]
    [InlineData("abc", "Home Delete", "bc")]
    [InlineData("a😀", "Backspace", "a")]
    [InlineData("a😀", "Left Delete", "a")]
    [InlineData("abc", "SelectAll Cut Paste Paste", "abcabc")]
    [InlineData("abc", "+Left +Left Copy Left Paste", "abcbc")]
    [InlineData("\nab", "Left Left Left Home Delete", "ab")]
    [InlineData("a\nbc", "Home Delete", "a\nc")]
    [InlineData("", "Backspace Delete Left Right Up Down Home End Copy Cut", "")]
    public void Keys_edit_the_text(string text, string keys, string result)
    {
        Clipboard.Text = "";
        field.Text = text;
        field.Begin();
        foreach (var key in keys.Split(' '))
            TextEntry.Press(System.Enum.Parse<EditKey>(key.TrimStart('+')), key[0] == '+');
        Assert.Equal(result, field.Text);
    }

    /// <summary>
    /// The limit of 6 counts UTF-16 units: abcde and an emoji of two units make 7, and the emoji is
    /// left out whole rather than split. A check that returns '\0' drops the character.
    /// </summary>
    [Theory]
    [InlineData(LineMode.Single, "ab\r\ncd", "abcd")]
    [InlineData(LineMode.Multiple, "ab\r\ncd", "ab\ncd")]
    [InlineData(LineMode.Single, "a\t\u0007b", "ab")]
    [InlineData(LineMode.Single, "abcdefgh", "abcdef")]
    [InlineData(LineMode.Single, "abcde😀", "abcde")]
    [InlineData(LineMode.Single, "x1x2", "12")]
    public void Only_what_is_allowed_comes_in(LineMode lines, string typed, string result)
    {
        field.Lines = lines;
        field.CharacterLimit = 6;
        field.Check = (_, _, typed) => typed == 'x' ? '\0' : typed;
        field.Begin();
        TextEntry.Commit(typed);
        Assert.Equal(result, field.Text);
    }

    [Fact]
    public void Return_ends_or_begins_a_line()
    {
        field.Begin();
        TextEntry.Press(EditKey.Enter, false);
        Expect("ended with ");
        field.Lines = LineMode.Multiple;
        field.Begin();
        TextEntry.Commit("a");
        TextEntry.Press(EditKey.Enter, false);
        TextEntry.Commit("b");
        TextEntry.Press(EditKey.Up, false);
        // Up from behind the b lands behind the a in the line above.
        TextEntry.Commit("c");
        Assert.Equal("ac\nb", field.Text);
    }

    [Fact]
    public void Tab_goes_on_to_the_next_field_that_a_tap_would_reach()
    {
        var (covered, next) = (Below(100), Below(200));
        var cover = new SceneObject("cover", Canvas.Transform).Add<HitArea>().RectTransform;
        (cover.SizeDelta, cover.AnchoredPosition) = (new(50, 50), covered.RectTransform.AnchoredPosition);
        Frame();
        field.Begin();
        // The covered field is passed over, as the cover takes its taps. Tab goes to next and from
        // there round to field; with shift it goes from field back round to next.
        foreach (var (shift, writing) in new[] { (false, next), (false, field), (true, next) })
        {
            TextEntry.Press(EditKey.Tab, shift);
            Assert.True(writing.Writing);
        }

        InputField Below(float distance)
        {
            var other = EngineObject.Instantiate(field, Canvas.Transform);
            other.RectTransform.AnchoredPosition = new(0, -distance);
            return other;
        }
    }

    [Fact]
    public void Secrets_are_neither_shown_nor_copied()
    {
        Clipboard.Text = "";
        field.Secret = true;
        field.Text = "kitsune";
        field.Begin();
        TextEntry.Press(EditKey.SelectAll, false);
        TextEntry.Press(EditKey.Copy, false);
        Assert.Equal("●●●●●●●", field.Label!.Text);
        Assert.Equal("", Clipboard.Text);
    }

    [Fact]
    public void A_long_text_keeps_its_caret_in_the_field()
    {
        field.Label!.Wraps = false;
        field.Begin();
        TextEntry.Commit(new string('あ', 100));
        var rect = field.Label.RectTransform;
        // The label is shifted left until the caret behind the last character meets the right
        // edge.
        Assert.Equal(rect.Rect.Right, field.Label.Caret(100).X + rect.AnchoredPosition.X, 0.1f);
        TextEntry.Press(EditKey.Home, false);
        Assert.Equal(0, rect.AnchoredPosition.X, 0.1f);
    }

    [Fact]
    public void A_second_field_takes_the_keyboard_over_and_a_destroyed_one_lets_it_go()
    {
        var other = EngineObject.Instantiate(field, Canvas.Transform);
        field.Begin();
        other.Begin();
        TextEntry.Commit("b");
        Assert.Equal(("", "b"), (field.Text, other.Text));
        // Destroying the field that is being written in ends the entry, so the next commit finds
        // no taker.
        EngineObject.DestroyNow(other.Object);
        TextEntry.Commit("c");
        Assert.False(TextEntry.Active);
    }
}
