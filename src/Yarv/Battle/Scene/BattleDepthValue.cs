/*
 * Gives each layer of the field a fixed depth; the numbers count, not the order of the enum, so
 * BackCharacter at 5 lies behind BackPlacementObject at 1.
 */
namespace Yarv;

/// <summary>Depths in the field; smaller is nearer to the viewer.</summary>
public static class BattleDepthValue
{
    /// <summary>
    /// Ground has no arm of its own and gets its 0 from the last one.
    /// </summary>
    public static float Get(BattleDepthType type) => type switch
    {
        BattleDepthType.BackGround => 10,
        BattleDepthType.BackPlacementObject => 1,
        BattleDepthType.BackCharacter => 5,
        BattleDepthType.PlacementObject => -1,
        BattleDepthType.EnemyCharacter => -2.5f,
        BattleDepthType.OtherPlayerCharacter => -2.8f,
        BattleDepthType.NpcCharacter => -2.9f,
        BattleDepthType.UserCharacter => -5,
        BattleDepthType.FrontPlacementObject => -6,
        _ => 0,
    };
}
