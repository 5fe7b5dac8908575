/*
 * Checks helpers that stand alone: names, searches, geometry, textures, time, text, callbacks,
 * contracts and reflection. Most tests compare the result of a plain call. The delayed call and
 * the timer need frames, which last 0.02 seconds each.
 */
using System;
using System.Numerics;
using System.Text;
using Dravik;
using Dravik.Extensions.Action;
using Timer = Dravik.Timer;

public class UtilityTests : EngineTest
{
    /// <summary>
    /// Each method cuts differently. The first takes off every "(Clone)" at the end but leaves the
    /// blank before it. The second cuts from a blank followed by a bracket, so "wall(12)" stays.
    /// The third takes out one pair of brackets with the blanks around it: "one (two) three"
    /// becomes "onethree", and "hero (Clone)(Clone)" keeps its second pair.
    /// </summary>
    [Theory]
    [InlineData("hero (Clone)(Clone)", "hero ", "hero", "hero(Clone)")]
    [InlineData("wall (12)", "wall (12)", "wall", "wall")]
    [InlineData("wall(12)", "wall(12)", "wall(12)", "wall")]
    [InlineData("one (two) three", "one (two) three", "one", "onethree")]
    [InlineData("a)b(", "a)b(", "a)b(", "a)b(")]
    [InlineData("", "", "", "")]
    public void Names_lose_what_copying_added(string name, string withoutClone, string withoutIndex, string withoutScope) =>
        Assert.Equal(
            [withoutClone, withoutIndex, withoutScope],
            [
                EngineUtility.GetNameWithoutClone(name),
                EngineUtility.GetNameWithoutLastIndexes(name),
                EngineUtility.GetNameWithoutScope(name),
            ]);

    [Fact]
    public void Parts_are_found_branch_by_branch()
    {
        var root = new SceneObject("root").Transform;
        var deep = new SceneObject("hand", new SceneObject("arm", root).Transform) { Active = false }.Transform;
        new SceneObject("hand", root);
        var holder = new TransformHolder();
        Assert.Null(holder["hand"]);
        holder.Setup(["hand", "tail"], root);
        // Two parts are called "hand". The one below the arm wins although it lies deeper and is
        // inactive, because the arm's branch is searched to its end first.
        Assert.Same(deep, holder["hand"]);
        // A name that was asked for but not found gives true with null, so callers must check the
        // value too. A name that wasn't asked for gives false, even if such a part exists.
        Assert.True(holder.TryGetValue("tail", out var tail) && tail == null);
        Assert.False(holder.TryGetValue("arm", out _));
    }

    /// <summary>
    /// Turning from X towards Y is positive, and opposite directions give 180, not -180. In the
    /// last case an arc cosine of the product would be NaN, so the 0 guards against that.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0, 1, 90)]
    [InlineData(0, 1, 1, 0, -90)]
    [InlineData(1, 0, -1, 0, 180)]
    [InlineData(0.6f, 0.8f, 0.6f, 0.8000001f, 0)]      // the product lies above 1
    public void Angles_have_a_sign(float x, float y, float toX, float toY, float angle) =>
        Assert.Equal(angle, EngineUtility.AngleNormalized(new Vector2(x, y), new Vector2(toX, toY)), 0.05f);

    /// <summary>
    /// A plane holds the points where normal · p + D is 0, so a D of -1 along X means x = 1.
    /// </summary>
    [Fact]
    public void Three_planes_share_a_point() => Assert.Equal(
        new Vector3(1, 2, 3),
        EngineUtility.Plane3Intersect(new Plane(Vector3.UnitX, -1), new Plane(Vector3.UnitY, -2), new Plane(Vector3.UnitZ, -3)));

    [Fact]
    public void A_mask_is_the_alpha_as_grey() => Assert.Equal(
        [new Color32(9, 9, 9), new Color32(0, 0, 0)],
        EngineUtility.GenerateMaskTexture(new Texture("t", 2, 1, [new Color32(1, 2, 3, 9), new Color32(1, 2, 3, 0)]))!.Pixels.ToArray());

    [Fact]
    public void An_element_covers_a_rectangle_of_the_screen()
    {
        // With a Size of half the screen's height, one unit of the world is one pixel, so the
        // expected numbers can be read off directly.
        var camera = new SceneObject("camera").Add<Camera>();
        (camera.Orthographic, camera.Size, camera.Near) = (true, Screen.Height / 2f, -1);
        var canvas = new SceneObject("canvas").Add<Canvas>();
        canvas.Camera = camera;
        var element = new SceneObject("element").Add<HitArea>().Object.Rect!;
        element.AnchoredPosition = new Vector2(-100, 200);
        element.SizeDelta = new Vector2(20, 40);
        var rect = EngineUtility.GetScreenRectFromRectTransform(element, canvas);
        // The element's centre lies 100 left of the middle and 200 above it. Half its width gives
        // the left edge at -110. Screen rows count downwards, so its top edge is at 200 + 20 above
        // the middle, hence -220.
        Assert.Equal(new Vector4(Screen.Width / 2f - 110, Screen.Height / 2f - 220, 20, 40),
            new Vector4(rect.X, rect.Y, rect.Width, rect.Height), (a, b) => Vector4.Distance(a, b) < 0.01f);
    }

    [Fact]
    public void A_delayed_call_waits_at_least_a_frame()
    {
        var calls = 0;
        // Even a delay of 0 must not call back inside Run; the call comes in the next frame.
        RoutineHost.CreateObject().Run(EngineUtility.DelayFunc(() => calls++, 0));
        Assert.Equal(0, calls);
        Frame();
        Assert.Equal(1, calls);
    }

