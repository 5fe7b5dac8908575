using System.Collections.Generic;
using System.Numerics;
using Dravik;

namespace Yarv;

// Chips and objects live only within the player's rectangle. When it has moved, only the cells that it left or entered are touched, those
// that it left first: their chips are used again for the others.
public sealed partial class Field
{
    static readonly List<IntVector2> Cells = new(50);

    readonly List<CulledObject> culledObjects = [];

    /// <summary>What is shown, in cells of the field.</summary>
    RectInt oldRect;

    /// <summary>The field follows the player's rectangle.</summary>
    public bool IsSetupComplete { get; private set; }

    /// <summary>Shows what the player sees now.</summary>
    public void ValidateFirstPositionChips()
    {
        if (LocalPlayer.User() is { } user)
            OnChangeValidateRect(user.ValidateRectInt);
        IsSetupComplete = true;
    }

    /// <param name="validateRect">In the stage.</param>
    public void OnChangeValidateRect(RectInt validateRect)
    {
        if (!Data.IsOrthographic)
            return;
        var rect = validateRect with { X = validateRect.X - (int)BaseLeft, Y = validateRect.Y - (int)BaseBottom };
        FindCells(oldRect, rect);
        foreach (var root in MapChipRootObjects)
            foreach (var cell in Cells)
                root.InvalidateChip(cell.X, cell.Y);
        FindCells(rect, oldRect);
        foreach (var root in MapChipRootObjects)
            foreach (var cell in Cells)
                root.CreateChip(cell.X, cell.Y);
        oldRect = rect;
        CheckObjectsValid(rect);
    }

    /// <summary>Whether any layer has a chip at a point of the field.</summary>
    public bool IsExistChipData(Vector2 position)
    {
        var (x, y) = CellOf(position);
        foreach (var root in MapChipRootObjects)
            if (root.GetChipData(x, y) is var chip && chip.IsValid() && !chip.IsEmpty)
                return true;
        return false;
    }

    /// <summary>Fills the list with the chips that are shown at a point of the field.</summary>
    public void GetMapChips(Vector2 position, List<MapChip> mapChips)
    {
        mapChips.Clear();
        var (x, y) = CellOf(position);
        foreach (var root in MapChipRootObjects)
            if (root.GetChip(x, y) is { } chip)
                mapChips.Add(chip);
    }

    /// <summary>The layer whose chips blend with those of a neighbour.</summary>
    internal MapChipRootObject? FindSeamLayer() => MapChipRootObjects.Find(static root => root.SortingLayerId == SortingLayerID.MiddleStage);

    static (int X, int Y) CellOf(Vector2 position) => ((int)System.MathF.Floor(position.X), (int)System.MathF.Floor(position.Y));

    static bool Overlap(RectInt a, RectInt b) => a.XMin < b.XMax && b.XMin < a.XMax && a.YMin < b.YMax && b.YMin < a.YMax;

    /// <summary>Lists the cells of one rectangle that aren't in the other.</summary>
    static void FindCells(RectInt outer, RectInt inner)
    {
        Cells.Clear();
        for (var x = outer.XMin; x < outer.XMax; x++)
            for (var y = outer.YMin; y < outer.YMax; y++)
                if (x < inner.XMin || x >= inner.XMax || y < inner.YMin || y >= inner.YMax)
                    Cells.Add(new IntVector2(x, y));
    }

    /// <summary>What the room shares is never culled.</summary>
    void RegisterCulling()
    {
        foreach (var posture in Postures)
        {
            foreach (var decoration in posture.Events.Decorations)
                culledObjects.Add(new CulledObject(decoration, posture));
            foreach (var placed in posture.Events.PlacementObjects)
                if (placed.SyncId < 0)
                    culledObjects.Add(new CulledObject(placed, posture));
        }
    }

    void CheckObjectsValid(RectInt rect)
    {
        foreach (var culled in culledObjects)
            if (!Overlap(rect, culled.Rect))
                culled.Hide();
        foreach (var culled in culledObjects)
            if (Overlap(rect, culled.Rect))
                culled.Show();
    }

    /// <summary>An object that is there only near the player.</summary>
    sealed class CulledObject(PlacementBehaviour first, FieldLayerPosture posture)
    {
        readonly PlacementSaveData data = first.SaveData!;
        PlacementBehaviour? live = first;
        bool isShown = true;

        /// <summary>In cells of the field.</summary>
        public RectInt Rect { get; } = first.ValidateRect;

        public void Show()
        {
            if (isShown)
                return;
            live = PlacementObjectManager.I.PopObject(data, posture);
            isShown = true;
        }

        /// <summary>What has been broken meanwhile is in its pool already, or somewhere else by now.</summary>
        public void Hide()
        {
            if (live != null && live.SaveData == data)
                live.Cache();
            live = null;
            isShown = false;
        }
    }
}
