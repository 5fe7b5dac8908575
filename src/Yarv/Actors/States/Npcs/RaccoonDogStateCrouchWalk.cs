/*
 * Closes the shared crouch-walking state over RaccoonDog and adds no rules.
 */
namespace Yarv;

public sealed class RaccoonDogStateCrouchWalk : CharacterStateCrouchWalkBase<RaccoonDog>;
