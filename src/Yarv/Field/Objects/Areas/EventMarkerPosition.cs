namespace Yarv;

/// <summary>A place that events know by a number.</summary>
public sealed class EventMarkerPosition : PlacementObject
{
    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        CommonEventAction.SetEventPosMarker(EventId, GetPosition2D());
    }
}
