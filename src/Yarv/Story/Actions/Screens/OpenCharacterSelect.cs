using System;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Opens the choice of the first character. It can't be skipped.</summary>
public sealed class OpenCharacterSelect : EventCall
{
    protected override bool CanBeSkipped => false;

    protected override void Begin(Action onEnd)
    {
        EventManager.I.StopSkip();
        EventManager.I.OpenCharacterSelect(onEnd);
    }
}
