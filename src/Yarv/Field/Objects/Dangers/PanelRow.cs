using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Equal cells beside each other, one unit wide each, with their middle on the object that they belong to.</summary>
sealed class PanelRow
{
    /// <summary>No field is wider.</summary>
    const int MaxCells = 200;

    readonly List<SceneObject> cells = [];

    public IReadOnlyList<SceneObject> Cells => cells;

    /// <summary>Makes the row that long. Cells that are too many wait, hidden.</summary>
    /// <param name="first">All others are copies of it.</param>
    /// <returns>The number of cells that show.</returns>
    public int Lay(SceneObject first, int count)
    {
        count = System.Math.Clamp(count, 0, MaxCells);
        if (cells.Count == 0)
            cells.Add(first);
        while (cells.Count < count)
            cells.Add(EngineObject.Instantiate(first, first.Transform.Parent));
        for (var i = 0; i < cells.Count; i++)
        {
            cells[i].Active = i < count;
            (cells[i].Transform.LocalPosition, cells[i].Transform.LocalRotation) =
                (new Vector3(count * 0.5f - 0.5f - i, 0, 0), Quaternion.Identity);
        }

        return count;
    }

    /// <summary>What the object covers in map cells, of which the middle one alone is known to it.</summary>
    public static RectInt Widen(RectInt rect, int count) => new(rect.X - count / 2, rect.Y, rect.Width + count, rect.Height);
}
