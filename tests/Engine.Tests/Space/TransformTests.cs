/*
 * Checks how transforms turn world placement into local placement and back, how rectangles follow
 * their anchors, and how angles and rotations convert. Setting a world value works back through
 * the parents, and reading it goes forward again, so most tests write one side and read the other.
 * Near allows a distance of 0.01 for results that pass through rotations, while Assert.Equal
 * stands where the numbers come out exactly.
 */
using System.Numerics;

public class TransformTests : EngineTest
{
    [Fact]
    public void World_placement_reads_back_below_a_flattened_and_mirrored_body()
    {
        var body = new SceneObject("body").Transform;
        body.Position = new Vector3(10, 5, 0);
        body.LocalScale = new Vector3(0.23f, 0.23f, -0.005f);
        body.LocalAngles = new Vector3(0, 180, 0);
        var hand = new SceneObject("hand", body).Transform;
        // Seen from the body this is (1, 1, 0.5); turned back by 180 degrees and divided by the
        // scale it becomes a local position of about (-4.35, 4.35, 100). Small errors in the
        // inverse would show.
        hand.Position = new Vector3(11, 6, 0.5f);
        hand.Rotation = Rotations.AboutZ(30);
        Near(new Vector3(11, 6, 0.5f), hand.Position);
        Near(new Vector3(0, 0, 30), hand.Angles);
        body.Position += Vector3.UnitX;
        Near(new Vector3(12, 6, 0.5f), hand.Position);
    }

    [Fact]
    public void A_scale_of_zero_gives_no_way_back_and_no_change()
    {
        var flat = new SceneObject("flat").Transform;
        flat.LocalScale = new Vector3(1, 0, 1);
        var child = new SceneObject("child", flat).Transform;
        // With a scale of 0 in y there is no local position for this point, so the assignment is
        // dropped and the child stays at zero.
        child.Position = new Vector3(3, 3, 3);
        Assert.Equal(Vector3.Zero, child.LocalPosition);
        Assert.False(flat.TryGetInverse(out _));
    }

    /// <summary>
    /// Near compares the plain numbers, so 350 must not come back as -10, nor (0, 180, 0) as the
    /// equal turn (180, 0, 180).
    /// </summary>
    [Theory]
    [InlineData(0, 0, 90)]
    [InlineData(0, 180, 0)]
    [InlineData(30, 40, 50)]
    [InlineData(0, 0, 350)]
    public void Angles_read_back(float x, float y, float z) => Near(new Vector3(x, y, z), Rotations.ToAngles(Rotations.FromAngles(new(x, y, z))));

    [Fact]
    public void Looking_points_z_along_the_direction()
    {
        var look = Rotations.Look(new Vector3(1, 0, 0), Vector3.UnitY);
        Near(Vector3.UnitX, Vector3.Transform(Vector3.UnitZ, look));
        Near(Vector3.UnitY, Vector3.Transform(Vector3.UnitY, look));
    }

    [Fact]
    public void Rectangles_follow_their_anchors_on_demand()
    {
        var screen = Rect("screen", null);
        screen.SizeDelta = new Vector2(576, 1024);
        var header = Rect("header", screen);
        header.AnchorMin = new Vector2(0, 1);
        header.AnchorMax = new Vector2(1, 1);
        header.Pivot = new Vector2(0.5f, 1);
        // The anchors span the full width at the top edge, so the width is 576 - 40 = 536. The
        // pivot sits on that edge, 1024 / 2 = 512 above the middle of the screen.
        header.SizeDelta = new Vector2(-40, 80);
        Assert.Equal(new Vector2(536, 80), header.Size);
        Near(new Vector3(0, 512, 0), header.LocalPosition);
        screen.SizeDelta = new Vector2(600, 900);
        Assert.Equal(new Vector2(560, 80), header.Size);
        Near(new Vector3(0, 450, 0), header.Position);
        // The anchor point is now at (0, 450), which leaves (10, 400 - 450) = (10, -50) as the
        // anchored position.
        header.Position = new Vector3(10, 400, 0);
        Assert.Equal(new Vector2(10, -50), header.AnchoredPosition);
        // Only the left edge moves, from 10 - 280 = -270 to the screen's edge at -300. The right
        // edge stays at 290, so the width becomes 590.
        header.OffsetMin = new Vector2(0, header.OffsetMin.Y);
        Assert.Equal(590, header.Size.X, 3);
    }

    [Fact]
    public void A_new_parent_keeps_the_world_placement_if_asked()
    {
        var a = new SceneObject("a").Transform;
        a.LocalScale = new Vector3(2);
        a.LocalAngles = new Vector3(0, 0, 90);
        var child = new SceneObject("child").Transform;
        child.Position = new Vector3(4, 0, 0);
        child.SetParent(a);
        Near(new Vector3(4, 0, 0), child.Position);
        Near(new Vector3(0.5f), child.LocalScale);
        // Without keeping the world placement the local one stays. It was (4, 0, 0) turned back by
        // 90 degrees and halved, (0, -2, 0), and now counts as the world position.
        child.SetParent(null, false);
        Near(new Vector3(0, -2, 0), child.Position);
    }

    [Fact]
    public void A_new_parent_that_stretches_unevenly_keeps_the_scale_of_what_is_turned_in_it()
    {
        var body = new SceneObject("body").Transform;
        body.LocalScale = new Vector3(0.5f, 0.5f, -0.01f);
        var blade = new SceneObject("blade").Transform;
        // Turned by 90 degrees, the blade's x axis lies along the body's z, so its scale has to be
        // divided by the body's scale along that axis, not by the body's x. The signs are left out
        // of the comparison because the body is mirrored.
        blade.LocalAngles = new Vector3(0, 90, 0);
        blade.LocalScale = new Vector3(2, 3, 4);
        blade.SetParent(body);
        Near(new Vector3(2, 3, 4), Vector3.Abs(blade.Scale));
    }

    [Fact]
    public void Becoming_a_rectangle_moves_neither_the_object_nor_its_children()
    {
        var screen = Rect("screen", null);
        screen.AnchoredPosition = new Vector2(20, 0);
        var plain = new SceneObject("plain", screen);
        plain.Transform.LocalPosition = new Vector3(5, 6, 7);
        var child = Rect("child", plain.Transform);
        (child.AnchorMin, child.AnchorMax, child.SizeDelta) = (Vector2.Zero, Vector2.One, Vector2.Zero);
        Near(new Vector3(25, 6, 7), child.Position);
        var rect = plain.MakeRect();
        Near(new Vector3(25, 6, 7), rect.Position);
        Near(new Vector3(25, 6, 7), child.Position);
        // Full anchors with no SizeDelta give the child the size of its parent's rectangle, which
        // exists only since MakeRect.
        Assert.Equal(rect.Size, child.Size);
        Assert.Equal(0, rect.SiblingIndex);
    }

    static RectTransform Rect(string name, Transform? parent)
    {
        var made = new SceneObject(name, parent);
        return made.MakeRect();
    }

    static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.01f, $"{actual} instead of {expected}");
}
