/*
 * Flies each kind of bullet through real frames and compares where it is, what it strikes and when
 * it ends. Most tests call Fire, which builds a bullet object and sets it up with the shooter; one
 * goes through BulletManager, which needs its template loaded beforehand. A frame lasts 0.02
 * seconds, so 25 frames are half a second, and a Velocity of 1000 is ten units a second. Tests
 * with hits also give both characters a team and the target a layer and a trigger collider.
 */
using System.Collections.Generic;
using System.Numerics;
using Yarv;
using Yarv.Network;
using Yarv.Networking;
using Yarv.Tests;
using Yarv.WebAPI.Model;

/// <summary>A shooter at the origin fires at ten units a second. The target stands eight units in front of it and three above.</summary>
public sealed class BulletTests : EngineTest
{
    /// <summary>What is seen is a little behind.</summary>
    const float AFrame = 0.3f;

    /// <summary>
    /// Values for ChaseType. Aim turns the shot towards the target at the start and keeps its
    /// speed; Homing arrives at the target as its life ends.
    /// </summary>
    const int Aim = 1;
    const int Homing = 2;

    readonly TestCharacter shooter;
    readonly TestCharacter target;

    public BulletTests()
    {
        MasterDataManager.CreateObject();
        CharacterManager.CreateObject();
        BulletManager.CreateObject();
        (shooter, target) = (TestCharacter.Create(), TestCharacter.Create());
        // Aim and Homing take their direction from this target; the other cases fly on regardless
        // of it.
        shooter.TargetController.SetTarget(target);
    }

    /// <summary>
    /// Speed grows before each move, so 25 frames add up 1 to 25, or 325 parts of 0.02 × 0.02: an
    /// acceleration of 8 gives 1.04 more than 5, and gravity a fall of 1.28. Aim goes 5 units along
    /// the line to (8, 3), which is (4.68, 1.76). That line rises by about 20 degrees, more than
    /// the 10 allowed in the sixth case, so there the shot stays level.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0, 0, 5, 0)]
    [InlineData(0, 30, 0, 0, 0, 4.33, 2.5)]
    [InlineData(0, 0, 8, 0, 0, 6.04, 0)]                  // speeds up, to the left as well
    [InlineData(0, 0, 0, 1, 0, 5, -1.28)]                 // falls
    [InlineData(Aim, 0, 0, 0, 0, 4.68, 1.76)]
    [InlineData(Aim, 0, 0, 0, 10, 5, 0)]                  // farther up than it may turn
    [InlineData(Homing, 0, 0, 0, 0, 8, 3)]                // is there when its time is up
    public void Where_it_is_after_half_a_second(int chase, float rotation, int acceleration, int gravity, int mostUp, float x, float y)
    {
        // The same shot is made to the right and to the left. Only x changes its sign, so
        // rotation, fall and aim must be mirrored and not turned round.
        foreach (var side in new[] { 1, -1 })
        {
            shooter.IsLeft = side < 0;
            target.Transform.Position = new Vector3(8 * side, 3, 0);
            var bullet = Fire(new MasterBullet
            {
                LifeTime = 500, Velocity = 1000, Acceleration = acceleration, GravityScale = gravity, ChaseType = chase, ChaseArg2 = mostUp,
            }, rotation);
            Frames(25);
            var expected = new Vector3(x * side, y, 0);
            Assert.True(
                Vector3.Distance(expected, bullet.Transform.Position) < AFrame, $"{bullet.Transform.Position} instead of {expected}");
        }
    }

    [Fact]
    public void A_hail_of_shots_costs_no_memory_while_it_flies()
    {
        for (var i = 0; i < 100; i++)
            Fire(new MasterBullet { LifeTime = 60_000, Velocity = 100, GravityScale = 1 }, i);
        // A few frames go by before the count, so that what is set up once at the start isn't
        // measured. The long life keeps bullets from ending meanwhile.
        Frames(5);
        Assert.Equal(0, AllocatedBy(20));
    }

    [Fact]
    public void A_carrier_stops_where_it_has_lost_its_speed()
    {
        // Slowing evenly from 10 to 0 in half a second covers 10 × 0.5 / 2 = 2.5 units. Forty
        // frames are 0.8 seconds, well past the stop.
        var carrier = Fire<BrakeBullet>(new MasterBullet { LifeTime = 5000, Velocity = 1000 }, 0, bullet => bullet.StoppedTime = 0.5f);
        Frames(40);
        var stopped = carrier.Transform.Position.X;
        Assert.Equal(2.5f, stopped, AFrame);
        Frames(20);
        Assert.Equal(stopped, carrier.Transform.Position.X);
    }

