/*
 * Checks the character camera: its limits, its following, its shakes, and how skills, presented
 * views and timelines borrow the view and return it. The constructor creates the managers, sets
 * the camera on a Follower and runs two frames so that it stands still when a test begins. Tests
 * that go through CameraManager first make this camera the main one. Expected numbers rest on an
 * orthographic Size of 10, which is half the height of the view.
 */
using System.Numerics;
using Yarv;

public sealed class CameraTests : EngineTest
{
    readonly Follower owner = new SceneObject("owner").Add<Follower>();
    readonly CharacterCamera camera;

    public CameraTests()
    {
        CameraManager.CreateObject();
        EventManager.CreateObject();
        var lens = new SceneObject("camera").Add<Camera>();
        (lens.Orthographic, lens.Size) = (true, 10);
        camera = lens.Add<CharacterCamera>();
        camera.Setup(owner);
        Frames(2);
    }

    /// <summary>
    /// Half the view is 5.625, so the middle may go from 0 + 5.625 to 100 - 5.625 = 94.375. A field
    /// 8 wide can't hold the view, and its middle 4 is shown.
    /// </summary>
    [Theory]
    [InlineData(0, 100, 3, 5.625)]          // the view is 11.25 wide
    [InlineData(0, 100, 50, 50)]
    [InlineData(0, 100, 99, 94.375)]
    [InlineData(0, 8, 7, 4)]                // narrower than the view: its middle, wherever one stands
    [InlineData(0, 8, 1, 4)]
    public void The_view_stays_within_the_field(float left, float right, float x, float shown) =>
        Assert.Equal(shown, camera.LimitedBoundaries(new Vector3(x, 0, 0), left, right, 100, -100).X, 3);

    [Fact]
    public void A_shake_leaves_the_view_where_it_was()
    {
        var still = camera.Transform.Position;
        camera.ShakeEvent(new Vector2(1, 0), 0.1f, false);
        var ways = "";
        for (var i = 0; i < 8; i++)
        {
            Frame();
            // Offsets are rounded to whole units, enough to tell the swing to either side from
            // rest.
            ways += $"{camera.Transform.Position.X - still.X:0} ";
        }

        Assert.Equal("1 0 -1 1 0 0 0 0 ", ways);
        // An exact match shows that no remainder of the shake has been added to the place.
        Assert.Equal(still, camera.Transform.Position);
    }

    [Fact]
    public void The_camera_follows_without_allocating()
    {
        owner.Speed = 5;
        // The camera gets up to speed first, so that the count below covers steady following.
        Frames(100);
        Assert.InRange(camera.Transform.Position.X - owner.Transform.Position.X, -1, 3);
        Assert.Equal(0, AllocatedBy(50));
    }

    /// <summary>A special skill fells a boss: both want the view.</summary>
    [Fact]
    public void What_takes_the_view_over_from_a_skill_gives_it_back_whole()
    {
        CameraManager.I.SetMainCamera(camera);
        // The values from before the skill are what must come back, not those in the midst of its
        // zoom.
        var (smoothness, size) = (camera.FollowSmoothness, camera.MyCamera.Size);
        var isOver = false;
        CameraManager.I.Run(CameraManager.I.PlaySkillTween(() => isOver = true));
        Frames(100);
        Assert.Equal((true, smoothness, size, false), (isOver, camera.FollowSmoothness, camera.MyCamera.Size, camera.IsZoomingSkill));

        CameraManager.I.Run(CameraManager.I.PlaySkillTween());
        // Far enough in for the zoom to have begun, but not for the skill to have ended: the run
        // above needed up to 100 frames.
        Frames(20);
        Assert.True(camera.IsZoomingSkill && camera.MyCamera.Size < size);
        using (new PresentedView(camera, isEvent: false))
        {
            camera.UpdateScreenSize(3, 0.2f, Ease.InQuad);
            Frames(50);
            // The size is exactly 3 long after the 0.2 seconds, so the skill no longer writes to
            // it.
            Assert.Equal(3, camera.MyCamera.Size);
        }

        // With a duration of 0 the size is back at once, without a frame in between.
        camera.DefaultScreenSize(0, Ease.Linear);
        Assert.Equal((smoothness, size, false), (camera.FollowSmoothness, camera.MyCamera.Size, camera.IsZoomingSkill));
        // A camera left in the skill's state would not keep up with the owner now.
        owner.Speed = 5;
        Frames(100);
        Assert.InRange(camera.Transform.Position.X - owner.Transform.Position.X, -1, 3);
    }

