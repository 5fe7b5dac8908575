/*
 * Checks four small helpers that adjust a screen: the safe area, the width limit for long texts,
 * the rectangle that drags another along, and the replacer of texts. Test objects hang below a
 * root of the full canvas size, made by Box. Most effects come with a frame, so the tests set up a
 * component, let frames pass and then read the result.
 */
using System.Numerics;
using Dravik;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class LayoutTests : ServiceTest
{
    readonly SceneObject root = new("root");

    public LayoutTests() => root.MakeRect().SizeDelta = Canvas.FullSize;

    [Fact]
    public void A_rectangle_keeps_off_the_covered_edges()
    {
        Screen.SetResolution(288, 512);
        var area = Box("area").Object.Add<UISafeArea>();
        var rect = (RectTransform)area.Transform;
        (rect.AnchorMin, rect.AnchorMax, rect.SizeDelta) = (Vector2.Zero, Vector2.One, Vector2.Zero);
        area.EnableTop = false;
        area.Apply(new EdgeInsets(40, 50, 30, 0));
        // The canvas is twice as wide as this screen, so the insets 50 and 30 become 100 and 60.
        // The 40 at the top is dropped because EnableTop is off.
        Assert.Equal((new Vector2(100, 60), Vector2.Zero), (rect.OffsetMin, rect.OffsetMax));
        // The resolution is set through a static call and would outlast this test.
        Screen.SetResolution(int.MaxValue, int.MaxValue);
    }

    [Theory]
    [InlineData("十文字は ひろがれる", -1)]
    [InlineData("十一文字は もう長すぎ", 200)]
    public void A_long_text_gets_a_width(string text, float width)
    {
        var label = Box("label").Object.Add<Label>();
        label.Text = text;
        var limit = label.Object.Add<LayoutMaxWidth>();
        (limit.TextMax, limit.MaxWidth) = (10, 200);
        Frame();
        // The first text has 10 characters with its blank, which TextMax still allows, and the
        // width stays -1. The second has 11 and gets MaxWidth.
        Assert.Equal(width, label.Get<LayoutElement>()!.PreferredWidth);
    }

    [Fact]
    public void A_rectangle_follows_another_to_the_side_only()
    {
        var (leader, follower) = (Box("leader"), Box("follower"));
        (leader.AnchoredPosition, follower.AnchoredPosition) = (new Vector2(30, 40), new Vector2(1, 2));
        leader.Object.Add<AttachPositionObject>().TargetRectTransform = follower;
        Frame();
        Assert.Equal(new Vector2(30, 2), follower.AnchoredPosition);
    }

    [Fact]
    public void Texts_of_a_screen_are_filled_as_soon_as_there_are_texts()
    {
        var (money, blank) = (Box("money").Object.Add<Label>(), Box("blank").Object.Add<Label>());
        (money.Text, blank.Text) = ("?", "?");
        // The object stays inactive until Settings are filled, so that the replacer does not start
        // without them.
        var template = new SceneObject("replacer") { Active = false };
        var replacer = template.Add<TextReplacer>();
        replacer.Settings = [new() { TextObject = money, Key = MessageKey.MONEY }, new() { TextObject = blank, Key = MessageKey.BLANK }];
        template.Active = true;
        Frame();
        MasterDataManager.CreateObject().MasterMessages.Set([new MasterMessage { Id = (int)MessageKey.MONEY, Japanese = "オンブー" }]);
        MessageManager.CreateObject();
        Frames(2);
        // BLANK has no message, so its label keeps the old text, and the replacer is gone all the
        // same.
        Assert.Equal(("オンブー", "?", true), (money.Text, blank.Text, replacer == null));
    }

    RectTransform Box(string name) => new SceneObject(name, root.Transform).MakeRect();
}
