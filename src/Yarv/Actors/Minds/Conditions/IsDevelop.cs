namespace Vistrel.Conditions;

/// <summary>Closes a way that only those who make the game may take.</summary>
public sealed class IsDevelop : Condition
{
    public override bool Validate() => false;
}
