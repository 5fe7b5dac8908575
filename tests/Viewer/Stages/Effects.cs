/*
 * Plays particle effects by name, building each once and placing a copy for every call, and slows
 * the shared clock for a moment when a hit lands.
 */
using System.Collections.Generic;
using System.Numerics;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>Plays effects of the sample world where something happens.</summary>
static class Effects
{
    const int Order = 50;

    static readonly Dictionary<string, EffectBuilder> Built = [];

    public static void Play(string name, Vector2 at)
    {
        if (!Built.TryGetValue(name, out var effect))
            Built[name] = effect = EffectBook.Build(name);
        var played = EngineObject.Instantiate(effect.Root, new Vector3(at, 0), Quaternion.Identity);
        List<ParticleSystem> pieces = [];
        played.GetAll(Scope.Children, pieces);
        foreach (var piece in pieces)
            piece.Order = Order;
        // The timer hangs on the first particle system, so an effect needs at least one; the whole
        // copy goes when its seconds are over.
        pieces[0].After(effect.Seconds, () => EngineObject.Destroy(played));
    }

    /// <summary>Time nearly stands still while a hit lands.</summary>
    public static void HoldBreath(Component host)
    {
        Clock.Scale = 0.05;
        // Counts real time: at a scale of 0.05, 0.06 seconds of the game's clock would last 1.2.
        host.After(0.06, static () => Clock.Scale = 1, realTime: true);
    }
}
