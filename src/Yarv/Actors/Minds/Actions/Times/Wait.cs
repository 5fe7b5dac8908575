/*
 * Sets an end time on entry and finishes in an update after it.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions;

/// <summary>Finishes after some seconds.</summary>
public sealed class Wait : StateAction
{
    [Stored] public FsmFloat Time = new();

    double end;

    public override void OnUpdate()
    {
        // The end itself doesn't count: even with 0 seconds the clock has to move on first.
        if (Clock.Time > end)
            Finish();
    }

    protected override void OnEnter() => end = Clock.Time + Time.Value;
}
