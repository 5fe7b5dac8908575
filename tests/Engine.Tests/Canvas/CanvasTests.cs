/*
 * Checks what a canvas draws, in which order and in how many calls, and which graphics a pointer
 * meets. Tests build graphics with the inherited helpers, run a frame and read Device.Calls, where
 * an entry such as "icon ×4" names a texture and a count that grows by two with each plain
 * picture. Expect runs the frame itself and compares names alone; HitsAt runs one unless told not
 * to. Places count from the upper left of 576 by 1024.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

public class CanvasTests : CanvasTest
{
    static readonly Rect Here = new(100, 100, 50, 50);

    [Fact]
    public void A_canvas_fills_the_view_of_its_camera()
    {
        Frame();
        // The camera's size of 1 shows 2 world units from bottom to top, so 1024 canvas units are
        // scaled by 2 / 1024 = 1 / 512. Local points count from the centre.
        Assert.Equal(new Vector2(576, 1024), Canvas.Get<RectTransform>()!.Size);
        Assert.Equal(1 / 512f, Canvas.Transform.Scale.X, 1e-6f);
        Assert.Equal(new Vector2(-288, -512), Canvas.ToLocal(Vector2.Zero), Near);
        Assert.Equal(new Vector2(0, 1), Flat(Canvas.ToWorld(new Vector2(Screen.Width / 2f, Screen.Height))), Near);
    }

    [Fact]
    public void Graphics_that_touch_are_drawn_in_tree_order()
    {
        var a = Picture("a", Here);
        // At Here the child would start 100 right of and below its parent and miss its 50 by 50
        // area; the default position lays it on the parent.
        Picture("a child", Here, a.Transform).RectTransform.AnchoredPosition = default;
        Picture("b", Here);
        Expect("a", "a child", "b");

        a.RectTransform.SiblingIndex = 1;
        Expect("b", "a", "a child");
        a.Object.Active = false;
        Expect("b");
    }

    [Fact]
    public void Graphics_with_one_texture_are_drawn_together_where_none_between_touches_them()
    {
        var icon = Picture("icon", Here);
        Picture("back", new Rect(200, 100, 50, 50));
        Add<Image>("second icon", new Rect(300, 100, 50, 50)).Sprite = icon.Sprite;
        Frame();
        // The second icon follows back in the tree but does not touch it, so it joins the first
        // call: 2 × 2 = 4.
        Assert.Equal(["icon ×4", "back ×2"], Device.Calls);

        Add<Image>("third icon", new Rect(210, 110, 50, 50)).Sprite = icon.Sprite;
        Frame();
        Assert.Equal(["icon ×4", "back ×2", "icon ×2"], Device.Calls);
    }

    [Fact]
    public void What_a_pointer_meets_before_its_first_frame_is_drawn_in_that()
    {
        var icon = Picture("icon", Here);
        Frame();
        for (var i = 1; i < 300; i++)
        {
            Add<Image>("icon", Here).Sprite = icon.Sprite;
            // No frame has run since the picture was added, so the query itself must take it in:
            // at i = 1 it meets 2 graphics, and the next frame draws 4.
            Assert.Equal(i + 1, HitsAt(110, 120, false).Length);
            Frame();
            Assert.Equal([$"icon ×{i * 2 + 2}"], Device.Calls);
        }
    }

    [Fact]
    public void What_creeps_over_another_graphic_lies_over_it_from_the_first_touch_on()
    {
        var icon = Picture("icon", Here);
        Picture("back", new Rect(200, 100, 50, 50));
        var mark = Add<Image>("mark", new Rect(300, 100, 50, 50));
        mark.Sprite = icon.Sprite;
        for (var x = 300; x > 230; x -= 2)
        {
            mark.RectTransform.AnchoredPosition = new Vector2(x, -100);
            Frame();
            // back ends at 250, so 248 is the first step with an overlap, and from there the mark
            // needs a later call of its own.
            if (x < 250)
                Assert.Equal(["icon ×2", "back ×2", "icon ×2"], Device.Calls);
        }
    }

    [Fact]
    public void A_nested_canvas_takes_an_order_of_its_own_and_gives_it_up_again()
    {
        var nested = Picture("nested", Here).Add<Canvas>();
        Picture("later", Here);
        Expect("nested", "later");

        (nested.OwnOrder, nested.Order, nested.SortingLayerId) = (true, 1, Canvas.SortingLayerId);
        Expect("later", "nested");
        nested.OwnOrder = false;
        Expect("nested", "later");
    }

    [Fact]
    public void What_is_seen_is_what_pointers_meet_front_first()
    {
        Picture("back", Here);
        var window = Add<HitArea>("window", new Rect(100, 100, 20, 50));
        window.Add<ClipRect>();
        Picture("clipped", new Rect(0, 0, 50, 50), window.Transform);
        Picture("deaf", Here).HitTest = false;
        Picture("passing", Here).Add<AlphaGroup>().BlocksPointer = false;
        Picture("hidden", Here).Add<AlphaGroup>().Hidden = true;
        Picture("flat", Here).Transform.LocalScale = new Vector3(0, 1, 1);
        var front = Picture("front", Here).Add<Canvas>();
        (front.OwnOrder, front.SortingLayerId) = (true, SortingLayer.Id("Front"));
        Picture("last", Here);

        // front leads because of its layer, though last follows it in the tree. The window clips
        // to 100 to 120, so at 130 it and its child are gone; flat has no width to be met in.
        Assert.Equal(["front", "last", "clipped", "window", "back"], HitsAt(110, 120));
        Assert.Equal(["front", "last", "back"], HitsAt(130, 120));
        Assert.Empty(HitsAt(10, 10));
    }

    [Fact]
    public void Nothing_is_drawn_outside_a_clip_or_below_alpha_0()
    {
        var list = Add<HitArea>("list", new Rect(0, 0, 100, 100));
        list.Add<ClipRect>();
        var row = Picture("row", new Rect(0, 90, 100, 20), list.Transform);
        Expect("row");
        // Puts the row 1 below the clip's lower edge; at 90 its upper 10 were still inside.
        row.RectTransform.AnchoredPosition = new Vector2(0, -101);
        Expect();
        row.RectTransform.AnchoredPosition = default;
        Expect("row");
        var group = list.Add<AlphaGroup>();
        group.Alpha = 0;
        Expect();
        (group.Alpha, group.Hidden) = (1, true);
        Expect();
    }

    [Fact]
    public void Alpha_multiplies_down_the_tree()
    {
        var outer = Add<HitArea>("outer", Here).Add<AlphaGroup>();
        var inner = Add<HitArea>("inner", Here, outer.Transform).Add<AlphaGroup>();
        var image = Picture("image", Here, inner.Transform);
        image.Colour = Color.White.Faded(0.5f);
        (outer.Alpha, inner.Alpha) = (0.5f, 0.5f);
        Frame();
        // 0.5 × 0.5 × 0.5 of 255 is about 32; without the inner group, 0.25 of 255 is about 64.
        Assert.Equal(32, image.Placed[0].Colour.A);
        inner.Enabled = false;
        Frame();
        Assert.Equal(64, image.Placed[0].Colour.A);
    }

    [Fact]
    public void Idle_and_moving_graphics_allocate_nothing()
    {
        Device.Records = false;
        var label = Add<Label>("label", Here);
        label.Text = "12 34";
        var image = Picture("image", Here);
        // Runs first, so that what is allocated only once stays out of the measured run.
        Frames(100);
        Assert.InRange(AllocatedBy(Move), 0, 1000);

        void Move()
        {
            for (var i = 0; i < 100; i++)
            {
                label.Text = i % 2 == 0 ? "12 34" : "43 21";
                image.RectTransform.AnchoredPosition = new Vector2(i, 0);
                Frame();
            }
        }
    }

    [Theory]
    [InlineData(FillKind.Horizontal)]
    [InlineData(FillKind.Vertical)]
    [InlineData(FillKind.Radial)]
    public void A_filled_picture_shows_its_share_from_either_side(FillKind kind)
    {
        var image = Picture("image", new Rect(0, 0, 40, 40));
        image.Sprite = new Sprite("framed", new Texture("framed", 30, 30), new Rect(0, 0, 30, 30), default, 100, new Vector4(10));
        image.Fill = kind;
        var probe = MeshProbe.On(image);
        foreach (var amount in new[] { -1, 0, 0.125f, 0.5f, 0.875f, 1, 7, float.NaN })
            foreach (var reversed in new[] { false, true })
            {
                (image.FillAmount, image.FillReversed) = (amount, reversed);
                image.RebuildNow();
                // NaN fails the comparison and counts as 0, as -1 does; 7 is cut to 1, and 0.125
                // gives 200 of 40 × 40 = 1600.
                Assert.Equal(amount > 0 ? MathF.Min(amount, 1) * 1600 : 0, probe.Area, 0.5f);
            }
    }

    /// <summary>
    /// Only what falls within texture coordinates 0 to 1 is drawn: of 0.5 to 1.5 that is half, 800,
    /// and of -0.5 to 1.5 on both axes a quarter, 400. A negative width mirrors and loses nothing.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1, 1, 1600)]
    [InlineData(0.5f, 0, 1, 1, 800)]
    [InlineData(-0.5f, -0.5f, 2, 2, 400)]
    [InlineData(1, 0, -1, 1, 1600)]
    [InlineData(2, 0, 1, 1, 0)]
    public void A_raw_picture_ends_where_its_texture_does(float u, float v, float width, float height, float area)
    {
        var image = Add<RawImage>("raw", new Rect(0, 0, 40, 40));
        image.Uv = new Rect(u, v, width, height);
        var probe = MeshProbe.On(image);
        Assert.Equal(area, probe.Area, 0.1f);
        Assert.All(probe.Mesh, corner => Assert.True(corner.Uv is { X: >= 0 and <= 1, Y: >= 0 and <= 1 }));
    }

    static readonly IEqualityComparer<Vector2> Near = EqualityComparer<Vector2>.Create((a, b) => Vector2.Distance(a, b) < 0.001f);

    static Vector2 Flat(Vector3 v) => new(v.X, v.Y);

    string[] HitsAt(float x, float y, bool isAfterFrame = true)
    {
        if (isAfterFrame)
            Frame();
        List<Graphic> hits = [];
        // Turns y over, as screen points count from the bottom: 110, 120 becomes 110, 904 before
        // scaling.
        Canvas.HitsAt(new Vector2(x, 1024 - y) * Canvas.StageScale, hits);
        return [.. hits.Select(hit => hit.Name)];
    }

    /// <summary>
    /// Without arguments it expects a frame with no draw call.
    /// </summary>
    void Expect(params string[] textures)
    {
        Frame();
        Assert.Equal(textures, Device.Calls.Select(call => call[..call.IndexOf(" ×", StringComparison.Ordinal)]));
    }
}
