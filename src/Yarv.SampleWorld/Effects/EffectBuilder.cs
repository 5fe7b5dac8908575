using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>
/// Puts an effect together from pieces of paper. <see cref="At"/>, <see cref="After"/>, <see cref="Size"/>, <see cref="In"/>,
/// <see cref="Again"/> and <see cref="Stream"/> change what the call before them has added. Ways are in tiles, times in seconds.
/// </summary>
public sealed class EffectBuilder(string name)
{
    /// <summary>Drag of light paper.</summary>
    const float Air = 5;

    static readonly Curve Shrinking = new(new(0, 1), new(0.5f, 1), new(1, 0, -3));
    static readonly Curve Swelling = new(new(0, 0.5f, 0, 6), new(0.25f, 1), new(0.5f, 1), new(1, 0, -2.5f));
    static readonly Curve Popping = new(new(0, 0.2f, 0, 14), new(0.12f, 1.25f), new(0.22f, 1), new(0.85f, 1), new(1, 0, -8));
    static readonly Curve Widening = new(new(0, 0.15f, 0, 3.2f), new(1, 1));
    static readonly Gradient Leaving = new() { Alphas = [new(0, 1), new(0.7f, 1), new(1, 0)] };

    /// <summary>By the last call.</summary>
    readonly List<ParticleSystem> added = [];

    public SceneObject Root { get; } = SceneObject.Template(name);

    /// <summary>Time until the last piece has gone; pieces that keep coming count with one round.</summary>
    public float Seconds { get; private set; }

    /// <summary>Clouds that roll to all sides.</summary>
    public EffectBuilder Puff(string picture, int count, float reach) => Add(picture, count, 0.35f, 0.6f, Swelling, p =>
    {
        (p.Shape, p.Radius) = (ParticleShape.Rim, reach * 0.25f);
        p.LaunchSpeed = new(reach * Air * 0.5f, reach * Air);
        (p.Size, p.Rotation, p.Spin, p.Drag) = (new(0.7f, 1.1f), new(0, 360), new(-60, 60), Air);
    });

    /// <summary>Small clouds along the ground, to both sides. They stay behind when their owner moves on.</summary>
    public EffectBuilder Dust(int count, float reach) => Puff("effect/dust", count, reach).With(p =>
    {
        (p.Shape, p.Radius, p.Angle) = (ParticleShape.Cone, reach * 0.3f, 80);
        (p.Size, p.Gravity, p.WorldSpace) = (new(0.5f, 0.9f), -1, true);
        p.Transform.LocalPosition = new Vector3(0, 0.2f, 0);
    });

    /// <summary>One picture that jumps out and is gone.</summary>
    public EffectBuilder Burst(string picture = "effect/burst") => Add(picture, 1, 0.22f, 0.22f, Popping, p => p.Rotation = new(-20, 20));

    /// <summary>Small pictures thrown to all sides, which then fall.</summary>
    public EffectBuilder Sparks(string picture, int count, float reach) =>
        Add(picture, count, 0.45f, 0.75f, Shrinking, p => Throw(p, reach));

    /// <summary>Paper thrown up, each scrap in one of the colours, tumbling down.</summary>
    public EffectBuilder Confetti(int count, float reach, params ReadOnlySpan<SKColor> colours)
    {
        List<ParticleSystem> all = [];
        foreach (var colour in colours)
        {
            AddCard(PaperPieces.Scrap, count / colours.Length, 0.8f, 1.3f, Shrinking, p => Throw(p, reach)).In(colour);
            all.AddRange(added);
        }

        added.Clear();
        added.AddRange(all);
        return With(p =>
        {
            (p.Shape, p.Angle, p.Gravity, p.TurnAxis) = (ParticleShape.Cone, 70, 9, new Vector3(1, 0.7f, 0.5f));
            (p.Spin, p.Size) = (new(300, 700), new(0.8f, 1.3f));
        });
    }