    [Fact]
    public void A_timer_leaves_pauses_out()
    {
        var timer = new Timer(0.05f);
        Frames(2);
        timer.Stop();
        Frames(5);
        timer.Restart();
        // Two frames give 0.04 seconds and the five paused ones add nothing, so the limit of 0.05
        // isn't reached. One more frame makes 0.06.
        Assert.Equal((0.04f, false), (MathF.Round(timer.ElapsedSec, 3), timer.Alarm));
        Frame();
        Assert.True(timer.Alarm);
    }

    [Fact]
    public void Unix_time_cuts_fractions_off_and_knows_the_players_zone()
    {
        var zone = UnixTime.Zone;
        UnixTime.Zone = TimeZoneInfo.CreateCustomTimeZone("test", TimeSpan.FromHours(9), "test", "test");
        Assert.Equal(0, UnixTime.FromDateTime(DateTime.UnixEpoch.AddSeconds(0.9)));
        // Fractions are cut towards zero, so half a second before the epoch is 0 and not -1.
        Assert.Equal(0, UnixTime.FromDateTime(DateTime.UnixEpoch.AddSeconds(-0.5)));
        Assert.Equal(new DateTime(1970, 1, 1, 9, 0, 1), UnixTime.FromUnixTime(1));
        // The way back takes the nine hours of the zone off again, so both directions need the
        // same Zone.
        Assert.Equal(1, UnixTime.FromDateTime(UnixTime.FromUnixTime(1)));
        UnixTime.Zone = zone;
    }

    [Fact]
    public void Times_of_servers_keep_their_fractions_and_no_zone()
    {
        var time = 1.5.FromUnixTimeStamp();
        Assert.Equal((DateTimeKind.Unspecified, 1.5), (time.Kind, time.ToUnixTimeStamp()));
        // The epoch itself counts as invalid, so a time stamp of 0 can stand for no time at all.
        Assert.Equal((true, false, false), (time.IsValid(), DateTimeExtensions.Epoch.IsValid(), DateTime.MinValue.IsValid()));
        Assert.Equal(time, DateTimeExtensions.Epoch.Max(time));
    }

    [Fact]
    public void Names_are_built_from_digits_and_lower_case()
    {
        var name = new StringBuilder().AppendLower("VOICE_").AppendZeroFormattedValue(7, 3);
        // The width is a minimum and a maximum: 7 in three places is "007", but 12345 in two keeps
        // just its last digits, "45". The numbers after the text are a start and a count, so
        // "xABy" gives "ab".
        name.AppendZeroFormattedValue(12345, 2).AppendLower("xABy", 1, 2);
        Assert.Equal("voice_00745ab", name.ToString());
        Assert.Throws<ArgumentOutOfRangeException>(() => name.AppendZeroFormattedValue(-1, 3));
    }

    [Fact]
    public void Texts_have_their_standard_digest() =>
        Assert.Equal("A9993E364706816ABA3E25717850C26C9CD0D89D", HashUtils.GetSha1String("abc"));

    /// <summary>
    /// The separator is ? or &amp;, depending on whether the address already has a query. An empty
    /// value is still added, while a null value or an empty key leaves the address as it was.
    /// </summary>
    [Theory]
    [InlineData("http://a/b", "k", "v", "http://a/b?k=v")]
    [InlineData("http://a/b?c=d", "k", "", "http://a/b?c=d&k=")]
    [InlineData("http://a/b", "", "v", "http://a/b")]
    [InlineData("http://a/b", "k", null, "http://a/b")]
    [InlineData(null, "k", "v", null)]
    public void Addresses_take_parameters(string? url, string key, string? value, string? expected) =>
        Assert.Equal(expected, SystemUtility.AddGetParam(url, key, value));

    [Fact]
    public void Callbacks_are_bound_and_may_be_absent()
    {
        var text = "";
        SystemUtility.Bind((string a, int b) => text += a + b, "x", 1)();
        // The first argument stays open until the call, so "y" comes before the bound 2 and '!'.
        SystemUtility.BindWithout1st((string a, int b, char c) => text += a + b + c, 2, '!')("y");
        ((Action<string>?)null).SafeInvoke("never");
        new Action<string>(a => text += a).SafeInvoke("z");
        Assert.Equal("x1y2!z", text);
    }

    [Fact]
    public void Broken_contracts_say_what_they_found()
    {
        Contract.Equals(1, 1, "fine");
        Contract.NotNull("a", "fine");
        // Two nulls break this contract too, unlike an ordinary comparison. Null is printed as
        // nothing, which is why the message starts with a blank.
        Assert.Equal(" != : both absent", Message(() => Contract.Equals(null, null, "both absent")));
        Assert.Equal("1 == 1: same", Message(() => Contract.NotEquals(1, 1, "same")));
        Assert.Equal("a is not null: there", Message(() => Contract.Null("a", "there")));
        Assert.Equal(" is null: gone", Message(() => Contract.NotNull(null, "gone")));
        Assert.Equal("assertion failed: no", Message(() => Contract.Assert(false, "no")));

        static string Message(Action check) => Assert.Throws<InvalidOperationException>(check).Message;
    }

    [Fact]
    public void Attributes_are_read_once()
    {
        // Reflection itself builds a new array for each request, so getting the same object twice
        // proves that it's kept. Callers therefore share it.
        Assert.Same(typeof(TaskGroupManager).GetAttributes(), typeof(TaskGroupManager).GetAttributes());
        Assert.NotNull(typeof(TaskGroupManager).GetAttribute<UpdateOrderAttribute>());
        Assert.Equal(typeof(UtilityTests), TypeExtensions.GetType(nameof(UtilityTests)));
        Assert.Null(TypeExtensions.GetType("Nobody"));
    }
}
