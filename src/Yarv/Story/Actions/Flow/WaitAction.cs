using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Lets some seconds pass. A player who skips the event doesn't wait.</summary>
public sealed class WaitAction : EventStateAction
{
    [Stored] public FsmFloat Time = new();

    double end;

    public override void OnUpdate()
    {
        if (end < Clock.Time)
            Finish();
    }

    protected override void OnEnter() => end = Clock.Time + Time.Value;
}
