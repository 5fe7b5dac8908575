namespace Yarv;

/// <summary>What the player has a volume for.</summary>
public enum SoundVolumeType
{
    BGM,
    SE,
    Voice,
}
