/*
 * Watches one placed object and keeps a navigation marker on another while the first is in the
 * trigger state. SetupSaveData reads the two event ids, and LatedSetupData looks up the objects
 * behind them, so it must come later. OnUpdate then compares the state each time and makes or
 * removes the marker. RemoveNavi also clears up when the object is cached or destroyed.
 */
namespace Yarv;

/// <summary>Shows the way to one thing as long as another one is in a certain state.</summary>
public sealed class LocalNaviCreateObject : PlacementObject
{
    int checkEventId;
    int targetEventId;
    PlacementObjectState trigger;
    PlacementObject? checkEventObject;
    BaseEvent? targetEventObject;
    NaviCursor? createNaviCursor;
    NaviTargetObject? naviTargetObject;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<LocalNaviCreateObjectParams>();
        (checkEventId, trigger, targetEventId) = (told.Watched, told.Trigger, told.Target);
    }

    /// <summary>Of several with the same number the last one counts.</summary>
    public override void LatedSetupData()
    {
        base.LatedSetupData();
        var events = PlacementObjectManager.I.GetAllEvents();
        checkEventObject = events.PlacementObjects.FindLast(placed => placed.EventId == checkEventId);
        // A spawn point goes before a placed object with the same number.
        targetEventObject = events.SpawnPoints.FindLast(point => point.EventId == targetEventId);
        if (targetEventObject == null)
            targetEventObject = events.PlacementObjects.FindLast(placed => placed.EventId == targetEventId);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (checkEventObject == null || targetEventObject == null || UIManager.I.PanelTargetNavi == null)
            return;
        var isWanted = checkEventObject!.MyState == trigger;
        // The test for null keeps it from making a marker on every update. The cursor comes
        // separately, through the callback, and RemoveNavi needs both.
        if (isWanted && naviTargetObject == null)
            naviTargetObject = UIManager.I.PanelTargetNavi!.CreatePlacementObjectCursor(targetEventObject!, cursor => createNaviCursor = cursor);
        else if (!isWanted)
            RemoveNavi();
    }

    public override void FinalForCache()
    {
        base.FinalForCache();
        RemoveNavi();
    }

    protected override void OnDestroyed()
    {
        RemoveNavi();
        base.OnDestroyed();
    }

    void RemoveNavi()
    {
        // Runs on destruction too, when the UI may be gone already. With nothing to remove, it
        // does nothing, so it may be called again and again.
        if (createNaviCursor != null && UIManager.IsValid && UIManager.I.PanelTargetNavi != null)
            UIManager.I.PanelTargetNavi!.RemoveNaviCursor(createNaviCursor!);
        if (naviTargetObject != null)
            Destroy(naviTargetObject!.Object);
        (createNaviCursor, naviTargetObject) = (null, null);
    }
}
