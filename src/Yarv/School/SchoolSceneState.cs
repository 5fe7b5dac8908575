namespace Yarv;

/// <summary>The places of the school. Menus, web pages and stored links name them by number.</summary>
public enum SchoolSceneState
{
    Dormitory = 0,
    Clubroom = 1,

    /// <summary>The way out into the field.</summary>
    Schoolyard = 2,

    QuestSelect = 3,
    TeamQuestSerect = 4,
    PartyEdit = 5,
    Shop = 6,
    Craft = 7,
    OtherDormitory = 8,
    CoopDungeon = 9,
    EventListBoard = 10,
    Gacha = 11,
    BossRush = 12,
    None = 13,
}
