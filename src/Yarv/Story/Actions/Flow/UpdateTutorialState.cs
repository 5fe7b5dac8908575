using System;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>The player has come farther in the lessons.</summary>
public sealed class UpdateTutorialState : EventCall
{
    [Stored] public TutorialStatus TutoStatus;

    protected override bool CanBeSkipped => false;

    protected override void Begin(Action onEnd) => EventManager.I.Run(EventManager.I.UpdateTutorialState((int)TutoStatus, _ => onEnd()));
}
