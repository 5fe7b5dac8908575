/*
 * Checks a motion tracker, a far background picture, a camera that copies its parent and a camera
 * on polar coordinates. Each test builds its own scene objects. The tracker and the picture are
 * called directly, while the two cameras are judged after frames have run.
 */
using System.Numerics;
using Dravik;
using Yarv;

/// <summary>Cameras and helpers that scenes bring along.</summary>
public sealed class CameraToolTests : EngineTest
{
    [Fact]
    public void A_tracker_speeds_up_begins_anew_when_the_target_changes_sides_and_arrives()
    {
        var tracker = new Tracker();
        var place = new Vector3(0, 0, 7);
        // No time, no movement. The results below also keep the 7 in depth, whatever the target's.
        Assert.Equal(place, tracker.CalcPosition(place, Vector3.One, 0));
        var first = tracker.CalcPosition(place, new Vector3(10, 0, 0), 0.2f);
        var second = tracker.CalcPosition(first, new Vector3(10, 0, 0), 0.2f);
        // The second step is longer than the first over the same time, so speed is carried from
        // call to call.
        Assert.True(second.X - first.X > first.X && first.X > 0);
        var back = tracker.CalcPosition(second, new Vector3(-10, 0, 0), 0.02f);
        // The target is now on the other side. The speed gained must be dropped, or the tracker
        // would go on to the right for a while.
        Assert.Equal(second.X, back.X);
        // A very long step ends exactly at the target and doesn't shoot past it.
        Assert.Equal(new Vector3(-10, 0, 7), tracker.CalcPosition(back, new Vector3(-10, 0, 0), 10));
    }

    [Fact]
    public void A_far_picture_shows_its_other_end_at_the_other_end_of_the_field()
    {
        CameraManager.CreateObject();
        var lens = new SceneObject("camera").Add<Camera>();
        (lens.Orthographic, lens.Size, lens.Far) = (true, 5, 100);
        var picture = new SceneObject("far").Add<SpriteRenderer>();
        picture.Sprite = new Sprite(new Texture("far", 800, 400), 10);
        var far = picture.Add<BGSprite>();
        // Half the view in each direction. With the lens there, the view just touches the lower
        // left corner of the field.
        var half = new Vector2(lens.Aspect, 1) * lens.Size;
        // The second lens stands in the upper right corner itself, yet the offset is the exact
        // opposite of the first, so places beyond the range of the view are held to its end.
        foreach (var (place, corner) in ((Vector2, Vector2)[])[(half, new(10, 5)), (new(100, 50), new(-10, -5))])
        {
            lens.Transform.Position = new Vector3(place, -10);
            far.Setup(100, 50, lens);
            var seen = far.Transform.Position - lens.Transform.Position;
            // The picture lies 99.7 before the lens, just inside its Far of 100, so it is behind
            // everything and still drawn.
            Assert.Equal((corner.X, corner.Y, 99.7), (seen.X, seen.Y, double.Round(seen.Z, 2)));
        }
    }

    [Fact]
    public void A_second_lens_sees_as_its_parent_has_come_to_see_in_that_frame()
    {
        CameraManager.CreateObject();
        var parent = new SceneObject("parent").Add<Camera>();
        var child = new SceneObject("child").Add<Camera>();
        child.Add<ChildCamera>().ParentCamera = parent;
        (parent.Orthographic, parent.FieldOfView, parent.Near, parent.Far) = (false, 40, 2, 30);
        // This is added after the child camera and changes the parent's projection during the
        // frame. A child that copied too early would still have the old one.
        parent.Add<SchoolyardCamera>().Obliqueness = new Vector2(0.2f, 0);
        Frame();
        Assert.Equal((parent.Projection, 40, 30), (child.Projection, child.FieldOfView, child.Far));
        // The obliqueness of 0.2 arrives in the matrix with its sign turned.
        Assert.Equal(-0.2f, child.Projection.M31);
    }

    [Fact]
    public void A_polar_camera_looks_at_its_centre_and_stays_when_nobody_moves_it()
    {
        CameraManager.CreateObject();
        var lens = new SceneObject("camera").Add<Camera>();
        lens.Orthographic = false;
        var camera = lens.Add<PolarCamera>();
        (camera.Polar, camera.CenterPosition) = (new Polar(10, 90, -90), new Vector3(3, 2, 0));
        // Neither the thirty updates nor the frames after them may add up to a drift.
        for (var i = 0; i < 30; i++)
            camera.UpdatePosition();
        Frames(5);
        // A distance of 10 at these angles lies straight before the centre: (3, 2, 0) becomes (3,
        // 2, -10), from where the view goes along Z.
        Assert.True(Vector3.Distance(new Vector3(3, 2, -10), camera.Transform.Position) < 0.01f);
        Assert.True(Vector3.Distance(Vector3.UnitZ, camera.Transform.Forward) < 0.01f);
    }
}
