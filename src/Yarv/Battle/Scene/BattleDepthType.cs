namespace Yarv;

/// <summary>What stands where between the viewer and the background.</summary>
public enum BattleDepthType
{
    BackGround,
    BackPlacementObject,
    BackCharacter,
    Ground,
    PlacementObject,
    EnemyCharacter,
    OtherPlayerCharacter,
    NpcCharacter,
    UserCharacter,
    FrontPlacementObject,
}
