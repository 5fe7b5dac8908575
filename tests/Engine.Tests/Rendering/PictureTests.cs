/*
 * Renders small scenes with a real OpenGL device and compares single pixels by the name of their
 * colour. The constructor makes the card current, defines the layers and sets up a camera at z =
 * -10, so smaller z is nearer. Solid, Chip and Plane put a mesh, a sprite or a world canvas on a
 * layer. Expect then draws a frame, reads the stage into the shared pixels, and At looks up the
 * colour at a world point.
 */
using System;
using System.Collections.Generic;
using System.Numerics;

/// <summary>What stands on the stage in the end.</summary>
public class PictureTests : EngineTest
{
    static readonly Color Red = new(1, 0, 0);
    static readonly Color Green = new(0, 1, 0);
    static readonly Color Blue = new(0, 0, 1);
    static readonly Texture White = new("white", 1, 1, [Color32.White]);

    /// <summary>
    /// Half of 255 may round up or down, so both 128/127 and 127/128 count as the even mix.
    /// </summary>
    static readonly Dictionary<Color32, string> Names = new()
    {
        [new(0, 0, 0)] = "black", [new(255, 0, 0)] = "red", [new(0, 255, 0)] = "green", [new(0, 0, 255)] = "blue",
        [new(128, 0, 127)] = "red and blue", [new(127, 0, 128)] = "red and blue",
    };

    readonly Color32[] pixels = new Color32[Screen.Width * Screen.Height];
    readonly Camera camera;

    public PictureTests()
    {
        Card.Use();
        // The tests also use "BackOpaque" and "FrontOpaque": twins that come with the layers named
        // here, and whose surfaces hide each other by depth.
        SortingLayer.Define(["Sky", "Back", "Front"], ["UI", "Top"], ["Sky"], "Sky");
        camera = new SceneObject("camera").Add<Camera>();
        camera.Transform.Position = new Vector3(0, 0, -10);
        camera.Orthographic = true;
    }

