using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Moves scenery of the field, out of what it does now.</summary>
public sealed class PlayAnimationCrossFadeEventObjectGroup : EventStep
{
    [Stored] public int GroupId;
    [Stored] public string AnimationName = "";

    /// <summary>Of the passage, in seconds.</summary>
    [Stored] public float Duration;

    protected override void Do()
    {
        foreach (var scenery in StageManager.I.GetPlacementObjects<EventAnimationObject>())
            scenery.PlayCrossFade(GroupId, AnimationName, Duration);
    }
}
