namespace Yarv;

/// <summary>A board with quests.</summary>
public sealed class LightingQuestSignageObject : LightingPlacementObjectBase
{
    public int BoardId { get; private set; }

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        BoardId = data.GetIntParam(1);
    }
}
