using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Nobody says anything any more.</summary>
public sealed class CleanBalloonMessage : EventStep
{
    protected override void Do() => EventManager.I.CleanMessage();
}
