
namespace Yarv;

/// <summary>Groups of sound effects that screens mute together, see <see cref="SoundVolumeController.SetGroupVolume"/>.</summary>
public static class SoundGroup
{
    public const int Default = 0;
    public const int OutGame = 1;
    public const int Event = 101;
    public const int Battle = 1001;

    /// <summary>An effect's number tells its group: Cues.Collected belongs to the battle.</summary>
    public static int GetId(SoundType type, string cueName)
    {
        if (type != SoundType.SE || cueName.Split('_') is not [_, var digits, ..]
            || !int.TryParse(digits, out var number))
            return Default;
        return number is >= 10000000 and < 20000000 ? Battle : OutGame;
    }
}
