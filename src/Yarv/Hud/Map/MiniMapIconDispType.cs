namespace Yarv;

/// <summary>What a sign on the map stands for.</summary>
public enum MiniMapIconDispType
{
    Myself = 0,
    OtherUser = 1,
    Enemy = 2,
    Collection = 3,
    NPC = 4,
    Heal = 5,
    Unknown = 9,
}
