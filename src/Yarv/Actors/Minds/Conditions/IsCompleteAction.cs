namespace Vistrel.Conditions.YarvCharacter;

/// <inheritdoc/>
public sealed class IsCompleteAction : IsCompleteActionBase;