    /// <summary>It begins at the top and turns by half a circle a second.</summary>
    [Fact]
    public void A_curving_bullet_goes_round_its_shooter()
    {
        var moon = Fire<CurveBullet>(new MasterBullet { LifeTime = 5000, Velocity = 1000 }, 0, bullet => bullet.IsProwl = true, System.MathF.PI);
        var centre = shooter.GetCenterPosition();
        // Each 25 frames are a quarter of the circle: from the top to the left, the bottom and the
        // right, always two units from the shooter's centre.
        foreach (var (x, y) in new[] { (-2, 0), (0, -2), (2, 0) })
        {
            Frames(25);
            Assert.True(Vector3.Distance(centre + new Vector3(x, y, 0), moon.Transform.Position) < AFrame, $"{moon.Transform.Position}");
        }
    }

    [Fact]
    public void A_ground_runner_climbs_and_ends_where_the_ground_does()
    {
        // Level up to 2, a slope up to 4, then level at height 1 until 6. After half a second the
        // runner is on the upper part; at 1.1 seconds it is past the end, though its own life
        // would last 5.
        new SceneObject("ground") { Layer = LayerID.Stage }.Add<PolylineCollider2D>().Points = [new(-5, 0), new(2, 0), new(4, 1), new(6, 1)];
        var runner = Fire<BulletGround>(new MasterBullet { LifeTime = 5000, Velocity = 1000 }, 0);
        Frames(25);
        Assert.Equal((1f, true), (runner.Transform.Position.Y, runner.LifeTime > 0));
        Frames(30);
        Assert.True(runner.LifeTime <= 0);
    }

