/*
 * Binds the shared crouched walk to Human and adds nothing.
 */
namespace Yarv;

public sealed class HumanStateCrouchWalk : CharacterStateCrouchWalkBase<Human>;
