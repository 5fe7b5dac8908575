/*
 * Drives particle systems by hand with Step or through engine frames and compares the particles
 * they hold with counts, ages and places worked out in advance. Tests get a quiet system from
 * Make, switch on just the settings they need, and read the result back with Live. Stepping by
 * hand takes a system out of the normal run of frames until Play is called, so the two ways of
 * driving it are not freely mixed.
 */
using System;
using System.Linq;
using System.Numerics;

public class ParticleSystemTests : EngineTest
{
    /// <summary>
    /// The object stays inactive until the settings are in place, since activation starts the
    /// system and would otherwise emit with the defaults. A lifetime of 100, no speed and no rate
    /// mean that nothing dies, moves or appears by itself unless a test asks for it.
    /// </summary>
    static ParticleSystem Make(Action<ParticleSystem>? set = null, Transform? parent = null)
    {
        var made = new SceneObject("particles", parent) { Active = false };
        var system = made.Add<ParticleSystem>();
        (system.Lifetime, system.LaunchSpeed, system.RateOverTime) = (100, 0, 0);
        set?.Invoke(system);
        made.Active = true;
        return system;
    }

    /// <summary>
    /// Also checks that Read fills the buffer with exactly Count particles.
    /// </summary>
    static Particle[] Live(ParticleSystem system)
    {
        var particles = new Particle[system.Count];
        Assert.Equal(system.Count, system.Read(particles));
        return particles;
    }

    /// <summary>
    /// The sum is rate, first burst, second burst. The rate gives a particle at 0, 0.1, 0.2 and so
    /// on, hence 10 in 0.95 seconds, and a round lasts one second. At 1.45 with loops that makes
    /// 15, the burst of 3 at 0 and 1, and the burst of 2 at 0.5 alone. The times end on 5
    /// hundredths so that rounding can't move a particle across the limit.
    /// </summary>
    [Theory]
    [InlineData(0.95f, false, 10 + 3 + 2)]
    [InlineData(5f, false, 10 + 3 + 2)]     // one round only
    [InlineData(1.45f, true, 15 + 6 + 2)]   // second burst not due again yet
    [InlineData(2.95f, true, 30 + 9 + 6)]
    public void Rates_and_bursts_come_in_every_round(float seconds, bool loops, int expected)
    {
        var system = Make(s =>
        {
            (s.Loops, s.RateOverTime) = (loops, 10);
            s.Bursts = [new(0, 3), new(0.5f, 2)];
        });
        system.Step(seconds);
        Assert.Equal(expected, system.Count);
    }

    [Fact]
    public void What_comes_within_a_step_has_the_age_and_the_way_of_the_rest_of_it()
    {
        // Twenty a second is one each 0.05 seconds; after the delay they come at 0.02 and 0.07, so
        // at 0.1 their ages are 0.08 and 0.03.
        var system = Make(s => (s.RateOverTime, s.LaunchSpeed, s.Delay) = (20, 2, 0.02f));
        system.Step(0.1f);
        var particles = Live(system);
        Assert.Equal([0.08f, 0.03f], particles.Select(p => MathF.Round(p.Age, 4)));
        Assert.All(particles, p => Assert.Equal(2 * p.Age, p.Position.Y, 1e-4f));
    }

    [Fact]
    public void A_moving_system_leaves_particles_along_its_way_in_the_world()
    {
        var system = Make(s => (s.RateOverDistance, s.WorldSpace) = (2, true));
        // This frame settles the starting place, so that the next one sees a way of 4 units and
        // spreads 4 × 2 = 8 particles over it, 0.5 apart.
        Frame();
        system.Transform.Position = new Vector3(4, 0, 0);
        Frame();
        Assert.Equal([0.5f, 1, 1.5f, 2, 2.5f, 3, 3.5f, 4], Live(system).Select(p => MathF.Round(p.Position.X, 3)));
    }

    [Fact]
    public void Particles_end_with_their_life_and_the_others_keep_their_order()
    {
        var system = Make();
        for (var i = 0; i < 5; i++)
            system.Emit(new ParticleStart { Lifetime = i % 2 == 0 ? 10 : 0.05f, Size = i });
        // The odd ones live 0.05 seconds and end here; the even ones stay in the order they were
        // emitted.
        system.Step(0.1f);
        Assert.Equal([0, 2, 4], Live(system).Select(p => p.Size));
        system.Stop();
        // The last particles reach an age of 10.1, past their lifetime of 10, and a stopped system
        // without particles no longer counts as playing.
        system.Step(10);
        Assert.False(system.Playing);
    }

