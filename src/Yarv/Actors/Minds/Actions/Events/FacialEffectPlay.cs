/*
 * Starts the chosen facial effect on the actor; the base step then finishes without waiting for
 * it.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>A mark over the head.</summary>
public sealed class FacialEffectPlay : EventCharacterStep
{
    [Stored] public CommonEventAction.FacialEffectType EffectType;

    protected override void Do(Character actor) => CommonEventAction.StartFacialEffectPlay(actor, EffectType);
}
