using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Yarv;

/// <summary>
/// Screens on which characters stand have canvases of their own before and behind them. What an event opens has to lie over those, too.
/// </summary>
static class EventLayers
{
    /// <summary>Lifts a panel over all that are less deep.</summary>
    public static void RiseAboveScreens(this PanelBase panel)
    {
        List<Canvas> canvases = [];
        foreach (var below in UIManager.I.Panels.Where(one => one != null && one.Object.Active && one.Depth < panel.Depth))
            below.GetAll(Scope.Children, canvases, activeOnly: true);
        var highest = canvases.Where(static canvas => canvas.OwnOrder && canvas.SortingLayerId == SortingLayerID.UI).Select(static canvas => canvas.Order)
            .DefaultIfEmpty(0).Max();
        if (highest == 0)
            return;
        panel.Object.Layer = LayerID.UI;
        var own = panel.Get<Canvas>() is { } present ? present : panel.Add<Canvas>();
        (own.OwnOrder, own.SortingLayerId, own.Order) = (true, SortingLayerID.UI, highest + 1);
    }
}
