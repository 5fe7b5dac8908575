using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Lets a character fade away. The player's own stays.</summary>
public sealed class DeleteEventCharacter : EventCharacterAction
{
    /// <summary>In seconds.</summary>
    [Stored] public float FadeTime;

    protected override void OnEnter()
    {
        if (Actor.Alive() is not { IsOwnCharacter: false } actor)
        {
            Finish();
            return;
        }

        actor.FadeOut(FadeTime, () =>
        {
            EventManager.I.DeletePopEventChara(actor);
            Finish();
        });
    }
}
