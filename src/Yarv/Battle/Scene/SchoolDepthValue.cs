using Engine;

namespace Yarv;

/// <summary>Depths in the school's rooms.</summary>
public static class SchoolDepthValue
{
    /// <summary>Other players are spread over three rows, anew with each call: who wants to stay keeps the answer.</summary>
    public static float Get(BattleDepthType type) => type switch
    {
        BattleDepthType.BackGround => 10,
        BattleDepthType.OtherPlayerCharacter => 1 - 1.33f * Random.Int(0, 3),
        BattleDepthType.UserCharacter => -3,
        BattleDepthType.FrontPlacementObject => -1,
        _ => 0,
    };
}
