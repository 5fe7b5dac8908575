/*
 * Checks things that react to a player who comes near: the sign with its light and buttons, a
 * quest spot, a board and a wall, and beside them the school clock and the dungeon day. The
 * constructor needs the camera and the button templates in place before it makes the sign at 0.
 * Stand moves the player in and out of reach, and the tests then wait by Until, Pass or Frames,
 * because buttons and lights follow with a delay. Place and TakeOver serve the tests in which
 * another character replaces the player's.
 */
using System;
using System.Linq;
using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>The player's character on bare ground, far to the left of a sign.</summary>
public sealed class SignTests : PlayerTest
{
    readonly TestSign sign;

    public SignTests()
    {
        var view = new SceneObject("view");
        view.Add<Camera>().Orthographic = true;
        CameraManager.CreateObject().SetMainCamera(view.Add<TestCamera>());
        foreach (var name in (string[])["FieldEventButton", "LogoButtons/FieldLogoButton"])
            Store(name, Template<FieldUIPanel>(name[(name.IndexOf('/') + 1)..], panel => panel.Add<FieldEventButton>()));

        Land();
        UserManager.I.MyUser.MainChara = Player;
        // The sign's area reaches from -3 to 3, so here he is well outside.
        Stand(-20);
        sign = Make<TestSign>();
        Frames(5);
    }

    /// <summary>
    /// Collected anew on each call, so a condition given to Until sees panels come and go. Don't
    /// keep the result across a wait.
    /// </summary>
    FieldEventButton[] Buttons => [.. UI.Panels.Select(panel => panel.Get<FieldEventButton>()!)];

    [Fact]
    public void A_sign_lights_up_and_offers_its_buttons_while_the_player_stands_there()
    {
        Stand(1);
        Until(() => Buttons.Length == 2);
        Pass(1.1);
        Assert.Equal((true, sign.LightIlluminanceColor), (sign.LightMeshRenderer!.Enabled, Shown));

        // While the lock is held the buttons go, though the player has not moved; once it is
        // released they come back by themselves.
        using (InputManager.I.Lock(this))
        {
            Pass(0.3);
            Assert.Empty(Buttons);
        }

        Until(() => Buttons.Length == 2);
        Stand(-20);
        Pass(0.6);
        Assert.Equal((0, false), (Buttons.Length, sign.LightMeshRenderer.Enabled));
    }

    [Fact]
    public void Blows_at_an_enemy_before_the_sign_dont_touch_its_light()
    {
        Stand(1);
        Until(() => Buttons.Length == 2);
        Player.TargetController.SetTarget(new SceneObject("enemy").Add<Human>());
        // Called by hand, so that the sign sees the target before the next frame takes it away.
        // One of the two buttons then stays away for a while.
        sign.OnUpdate();
        Pass(0.5);      // the player has lost sight of him at once
        Assert.Single(Buttons);
        Until(() => Buttons.Length == 2);
    }

    [Fact]
    public void Buttons_that_arrive_after_the_player_has_left_are_dropped()
    {
        Stand(1);
        // Too short for the buttons to appear: they are still on their way when he leaves.
        Frames(3);
        Stand(-20);
        Pass(1);
        Assert.Empty(Buttons);
    }

    [Theory]
    [InlineData("down up", 1)]
    [InlineData("down up down up", 1)]
    [InlineData("down exit up", 0)]
    [InlineData("down exit up down up", 1)]
    public void A_press_counts_once_and_only_on_the_button(string finger, int clicks)
    {
        Stand(1);
        Until(() => Buttons.Length == 2);
        Pass(0.3);
        foreach (var step in finger.Split(' '))
            (step switch { "down" => Buttons[0].OnDown, "up" => Buttons[0].OnUp, _ => Buttons[0].OnExit }).Invoke();
        // A press takes effect only after a delay, so nothing has been counted yet, and a second
        // press within that time adds nothing.
        Assert.Equal(0, sign.Clicks);
        Pass(0.5);
        Assert.Equal(clicks, sign.Clicks);
    }

