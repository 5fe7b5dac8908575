using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>The choice of the first character, which is open, begins.</summary>
public sealed class StartCharacterSelectQuestion : EventStep
{
    protected override void Do()
    {
        var panel = EventManager.I.CharacterSelectPanel;
        if (panel != null)
            panel.StartFirstQuestion();
    }
}
