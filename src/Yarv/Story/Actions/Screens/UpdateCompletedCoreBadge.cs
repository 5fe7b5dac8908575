/*
 * Passes the HUD a fixed count of 1 with forcePlay set, provided it is open.
 */
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>A capsule can be opened.</summary>
public sealed class UpdateCompletedCoreBadge : EventStep
{
    protected override void Do()
    {
        if (LocalPlayer.Hud() is { IsOpened: true } hud)
            hud.UpdateCompletedCoreBadge(1, forcePlay: true);
    }
}
