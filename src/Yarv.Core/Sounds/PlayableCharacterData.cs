using Engine;

namespace Yarv;

public sealed class PlayableCharacterData
{
    [Stored] public int VoiceId;

    /// <summary>The line with which the character steps in.</summary>
    [Stored] public int ChangeInId;
}
