using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Shows the buttons of a place's signs although the player can't use them now, or hides them again.</summary>
public sealed class PlayAnimationEventSchoolObject : EventStep
{
    [Stored] public SchoolSceneState SceneType = SchoolSceneState.Schoolyard;
    [Stored] public bool IsOpenAnimation;

    protected override void Do() => EventManager.I.ForceOpenSigns(SceneType, IsOpenAnimation);
}
