using Engine;

namespace Yarv;

/// <summary>Whose voices belong to playable characters, and what the others say in place of their lines.</summary>
public sealed class VoiceDataList : DataAsset
{
    [Stored] public PlayableCharacterData[] PlayableCharacterList = [];

    [Stored] public VoiceData[] Voices = [];
}
