/*
 * Tests how marked-up text becomes lines of labels with readings above them and emoji among them.
 * LineMarkup is tried alone for what it parses; the other tests go through Show, which builds a
 * YarvText of fixed size and steps one frame so that its lines can be inspected. The expected
 * positions follow from that rectangle and from Size.
 */
using System.Linq;
using System.Numerics;
using Yarv.Network;

namespace Yarv.Tests;

public sealed class RichTextTests : ServiceTest
{
    const float Size = 20;

    public RichTextTests() : base("is_ruby_all")
    {
    }

    [Theory]
    [InlineData("[item:200000001]と[food:200000001]", "のりとのり")]     // the id alone tells the kind
    [InlineData("[item:800000003(5)]、[recipe:500000002]", "パン、剣")]
    [InlineData("[equipment:600000004]で[enemy:7]を", "ものさしでケシゴロンを")]
    [InlineData("-[item:abc][item:999999999][item:200000009][enemy:8]-", "--")]
    [InlineData(@"A\nB", "A\nB")]
    public void Names_stand_in_place_of_their_ids(string text, string shown)
    {
        // One row in each table, so other ids find nothing and their tags vanish, as does one that
        // is no number. Id 800000003 is written as an item but found among the foods, and its
        // count (5) is dropped.
        var masters = MasterDataManager.CreateObject();
        masters.MasterDataItems.Set([new() { Id = 200000001, Name = "のり" }]);
        masters.MasterFoods.Set([new() { Id = 800000003, Name = "パン" }]);
        masters.MasterDataRecipes.Set([new() { Id = 500000002, Name = "剣" }]);
        masters.MasterDataEquipments.Set([new() { Id = 600000004, Name = "ものさし" }]);
        masters.MasterEnemys.Set([new() { Id = 7, Name = "ケシゴロン" }]);

        Assert.Equal(shown, Show(text).Text);
    }

    [Theory]
    [InlineData("<ruby=かんじ>漢字</ruby>を", "漢字を", "かんじ@0")]
    [InlineData("<size=30>大</size><b>い</b><ruby=かん>漢</ruby>", "大い漢", "かん@2")]
    [InlineData("<color=red>赤<ruby=a>い</ruby></color><ruby=b>本</ruby>", "赤い本", "<color=red>a@1 b@2")]
    [InlineData("<ruby=a>外<ruby=b>内</ruby></ruby>", "外内", "a@0 b@1")]
    [InlineData("ok[3]", "ok　", "")]
    [InlineData("3 < 5 > 2<ruby=a>開く</color>", "3 < 5 > 2開く", "")]
    [InlineData("<sruby=a>漢</sruby>字", "漢字", "")]
    public void Markup_is_no_part_of_what_is_seen(string markup, string seen, string readings)
    {
        var line = new LineMarkup(markup, showsAllReadings: false);

        // Start counts visible characters only: after 大 and い, 漢 is at 2 whatever tags precede it.
        // An emoji leaves a wide space, a reading takes on the colour around it, and a ruby tag
        // closed by another tag gives no reading.
        Assert.Equal((seen, readings), (line.VisibleText, string.Join(' ', line.Rubys.Select(ruby => $"{ruby.Markup}@{ruby.Start}"))));
    }

    [Fact]
    public void Some_readings_are_only_for_those_who_want_them_all()
    {
        // Has to be set before Show, which builds the text.
        GlobalDataManager.CreateObject().SettingManager.IsRubyAll = true;

        Assert.True(Show("<sruby=a>漢</sruby>字").IsRuby());
    }

    [Fact]
    public void Characters_appear_line_after_line_and_their_readings_with_them()
    {
        var text = Show("ab[3]\n<ruby=かんじ>漢字</ruby>");
        // Two letters, the emoji, the line break and two characters make 6.
        Assert.Equal(6, text.GetNonTagLength());
        var reading = text.Lines[1].RubyTexts[0].Object;
        var emoji = text.Find("emoji")!;

        // A label's -1 means that all of it is visible. At 5 the break has used up the fourth
        // place, so one character of the second line shows; its reading waits for the whole base,
        // at 6. Going back to 0 must hide everything again.
        foreach (var (length, first, second, showsEmoji, showsReading) in new[]
                 {
                     (0, 0, 0, false, false), (2, 2, 0, false, false), (3, -1, 0, true, false), (5, -1, 1, true, false), (6, -1, -1, true, true),
                     (0, 0, 0, false, false), (-1, -1, -1, true, true),
                 })
        {
            text.LengthOfView = length;
            Frame();
            Assert.Equal(
                (length, first, second, showsEmoji, showsReading),
                (length, text.Lines[0].LabelText!.VisibleCharacters, text.Lines[1].LabelText!.VisibleCharacters, emoji.Active, reading.Active));
        }
    }

