using System.Collections;
using Dravik;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Leads through one of the field's doors to another field. Without the door the player stays.</summary>
public sealed class WarpCharacterToField : EventFlow
{
    [Stored] public int WarpObjectEventId;

    /// <summary>Covers the screen first.</summary>
    [Stored] public bool IsfadeOut;

    [Stored] public Color FadeColor = Color.Black;

    /// <summary>In seconds.</summary>
    [Stored] public float Duration = 1;

    protected override bool CanBeSkipped => false;

    protected override IEnumerator Play()
    {
        if (IsfadeOut)
            yield return new WaitForCallback(done =>
                CommonEventAction.StartFade(TransitionType.Out, FadeColor, Duration, done, useTips: true));
        if (CommonEventAction.FindWarpBox(WarpObjectEventId) is { } door)
        {
            EventManager.I.LeaveBlack();
            yield return CommonEventAction.WarpToField(door);
        }
        else if (IsfadeOut)
            CommonEventAction.StartFade(TransitionType.In, FadeColor, Duration);
    }
}
