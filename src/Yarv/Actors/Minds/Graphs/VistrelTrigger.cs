/*
 * Counts the matching colliders within a circle that it adds to its object at the first frame, and
 * switches the listed components when that count leaves or reaches zero.
 */
using Engine;

namespace Vistrel;

/// <summary>Switches things of a graph's object while somebody of its kind is near.</summary>
public sealed class VistrelTrigger : Component
{
    [Stored] public string TriggerTag = "Player";
    [Stored] public float Radius = 1;
    [Stored] public ComponentModel[] Components = [];

    int inside;

    protected override void OnFirstFrame()
    {
        var area = Add<CircleCollider2D>();
        (area.Radius, area.Trigger) = (Radius, true);
    }

    protected override void OnTriggerBegin(Collider2D other) => Count(other, 1);

    protected override void OnTriggerEnd(Collider2D other) => Count(other, -1);

    /// <summary>Somebody may have several colliders.</summary>
    void Count(Collider2D other, int step)
    {
        if (other.Object.Tag != TriggerTag)
            return;
        var wasInside = inside > 0;
        inside += step;
        // Only the crossing of zero switches: with two colliders, 0 to 1 turns on, 1 to 2 and back
        // do nothing, 1 to 0 turns off.
        if (inside > 0 != wasInside)
            foreach (var model in Components)
                model.Switch(inside > 0);
    }
}
