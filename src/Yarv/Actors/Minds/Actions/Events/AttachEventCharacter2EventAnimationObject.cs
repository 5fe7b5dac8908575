/*
 * Offers the actor to each EventAnimationObject among the placed event objects, then finishes
 * through the base step. No id is compared here; both numbers go to AttachCharacter as they are.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Seats the character on a piece of scenery that events move.</summary>
public sealed class AttachEventCharacter2EventAnimationObject : EventCharacterStep
{
    [Stored] public int AttachObjectId;
    [Stored] public int AttachTransformIndex;

    protected override void Do(Character actor)
    {
        foreach (var placed in PlacementObjectManager.I.GetAllEvents().PlacementObjects)
            if (placed is EventAnimationObject scenery)
                scenery.AttachCharacter(AttachObjectId, AttachTransformIndex, actor);
    }
}