    [Fact]
    public void A_beam_strikes_behind_its_own_width_runs_on_through_walls_and_lingers()
    {
        new SceneObject("wall") { Layer = LayerID.Stage }.Add<PolylineCollider2D>().Points = [new(2, -5), new(2, 5)];
        var beam = Fire<BulletBeam>(new MasterBullet { LifeTime = 1000, Velocity = 1000 }, 0, beam => beam.FinishTimeMax = 0.1f);
        var head = beam.Get<Collider2D>()!;
        // The collider is off when the beam is fired and on by the tenth frame, so nothing is
        // struck at the very start.
        Assert.False(head.Enabled);
        Frames(10);
        Assert.True(head.Enabled);
        Frames(35);
        var end = beam.Transform.Position.X;
        // The wall stands at 2, so 8 is well beyond it. Three frames later the beam has to be in
        // the very same place.
        Assert.Equal(8, end, AFrame);
        Frames(3);
        Assert.Equal(end, beam.Transform.Position.X);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whom_they_meet_sees_beams_and_ground_runners_burst(bool isBeam)
    {
        const int burst = 7;
        Credentials.Use(new Credential("https://localhost", "https://localhost", "https://localhost") { CertificatePins = [] });
        using var shipped = new ShippedBundles();
        var template = SceneObject.Template("burst");
        template.Add<EffectController>().Time = 9;
        ShippedBundles.Add(AssetPath.Effect.Of(burst), template);
        EffectManager.CreateObject();
        // The effect has to be loaded before anything is fired, as the hit looks it up by its
        // number.
        Until(EffectManager.I.BulkLoadRequest([burst]));
        // The ground reaches far past the target, so a runner that ends here ended by the hit and
        // not for want of ground.
        new SceneObject("ground") { Layer = LayerID.Stage }.Add<PolylineCollider2D>().Points = [new(-5, 0), new(20, 0)];
        (shooter.TeamId, target.TeamId, target.Object.Layer) = (TeamID.Character, TeamID.Enemy, LayerID.EnemyCharacter);
        target.Transform.Position = new Vector3(5, 0, 0);
        target.Object.Add<Body2D>().Solid = false;
        target.Object.Add<BoxCollider2D>().Trigger = true;
        var model = new MasterBullet { LifeTime = 5000, Velocity = 1000 };
        BulletBase flying = isBeam
            ? Fire<BulletBeam>(model, 0, static beam => beam.AttackEffectID = burst)
            : Fire<BulletGround>(model, 0, static runner => runner.AttackEffectID = burst);
        // 15 frames are 3 units, short of the target at 5; 30 more would lead well past it. With a
        // life of 5 seconds, only the hit can have used it up.
        Frames(15);
        Assert.Empty(Bursts());
        Frames(30);
        Assert.Single(Bursts());
        Assert.True(flying.LifeTime <= 0);

        static List<EffectController> Bursts()
        {
            List<EffectController> all = [];
            EffectManager.I.GetAll(Scope.Children, all, activeOnly: true);
            return all;
        }
    }

    [Fact]
    public void A_bullet_that_hits_nobody_leaves_one_behind_that_does()
    {
        const int carrier = 1, blow = 2, looks = 3;
        Credentials.Use(new Credential("https://localhost", "https://localhost", "https://localhost") { CertificatePins = [] });
        using var shipped = new ShippedBundles();
        var template = SceneObject.Template("bullet");
        template.Add<Body2D>().Solid = false;
        template.Add<CircleCollider2D>().Trigger = true;
        template.Add<Bullet>();
        ShippedBundles.Add(AssetPath.Bullet.Of(looks), template);
        // Both bullets share one template and differ in their model. The first lives 100
        // milliseconds, or five frames, and names the second as the one to leave behind.
        MasterDataManager.I.MasterDataBullets.Set(
        [
            new() { Id = carrier, TemplateId = looks, LifeTime = 100, LandingBulletId = blow }, new() { Id = blow, TemplateId = looks, LifeTime = 5000 },
        ]);
        Until(BulletManager.I.LoadRequestBulletObj(looks));
        // A hitId of -1 names no hit, so the carrier reports 0. The blow it leaves takes the
        // skill's hit, 9.
        BulletManager.I.CreateBullet(
            TestCharacter.Create(CharacterControlType.Enemy), new MasterSkill { Hits = [new MasterHit { Id = 9 }] }, hitId: -1, carrier, 1, Vector3.Zero);
        Assert.Equal((carrier, 0), Flying());
        Frames(20);
        Assert.Equal((blow, 9), Flying());

        // Single also proves that the carrier is gone by the time the blow flies, and that a
        // landing leaves one bullet, not several.
        static (int Bullet, int Hit) Flying()
        {
            List<BulletBase> all = [];
            BulletManager.I.GetAll(Scope.Children, all, activeOnly: true);
            return (Assert.Single(all).Model.Id, all[0].GetHitId());
        }
    }

    [Fact]
    public void A_dome_gives_what_one_has_only_inside()
    {
        TimeManager.CreateObject();
        MasterDataManager.I.MasterDataEnchant.Set([new MasterEnchant { Id = 1 }]);
        target.Transform.Position = new Vector3(20, 0, 0);
        (shooter.TeamId, target.TeamId, target.Object.Layer) = (TeamID.Character, TeamID.Enemy, LayerID.EnemyCharacter);
        target.CalcCurrentStatus();
        target.Object.Add<Body2D>().Solid = false;
        target.Object.Add<BoxCollider2D>().Trigger = true;
        // The dome stands still at the origin with speed 0. Its hit carries enchant 1, which the
        // target must gain on coming in from 20 units away and lose again on leaving.
        Fire<BulletDorm>(new MasterBullet { LifeTime = 5000 }, 0, speed: 0);
        Frames(3);
        Assert.False(target.EnchantController.Contains(1));
        target.Transform.Position = Vector3.Zero;
        Frames(3);
        Assert.True(target.EnchantController.Contains(1));
        target.Transform.Position = new Vector3(20, 0, 0);
        Frames(3);
        Assert.False(target.EnchantController.Contains(1));
    }

    Bullet Fire(MasterBullet model, float rotation) => Fire<Bullet>(model, rotation);

    /// <summary>
    /// Body and trigger collider are added before the bullet. Then fill sets the fields of the
    /// special kinds, ahead of InitForDecache and Setup, so that both find them in place. The
    /// rotation is in degrees, and the side is read from the shooter at this moment, so IsLeft has
    /// to be set before the call.
    /// </summary>
    T Fire<T>(MasterBullet model, float rotation, System.Action<T>? fill = null, float speed = 1) where T : BulletBase, new()
    {
        var flying = new SceneObject("bullet");
        flying.Add<Body2D>().Solid = false;
        flying.Add<CircleCollider2D>().Trigger = true;
        var bullet = flying.Add<T>();
        fill?.Invoke(bullet);
        bullet.InitForDecache();
        bullet.Setup(new BulletShot(
            model, shooter, null, 0, new MasterHit { Target = AttackTarget.Enemy, Enchant = 1 }, speed, Vector3.Zero,
            Rotations.AboutZ(rotation), shooter.IsLeft, -1, -1));
        return bullet;
    }
}
