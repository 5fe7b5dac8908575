/*
 * Sets the stored count on the HUD's ability button, but only outside a skip and with the HUD
 * open.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Tells how many new talents there are.</summary>
public sealed class UpdateAbilityBadge : EventStep
{
    [Stored] public int Count;

    protected override void Do()
    {
        if (!EventManager.I.IsSkip && LocalPlayer.Hud() is { IsOpened: true } hud)
            hud.NewAbilityButton.SetBadgeCount(Count);
    }
}
