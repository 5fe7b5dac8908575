/*
 * Checks helpers for text, insets, input fields, presses, paging and text animation. The cutting
 * of text and the reading of insets are plain calls. The others put a component on a new object,
 * send it pointer steps or frames of 0.02 seconds, and compare what it reported or shows.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace Dravik.Tests;

public sealed class ScreenHelperTests : EngineTest
{
    /// <summary>
    /// Tags don't count towards the length, and those open at the cut are closed. Two characters of
    /// "&lt;b&gt;abc&lt;i&gt;def&lt;/i&gt;&lt;/b&gt;xy" give
    /// "&lt;b&gt;ab&lt;i&gt;&lt;/i&gt;&lt;/b&gt;", so even the pair behind the cut stays, while a
    /// length of 0 gives an empty text. A length beyond the end gives the whole text.
    /// </summary>
    [Theory]
    [InlineData("<b>abc</b>def", 2, "<b>ab</b>")]
    [InlineData("<b>abc</b>def", 4, "<b>abc</b>d")]
    [InlineData("<b>abc</b>def", 0, "")]
    [InlineData("<b>abc<i>def</i></b>xy", 2, "<b>ab<i></i></b>")]
    [InlineData("a___b", 9, "a___b")]
    [InlineData("", 3, "")]
    public void A_text_is_cut_between_its_tags(string text, int length, string expected) =>
        Assert.Equal(expected, new RichTextHelper(text).GetText(length));

    /// <summary>
    /// Braces and blanks may be there or not. If a number is missing or unreadable the insets are
    /// all zero, even when others were read before it.
    /// </summary>
    [Theory]
    [InlineData("{10,0,20,0}", true, "[EdgeInsets: (10,0,20,0)]")]
    [InlineData("1.5, 2, 3, 4", true, "[EdgeInsets: (1.5,2,3,4)]")]
    [InlineData("1,2,3", false, "[EdgeInsets: (0,0,0,0)]")]
    [InlineData("1,2,x,4", false, "[EdgeInsets: (0,0,0,0)]")]
    public void Insets_are_read_from_text(string text, bool valid, string expected)
    {
        Assert.Equal(valid, ScreenSafeArea.TryGetEdgeInsetsFromString(text, out var insets));
        Assert.Equal(expected, insets.ToString());
    }

    [Fact]
    public void Emoji_don_t_stay_in_a_field()
    {
        var field = new SceneObject("field").Add<InputField>();
        field.Object.Add<EmojiBlocker>();
        // The cat is a surrogate pair and must go as a whole, while the note is a single char and
        // stays. No frame runs before the check, so the text is filtered on assignment.
        field.Text = "ねこ🐈と♪";
        Assert.Equal("ねこと♪", field.Text);
    }

    [Theory]
    [InlineData(10, "click")]
    [InlineData(60, "long")]
    public void A_long_press_is_no_click(int frames, string expected)
    {
        List<string> told = [];
        var press = new SceneObject("press").Add<LongPress>();
        press.OnClick.Add(() => told.Add("click"));
        press.OnLongPress.Add(() => told.Add("long"));
        Pointer.Send(press.Object, PointerStep.Down);
        Frames(frames);
        Pointer.Send(press.Object, PointerStep.Up);
        // The click is sent after a long hold as well, and the component has to swallow it. Ten
        // frames are 0.2 seconds and sixty are 1.2, so the limit lies between them.
        Pointer.Send(press.Object, PointerStep.Click);
        Assert.Equal([expected], told);
    }

    /// <summary>Three pages, of which the middle one is shown first.</summary>
    [Theory]
    [InlineData(0.56f, 2)]
    [InlineData(0.54f, 1)]
    [InlineData(0.44f, 0)]
    public void A_tenth_of_a_page_is_enough_to_turn_it(float place, int page)
    {
        var view = new SceneObject("view").Add<ScrollSnapSelector>();
        (view.Horizontal, view.Vertical) = (true, false);
        view.Content = new SceneObject("content", view.Transform).MakeRect();
        (view.RectTransform.SizeDelta, view.Content.SizeDelta) = (new Vector2(100), new Vector2(300, 100));
        view.Setup(3, 1);
        // So soon after Setup this call doesn't turn the page: the view still comes to rest at
        // 0.5, the middle one.
        view.NextPage();
        Frames(100);
        Assert.Equal(0.5f, view.Normalized.X, 0.001f);

        var pages = new List<int>();
        // Listening starts here so that the arrival at the first page isn't recorded.
        view.OnChangeIndex += (across, _) => pages.Add(across);
        view.OnBeginDrag(new PointerEvent());
        view.Normalized = new Vector2(place, 0);
        view.OnEndDrag(new PointerEvent());
        Frames(100);
        // Three pages rest at 0, 0.5 and 1, so a tenth of a page is 0.05. Letting go at 0.56
        // passes 0.55 and goes to page 2, 0.54 falls back to page 1 without an event, and 0.44
        // goes to page 0.
        Assert.Equal(page / 2f, view.Normalized.X, 0.001f);
        Assert.Equal(page == 1 ? [] : [page], pages);
    }

    [Fact]
    public void Texts_appear_in_turn_and_can_be_skipped_once()
    {
        var helper = new SceneObject("texts").Add<TextAnimationHelper>();
        var lines = Enumerable.Range(0, 2).Select(_ => new SceneObject("line").Add<Label>()).ToArray();
        (helper.TextMesheObjects, helper.Speed, helper.Duration) = ([.. lines.Select(l => l.Object)], 1, 5);
        Assert.False(helper.Object.Active);

        helper.Object.Active = true;
        Frames(40);
        Assert.Equal([1f, 0], lines.Select(l => l.Colour.A));
        // Skip shows all lines at once and returns true; a second call finds nothing left to skip.
        // After it the Duration of 5 no longer keeps the lines up: 0.8 seconds later both are
        // gone.
        Assert.True(helper.Skip(0.2f));
        Assert.Equal([1f, 1], lines.Select(l => l.Colour.A));
        Assert.False(helper.Skip(0.2f));
        Frames(40);
        Assert.Equal([0f, 0], lines.Select(l => l.Colour.A));
    }
}
