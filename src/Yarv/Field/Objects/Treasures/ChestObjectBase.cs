/*
 * Shows the chest shut on activation and open on completion, after the inherited steps; on arrival
 * OpenChest replaces the inherited tool work, so prevCollectPosition isn't set there.
 */
namespace Yarv;

/// <summary>A chest that is opened by hand.</summary>
public class ChestObjectBase : CollectionObjectBase
{
    protected override void OnCompleteForceMove(Human human) => human.OpenChest();

    protected override void OnStateActive()
    {
        base.OnStateActive();
        ShowChest(isOpen: false);
    }

    protected override void DeactivateOnStateCompleted()
    {
        base.DeactivateOnStateCompleted();
        ShowChest(isOpen: true);
    }

    protected override void OnCompleteAll()
    {
        base.OnCompleteAll();
        ShowEmptied();
    }
}
