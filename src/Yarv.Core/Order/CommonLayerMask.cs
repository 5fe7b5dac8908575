namespace Yarv;

/// <summary>Object layers that are asked for together, one bit each.</summary>
public static class CommonLayerMask
{
    /// <summary>What a character climbs onto by itself.</summary>
    public const int AutoClimbLayerMask = 1 << LayerID.Stage | 1 << LayerID.GimmickHitAll | 1 << LayerID.GimmickHitCharaOnly;

    /// <summary>What one can stand on or run into.</summary>
    public const int StageLayerMask = AutoClimbLayerMask | 1 << LayerID.StagePassGround;

    /// <summary>What hides a target.</summary>
    public const int InterruptTargetLayerMask = StageLayerMask;

    public static bool IsGimmickHitCharaLayer(int layer) => layer is LayerID.GimmickHitAll or LayerID.GimmickHitCharaOnly;

    public static bool IsAllCharacterLayer(int layer) =>
        layer is LayerID.PlayerCharacter or LayerID.EnemyCharacter or LayerID.OtherCharacter;
}