    /// <summary>Strips that shoot away from the middle.</summary>
    public EffectBuilder Strokes(int count, float reach) => Add(PaperPieces.Strip, count, 0.2f, 0.3f, Shrinking, p =>
    {
        (p.Shape, p.Radius, p.Aligned) = (ParticleShape.Rim, reach * 0.45f, true);
        p.LaunchSpeed = new(reach * Air * 0.5f, reach * Air * 0.7f);
        (p.Size, p.Drag) = (new(0.8f, 1.4f), Air);
    });

    /// <summary>Broken pieces of something hard.</summary>
    public EffectBuilder Shards(int count, float reach) => AddCard(PaperPieces.Shard, count, 0.5f, 0.8f, Shrinking, p =>
    {
        Throw(p, reach);
        (p.TurnAxis, p.Spin) = (new Vector3(0.6f, 0.4f, 1), new(-500, 500));
    });

    /// <summary>A hoop that widens to the radius.</summary>
    public EffectBuilder Ring(float radius) => Add(PaperPieces.Hoop, 1, 0.35f, 0.35f, Widening, p =>
    {
        p.Size = radius;
        p.ColourOverLife = Leaving;
    });

    /// <summary>Pictures that float up from a line as wide as the radius to both sides.</summary>
    public EffectBuilder Rise(string picture, int count, float radius, float height) =>
        Add(picture, count, 0.7f, 1.1f, Popping, p => Lift(p, radius, height));

    /// <summary>Strips that shoot up, or with a negative height sink down.</summary>
    public EffectBuilder Stripes(int count, float radius, float height) => Add(PaperPieces.Strip, count, 0.4f, 0.7f, Shrinking, p =>
    {
        Lift(p, radius, height * 1.6f);
        p.Size = new(0.8f, 1.5f);
    });

    /// <summary>Pictures drawn in from the radius to the middle.</summary>
    public EffectBuilder Gather(string picture, int count, float radius) => Add(picture, count, 0.5f, 0.5f, Swelling, p =>
    {
        (p.Shape, p.Radius) = (ParticleShape.Rim, radius);
        (p.LaunchSpeed, p.Spin) = (-radius / 0.5f, new(-200, 200));
    });

    /// <summary>A picture that stands there for a while.</summary>
    public EffectBuilder Mark(string picture, float seconds) => Add(picture, 1, seconds, seconds, Popping, _ => { });

    /// <summary>A picture that sweeps past before the middle, from one angle on by another, and turns with its owner.</summary>
    public EffectBuilder Sweep(string picture, float from, float by)
    {
        const float seconds = 0.18f;
        return AddCard(PictureBook.Get(picture), 1, seconds, seconds, null, p => (p.Rotation, p.Spin, p.ColourOverLife) = (from, by / seconds, Leaving));
    }

    /// <summary>Pictures on a wheel that turns around an upright axis.</summary>
    public EffectBuilder Carousel(string picture, int count, float radius, float seconds) =>
        Add(PictureBook.Get(picture), 1, seconds, seconds, null, p =>
        {
            p.Mesh = PaperMeshes.Carousel(p.Sprite!, count, radius);
            (p.TurnAxis, p.Spin) = (Vector3.UnitY, 360 / seconds);
            p.Transform.LocalAngles = new Vector3(-14, 0, 0);
        });

    /// <summary>A sunburst that turns as long as the effect is kept; three seconds take it on by two wedges.</summary>
    public EffectBuilder Rays(float radius) => Add(PaperPieces.Rays, 1, 3, 3, null, p => (p.Size, p.Spin) = (radius, 20)).Again(3);

    /// <summary>A sunburst that comes and goes.</summary>
    public EffectBuilder Rays(float radius, float seconds) =>
        Add(PaperPieces.Rays, 1, seconds, seconds, Popping, p => (p.Size, p.Spin) = (radius, 25));

    /// <summary>A picture that stays as long as the effect and stretches with it.</summary>
    public EffectBuilder Steady(Picture picture, float alpha) => AddCard(picture, 1, 1, 1, null,
        p => p.ColourOverLife = new Gradient { Alphas = [new(0, alpha)] }).Again(1);

