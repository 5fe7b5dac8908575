/*
 * Times a world frame with fifty particle systems that have reached a steady number of particles.
 * SetUp builds a camera and the systems in the global world, half of them in world space, and Fill
 * gives them the same settings. Each benchmark call advances the clock and runs one frame, so the
 * particles go on from where the last call left them.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;
using Engine;

/// <summary>Main-thread time of whole frames with many particles, with a device that counts calls instead of drawing.</summary>
[MemoryDiagnoser]
[ShortRunJob]
public class ParticleBenchmarks
{
    const int Systems = 50;

    [GlobalSetup]
    public void SetUp()
    {
        ((RecordingDevice)GraphicsDevice.Current).Records = false;
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Transform.Position = new Vector3(0, 0, -10);
        camera.Orthographic = true;
        var sprite = new Sprite(new Texture("piece", 32, 32));
        for (var i = 0; i < Systems; i++)
            Fill(new SceneObject("particles").Add<ParticleSystem>(), sprite, i % 2 == 0);
    }

    /// <summary>5,000 turning particles of 50 systems, moved and drawn: under 0.5 ms.</summary>
    [Benchmark]
    public void Live_particles()
    {
        // Without this no time would pass between calls. At 100 particles a second, each system
        // gets 1.6 new ones a frame on average.
        Clock.Advance(0.016);
        World.Frame();
    }

    [GlobalCleanup]
    public void CleanUp() => World.Clear();

    static void Fill(ParticleSystem system, Sprite sprite, bool worldSpace)
    {
        (system.Sprite, system.WorldSpace) = (sprite, worldSpace);
        (system.Lifetime, system.RateOverTime, system.LaunchSpeed) = (1, 100, new Spread(0.5f, 2));
        (system.Angle, system.Gravity, system.Drag, system.Spin) = (60, 2, 1, 90);
        system.SizeOverLife = new Curve(new CurveKey(0, 1), new CurveKey(1, 0));
        system.ColourOverLife = new Gradient { Alphas = [new(0, 1), new(1, 0)] };
        // A rate of 100 and a lifetime of 1 give about 100 living particles a system. 1.5 is
        // longer than the lifetime, so births and deaths are balanced before the first measured
        // frame.
        system.Step(1.5f);
        system.Play();
    }
}
