using System;
using System.Numerics;

namespace Engine;

/// <summary>The live particles of one system, oldest first, so that they keep their order when some of them end.</summary>
sealed class ParticleBuffer
{
    Particle[] items = [];

    public int Count { get; private set; }

    public Span<Particle> Live => items.AsSpan(0, Count);

    public void Clear() => Count = 0;

    public void Add(in Particle particle)
    {
        if (Count == items.Length)
            Array.Resize(ref items, Math.Max(Count * 2, 16));
        items[Count++] = particle;
    }

    public void Replace(ReadOnlySpan<Particle> particles)
    {
        if (particles.Length > items.Length)
            items = new Particle[particles.Length];
        particles.CopyTo(items);
        Count = particles.Length;
    }

    /// <summary>Moves all on and lets go of those whose time is up.</summary>
    public void Advance(float seconds, Vector3 pull, float drag)
    {
        var kept = 0;
        var keep = MathF.Exp(-drag * seconds);
        var live = Live;
        for (var i = 0; i < live.Length; i++)
        {
            ref var particle = ref live[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Lifetime)
                continue;
            Move(ref particle, seconds, pull, keep);
            if (kept != i)
                live[kept] = particle;
            kept++;
        }

        Count = kept;
    }

    /// <param name="particle">The particle to move.</param>
    /// <param name="seconds">Length of the step.</param>
    /// <param name="pull">Change of velocity in a second.</param>
    /// <param name="keep">Share of the velocity that is left after the step.</param>
    public static void Move(ref Particle particle, float seconds, Vector3 pull, float keep)
    {
        var before = particle.Velocity;
        particle.Velocity = before * keep + pull * seconds;
        particle.Position += (before + particle.Velocity) * (seconds / 2);
        particle.Rotation += particle.Spin * seconds;
    }
}
