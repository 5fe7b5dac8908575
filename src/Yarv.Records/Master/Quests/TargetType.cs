namespace Yarv.WebAPI.Model;

/// <summary>What a quest asks for. The tens group the kinds: defeat, items, places, talk, crafting, dungeons, capsules.</summary>
[ModelEnum]
public enum TargetType
{
    None = 0,

    /// <summary>Defeat enemies of one kind.</summary>
    Enemy = 11,

    /// <summary>Defeat any enemies.</summary>
    AllEnemy = 12,

    /// <summary>Hold an item.</summary>
    OwnItem = 21,

    CollectItem = 22,

    /// <summary>Hand items over with the report.</summary>
    DeliverItem = 23,

    /// <summary>Collect anything.</summary>
    AllCollectItem = 24,

    /// <summary>Reach a place.</summary>
    Gimmick = 41,

    TalkNpc = 51,

    /// <summary>Talk to someone in a certain dress.</summary>
    EquippedTalkNpc = 52,

    CraftRecipe = 61,
    CraftItem = 62,
    AllCraft = 63,
    ClearDungeon = 71,

    /// <summary>Clear any dungeon together.</summary>
    ClearMultiDungeon = 72,

    ClearDungeonGroup = 73,
    ClearMultiDungeonGroup = 74,
    ClearWaveEvent = 75,
    GetCore = 81,
    ReleaseCore = 82,
    GetEther = 83,

    /// <summary>Reach a total of boss-rush points.</summary>
    GetRushPointTotal = 84,
}
