using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A place that navigation can lead to, without anything to be seen there.</summary>
public sealed class NaviDataObject : PlacementObject
{
    public NaviType NaviType { get; private set; }

    public int NaviId { get; private set; }

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<NaviDataObjectParams>();
        (NaviType, NaviId) = (told.Type, told.Number);
    }
}
