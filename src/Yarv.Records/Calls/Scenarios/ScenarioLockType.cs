namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum ScenarioLockType
{
    Scenario = 1,
    Chapter = 2,
    ChapterClearedNum = 3,

    /// <summary>The player has taken too many quests.</summary>
    MaxAcceptNum = 4,

    HaveCharacter = 5,
    Ability = 6,
}
