namespace Vistrel;

/// <summary>Runs beside whatever node of its machine is active, and may lead away from each.</summary>
public sealed class AnyState : State;
