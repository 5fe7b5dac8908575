using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Brings the music of the field back.</summary>
public sealed class PlayEnvironmentMusic : EventStep
{
    protected override void Do() => EventManager.PlayEnvironmentSound();
}