    [Fact]
    public void A_press_that_is_cut_short_does_nothing_and_the_next_one_works()
    {
        Stand(1);
        Until(() => Buttons.Length == 2);
        // Letting go alone is enough for a click, as the end of this test shows. Here he leaves
        // before the delay is over, which must cancel it and must not block the next one.
        Buttons[0].OnUp.Invoke();
        Stand(-20);
        Pass(1);
        Stand(1);
        Until(() => Buttons.Length == 2);
        Assert.Equal(0, sign.Clicks);
        Buttons[0].OnUp.Invoke();
        Pass(0.5);
        Assert.Equal(1, sign.Clicks);
    }

    [Fact]
    public void A_finger_still_finds_a_button_where_it_was_a_moment_ago()
    {
        var button = new SceneObject("button").MakeRect();
        button.SetParent(UI.MainCanvasTransform, keepWorld: false);
        var area = new SceneObject("area", button).Add<TrailingArea>();
        Frames(2);
        var place = area.Transform.Position;
        button.LocalPosition += 100 * Vector3.UnitX;
        Frames(2);
        // The area is a child of the button and would normally jump along with it. Two frames
        // after the move it must still be nearer to its old place, and within 3 seconds it catches
        // up.
        Assert.True(Vector3.Distance(place, area.Transform.Position) < Vector3.Distance(button.Position, area.Transform.Position));
        Pass(3);
        Assert.Equal(button.Position.X, area.Transform.Position.X, 0.1f);
    }

    [Fact]
    public void Who_takes_over_at_a_spot_finds_its_button_there()
    {
        Place<QuestTargetObject>(
            static spot => spot.TargetSpriteRendrer = spot.EffectSpriteRendrer = Part<SpriteRenderer>(spot),
            new PlacementSaveData { IntParams = [(int)PlacementObjectState.Active, 1], FloatParams = [0, 0, 4, 4], BooleanParams = [false, true] });
        Until(() => Buttons.Length == 1);
        var next = TakeOver();
        Assert.Single(Buttons);
        // Away from the spot at 30 and from the sign at 0, so that neither offers a button.
        next.Transform.Position = new Vector3(-20, 0, 0);
        Frames(5);
        Assert.Empty(Buttons);
    }

    [Fact]
    public void Who_takes_over_at_a_board_finds_its_balloon_there()
    {
        var board = Place<BulletinBoard>(static board => board.Balloon = new SceneObject("balloon", board.Transform).Transform, new PlacementSaveData());
        Pass(0.3);
        Assert.Equal(Vector3.One, board.Balloon.LocalScale);
        // The old character's leaving must not fold the balloon while the new one stands there.
        TakeOver();
        Pass(0.3);
        Assert.Equal(Vector3.One, board.Balloon.LocalScale);
    }

    /// <summary>A wall at 0 with its front reaching to 1 on each side.</summary>
    [Theory]
    [InlineData(-0.9f, false, true)]
    [InlineData(-0.9f, true, false)]
    [InlineData(0.9f, true, true)]
    [InlineData(0.9f, false, false)]
    public void A_wall_stops_only_who_walks_against_it(float x, bool isLeft, bool isStopped)
    {
        Store("PanelTextMessage", Template<PanelTextMessage>("PanelTextMessage", panel => panel.Add<Label>()));
        var wall = new SceneObject("wall").Add<QuestOpenWall>();
        wall.DisableEffect = new SceneObject("tape", wall.Transform);
        (wall.Front, wall.TouchEventMask) = (wall.Add<BoxCollider2D>(), 1 << LayerID.PlayerCharacter);
        wall.Front.Trigger = true;
        wall.TaskCharas = wall.Add<GimmickTaskCharacterListManager>();
        wall.Body = new SceneObject("body", wall.Transform).Add<BoxCollider2D>();
        wall.Body.Enabled = false;
        wall.SetupSaveData(new PlacementSaveData { Vector2Params = [new(0.8f, 4), new(0, 2)] });
        Stand(x);
        Player.IsLeft = isLeft;
        Frames(5);
        Assert.Equal(isStopped, Player.CharacterGimmickValue.GimmickMovingDisable);

        // Asked for Active, the wall ends as Completed and switched off, and it has to release the
        // player at once, without another frame.
        wall.ChangeState(PlacementObjectState.Active, false);
        Assert.Equal((PlacementObjectState.Completed, false), (wall.MyState, wall.Object.Active));
        Assert.False(Player.CharacterGimmickValue.GimmickMovingDisable);
    }

