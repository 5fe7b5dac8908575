/*
 * Says how far the eyes are open; CharacterHeadObjects shows no eye at all for Unknown.
 */
namespace Yarv;

public enum CharacterEyeState
{
    Unknown,
    Open,
    HalfOpen,
    Close,
}
