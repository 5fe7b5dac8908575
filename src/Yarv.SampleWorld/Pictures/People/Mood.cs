namespace Yarv.SampleWorld;

/// <summary>What a face shows; only eyes, brows and mouth change.</summary>
public enum Mood
{
    Normal,
    Joy,
    Angry,
    Sad,
    Surprise,
}
