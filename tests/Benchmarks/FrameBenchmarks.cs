/*
 * Measures whole frames at two extremes: many sprites that all change, and many components that do
 * nothing. Each benchmark has its own setup, which fills the World once; the calls then work on
 * those same objects until CleanUp empties it. Only the sprite scene gets a camera.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;
using Engine;

/// <summary>Main-thread time of whole frames, with a device that counts calls instead of drawing.</summary>
[MemoryDiagnoser]
[ShortRunJob]
public class FrameBenchmarks
{
    const int Sprites = 10_000;
    const int Textures = 20;

    readonly Transform[] moving = new Transform[Sprites];
    /// <summary>
    /// Kept between calls, so the sprites go on turning.
    /// </summary>
    Quaternion turn = Quaternion.Identity;

    [GlobalSetup(Target = nameof(Moving_sprites))]
    public void SetUpSprites()
    {
        SetUpCamera();
        var sprites = new Sprite[Textures];
        for (var i = 0; i < Textures; i++)
            sprites[i] = new Sprite(new Texture($"t{i}", 32, 32));
        for (var i = 0; i < Sprites; i++)
        {
            var sprite = new SceneObject("sprite").Add<SpriteRenderer>();
            sprite.Sprite = sprites[i % Textures];
            // The order follows the texture, so the 500 sprites of one texture lie together and
            // can be drawn in one call.
            sprite.Order = i % Textures;
            moving[i] = sprite.Transform;
        }
    }

    /// <summary>10,000 sprites of 20 textures, all moved and turned: under 2 ms in 20 calls.</summary>
    [Benchmark]
    public void Moving_sprites()
    {
        turn *= Rotations.AboutZ(1);
        for (var i = 0; i < moving.Length; i++)
        {
            // A grid of 100 by 100 with steps of 0.05: sprite 250 stands at (0, -2.4). Odd frames
            // shift it by 0.01, so the position differs from that of an even frame.
            moving[i].LocalPosition = new Vector3(i % 100 * 0.05f - 2.5f + Clock.Frame % 2 * 0.01f, i / 100 * 0.05f - 2.5f, 0);
            moving[i].LocalRotation = turn;
        }

        World.Frame();
    }

    [GlobalSetup(Target = nameof(Idle_components))]
    public void SetUpIdle()
    {
        for (var i = 0; i < 5000; i++)
            new SceneObject("idle").Add<Idle>();
    }

    /// <summary>5,000 components without steps: nothing.</summary>
    [Benchmark]
    public void Idle_components() => World.Frame();

    [GlobalCleanup]
    public void CleanUp() => World.Clear();

    static void SetUpCamera()
    {
        ((RecordingDevice)GraphicsDevice.Current).Records = false;
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Transform.Position = new Vector3(0, 0, -10);
        camera.Orthographic = true;
    }

    /// <summary>
    /// Adds no members of its own, so the engine finds no step to call.
    /// </summary>
    sealed class Idle : Component;
}