    public override void Dispose()
    {
        // The base cleans up while the card is still current; only then does Leave put a recording
        // device in its place.
        base.Dispose();
        Card.Leave();
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// Green lies in front of red by a mere 0.01 in the flat cases. Blue is nearest but turned
    /// away, so it must not show. A negative depth mirrors the body and reverses the winding of its
    /// triangles, while the half turn brings green to the front again; the choice of visible side
    /// has to follow the mirroring.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 0)]
    [InlineData(0.23f, 0.005f, 0)]
    [InlineData(0.23f, -0.005f, 180)]
    public void A_flattened_and_mirrored_body_shows_its_front_and_hides_what_lies_behind(float size, float depth, float turn)
    {
        var body = new SceneObject("body").Transform;
        Solid("Front", Red, new(0, 0, 1), below: body);
        Solid("Front", Green, new(0, 0, -1), below: body);
        Solid("Front", Blue, new(0, 0, -2), below: body).Transform.LocalAngles = new Vector3(0, 180, 0);
        body.LocalScale = new Vector3(size, size, depth);
        body.LocalAngles = new Vector3(0, turn, 0);
        Expect("green", Vector2.Zero);
    }

    [Fact]
    public void Twins_cover_each_other_by_depth_and_a_translucent_chip_lies_over_the_solid_one()
    {
        Solid("BackOpaque", Green, new(0.4f, 0, 2));
        Solid("FrontOpaque", Red, new(0, 0, 1));
        Chip("FrontOpaque", Blue.Faded(0.5f), new(-0.4f, 0, 1));
        Chip("Back", Green, new(0, 0, 2));
        // The blue chip has the same depth as the red solid and must still pass the depth test to
        // mix with it.
        Expect("red and blue", new(-0.3f, 0));
        // The green chip is on a layer drawn after the twins, yet at z = 2 it stays hidden behind
        // red at z = 1.
        Expect("red", new(0.3f, 0));
        Expect("green", new(0.7f, 0));
        Expect("black", new(2, 0));
    }

    [Fact]
    public void On_a_screen_layer_a_body_has_depth_within_itself_and_never_against_the_rest()
    {
        Solid("Front", Green, new(0, 0, -5));
        Solid("UI", Red, new(0.4f, 0, 50));
        Solid("UI", Blue, new(0.6f, 0, 60));
        // Green at -5 is far nearer but can't cover a screen layer. Red and blue overlap at 0.2,
        // where depth between them decides for red; at 1 there is only blue.
        Expect("red", new(0.2f, 0));
        Expect("blue", new(1, 0));
        Plane("Top", Green, 0, -3);
        Solid("Top", Blue, new(0, 0, 80));
        // Blue at 80 covers the canvas at -3, since the two don't compare depth.
        Expect("blue", new(0.2f, 0));
        Plane("Top", Red, 1, 90);
        // The higher order wins, although this canvas lies deepest of all.
        Expect("red", new(0.2f, 0));
    }

    [Fact]
    public void A_canvas_in_the_world_knows_no_depth_whatever_its_material()
    {
        Plane("Front", Red, 0, 3, new Material(Shaders.Solid));
        Solid("Front", Blue, new(0, 0, 5), order: 1);
        // Blue is farther away but has the higher order. Had the canvas written depth, it would
        // hide blue.
        Expect("blue", Vector2.Zero);
        Solid("Back", Green, new(0, 0, -5));
        // The near green solid now hides blue by depth, but the canvas on the later layer is
        // painted over it without a test. So a canvas neither writes depth nor heeds it, even with
        // a solid material.
        Expect("red", Vector2.Zero);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_the_sky_is_seen_beyond_the_far_plane(bool orthographic)
    {
        (camera.Orthographic, camera.Far) = (orthographic, 50);
        // Both chips are 410 away from the camera and the far plane is at 50. If distance didn't
        // cut red off, it would cover blue, as its layer comes later.
        Chip("Sky", Blue, new(0, 0, 400)).Transform.LocalScale = new Vector3(1000);
        Chip("Back", Red, new(0, 0, 400)).Transform.LocalScale = new Vector3(1000);
        Expect("blue", new(2, 4));
    }

    [Fact]
    public void A_copy_of_the_stage_holds_what_was_drawn_until_then()
    {
        var copy = RenderTexture.Create("copy", Screen.Width, Screen.Height);
        camera.Add<Copying>().Into = copy;
        Solid("Back", Red, Vector3.Zero);
        var second = new SceneObject("second").Add<Camera>();
        (second.Orthographic, second.Depth, second.Clear, second.Mask) = (true, 1, ClearMode.Depth, 1 << 5);
        // Blue lies behind red in depth. It shows because the second camera clears the depth but
        // keeps the colours, and draws layer 5 alone.
        Solid("Back", Blue, new(0.5f, 0, 20)).Object.Layer = 5;
        camera.Mask = 1;
        Expect("blue", new(0.2f, 0));
        Expect("red", new(-0.2f, 0));
        Draw.Read(copy, pixels);
        // The copy was taken after the first camera and before the second, so it has red where the
        // stage has blue.
        Assert.Equal("red", At(new(0.2f, 0)));
        Assert.Equal("black", At(new(2, 2)));
    }

    /// <summary>
    /// A window of 576 is filled by the stage, so with leave the cameras draw into it and the
    /// stage's texture keeps the red of the picture before. At 600 there is a margin, and without
    /// leave there is no short cut either: both go through the texture, which then holds green.
    /// </summary>
    [Theory]
    [InlineData(576, true, "red")]      // the new picture was only in the window
    [InlineData(576, false, "green")]
    [InlineData(600, true, "green")]
    public void Cameras_draw_straight_into_a_window_that_the_stage_fills_if_they_may(int width, bool may, string kept)
    {
        var device = (GlDevice)GraphicsDevice.Current;
        var window = new Vector2(width, 1024);
        Screen.SetWindow(width, 1024);
        try
        {
            Solid("Back", Red, Vector3.Zero);
            Expect("red", Vector2.Zero);
            Assert.True(device.Present(window));
            device.MayDrawStraight = may;
            Solid("Back", Blue, new(0, 0, -2));
            // The nearest of three, created between the others, so depth must decide in the window
            // as well.
            Solid("Back", Green, new(0, 0, -3));
            Solid("Back", Blue, new(0, 0, -1));
            // This read comes before Present and must show the new picture wherever it was drawn.
            Expect("green", Vector2.Zero);
            Assert.True(device.Present(window));
            Draw.Read(Screen.Stage, pixels);
            Assert.Equal(kept, At(Vector2.Zero));
            Assert.False(device.Present(window));       // nobody has drawn anything since
        }
        finally
        {
            // Device and screen are shared by the tests, so both are set back even after a
            // failure.
            device.MayDrawStraight = false;
            Screen.SetWindow(576, 1024);
        }
    }

    [Fact]
    public void The_first_camera_of_a_picture_wipes_the_last_one()
    {
        // Only depth is to be cleared, yet the old red must be gone at the end: the first camera
        // of a new picture wipes the colours all the same.
        camera.Clear = ClearMode.Depth;
        var solid = Solid("Back", Red, Vector3.Zero);
        Expect("red", Vector2.Zero);
        ((GlDevice)GraphicsDevice.Current).Present(new Vector2(576, 1024));
        solid.Transform.Position = new Vector3(2, 0, 0);
        Expect("black", Vector2.Zero);
    }

    [Fact]
    public void Drawing_with_the_middle_tint_changes_no_colour()
    {
        var shades = new Color32[256];
        for (var i = 0; i < shades.Length; i++)
            shades[i] = new Color32((byte)i, (byte)(255 - i), 7);
        var target = RenderTexture.Create("target", 256, 2);
        var source = new Texture("shades", 256, 1, shades) { Smooth = false };
        // Without smoothing and at one texel per pixel, each shade must arrive exactly; a tint of
        // 0.5 in all channels counts as neutral.
        Draw.Texture(target, new Rect(0, 0, 256, 1), source, new Rect(0, 0, 1, 1), null, new Color(0.5f, 0.5f, 0.5f, 0.5f));
        var read = new Color32[512];
        Draw.Read(target, read);
        // Draw counts rows from the top and Read from the bottom, so the top row arrives in the
        // second half. The untouched row is still all zero.
        Assert.Equal(new Color32[256], read[..256]);
        Assert.Equal(shades, read[256..]);
        Draw.Erase(target, new Rect(0, 0, 10, 1));
        Draw.Read(target, read);
        // Erased were x = 0 to 9 of the top row. Index 265 is x = 9 and empty, 266 is x = 10 and
        // keeps its shade.
        Assert.Equal([default, shades[10]], read.AsSpan(265, 2).ToArray());
    }

    /// <summary>
    /// Without a number both passes run in order, and as neither blends, the second one's blue is
    /// what stays.
    /// </summary>
    [Theory]
    [InlineData(0, "red")]
    [InlineData(1, "blue")]
    [InlineData(null, "blue")]
    public void A_blit_takes_one_pass_or_all(int? pass, string colour)
    {
        var target = RenderTexture.Create("target", Screen.Width, Screen.Height);
        Draw.Blit(White, target, new Material(new Shader("Two", Filling("1, 0, 0"), Filling("0, 0, 1"))), pass);
        Draw.Read(target, pixels);
        Assert.Equal(colour, At(Vector2.Zero));

        static ShaderPass Filling(string colour) =>
            new(Shaders.PlainVertex, $"out vec4 result; void main() {{ result = vec4({colour}, 1); }}") { Blend = Blend.None };
    }

    [Fact]
    public void A_material_shows_a_part_of_its_picture_and_the_picture_can_still_be_read()
    {
        Color32[] halves = [new(255, 0, 0), new(0, 255, 0)];
        var material = new Material(Shaders.Interface);
        var plane = Plane("Back", Color.White, 0, 0, material);
        plane.Texture = new Texture("halves", 2, 1, halves) { Smooth = false, LeavesPixels = true };
        Expect("red", new(-0.5f, 0));
        Expect("green", new(0.5f, 0));
        // Scale 0.5 and offset 0.5 across make the plane show only the right half of the picture,
        // so green appears where red was.
        material.Set(Shaders.MainTexturePlace, new Vector4(0.5f, 1, 0.5f, 0));
        Expect("green", new(-0.5f, 0));
        Assert.Equal(halves, plane.Texture.Pixels.ToArray());
    }

    [Fact]
    public void A_target_that_is_first_used_in_the_middle_of_a_picture_disturbs_nothing()
    {
        // The target gets its first use while the frame is being drawn. Setting it up must not
        // turn later drawing away from the stage, which the green plane would reveal.
        Plane("Back", Red, 0, 0).Texture = RenderTexture.Create("new", 8, 8);
        Plane("Back", Green, 1, 0);
        Expect("green", Vector2.Zero);
    }

    /// <summary>
    /// The place is relative to the parent if there is one. Each solid gets a material of its own,
    /// so colours don't affect each other.
    /// </summary>
    MeshRenderer Solid(string layer, Color colour, Vector3 place, int order = 0, Transform? below = null)
    {
        var solid = new SceneObject("solid", below).Add<MeshRenderer>();
        solid.Mesh = Mesh.Quad("quad", new Rect(-0.5f, -0.5f, 1, 1));
        solid.SharedMaterial = new Material(Shaders.Solid) { Colour = colour };
        (solid.SortingLayerId, solid.Order) = (SortingLayer.Id(layer), order);
        solid.Transform.LocalPosition = place;
        return solid;
    }

    SpriteRenderer Chip(string layer, Color colour, Vector3 place)
    {
        var chip = new SceneObject("chip").Add<SpriteRenderer>();
        (chip.Sprite, chip.Colour, chip.SortingLayerId) = (new Sprite(White, 1), colour, SortingLayer.Id(layer));
        chip.Transform.Position = place;
        return chip;
    }

    static RawImage Plane(string layer, Color colour, int order, float z, Material? material = null)
    {
        var canvas = new SceneObject("canvas").Add<Canvas>();
        (canvas.SortingLayerId, canvas.Order) = (SortingLayer.Id(layer), order);
        canvas.Transform.Position = new Vector3(0, 0, z);
        var image = new SceneObject("image", canvas.Transform).Add<RawImage>();
        image.RectTransform.SizeDelta = new Vector2(2);
        (image.Colour, image.Material) = (colour, material);
        return image;
    }

    void Expect(string colour, Vector2 at)
    {
        Frame();
        Draw.Read(Screen.Stage, pixels);
        var seen = At(at);
        Assert.True(seen == colour, $"{seen} instead of {colour} at {at}");
    }

    /// <summary>
    /// Cuts the screen point down to whole pixels and finds it as row * width + column. Alpha is
    /// set to 255 first, so only the colour counts; one without a name comes back as its numbers,
    /// for the message.
    /// </summary>
    string At(Vector2 world)
    {
        var pixel = camera.WorldToScreen(new Vector3(world, 0));
        var colour = pixels[(int)pixel.Y * Screen.Width + (int)pixel.X];
        return Names.TryGetValue(colour with { A = 255 }, out var name) ? name : colour.ToString();
    }

    /// <summary>
    /// Copies the stage as soon as the camera it sits on has rendered.
    /// </summary>
    sealed class Copying : Component
    {
        public RenderTexture? Into { get; set; }

        protected override void OnAfterRender() => Draw.CopyStage(Into!);
    }
}
