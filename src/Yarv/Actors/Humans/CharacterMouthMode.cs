/*
 * Chooses whether the mouth is held still or moves as in speech.
 */
namespace Yarv;

public enum CharacterMouthMode
{
    Open,
    LipSync,
    Close,
}
