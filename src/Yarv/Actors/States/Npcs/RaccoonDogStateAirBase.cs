/*
 * Common base of the raccoon dog's jump and fall, closing the airborne state over RaccoonDog.
 */
namespace Yarv;

public abstract class RaccoonDogStateAirBase : CharacterStateAirBase<RaccoonDog>;
