/*
 * Chooses whether the eyes blink by themselves or are held open or shut.
 */
namespace Yarv;

public enum CharacterEyeMode
{
    Open,
    AutoBlink,
    Close,
}
