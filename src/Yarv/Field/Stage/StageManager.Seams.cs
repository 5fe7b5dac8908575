using Dravik;

namespace Yarv;

// Where two fields lie side by side, the outermost chips of each are laid thinly over the other's, so that different ground runs together.
public sealed partial class StageManager
{
    /// <summary>Whether one rectangle lies right beside another on that side. Corners count.</summary>
    public static bool IsNeighbor(RectInt ar, RectInt br, Direction dir) => dir switch
    {
        Direction.Up => ar.YMax == br.YMin && MeetInX(ar, br),
        Direction.Down => ar.YMin == br.YMax && MeetInX(ar, br),
        Direction.Left => ar.XMin == br.XMax && MeetInY(ar, br),
        _ => ar.XMax == br.XMin && MeetInY(ar, br),
    };

    /// <summary>What a cell near the left or right edge of a field takes from the field beside it; null when there is none.</summary>
    public ChipData? GetErosionChipData(Field target, int x, int y)
    {
        var isLeft = x < target.BaseWidthInt / 2;
        var neighbor = FindNeighbor(target, isLeft ? Direction.Left : Direction.Right);
        if (neighbor == null)
            return null;
        var row = y + (int)target.BaseBottom - (int)neighbor.BaseBottom;
        return neighbor.FindSeamLayer()?.GetChipDataClamp(isLeft ? neighbor.BaseWidthInt - 1 : 0, row);
    }

    Field? FindNeighbor(Field target, Direction dir)
    {
        var place = target.GetBaseRectIntWorld();
        for (var i = fields.Count - 1; i >= 0; i--)
            if (IsNeighbor(place, fields[i].GetBaseRectIntWorld(), dir))
                return fields[i];
        return null;
    }

    static bool MeetInX(RectInt a, RectInt b) => b.XMax >= a.XMin && a.XMax >= b.XMin;

    static bool MeetInY(RectInt a, RectInt b) => b.YMax >= a.YMin && a.YMax >= b.YMin;

    /// <summary>For chips that are shown already; those to come ask for themselves.</summary>
    void CreateErosionChips(Field neighbor)
    {
        if (CurrentField == null || CurrentField == neighbor || !fields.Contains(CurrentField))
            return;
        var (here, there) = (CurrentField.GetBaseRectIntWorld(), neighbor.GetBaseRectIntWorld());
        if (IsNeighbor(here, there, Direction.Left))
            CreateErosionChips(neighbor, CurrentField);
        else if (IsNeighbor(here, there, Direction.Right))
            CreateErosionChips(CurrentField, neighbor);
    }

    static void CreateErosionChips(Field left, Field right)
    {
        if (left.FindSeamLayer() is not { } leftLayer || right.FindSeamLayer() is not { } rightLayer)
            return;
        var (leftBottom, rightBottom, edge) = ((int)left.BaseBottom, (int)right.BaseBottom, left.BaseWidthInt - 1);
        var top = (int)System.MathF.Floor(System.MathF.Min(left.BaseTop, right.BaseTop));
        for (var row = System.Math.Min(leftBottom, rightBottom); row < top; row++)
        {
            var (leftRow, rightRow) = (row - leftBottom, row - rightBottom);
            var (leftChip, rightChip) = (leftLayer.GetChipDataClamp(edge, leftRow), rightLayer.GetChipDataClamp(0, rightRow));
            if (leftChip.IsEmpty || rightChip.IsEmpty)
                continue;
            for (var column = 0; column < 2; column++)
            {
                leftLayer.CreateErosionChip(edge - column, leftRow, rightChip, true);
                rightLayer.CreateErosionChip(column, rightRow, leftChip, true);
            }
        }
    }
}
