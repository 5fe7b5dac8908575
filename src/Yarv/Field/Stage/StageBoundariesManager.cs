using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// Tells how far the camera may look: to the edges of the player's field, and beyond them where a neighbour goes on with the picture.
/// </summary>
public sealed class StageBoundariesManager
{
    readonly List<CameraBoundaryFieldData> cameraBoundaryFieldDatas = new(10);

    public void Add(Field field) => cameraBoundaryFieldDatas.Add(new CameraBoundaryFieldData(field));

    public void Add(int fieldId, FieldData data) => cameraBoundaryFieldDatas.Add(new CameraBoundaryFieldData(fieldId, data));

    public void Remove(int fieldId, bool isThumbnail)
    {
        var index = cameraBoundaryFieldDatas.FindIndex(data => data.FieldId == fieldId && data.IsThumbnail == isThumbnail);
        if (index >= 0)
            cameraBoundaryFieldDatas.RemoveAt(index);
    }

    public void Clear() => cameraBoundaryFieldDatas.Clear();

    /// <param name="pos">The middle of the view.</param>
    /// <param name="cameraSize">Its width and height.</param>
    /// <param name="maxY">Highest place of the camera.</param>
    public Rect GetBoundariesRect(Field current, Vector2 pos, Vector2 cameraSize, float maxY)
    {
        var view = Rect.Around(pos, cameraSize);
        var search = new BoundarySearch(current, view, maxY - cameraSize.Y / 2);
        if (!search.IsOpen)
            return search.Limits;

        foreach (var data in cameraBoundaryFieldDatas)
            if (data.FieldId != current.FieldId && IsNeighbor(current, data, out var direction)
                && search.IsOpenTo(direction) && data.World.Overlaps(view) && search.Widen(data, direction))
                return search.Limits;
        return search.LimitsWithoutInsets;
    }

    static bool IsNeighbor(Field field, CameraBoundaryFieldData data, out Direction direction)
    {
        for (direction = Direction.Up; direction <= Direction.Right; direction++)
            if (StageManager.IsNeighbor(field.GetBaseRectIntWorld(), data.Base, direction))
                return true;
        return false;
    }
}
