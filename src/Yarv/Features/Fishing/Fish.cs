using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A shadow in the water that may bite.</summary>
public sealed class Fish
{
    const float Depth = 0.4f;

    readonly StateContext<Fish> states;
    readonly SpriteRenderer picture;
    readonly float noiseRow = Random.Float();
    float shakeTime;
    float angle;

    /// <param name="minX">Between this and the next, in the world, the fish is at home.</param>
    public Fish(Difficulty level, float minX, float maxX, Lure lure, Swamp swamp)
    {
        (Level, MinX, MaxX, Lure) = (level, minX, maxX, lure);
        (NibbleTime, SightRange, DefaultVelocityX, Pulls) = level switch
        {
            Difficulty.Easy => ((4f, 5f), 1.5f, 1f, new[] { 1.8f, 2 }),
            Difficulty.Normal => ((2f, 3f), 1f, 1.5f, new[] { 2.3f, 2.6f }),
            _ => ((1f, 2f), 0.75f, 2f, new[] { 2.5f, 2.9f }),
        };
        picture = new SceneObject($"fish_{level}", swamp.Transform) { Layer = lure.Owner.Object.Layer }.Add<SpriteRenderer>();
        (picture.SortingLayerId, picture.Order) = (SortingLayerID.FrontPlacementObject, 1);
        picture.Sprite = lure.FishSignImages[(int)level];
        var water = swamp.SwampColor;
        picture.Colour = new Color(water.R / 2, water.G / 2, water.B / 2, 0);
        picture.FadeTo(1, 0.5).On(picture);
        X = Random.Float(minX, maxX);
        states = new StateContext<Fish>(this);
        SetState<FishStateIdle>();
    }

    /// <summary>How hard the fish is to land. The room knows these numbers.</summary>
    public enum Difficulty
    {
        Easy,
        Normal,
        Hard,
    }

    public Difficulty Level { get; }

    public Lure Lure { get; }

    public float MinX { get; }

    public float MaxX { get; }

    /// <summary>In seconds.</summary>
    public (float Min, float Max) NibbleTime { get; }

    public float SightRange { get; }

    public float DefaultVelocityX { get; }

    /// <summary>Units a second by which the hooked fish draws, in turn.</summary>
    public float[] Pulls { get; }

    public float X { get; set; }

    /// <summary>The fish looks where it swims.</summary>
    public float VelocityX { get; set; }

    /// <summary>What the hooked fish does to the lure.</summary>
    public float PullVelocity { get; set; }

    /// <summary>The state places the fish.</summary>
    public bool IsFixedPosition { get; set; }

    public bool IsShaking { get; set; }

    public void SetState<S>() where S : FishStateBase, new() => states.SetState<S>(state =>
    {
        state.Owner = this;
        state.Init();
    });

    public void Update()
    {
        states.Update();
        var delta = (float)Clock.Delta;
        if (!IsFixedPosition)
            X += VelocityX * delta;
        if (VelocityX != 0)
            angle = VelocityX > 0 ? 180 : 0;
        shakeTime += 8 * delta;
        var tilt = IsShaking ? (Noise.Perlin(shakeTime, noiseRow) - 1) * (Lure.Owner.IsLeft ? -30 : 30) : 0;
        var y = Lure.SurfaceY - Depth + (float)System.Math.Sin(2 * Clock.RealTime) / 16;
        picture.Transform.Position = new Vector3(X, y, Lure.Transform.Position.Z);
        picture.Transform.LocalAngles = new Vector3(0, angle, tilt);
    }

    /// <summary>The fish swims on and minds nothing any more.</summary>
    public void Escape() => states.Cleanup();

    public void Hide()
    {
        Tween.Kill(picture);
        picture.Colour = picture.Colour with { A = 0 };
    }

    public void FadeOut()
    {
        Tween.Kill(picture);
        picture.FadeTo(0, 0.25).On(picture);
    }

    public void Cleanup()
    {
        if (picture != null)
            EngineObject.Destroy(picture.Object);
    }
}
