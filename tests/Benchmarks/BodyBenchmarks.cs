/*
 * Measures the main-thread cost of animated bodies in two crowds, each built by its own setup into
 * the shared World. One setup copies a synthetic skinned body 60 times; the other places
 * sample-world people with weapon and dust under walkers on the trial ground. Each benchmark call
 * then only advances the clock and runs a frame, so poses and positions carry over from call to
 * call.
 */
using System.Collections.Generic;
using System.Numerics;
using BenchmarkDotNet.Attributes;
using Engine;
using Support;
using Yarv;
using Yarv.SampleWorld;

/// <summary>Main-thread time of a crowd, with a device that counts calls instead of drawing.</summary>
[MemoryDiagnoser]
[ShortRunJob]
public class BodyBenchmarks
{
    const int Characters = 60;
    /// <summary>
    /// Six chains of five joints and the root make the 31 bones.
    /// </summary>
    const int Limbs = 6;
    const int Joints = 5;

    /// <summary>
    /// Filled by SetUpPlay alone; in the other benchmark the entries stay null.
    /// </summary>
    readonly Walker[] walkers = new Walker[Characters];
    readonly List<ParticleSystem> particles = [];

    [GlobalSetup(Target = nameof(Sixty_characters))]
    public void SetUp()
    {
        SetUpCamera(0, 5);
        var template = Body();
        // The huge fade length keeps both clips blending while frames are measured; after a short
        // fade only Run would be left to sample.
        for (var i = 0; i < Characters; i++)
            EngineObject.Instantiate(template).Get<Animator>()!.CrossFade(Crc32.Of("Run"), 10_000_000);
        World.Frame();
    }

    /// <summary>60 bodies of 31 bones, each fading between two clips: under 3 ms, nothing allocated.</summary>
    [Benchmark]
    public void Sixty_characters()
    {
        Clock.Advance(0.016);
        World.Frame();
    }

    /// <summary>60 people of the sample world run over the trial ground, each with rays, colliders, weapon and dust: under 3 ms.</summary>
    [Benchmark]
    public void Sixty_people_at_play()
    {
        Clock.Advance(0.016);
        World.Frame();
        // Turns the crowd round at frame numbers divisible by 120, which is 1.92 s of clock time
        // apart, so that nobody keeps running one way.
        if (Clock.Frame % 120 == 0)
            foreach (var walker in walkers)
                walker.Direction = -walker.Direction;
    }

    [GlobalSetup(Target = nameof(Sixty_people_at_play))]
    public void SetUpPlay()
    {
        SetUpCamera(GroundMap.Trial.Width / 2f, 60);
        GroundMap.Trial.Build(new SceneObject("solid"), new SceneObject("platforms"));
        var graph = new StateGraph("human");
        foreach (var clip in HumanMotions.All)
            graph.State(clip.Name, clip: clip);
        var human = HumanBody.Build(Cast.Hinata, new ClipTable(graph)).Template;
        var weapon = WeaponBody.Build("sword");
        var dust = EffectBook.Build(Effects.JumpDust).Root;
        for (var i = 0; i < walkers.Length; i++)
        {
            var walker = walkers[i] = new SceneObject("walker").Add<Walker>();
            walker.Transform.Position = new Vector3(3 + i * 0.9f, 9, 0);
            // Even walkers get -1 and odd ones 1, so neighbours start in opposite directions.
            walker.Direction = i % 2 * 2 - 1;
            var body = EngineObject.Instantiate(human, walker.Transform);
            EngineObject.Instantiate(weapon, body.Find("Weapon_R")!.Transform);
            body.Get<Animator>()!.Play(Crc32.Of("Run"));
            EngineObject.Instantiate(dust, walker.Transform).GetAll(Scope.Children, particles);
        }

        // Looping keeps the dust alive during the measured frames instead of letting it end after
        // one burst.
        foreach (var system in particles)
            system.Loops = true;
        World.Frame();
    }

    [GlobalCleanup]
    public void CleanUp() => World.Clear();

    /// <summary>
    /// Needs a RecordingDevice as the current device, otherwise the cast throws.
    /// </summary>
    static void SetUpCamera(float x, float size)
    {
        ((RecordingDevice)GraphicsDevice.Current).Records = false;
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Transform.Position = new Vector3(x, 0, -10);
        (camera.Orthographic, camera.Size) = (true, size);
    }

    static SceneObject Body()
    {
        var body = SceneObject.Template("body");
        var root = new SceneObject("Root", body.Transform).Transform;
        var (walk, run) = (new Clip("Walk", 0.8f, true), new Clip("Run", 0.5f, true));
        var bones = new Transform[1 + Limbs * Joints];
        bones[0] = root;
        for (var i = 1; i < bones.Length; i++)
        {
            // Joints 1, 6, 11 and so on start a limb at the root; the others hang on the joint
            // before, as 7 does on 6.
            var above = i % Joints == 1 ? root : bones[i - 1];
            bones[i] = new SceneObject($"j_{i}", above).Transform;
            bones[i].LocalPosition = new Vector3(0.1f, -0.2f, 0);
            // The track finds its bone by the name given above. Its last key repeats the first
            // angle at the clip's full length, so the loop closes without a jump.
            walk.Turn($"j_{i}", Clip.Smooth((0, 0), (0.2f, 20), (0.4f, 0), (0.6f, -20), (0.8f, 0)));
            run.Turn($"j_{i}", Clip.Smooth((0, 0), (0.12f, 50), (0.25f, 0), (0.37f, -50), (0.5f, 0)));
        }

        var graph = new StateGraph("body");
        graph.State("Walk", clip: walk);
        graph.State("Run", clip: run);
        body.Add<Animator>().Table = new ClipTable(graph);
        var renderer = body.Add<SkinnedRenderer>();
        renderer.Mesh = Mesh.Quad("body", new Rect(-1, -2, 2, 4));
        // One entry for each bone, in step with the Bones array.
        renderer.Mesh.BindPoses = new Matrix4x4[bones.Length];
        renderer.Bones = bones;
        return body;
    }
}
