/*
 * A reference to a character; null is accepted and Init restores it.
 */
namespace Yarv;

public sealed class FsmCharacter : FsmVariable<Character>;
