namespace Yarv;

/// <summary>Where a start of the game begins and leads.</summary>
public enum BootSceneState
{
    Boot = 0,
    Title = 1,
    Startup = 2,
    School = 3,
    Battle = 4,
}
