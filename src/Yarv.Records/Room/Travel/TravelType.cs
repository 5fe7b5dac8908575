namespace Yarv.Proto.Game2room;

[ModelEnum]
public enum TravelType
{
    Bus = 0,
    Taxi = 1,
    QuestStart = 2,
    QuestFinish = 3,
    MaterialLocation = 4,
    Respawn = 5,

    /// <summary>To friends who have shared their number.</summary>
    MeetingNumber = 6,
}
