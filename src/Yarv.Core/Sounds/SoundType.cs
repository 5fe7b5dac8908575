namespace Yarv;

/// <summary>Kinds of sounds; each has its own banks.</summary>
public enum SoundType
{
    BGM,
    SE,
    Jingle,
    Voice,
    PlacementSE,
    Environment,
}
