namespace Vistrel.Actions.YarvCharacter;

/// <summary>Attacks once, and leaves the rest to the graph.</summary>
public sealed class PlayAttack : PlayAttackBase;
