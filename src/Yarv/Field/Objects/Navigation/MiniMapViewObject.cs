namespace Yarv;

/// <summary>Names a picture of the small map.</summary>
public sealed class MiniMapViewObject : PlacementObject
{
    public string MinimapIconName { get; private set; } = "";

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        MinimapIconName = data.Read<MiniMapViewObjectParams>().Icon;
    }
}
