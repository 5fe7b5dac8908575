/*
 * Stops the actor's facial effect, after which the base step finishes.
 */
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

public sealed class FacialEffectEnd : EventCharacterStep
{
    protected override void Do(Character actor) => CommonEventAction.StopFacialEffect(actor);
}
