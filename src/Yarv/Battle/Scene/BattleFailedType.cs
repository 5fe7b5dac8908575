namespace Yarv;

/// <summary>Why the player has failed.</summary>
public enum BattleFailedType
{
    None = 0,
    TimeUp = 1,
    Retire = 2,
    Death = 3,
}
