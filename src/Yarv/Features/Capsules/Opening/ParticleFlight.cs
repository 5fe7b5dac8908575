using System;
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Lets particles that lie about fly to one place, the last one first.</summary>
static class ParticleFlight
{
    /// <summary>Lengths of a single flight that fit into the whole.</summary>
    const float Flights = 10;

    /// <param name="spread">Of these lengths, how many the particles take to set out.</param>
    public static IEnumerator Gather(ParticleSystem particles, Vector3 target, double seconds, float spread = Flights)
    {
        var flying = new Particle[particles.Count];
        particles.Read(flying);
        var places = Array.ConvertAll(flying, static particle => particle.Position);
        var gravity = particles.Gravity;
        particles.Gravity = 0;
        try
        {
            for (var elapsed = 0.0; elapsed < seconds; elapsed += Clock.Delta)
            {
                var left = Flights * (1 - (float)Ease.Default.At(elapsed / seconds));
                for (var i = 0; i < flying.Length; i++)
                {
                    flying[i].Velocity = default;
                    flying[i].Position = Vector3.Lerp(target, places[i], System.Math.Clamp(left - spread * i / flying.Length, 0, 1));
                }

                particles.Write(flying);
                yield return null;
            }
        }
        finally
        {
            if (particles != null)
            {
                particles!.Gravity = gravity;
                particles.Clear();
            }
        }
    }
}
