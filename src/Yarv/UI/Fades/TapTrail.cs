/*
 * Moves a particle system to the first touch in each frame and lets it emit only while that touch
 * lasts.
 */
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Particles that follow the finger. They show that a touch was seen though nothing reacts to it.</summary>
public sealed class TapTrail : BehaviourBase
{
    [Stored] public ParticleSystem Particles;

    protected override void OnEnabled()
    {
        var canvas = UIManager.I.SystemCanvas;
        (Particles.SortingLayerId, Particles.Order) = (canvas.SortingLayerId, canvas.Order + 1);
        Particles.SetEmission(false);
    }

    protected override void OnFrame()
    {
        // The list pattern fails on an empty list, so Touches[0] is read below only when a touch
        // exists.
        var isTouching = Input.Touches is [{ Phase: not (TouchPhase.Ended or TouchPhase.Cancelled) }, ..];
        if (isTouching)
            Follow(Input.Touches[0]);
        // In the frame a touch begins, the emitter is moved but stays off, so emission starts at
        // the new place.
        if (Particles.Emission != (isTouching && Input.Touches[0].Phase != TouchPhase.Began))
            Particles.SetEmission(!Particles.Emission);
    }

    void Follow(Touch touch)
    {
        var place = Particles.Transform;
        // Setting the world position can change the depth, so the local Z is put back afterwards.
        var z = place.LocalPosition.Z;
        place.Position = UIManager.I.SystemCanvas.ToWorld(touch.Position);
        place.LocalPosition = place.LocalPosition with { Z = z };
    }
}