    /// <summary>
    /// The hour hand makes 30 degrees an hour and is not reduced to one turn: 15.5 * 30 = 465. The
    /// others start anew with each hour or minute, and all move smoothly: 15 seconds are 0.125
    /// degrees for the hour hand and 1.5 for the minute hand.
    /// </summary>
    [Theory]
    [InlineData("15:30:00", 465, 180, 0)]
    [InlineData("00:00:15", 0.125, 1.5, 90)]
    public void The_clock_goes_right(string time, double hour, double minute, double second)
    {
        var angles = Schoolyard.GetClockAngles(TimeSpan.Parse(time));
        Assert.Equal((hour, minute, second), (angles.Hour, angles.Minute, angles.Second));
    }

    /// <summary>The 7th of January 2030 is a Monday.</summary>
    [Theory]
    [InlineData("2030-01-07 15:59:59", 7)]
    [InlineData("2030-01-07 16:00:00", 1)]
    [InlineData("2030-01-08 15:59:59", 1)]
    public void A_dungeons_day_begins_in_the_afternoon(string now, int day) =>
        Assert.Equal(day, DungeonScheduler.GetDungeonDayOfWeek(DateTime.Parse(now)));

    public override void Dispose()
    {
        base.Dispose();
        Assert.DoesNotContain(Logged, static line => line.StartsWith("Exception"));
    }

    Color Shown
    {
        get
        {
            // The colour is set through a property block, so it has to be read back from the
            // renderer into a fresh one.
            var block = new PropertyBlock();
            sign.LightMeshRenderer!.GetBlock(block);
            return block.Colour(GraphicsManager.I.PropertyID.TintColor);
        }
    }

    static T Make<T>() where T : LightingPlacementObjectBase, new()
    {
        // Stays inactive until its parts are assigned, so that it comes alive complete.
        var root = new SceneObject("sign") { Active = false };
        var made = root.Add<T>();
        var area = made.Add<BoxCollider2D>();
        (area.Size, area.Trigger, made.TouchEventMask) = (new Vector2(6, 6), true, 1 << LayerID.PlayerCharacter);
        made.LightMeshRenderer = new SceneObject("light", made.Transform).Add<SpriteRenderer>();
        made.LogoAnimator = new SceneObject("logo", made.Transform).Add<Animator>();
        root.Active = true;
        return made;
    }

    /// <summary>Puts something far to the right of the sign, and the player before it.</summary>
    T Place<T>(Action<T> fill, PlacementSaveData data) where T : PlacementObject, new()
    {
        var template = SceneObject.Template("thing").Add<T>();
        (template.Add<BoxCollider2D>().Trigger, template.TouchEventMask) = (true, 1 << LayerID.PlayerCharacter);
        // Fills the template, not the copy. What a test looks at afterwards must come from the
        // returned object.
        fill(template);
        var placed = EngineObject.Instantiate(template);
        // Overwrites any position the caller has given; 30 keeps the thing out of the sign's
        // reach.
        data.Position = new Vector3(30, 0, 0);
        placed.SetupSaveData(data);
        Stand(30);
        Frames(3);
        return placed;
    }

    /// <summary>Another of the party makes his entrance before the player's character has gone.</summary>
    Human TakeOver()
    {
        var next = CreateCharacter();
        next.Transform.Position = Player.Transform.Position;
        next.SetState(CharacterStateType.Change);
        // For a few frames both stand at the same place, and the main character has already
        // changed. Only then does the old one go, so a thing that closes when anybody leaves would
        // fail here.
        UserManager.I.MyUser.MainChara = next;
        Frames(3);
        Player.Object.Active = false;
        Frames(5);
        return next;
    }

    /// <summary>
    /// Sets him down without walking, at the height of the ground.
    /// </summary>
    void Stand(float x) => Player.Transform.Position = new Vector3(x, 0, 0);

    sealed class TestSign : LightingPlacementObjectBase
    {
        public int Clicks { get; private set; }

        /// <summary>
        /// Counts instead of acting, so that tests can tell one click from two.
        /// </summary>
        protected override void OnClick() => Clicks++;
    }

    sealed class TestCamera : GameCameraBase;
}
