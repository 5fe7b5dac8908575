namespace Vistrel.Actions.YarvCharacter;

/// <summary>For people, also without a territory.</summary>
public sealed class PatrolNPC : LongPatrol
{
    protected override float StepTime => 1;
}
