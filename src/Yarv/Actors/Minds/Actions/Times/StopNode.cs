namespace Vistrel.Actions;

/// <summary>A state without a way on stays where it is, until something else leads it away.</summary>
public sealed class StopNode : StateAction
{
    public override bool OnSetReturn() => false;
}