    [Fact]
    public void A_hand_made_particle_is_as_told_and_its_seed_decides_the_rest()
    {
        var system = Make(s => (s.Rotation, s.Spin, s.Maximum) = (new(0, 360), new(-90, 90), 2));
        var colour = new Color32(1, 2, 3);
        var start = new ParticleStart { Position = new Vector3(1, 2, 3), Size = 0.5f, Lifetime = 9, Colour = colour, Seed = 7 };
        for (var i = 0; i < 3; i++)
            system.Emit(start);
        var particles = Live(system);
        Assert.Equal(2, particles.Length);
        // Rotation and spin are drawn from ranges, so equality holds just because both share seed
        // 7. The third Emit had no effect, as Maximum is 2.
        Assert.Equal(particles[0], particles[1]);
        Assert.Equal((new Vector3(1, 2, 3), 0.5f, 9f, colour, 7),
            (particles[0].Position, particles[0].Size, particles[0].Lifetime, particles[0].Colour, particles[0].Seed));

        particles[0].Colour = Color32.White;
        // Write replaces the whole content: a span of one leaves one particle.
        system.Write(particles.AsSpan(0, 1));
        Assert.Equal(Color32.White, Assert.Single(Live(system)).Colour);
    }

    [Fact]
    public void Activation_starts_anew_and_hiding_does_not()
    {
        var system = Make(s => (s.Loops, s.Bursts) = (false, [new(0, 3)]));
        Frames(2);
        system.Enabled = false;
        Frame();
        system.Enabled = true;
        Frame();
        Assert.Equal(3, system.Count);
        // The first frame leaves the burst at age 0 and three more of 0.02 seconds make 0.06, so
        // time runs on while the component is disabled.
        Assert.InRange(Live(system)[0].Age, 0.05f, 0.07f);

        system.Object.Active = false;
        Assert.Equal(0, system.Count);
        system.Object.Active = true;
        system.Play();      // pools play what plays already
        Frame();
        Assert.Equal(3, system.Count);
        Assert.Equal(0, Live(system)[0].Age);
    }

    [Fact]
    public void A_step_by_hand_pauses_until_it_is_played()
    {
        // The child follows its parent through Step, Play and SetEmission. 0.35 seconds give
        // particles at 0, 0.1, 0.2 and 0.3; the 50 frames add none, and ten frames after Play
        // reach 0.55, which adds those at 0.4 and 0.5.
        var parent = Make(s => s.RateOverTime = 10);
        var child = Make(s => s.RateOverTime = 10, parent.Transform);
        parent.Step(0.35f);
        Frames(50);
        Assert.Equal((4, 4), (parent.Count, child.Count));
        parent.Play();
        Frames(10);
        Assert.Equal((6, 6), (parent.Count, child.Count));
        parent.SetEmission(false);
        Frames(50);
        Assert.Equal((6, 6), (parent.Count, child.Count));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Scale_and_mirroring_of_the_object_hold_for_its_particles(bool worldSpace)
    {
        var system = Make(s =>
        {
            (s.WorldSpace, s.LaunchSpeed, s.Angle, s.Gravity) = (worldSpace, 1, 0, 2);
            s.Transform.LocalScale = new Vector3(3, 3, -3);
            s.Transform.LocalAngles = new Vector3(0, 180, 90);
        });
        system.Emit(1);
        system.Step(1);
        var particle = Live(system)[0];
        var place = worldSpace ? particle.Position : system.Transform.Point(particle.Position);
        // The turn takes the launch direction from up to +X, so a speed of 1 over one second at
        // scale 3 gives 3. Gravity still pulls down in the world: half of 2 × 1² is 1, and scaled
        // by 3 that is -3.
        Assert.Equal(3, place.X, 1e-3f);
        Assert.Equal(-3, place.Y, 1e-3f);
        Assert.True(system.Bounds.Max.X > 4 && system.Bounds.Max.X < 7);
    }

    [Fact]
    public void A_copy_takes_the_settings_and_no_particles()
    {
        var system = Make(s =>
        {
            s.SizeOverLife = new Curve(new CurveKey(0, 1), new CurveKey(1, 0));
            s.Bursts = [new(0, 2)];
            // Otherwise the copy would fire its own burst during the frame, and a count of 0 could
            // not show that the five particles stayed behind.
            s.PlayOnEnable = false;
        });
        system.Emit(5);
        var copy = EngineObject.Instantiate(system);
        Frame();
        Assert.Equal((0, 2, 2), (copy.Count, copy.Bursts[0].Count, copy.SizeOverLife!.Keys.Length));
    }
}
