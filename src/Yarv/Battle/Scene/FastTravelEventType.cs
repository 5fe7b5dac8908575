namespace Yarv;

/// <summary>What carries the player away.</summary>
public enum FastTravelEventType
{
    None = 0,
    Taxi = 1,
    Hier = 2,
}
