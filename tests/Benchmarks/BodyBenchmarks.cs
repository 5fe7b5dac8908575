using System.Numerics;
using BenchmarkDotNet.Attributes;
using Engine;

/// <summary>Main-thread time of a crowd, with a device that counts calls instead of drawing.</summary>
[MemoryDiagnoser]
[ShortRunJob]
public class BodyBenchmarks
{
    const int Characters = 60;
    const int Limbs = 6;
    const int Joints = 5;

    [GlobalSetup]
    public void SetUp()
    {
        ((RecordingDevice)GraphicsDevice.Current).Records = false;
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Transform.Position = new Vector3(0, 0, -10);
        camera.Orthographic = true;
        var template = Body();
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

    [GlobalCleanup]
    public void CleanUp() => World.Clear();

    static SceneObject Body()
    {
        var body = SceneObject.Template("body");
        var root = new SceneObject("Root", body.Transform).Transform;
        var (walk, run) = (new Clip("Walk", 0.8f, true), new Clip("Run", 0.5f, true));
        var bones = new Transform[1 + Limbs * Joints];
        bones[0] = root;
        for (var i = 1; i < bones.Length; i++)
        {
            var above = i % Joints == 1 ? root : bones[i - 1];
            bones[i] = new SceneObject($"j_{i}", above).Transform;
            bones[i].LocalPosition = new Vector3(0.1f, -0.2f, 0);
            walk.Turn($"j_{i}", Clip.Smooth((0, 0), (0.2f, 20), (0.4f, 0), (0.6f, -20), (0.8f, 0)));
            run.Turn($"j_{i}", Clip.Smooth((0, 0), (0.12f, 50), (0.25f, 0), (0.37f, -50), (0.5f, 0)));
        }

        var graph = new StateGraph("body");
        graph.State("Walk", clip: walk);
        graph.State("Run", clip: run);
        body.Add<Animator>().Table = new ClipTable(graph);
        var renderer = body.Add<SkinnedRenderer>();
        renderer.Mesh = Mesh.Quad("body", new Rect(-1, -2, 2, 4));
        renderer.Mesh.BindPoses = new Matrix4x4[bones.Length];
        renderer.Bones = bones;
        return body;
    }
}
