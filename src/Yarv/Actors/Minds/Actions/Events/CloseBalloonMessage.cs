using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>The character has said what it had to say.</summary>
public sealed class CloseBalloonMessage : EventCharacterStep
{
    protected override void Do(Character actor) => EventManager.I.DeleteMessage(actor);
}