    [Theory]
    [InlineData(TextAlignment.UpperLeft, 100, 70)]
    [InlineData(TextAlignment.MiddleCentre, 25, -5)]
    [InlineData(TextAlignment.LowerRight, -50, -80)]
    public void Lines_leave_room_for_the_readings_between_them(TextAlignment alignment, float first, float second)
    {
        // Heights count from the middle of the rectangle, so its edges are at 100 and -100. Two
        // lines of 20 with 10 between them for the reading take 50: from 100 down, from 25 to -25,
        // or from -50 to -100.
        var text = Show("一\n<ruby=に>二</ruby>", alignment);

        Assert.Equal((first, second), (Top(text, 0), Top(text, 1)));
    }

    [Theory]
    [InlineData(TextAlignment.UpperLeft)]
    [InlineData(TextAlignment.MiddleCentre)]
    [InlineData(TextAlignment.LowerRight)]
    public void A_reading_stands_above_the_middle_of_its_base(TextAlignment alignment)
    {
        var text = Show("<size=30>大</size>き<ruby=かんじ>漢字</ruby>[1]", alignment);
        var label = text.Lines[0].LabelText!;
        // The larger character and the emoji make the base's place uneven, so its edges are read
        // from the label's carets instead of being reckoned from Size.
        var start = label.Caret(label.Text.IndexOf('漢')).X;
        var end = label.Caret(label.Text.IndexOf('字') + 1).X;

        // The pause after the last letter shifts the letters' middle to the left of the reading's
        // own position, by 1/3 × 20 / 4, about 1.67, which is taken off before comparing.
        var reading = text.Lines[0].RubyTexts[0];
        // A third of each letter's room is the pause that follows it.
        Assert.Equal((start + end) / 2, reading.Transform.LocalPosition.X - reading.LetterSpacing * Size / 4 - label.Transform.LocalPosition.X, 0.1f);
        Assert.Equal(1 / 3f, reading.LetterSpacing, 0.001f);
    }

    [Fact]
    public void A_line_that_is_too_long_moves_the_next_one_down()
    {
        var text = Show(new string('長', 25) + "\n次", TextAlignment.UpperLeft);

        // At size 20 a width of 400 holds 20 characters, so 25 take two rows, 40 high, and the
        // next line starts at 100 - 40 = 60. Without a reading no room is added.
        Assert.Equal((2, 60), (text.Lines[0].LabelText!.LineCount, Top(text, 1)));
    }

    [Fact]
    public void A_text_in_use_can_be_copied_and_changed()
    {
        var text = Show("<ruby=a>一</ruby>[1]\n二");
        var copy = EngineObject.Instantiate(text);
        Frame();
        // Two lines, one reading and one emoji: the copy must take over the children that came
        // with it, not build a second set beside them.
        Assert.Equal(4, copy.Transform.Children.Count);

        copy.Text = "三";
        Frame();
        Assert.Equal("三", Assert.Single(copy.Transform.Children).Object.Get<Label>()!.Text);
        copy.Text = "";
        Frame();
        Assert.Empty(copy.Transform.Children);
    }

    [Fact]
    public void A_text_at_rest_allocates_nothing()
    {
        Show("<ruby=かんじ>漢字</ruby>[1]\n二行目");
        // Lets the building of the text finish, so that only frames at rest are measured.
        Frames(3);

        Assert.Equal(0, AllocatedBy(frames: 20));
    }

    static float Top(YarvText text, int line) => text.Lines[line].LabelText!.RectTransform.AnchoredPosition.Y;

    /// <summary>In a rectangle of 400 × 200.</summary>
    static YarvText Show(string markup, TextAlignment alignment = TextAlignment.MiddleCentre)
    {
        var canvas = new SceneObject("canvas").Add<Canvas>();
        var text = new SceneObject("text", canvas.Transform).Add<YarvText>();
        text.MyRectTransform.SizeDelta = new Vector2(400, 200);
        (text.FontSize, text.TextAnchor, text.Text) = (Size, alignment, markup);
        // The lines are built during a frame, and callers read them as soon as this returns.
        Frame();
        return text;
    }
}
