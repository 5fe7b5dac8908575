namespace Vistrel.Conditions;

/// <summary>Closes a way that leads on only where graphs are drawn.</summary>
public sealed class IsEditor : Condition
{
    public override bool Validate() => false;
}