    /// <summary>The second begins in the midst of the first. Both end a second after they began.</summary>
    [Theory]
    [InlineData(0.2f)]
    [InlineData(0)]
    public void Timelines_lead_the_view_of_their_player_and_give_it_back(float back)
    {
        CharacterManager.CreateObject();
        CameraManager.I.SetMainCamera(camera);
        var lead = new ActionObjectEventCamera { TotalDuration = 1, InDuration = 0.1f, OutDuration = back, Position = new(2, 0), Size = 6, RotateZ = 15 };
        var before = View();
        // The default control type of TestCharacter is not the user's, so this must not move the
        // view.
        lead.OnReach(new ActionEventParam { Owner = TestCharacter.Create() });
        Frames(20);
        Assert.Equal(before, View());       // somebody else's

        var player = new ActionEventParam { Owner = TestCharacter.Create(CharacterControlType.User) };
        lead.OnReach(player);
        Frames(20);
        // Position 2 puts the view at -2 for this character.
        Assert.Equal((-2, 6, 15), View());
        lead.OnReach(player);
        // With fifty frames to a second, the first lead would have ended at frame 50. This is
        // frame 55, where the second, begun at 20, still leads.
        Frames(35);
        Assert.Equal((-2, 6, 15), View());
        // Frame 85 is past the end of the second at 70, so the view is back, whether it returns
        // over 0.2 seconds or at once.
        Frames(30);
        Assert.Equal(before, View());

        (float, float, float) View() =>
            (Round(camera.Transform.Position.X), Round(camera.MyCamera.Size), Round(camera.Transform.LocalAngles.Z));

        static float Round(float value) => System.MathF.Round(value, 2);
    }

    [Theory]
    [InlineData(4)]
    [InlineData(-12)]
    public void A_target_is_kept_in_view_but_never_at_the_cost_of_the_owner(float target)
    {
        var gazed = new SceneObject("target").Transform;
        gazed.Position = new Vector3(target, 0, 0);
        camera.SetGazed(gazed);
        Frames(200);
        var quarter = camera.ScreenSizeInWorldCoordinates.X / 4;
        // The view goes to the middle between owner and target, but at most a quarter of its
        // width: 4 gives 2, while -12 gives -2.81 instead of -6. The owner thus stays within the
        // half width of 5.625.
        Assert.Equal(System.Math.Clamp(target / 2, -quarter, quarter), camera.Transform.Position.X, 0.5);
    }

    /// <summary>The layer goes along with half the camera's way, and repeats.</summary>
    [Fact]
    public void Mist_fills_the_view_at_the_height_of_its_layer()
    {
        var layer = new SceneObject("layer").Add<BGLayerObject>();
        (layer.HorizontalFixSpeedRate, layer.VerticalFixSpeedRate, layer.VisibleArea) = (0.5f, 0.5f, new Rect(0, 0, 20, 10));
        var mist = layer.Add<BGMistObject>();
        (mist.Material, mist.IsAttachBottom, mist.TopY, mist.TopGradationSize) = (Shaders.FlatMaterial, false, 6, 2);
        layer.Setup(new Rect(0, 0, 200, 50));
        CameraManager.I.SetMainCamera(camera);
        // The view goes far ahead and then back, so the mist has to move along in both directions.
        foreach (var x in (float[])[20, 90, 31])
        {
            owner.Transform.Position = new Vector3(x, 30, 0);
            Frames(200);
            var body = layer.Object.Find("body")!.Transform;
            var (from, width) = (body.Position.X, body.LocalScale.X);
            // The body starts at its left edge and its scale is its width, so both ends must reach
            // past what the camera sees.
            Assert.True(from < camera.CullingRect.X && from + width > camera.CullingRect.Right, $"{from} + {width}: {camera.CullingRect}");
            // The solid body is 4 high: TopY 6 less the 2 of the gradation.
            Assert.Equal((layer.Transform.Position.Y, 4), (body.Position.Y, body.LocalScale.Y));
        }

        Assert.Equal(0, AllocatedBy(20));
    }

    sealed class Follower : Component
    {
        public float Speed { get; set; }

        /// <summary>
        /// Speed is 0 unless a test sets it, so the owner stands still in the others.
        /// </summary>
        protected override void OnFrame() => Transform.Position += new Vector3(Speed * (float)Clock.Delta, 0, 0);
    }
}
