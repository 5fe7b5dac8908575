using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Brings the sounds of the field back.</summary>
public sealed class PlayEnvironmentSound : EventStep
{
    protected override void Do() => SoundManager.I.PlayEnvironmentAll();
}
