using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Switches the signs over people who have something to say.</summary>
public sealed class EnabledQuestBalloon : EventStep
{
    [Stored] public bool EnabledBalloon;

    protected override void Do()
    {
        if (UIManager.I.PanelCharacterInformation.Alive() is { } panel)
            panel.EnabledNpcBalloons(EnabledBalloon, false);
    }
}
