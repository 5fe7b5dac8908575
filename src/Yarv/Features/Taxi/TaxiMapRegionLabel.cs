using Engine;

namespace Yarv;

/// <summary>Names a region of a province's map, where it stands.</summary>
public sealed class TaxiMapRegionLabel : Component
{
    [Stored] public string RegionName = "";
}
