/*
 * Binds the shared air state to Human for the jump and the fall.
 */
namespace Yarv;

public abstract class HumanStateAirBase : CharacterStateAirBase<Human>;
