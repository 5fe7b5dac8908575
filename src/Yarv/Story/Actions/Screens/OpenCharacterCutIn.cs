using System;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Introduces somebody on a page of his own. A skip turns it over.</summary>
public sealed class OpenCharacterCutIn : EventCall
{
    [Stored] public int CharacterId;

    protected override bool CanBeSkipped
    {
        get
        {
            if (UIManager.I.FindPanel<PanelCharacterCutIn>() is not { } panel)
                return true;
            panel.OnClickScreen();
            return false;
        }
    }

    protected override void Begin(Action onEnd)
    {
        if (EventManager.I.IsSkip)
            onEnd();
        else
            EventManager.I.OpenCharacterCutIn(CharacterId, onEnd);
    }
}