    /// <summary>A sunburst that hangs still, as a mesh of its own two levels below the root.</summary>
    public EffectBuilder Backing(float radius, SKColor colour)
    {
        var sprite = PaperSprites.Get(PaperPieces.Rays);
        var card = new SceneObject("Rays", new SceneObject("Light", Root.Transform).Transform).Add<MeshRenderer>();
        card.Mesh = PaperMeshes.Card(sprite);
        card.SharedMaterial = new Material(Shaders.Flat) { Colour = colour.ToColor() };
        card.SharedMaterial.Set(Shaders.MainTexture, sprite.Texture);
        card.Transform.LocalScale = new Vector3(radius);
        return this;
    }

    public EffectBuilder At(float x, float y) => With(p => p.Transform.LocalPosition = new Vector3(x, y, 0));

    public EffectBuilder After(float seconds) => With(p => p.Delay = seconds);

    public EffectBuilder Size(float factor) => With(p => p.Size = new(p.Size.From * factor, p.Size.To * factor));

    public EffectBuilder In(SKColor colour) => With(p => p.Colour = colour.ToColor());

    /// <summary>The pieces come again and again, as long as the effect is kept.</summary>
    public EffectBuilder Again(float every) => With(p => (p.Loops, p.Duration) = (true, every));

    /// <summary>As <see cref="Again"/>, one after the other instead of together.</summary>
    public EffectBuilder Stream(float perSecond) => With(p => (p.Loops, p.RateOverTime, p.Bursts) = (true, perSecond, []));

    /// <summary>All pieces in another measure, as for the interface.</summary>
    public EffectBuilder Scaled(float factor)
    {
        foreach (var child in Root.Transform.Children)
            (child.LocalScale, child.LocalPosition) = (child.LocalScale * factor, child.LocalPosition * factor);
        return this;
    }

    EffectBuilder AddCard(Picture picture, int count, float shortest, float longest, Curve? size, Action<ParticleSystem> set) =>
        Add(picture, count, shortest, longest, size, p =>
        {
            p.Mesh = PaperMeshes.Card(p.Sprite!);
            set(p);
        });

    EffectBuilder Add(string picture, int count, float shortest, float longest, Curve? size, Action<ParticleSystem> set) =>
        Add(PictureBook.Get(picture), count, shortest, longest, size, set);

    EffectBuilder Add(Picture picture, int count, float shortest, float longest, Curve? size, Action<ParticleSystem> set)
    {
        var piece = new SceneObject($"Piece{Root.Transform.ChildCount}", Root.Transform).Add<ParticleSystem>();
        (piece.Loops, piece.Duration, piece.RateOverTime, piece.LaunchSpeed) = (false, 0.1f, 0, 0);
        (piece.Sprite, piece.Lifetime, piece.SizeOverLife) = (PaperSprites.Get(picture), new(shortest, longest), size);
        (piece.Bursts, piece.Maximum) = ([new(0, count)], 60);
        added.Clear();
        added.Add(piece);
        return With(set);
    }

    EffectBuilder With(Action<ParticleSystem> set)
    {
        foreach (var piece in added)
        {
            set(piece);
            Seconds = MathF.Max(Seconds, piece.Delay + piece.Duration + piece.Lifetime.To);
        }

        return this;
    }

    static void Throw(ParticleSystem piece, float reach)
    {
        (piece.Shape, piece.Radius, piece.Drag, piece.Gravity) = (ParticleShape.Rim, reach * 0.2f, 2.5f, 10);
        piece.LaunchSpeed = new(reach * 2, reach * 4);
        (piece.Size, piece.Rotation, piece.Spin) = (new(0.7f, 1.1f), new(0, 360), new(-300, 300));
    }

    /// <summary>They come one after the other.</summary>
    static void Lift(ParticleSystem piece, float radius, float height)
    {
        (piece.Duration, piece.RateOverTime) = (0.4f, piece.Bursts[0].Count / 0.4f);
        (piece.Bursts, piece.Radius) = ([], radius);
        piece.LaunchSpeed = new(height, height * 1.6f);
        piece.Size = new(0.7f, 1.1f);
    }
}
