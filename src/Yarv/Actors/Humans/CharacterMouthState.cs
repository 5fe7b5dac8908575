/*
 * Says how far the mouth is open; CharacterHeadObjects draws Unknown like Open.
 */
namespace Yarv;

public enum CharacterMouthState
{
    Unknown,
    Open,
    HalfOpen,
    Close,
}
