using Yarv;

namespace Vistrel.Conditions;

/// <summary>No logo hides the scene.</summary>
public sealed class FinishLogo : Condition
{
    public override bool Validate() => !UIManager.I.IsPlayingLogo;
}
