/*
 * Takes the size and offset of its collider from the save data; the course of the fight is left to
 * LockAreaBase.
 */
namespace Yarv;

/// <summary>A lock area that stands still.</summary>
public sealed class LockArea : LockAreaBase
{
    public override int FloatParamNum => base.FloatParamNum + 4;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<LockAreaParams>();
        (TargetArea.Size, TargetArea.Offset) = (told.Size, told.Offset);
    }
}
