namespace Yarv;

/// <summary>What a line of a chat does. Scripts name it by its word.</summary>
public enum MessageType
{
    Talk = 0,
    Stamp = 1,
    Title = 2,
    QuestInformation = 3,
    QuestResult = 4,
    SettingMember = 5,
    SkipMyCharacter = 6,
    OpenHelpDialog = 7,
    QuestTalk = 8,
    EnemyStamp = 9,
    ItemStamp = 10,
}
