/*
 * Asks the stage to load a neighbour field in the background when the centre of the player's
 * character enters a rectangle. SetupSaveData computes the rectangle from the record, and OnFrame
 * tests it, with isFieldLoaded turning a long stay into a single request.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Has the neighbour field built as soon as the player comes near it.</summary>
public sealed class BackReadAreaRange : BaseEvent
{
    /// <summary>The side on which the neighbour lies.</summary>
    public enum ConnectionDir
    {
        Right = 0,
        Left = 1,
        UP = 2,
        DOWN = 3,
        NONE = 4,
    }

    Rect backReadArea;
    bool isFieldLoaded;

    public int TargetFieldId { get; private set; } = -1;

    public ConnectionDir FieldConDir { get; private set; } = ConnectionDir.NONE;

    public override PlacementType GetEventType() => PlacementType.BackReadAreaRange;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<BackReadAreaRangeParams>();
        (TargetFieldId, FieldConDir) = (told.Field, (ConnectionDir)told.Direction);
        // Computed once from the position at setup, so the rectangle doesn't follow the object if
        // it moves later.
        backReadArea = Rect.Around(GetPosition2D() + told.Offset, told.Size);
        isFieldLoaded = false;
    }

    protected override void OnFrame()
    {
        if (LocalPlayer.MainChara() is not { } player)
            return;
        var isInside = backReadArea.Contains(player.GetCenterPosition().AsVector2());
        if (isInside && !isFieldLoaded)
            StageManager.I.BackgroundLoadingField(TargetFieldId);
        // Follows the player's presence, not the progress of loading: leaving clears it, and the
        // next entry asks again.
        isFieldLoaded = isInside;
    }
}
