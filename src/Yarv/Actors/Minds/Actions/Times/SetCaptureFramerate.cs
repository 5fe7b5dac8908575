using Engine;
using Yarv;

namespace Vistrel.Actions;

/// <summary>Gives all frames the same length, for a recording.</summary>
public sealed class SetCaptureFramerate : StateAction
{
    [Stored] public FsmInt Framerate = new();

    protected override void OnEnter()
    {
        Clock.CaptureRate = Framerate.Value;
        Finish();
    }
}
