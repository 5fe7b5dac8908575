/*
 * Plays on the actor the state named by a string, where PlayAnimationEventCharacter takes an
 * integer.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

public sealed class PlayAnimationEventCharacterHash : EventCharacterStep
{
    /// <summary>The state of the body.</summary>
    [Stored] public string AnimeName = "";

    protected override void Do(Character actor) => actor.PlayAnime(AnimeName, false);
}
