using Engine;

namespace Yarv;

/// <summary>Stands for a field on the map of its province.</summary>
public sealed class TaxiMapPathPoint : Component
{
    /// <summary>The field's number within its province, as <see cref="WebAPI.Model.MasterZone.PosId"/> counts.</summary>
    [Stored] public int PositionId;

    /// <summary>None as long as nothing is known of the field; then the point leads nowhere.</summary>
    public MapData.Map? MapInfo { get; set; }
}
