namespace Yarv.WebAPI.Model;

/// <summary>Where to get a material.</summary>
[ModelEnum]
public enum CraftMaterialHintType
{
    EnemyDrop = 1,
    Collect = 2,
    Craft = 3,
    QuestReward = 4,
    Shop = 5,
    Core = 6,
    Dungeon = 7,
    Other = 9,
}
