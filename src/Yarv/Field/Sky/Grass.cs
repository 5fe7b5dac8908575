using System;
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;
using Random = Engine.Random;

namespace Yarv;

/// <summary>
/// Grass of one kind. Each blade is a particle that never dies; its red tells the shader how far it sways. The blades bend away from the
/// player.
/// </summary>
public sealed class Grass : BehaviourBase
{
    const float Forever = 99999;

    /// <summary>Sways per unit of the way along the ground: neighbours sway almost together.</summary>
    const float SwayShift = 0.025f;

    static readonly Wait BetweenSways = Wait.Seconds(1 / 15f);
    static readonly int PlayerPosition = Shader.Id("_PlayerPosition");

    [Stored] public Blade[] Particles = [];

    readonly PropertyBlock block = new();

    /// <summary>Lets a blade of any shape grow.</summary>
    public void Pop(float x, float y)
    {
        if (Particles.Length > 0)
            Particles[Random.Int(0, Particles.Length)].Pop(x, y);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var blade in Particles)
            blade.Setup();
    }

    protected override void OnFirstFrame() => Run(Sway());

    protected override void OnLateFrame()
    {
        var position = LocalPlayer.MainChara() is { } player ? player.Transform.Position : Vector3.One;
        block.Set(PlayerPosition, new Vector4(position, 1));
        foreach (var blade in Particles)
            blade.ParticleSystem.SetBlock(block);
    }

    IEnumerator Sway()
    {
        while (true)
        {
            foreach (var blade in Particles)
                blade.Sway((float)(Clock.RealTime % 2));
            yield return BetweenSways;
        }
    }

    /// <summary>A shape of blade.</summary>
    public sealed class Blade
    {
        [Stored] public ParticleSystem ParticleSystem;
        [Stored] public float ScaleMin = 1;
        [Stored] public float ScaleMax = 1;
        [Stored] public float OffsetYMin;
        [Stored] public float OffsetYMax;
        [Stored] public string SortingLayerName = "BackGrass";
        [Stored] public float LocalPositionZ;

        Particle[] blades = [];

        internal void Setup()
        {
            blades = new Particle[ParticleSystem.Maximum];
            ParticleSystem.SortingLayerId = SortingLayer.Id(SortingLayerName);
            ParticleSystem.WorldSpace = true;
            ParticleSystem.Clear();
        }

        internal void Pop(float x, float y) => ParticleSystem.Emit(new ParticleStart
        {
            Position = new Vector3(x, y + Random.Float(OffsetYMin, OffsetYMax), LocalPositionZ),
            Size = Random.Float(ScaleMin, ScaleMax),
            Lifetime = Forever,
            Colour = (Color32)Color.Black,
        });

        internal void Sway(float time)
        {
            var live = blades.AsSpan(0, ParticleSystem.Read(blades));
            foreach (ref var blade in live)
                blade.Colour = (Color32)new Color(Wave(blade.Position.X * SwayShift + time), 0, 0);
            ParticleSystem.Write(live);
        }

        /// <summary>Up in one second, down in the next.</summary>
        static float Wave(float time)
        {
            var rise = MathF.Abs((time % 2 + 2) % 2 - 1);
            return 1 - rise * rise * (3 - 2 * rise);
        }
    }
}
