namespace Yarv;

/// <summary>The entrance of dungeons that an event brings. It may come and go with them.</summary>
public sealed class LightEventDungeonObject : LightDungeonObject
{
    bool isTimeLimit;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        isTimeLimit = data.Read<LightEventDungeonObjectParams>().IsTimeLimited;
        WatchSeason();
    }

    protected override void OpenDungeons() => LightInstanceDungeonObject.OpenDungeonDialog(DungeonType.FieldCoop, DungeonGroupId);

    protected override bool IsInSeason() => !isTimeLimit || DungeonScheduler.I.GetCurrentSchedule(DungeonGroupId) is not null;
}
