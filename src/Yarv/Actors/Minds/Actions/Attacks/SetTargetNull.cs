/*
 * Clears the target through the AI controller on entry; characters without one are left alone.
 */
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Lets go of the target.</summary>
public sealed class SetTargetNull : CharacterAction
{
    protected override void OnEnter(Character chara)
    {
        if (chara.Controller is AIController mind)
            mind.SetTarget(null);
    }
}
