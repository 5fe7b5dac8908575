/*
 * Eases the scroll speed of one group's scenery to EndSpeed, all pieces at once, and holds the
 * event for the same time.
 */
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Changes how fast pictures run over scenery of the field.</summary>
public sealed class ScrollAnimationEventObjectGroup : EventFlow
{
    [Stored] public int GroupId;
    [Stored] public Vector2 EndSpeed;

    /// <summary>In seconds.</summary>
    [Stored] public float Duration = 1;

    protected override IEnumerator Play()
    {
        foreach (var scenery in StageManager.I.GetPlacementObjects<EventAnimationObject>())
            if (scenery.GroupId == GroupId && scenery.Get<SM_UVScroller>(Scope.Children) is { } scroller)
            {
                // Each axis has its own tween, and neither is waited for here, so the loop goes
                // straight on to the next scenery.
                Tween.To(scroller, static s => s.SpeedX, static (s, speed) => s.SpeedX = speed, EndSpeed.X, Duration);
                Tween.To(scroller, static s => s.SpeedY, static (s, speed) => s.SpeedY = speed, EndSpeed.Y, Duration);
            }

        // Matches the tweens' length, and passes even when no scenery matched.
        yield return Engine.Wait.Seconds(Duration);
    }
}
