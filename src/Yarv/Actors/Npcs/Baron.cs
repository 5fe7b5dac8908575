/*
 * Adds nothing to CatCharacter, whose state context serves it unchanged.
 */
namespace Yarv;

public sealed class Baron : CatCharacter;
