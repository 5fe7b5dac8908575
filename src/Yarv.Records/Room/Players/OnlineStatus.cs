namespace Yarv.Proto.Game2room;

[ModelEnum]
public enum OnlineStatus
{
    Online = 0,
    Busy = 1,

    /// <summary>Away.</summary>
    LeaveSeat = 2,

    /// <summary>In a scene, where nothing can hurt the player.</summary>
    Event = 3,
}
