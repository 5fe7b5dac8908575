using Engine;

namespace Yarv;

/// <summary>One line under both of its numbers.</summary>
public sealed class VoiceData
{
    [Stored] public int PlayableId;

    /// <summary>For characters that nobody plays.</summary>
    [Stored] public int NonPlayableId;
}
