/*
 * Hands the group number and animation name to CommonEventAction.PlayAnime, which passes them to
 * every EventAnimationObject on the stage.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Moves scenery of the field.</summary>
public sealed class PlayAnimationEventObjectGroup : EventStep
{
    [Stored] public int GroupId;
    [Stored] public string AnimationName = "";

    protected override void Do() => CommonEventAction.PlayAnime(GroupId, AnimationName);
}
