/*
 * Checks the shapes of lines and trails by moving them, running frames and reading their bounds or
 * the recorded draw calls. The constructor sets up the device and a camera first, and xUnit builds
 * a new instance for each test, so no recorded calls carry over.
 */
using System.Numerics;

public class BandTests : EngineTest
{
    readonly RecordingDevice device = new();

    public BandTests()
    {
        GraphicsDevice.Current = device;
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Transform.Position = new Vector3(0, 0, -10);
        camera.Orthographic = true;
    }

    [Fact]
    public void A_line_has_two_triangles_between_points_and_bounds_around_them()
    {
        var line = new SceneObject("line").Add<LineRenderer>();
        Frame();
        Assert.Empty(device.Calls);

        // Four points leave three gaps, the empty one between equal points included, so 3 × 2 = 6
        // triangles.
        line.Points.AddRange([new(0, 0, 0), new(1, 0, 0), new(1, 0, 0), new(1, 1, 0)]);
        line.Transform.Position = new Vector3(1, 1, 0);
        Frame();
        Assert.Equal(["White ×6"], device.Calls);
        // Points from 0 to 1 shifted by the position reach from 1 to 2, and the line's width adds
        // 0.1 around them.
        Assert.Equal(new Bounds(new(0.9f, 0.9f, -0.1f), new(2.1f, 2.1f, 0.1f)), line.Bounds);
        line.WorldSpace = true;
        Assert.Equal(-0.1f, line.Bounds.Min.X);
    }

    [Fact]
    public void A_trail_shows_no_streak_from_moves_before_it_was_seen()
    {
        var trail = new SceneObject("trail").Add<TrailRenderer>();
        trail.Transform.Position = new Vector3(3, 0, 0);
        Frames(2);
        Assert.InRange(trail.Bounds.Size.X, 0, 0.5f);

        trail.Transform.Position = new Vector3(1, 0, 0);
        Frame();
        Assert.InRange(trail.Bounds.Size.X, 2, 2.5f);

        // A move made while inactive must leave no streak.
        trail.Object.Active = false;
        trail.Transform.Position = new Vector3(-3, 0, 0);
        trail.Object.Active = true;
        Frame();
        Assert.InRange(trail.Bounds.Size.X, 0, 0.5f);
    }

    [Fact]
    public void A_trail_forgets_old_places()
    {
        var trail = new SceneObject("trail").Add<TrailRenderer>();
        for (var i = 0; i <= 50; i++)
        {
            trail.Transform.Position = new Vector3(i * 0.2f - 5, 0, 0);
            Frame();
        }

        Assert.InRange(trail.Bounds.Min.X, -0.5f, 0.5f);     // half a second of a second's way
        // Thirty frames of 0.02 seconds outlast the half second.
        Frames(30);
        Assert.InRange(trail.Bounds.Size.X, 0, 0.5f);
    }
}
