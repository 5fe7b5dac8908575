/*
 * Closes the shared crouching state over RaccoonDog and adds no rules.
 */
namespace Yarv;

public sealed class RaccoonDogStateCrouch : CharacterStateCrouchBase<RaccoonDog>;
