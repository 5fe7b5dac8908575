/*
 * Checks what the renderer sends to the device and in which order, without drawing any pixels. A
 * RecordingDevice takes the place of the card and lists each call by name and number of triangles.
 * Sprite and Solid name texture or mesh after the object, so Expect can run a frame and compare
 * the calls with a list of names. Other tests here cover the visibility hooks, allocation, and the
 * mapping between world, stage and window.
 */
using System;
using System.Linq;
using System.Numerics;

public class RenderQueueTests : EngineTest
{
    readonly RecordingDevice device = new();
    readonly Camera camera;

    public RenderQueueTests()
    {
        GraphicsDevice.Current = device;
        SortingLayer.Define(["SkyPlane", "Default", "Front"], ["UI"], ["SkyPlane", "Default"], "SkyPlane");
        camera = new SceneObject("camera").Add<Camera>();
        camera.Transform.Position = new Vector3(0, 0, -10);
        camera.Orthographic = true;
    }

    [Fact]
    public void Twins_come_first_then_layers_back_to_front_with_ascending_orders()
    {
        Sprite("front", "Front");
        Sprite("front 1", "Front", order: -1);
        Sprite("default", "Default");
        Sprite("twin", "FrontOpaque");
        Sprite("sky", "SkyPlane", z: 500);
        // Created in another order on purpose. The sky at z = 500 comes before the other layers
        // because of its layer, and order -1 goes before 0.
        Expect("twin", "sky", "default", "front 1", "front");
    }

    [Fact]
    public void See_through_surfaces_are_drawn_far_to_near_after_solid_ones_near_to_far()
    {
        Sprite("near", "Default", z: 1);
        Sprite("far", "Default", z: 5);
        Sprite("far again", "Default", z: 5);
        Solid("solid far", 4);
        Solid("solid near", 2);
        // Solid ones go near to far, at 2 and then 4, so that near ones can hide what follows; the
        // others go far to near, as they blend. At equal depth the order of creation stays.
        Expect("solid near:0", "solid far:0", "far", "far again", "near");
    }

    [Fact]
    public void Neighbours_with_one_texture_share_a_call()
    {
        var texture = new Texture("shared", 1, 1);
        for (var i = 0; i < 3; i++)
            Sprite("s", "Default", texture: texture);
        Sprite("single", "Default");
        Frame();
        // Two triangles for each sprite: three that share a texture make one call of 6, and the
        // single one needs its own.
        Assert.Equal(["shared ×6", "single ×2"], device.Calls);
    }

    [Fact]
    public void Only_what_the_camera_sees_is_drawn()
    {
        Sprite("seen", "Default");
        // Each of the three below fails for one reason: too far aside, behind the camera at z =
        // -10, or on a layer missing from the mask.
        Sprite("aside", "Default").Transform.Position = new Vector3(50, 0, 0);
        Sprite("behind", "Default", z: -50);
        var hidden = Sprite("other layer", "Default");
        hidden.Object.Layer = 3;
        camera.Mask = ~(1 << 3);
        Expect("seen");
    }

    [Fact]
    public void Appearing_and_vanishing_is_told_once()
    {
        var sprite = Sprite("s", "Default");
        var watcher = sprite.Add<Watcher>();
        Frames(3);
        // Frames that aren't drawn must not count as vanishing, or a minus and another plus would
        // turn up in Seen.
        for (var i = 0; i < 3; i++)
            World.Frame(isDrawn: false);        // what isn't drawn anew stays in view
        Assert.True(sprite.Visible);
        Frames(3);
        sprite.Transform.Position = new Vector3(50, 0, 0);
        Frames(3);
        Assert.Equal("+-", watcher.Seen);
    }

    [Fact]
    public void A_hook_may_take_away_what_is_about_to_be_drawn()
    {
        var sprite = Sprite("s", "Default");
        Sprite("other", "Default", z: 3);
        // The sprite has already been chosen for the picture when its hook destroys it, so the
        // queue has to drop it before drawing.
        sprite.Add<Watcher>().Act = () => EngineObject.Destroy(sprite.Object);
        Expect("other");
    }

    [Fact]
    public void A_steady_picture_allocates_nothing()
    {
        // The device's own list would grow with each call and spoil the measurement.
        device.Records = false;
        for (var i = 0; i < 20; i++)
            Sprite("s", "Default", z: i).Add<Watcher>();
        // Lets buffers reach their size first, so that only the steady state is measured. The
        // watchers put the hooks into it too.
        Frames(3);
        Assert.True(AllocatedBy(10) < 100);
    }

    [Fact]
    public void Points_go_through_the_camera_and_back()
    {
        var point = new Vector3(1, 2, 3);
        foreach (var orthographic in new[] { true, false })
        {
            camera.Orthographic = orthographic;
            var screen = camera.WorldToScreen(point);
            // Screen Z is the distance along the view: from -10 to 3 makes 13.
            Assert.Equal(13, screen.Z, 3);
            Assert.True(Vector3.Distance(point, camera.ScreenToWorld(screen)) < 0.001f);
            // The limit is loose because At measures along the ray. In perspective the point is
            // √(1 + 4 + 169) ≈ 13.19 from the eye, not 13.
            Assert.True(Vector3.Distance(point, camera.Ray(new(screen.X, screen.Y)).At(13)) < 1);
        }
    }

    [Fact]
    public void The_stage_keeps_its_shape_in_any_window()
    {
        Screen.SetWindow(1000, 1024);
        Assert.Equal((576, 1024), (Screen.Width, Screen.Height));
        // The stage keeps its 576 and is centred: (1000 - 576) / 2 = 212.
        Assert.Equal(212, Screen.PlaceInWindow.X);
        Screen.SetResolution(288, 512);
        Assert.Equal((288, 512), (Screen.Width, Screen.Height));
        Screen.SetResolution(9999, 9999);
        // The screen is static, so the usual window is put back for later tests.
        Screen.SetWindow(576, 1024);
    }

    /// <summary>
    /// Without a given texture each sprite gets one of its own, which keeps neighbours from sharing
    /// a call and puts their names into the list.
    /// </summary>
    SpriteRenderer Sprite(string name, string layer, int order = 0, float z = 0, Texture? texture = null)
    {
        var sprite = new SceneObject(name).Add<SpriteRenderer>();
        sprite.Sprite = new Sprite(texture ?? new Texture(name, 1, 1));
        sprite.SortingLayerId = SortingLayer.Id(layer);
        sprite.Order = order;
        sprite.Transform.Position = new Vector3(0, 0, z);
        return sprite;
    }

    void Solid(string name, float z)
    {
        var mesh = new SceneObject(name).Add<MeshRenderer>();
        mesh.Mesh = Mesh.Quad(name, new Rect(-1, -1, 2, 2));
        mesh.SharedMaterial = new Material(Shaders.Solid);
        mesh.Transform.Position = new Vector3(0, 0, z);
    }

    void Expect(params string[] names)
    {
        Frame();
        // Cuts off the count of a lone quad. Merged sprites would show up as " ×4" or more and
        // fail.
        Assert.Equal(names, device.Calls.Select(c => c.Replace(" ×2", "")));
    }

    /// <summary>
    /// Notes "+" on coming into view and "-" on leaving it, and runs Act just before its object is
    /// rendered.
    /// </summary>
    sealed class Watcher : Component
    {
        public string Seen { get; private set; } = "";

        public Action? Act { get; set; }

        protected override void OnBeforeRender(Camera camera) => Act?.Invoke();

        protected override void OnVisible() => Seen += "+";

        protected override void OnInvisible() => Seen += "-";
    }
}
