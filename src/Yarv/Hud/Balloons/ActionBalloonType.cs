namespace Yarv;

/// <summary>What somebody is doing in the field. Where several things go on, the lower one is shown.</summary>
public enum ActionBalloonType
{
    Food = 0,
    Mining = 1,
    Harvesting = 2,
    Fishing = 3,
}
