using System;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Shows the player the free place for a capsule machine.</summary>
public sealed class ScrollToTargetOnDevelopingPanel : EventCall
{
    protected override void Begin(Action onEnd)
    {
        var panel = UIManager.I.FindPanel<PanelDeveloping>();
        if (panel != null)
            panel.ScrollToFreeRentalTarget(onEnd);
        else
            onEnd();
    }
}
