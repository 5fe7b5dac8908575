using System.Collections;
using Dravik;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Scrolls the craft room's list to a piece of equipment, as soon as the list is open. Elsewhere there is nothing to scroll.</summary>
public sealed class ScrollToTargetEquipmentOnCraft : EventFlow
{
    const double Duration = 1;

    [Stored] public FsmInt EquipmentId = new();

    protected override IEnumerator Play()
    {
        if (UIManager.I.FindPanel<PanelCraftRoom>() is not { } room)
            yield break;
        while (room != null && room.PanelCraftRecipeList.Alive() is not { IsOpened: true })
            yield return null;
        if (room != null)
            yield return new WaitForCallback(done => room.PanelCraftRecipeList.ScrollTargetEquipment(EquipmentId.Value, Duration, done));
    }
}
