using System.Numerics;

namespace Yarv;

/// <summary>Marks where a boss comes into the field.</summary>
public sealed class BossSpawnData : PlacementObject
{
    Vector2 offset;

    public int BossEnemyId { get; private set; }

    /// <summary>In the stage.</summary>
    public Vector2 BossSpawnOffset => GetPosition2D() + offset;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<BossSpawnDataParams>();
        (BossEnemyId, offset) = (told.Enemy, told.Offset);
    }
}
