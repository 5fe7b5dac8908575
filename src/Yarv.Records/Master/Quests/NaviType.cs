/*
 * Tells which kind of id TargetParam.NaviValue holds; used when IsNavigate is set, as otherwise
 * the way follows from the target itself.
 */
namespace Yarv.WebAPI.Model;

/// <summary>Where the way to a target leads.</summary>
[ModelEnum]
public enum NaviType
{
    None = 0,
    Enemy = 1,
    Npc = 2,
    Collection = 3,
    Craft = 4,
    Quest = 5,
    Dungeon = 6,
    EnemyAll = 7,
    Board = 8,
    BoardAll = 9,
    CollectionGroup = 10,
    EnemyGroup = 11,
    EnemyDropItem = 12,
    EnemyDropItemGroup = 13,
    CollectionAndEnemyDropItem = 14,
    BoardScenario = 21,
}
