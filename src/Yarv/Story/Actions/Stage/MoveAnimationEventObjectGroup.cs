/*
 * Starts a tween for each piece of scenery whose GroupId matches, then waits for Duration once.
 */
using System.Collections;
using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Moves scenery of the field to another place.</summary>
public sealed class MoveAnimationEventObjectGroup : EventFlow
{
    [Stored] public int GroupId;
    [Stored] public CommonEventAction.PosType PosType;
    [Stored] public Vector2 Position;
    [Stored] public Ease EaseType;

    /// <summary>In seconds.</summary>
    [Stored] public float Duration;

    protected override IEnumerator Play()
    {
        foreach (var scenery in StageManager.I.GetPlacementObjects<EventAnimationObject>())
            if (scenery.GroupId == GroupId)
            {
                // Worked out from each piece's own local position, with PosType deciding how
                // Position is applied to it.
                var place = CommonEventAction.ConvertPosition(scenery.Transform.LocalPosition.AsVector2(), Position, PosType);
                // Only x and y move; the piece keeps its Z.
                scenery.Transform.LocalMoveTo(new Vector3(place, scenery.Transform.LocalPosition.Z), Duration).Ease(EaseType);
            }

        // The tweens run side by side with one length, so a single wait covers the group; it is
        // also served when nothing matched.
        yield return Engine.Wait.Seconds(Duration);
    }
}
