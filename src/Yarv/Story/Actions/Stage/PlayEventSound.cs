using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Plays a sound that belongs to the event.</summary>
public sealed class PlayEventSound : EventStep
{
    [Stored] public SoundType SoundType;
    [Stored] public string SoundName = "";

    /// <summary>By which screens mute it; 0 for that of events.</summary>
    [Stored] public FsmInt GroupId = new();

    protected override void Do()
    {
        if (!EventManager.I.IsSkip)
            EventManager.I.PlaySound(SoundType, SoundName, GroupId.Value);
    }
}
