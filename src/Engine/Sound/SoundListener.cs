using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>The ear of the scene, usually on its main camera. The one that was enabled last hears.</summary>
public sealed class SoundListener : Component
{
    /// <summary>Up to here a sound keeps its loudness, in world units.</summary>
    const float Near = 6;

    /// <summary>From here on nothing is heard.</summary>
    const float Far = 30;

    /// <summary>This far aside a sound comes from one side only.</summary>
    const float Aside = 20;

    static readonly List<SoundListener> Listeners = [];

    /// <summary>
    /// Loudness and side of a sound at a place. Distance counts across the view, not along it: the camera may stand far back.
    /// Without a listener every place is heard alike.
    /// </summary>
    internal static (float Loudness, float Side) Hear(Vector3 place)
    {
        if (Listeners.Count == 0)
            return (1, 0);

        var ear = Listeners[^1].Transform;
        var offset = ear.InverseDirection(place - ear.Position);
        var distance = new Vector2(offset.X, offset.Y).Length();
        return (Math.Clamp((Far - distance) / (Far - Near), 0, 1), Math.Clamp(offset.X / Aside, -1, 1));
    }

    protected override void OnEnabled() => Listeners.Add(this);

    protected override void OnDisabled() => Listeners.Remove(this);
}
