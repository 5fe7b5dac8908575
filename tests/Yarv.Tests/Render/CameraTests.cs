using System.Numerics;
using Yarv;

public sealed class CameraTests : EngineTest
{
    readonly Follower owner = new SceneObject("owner").Add<Follower>();
    readonly CharacterCamera camera;

    public CameraTests()
    {
        CameraManager.CreateObject();
        var lens = new SceneObject("camera").Add<Camera>();
        (lens.Orthographic, lens.Size) = (true, 10);
        camera = lens.Add<CharacterCamera>();
        camera.Setup(owner);
        Frames(2);
    }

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
            ways += $"{camera.Transform.Position.X - still.X:0} ";
        }

        Assert.Equal("1 0 -1 1 0 0 0 0 ", ways);
        Assert.Equal(still, camera.Transform.Position);
    }

    [Fact]
    public void The_camera_follows_without_allocating()
    {
        owner.Speed = 5;
        Frames(100);
        Assert.InRange(camera.Transform.Position.X - owner.Transform.Position.X, -1, 3);
        Assert.Equal(0, AllocatedBy(50));
    }

    sealed class Follower : Component
    {
        public float Speed { get; set; }

        protected override void OnFrame() => Transform.Position += new Vector3(Speed * (float)Clock.Delta, 0, 0);
    }
}
