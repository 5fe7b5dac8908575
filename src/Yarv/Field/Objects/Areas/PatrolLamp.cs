using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The light that a guard carries, and the spot that it throws on near ground.</summary>
sealed class PatrolLamp(Transform root)
{
    const float FlickerLifetime = 0.2f;

    /// <summary>Ground farther below the light's end has no spot.</summary>
    const float SpotReach = 3;

    static readonly Hit2D[] Hits = new Hit2D[1];

    EffectController? beam;
    EffectController? spot;
    int lighting;

    /// <summary>Of the beam's particles while it doesn't flicker.</summary>
    Spread? steadyLifetime;

    /// <param name="size">Of the area, compared with that of the template.</param>
    public void Light(Color colour, Vector2 size)
    {
        PutOut();
        var mine = lighting;
        EffectManager.I.Create(Effects.LampBeam, root, made => beam = Take(made, mine, colour, new Vector3(size, 1)));
        EffectManager.I.Create(Effects.LampSpot, made =>
        {
            spot = Take(made, mine, colour, new Vector3(size.X, 1, 1));
            if (spot != null)
                spot!.SetVisible(false);
        });
    }

    /// <param name="height">How far down the light reaches.</param>
    public void ShineOnGround(float height)
    {
        if (spot == null)
            return;
        var isHit = Physics2D.Raycast(
            root.Position.AsVector2(), -Vector2.UnitY, height, CommonLayerMask.StageLayerMask, Hits) > 0;
        var isNear = isHit && height - Hits[0].Distance is > 0 and < SpotReach;
        spot.SetVisible(isNear);
        if (isNear)
            spot.Position = new Vector3(Hits[0].Point, spot.Position.Z);
    }

    public void Flicker()
    {
        if (beam == null || beam.Get<ParticleSystem>(Scope.Children) is not { } particles)
            return;
        (steadyLifetime, particles.Lifetime) = (particles.Lifetime, FlickerLifetime);
        particles.Clear();
        particles.Play();
    }

    /// <summary>Also what is still on its way.</summary>
    public void PutOut()
    {
        lighting++;
        if (!EffectManager.IsValid)
            return;
        if (steadyLifetime is { } lifetime && beam != null && beam.Get<ParticleSystem>(Scope.Children) is { } particles)
            particles.Lifetime = lifetime;       // others use it again
        steadyLifetime = null;
        EffectManager.I.Destroy(beam);
        EffectManager.I.Destroy(spot);
        (beam, spot) = (null, null);
    }

    EffectController? Take(EffectController effect, int wanted, Color colour, Vector3 size)
    {
        if (wanted != lighting)
        {
            effect.Cleanup();
            return null;
        }

        (effect.LocalScale, effect.IsLoop) = (size, true);
        if (effect.Get<ParticleSystem>(Scope.Children) is { } particles)
            particles.Colour = colour;
        return effect;
    }
}
