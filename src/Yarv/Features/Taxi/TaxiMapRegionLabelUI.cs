using Engine;

namespace Yarv;

/// <summary>The name of a region, over the taxi's map. It fades as the map comes nearer.</summary>
public sealed class TaxiMapRegionLabelUI : TaxiMapUIBehaviour
{
    [Stored] public Label Label;
    [Stored] public AlphaGroup MyCanvasGroup;

    public void Setup(PanelSmartPhoneTaxi owner, TaxiMapRegionLabel region, Camera camera)
    {
        Label.Text = region.RegionName;
        Follow(owner, region.Transform, camera);
    }

    protected override void Zoom(float rate) => MyCanvasGroup.Alpha = 1 - rate;
}
