using Engine;

namespace Yarv.SampleWorld;

static class Windows
{
    /// <summary>For windows that open over screens with characters: they would stand before them otherwise.</summary>
    public static void BringToFront(this PanelBase window) => window.Above(PanelSceneBase.CharacterSortingOrder + 10);

    public static void Above(this Component part, int order)
    {
        part.Object.Layer = LayerID.UI;
        var canvas = part.Add<Canvas>();
        (canvas.OwnOrder, canvas.SortingLayerId, canvas.Order) = (true, SortingLayerID.UI, order);
    }
}
