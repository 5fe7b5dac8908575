using System;
using System.Collections;

namespace Yarv;

// The field while an event plays: nobody disturbs it, and taps lead it on.
public sealed partial class EventManager
{
    EventMode? mode;
    EventLeftovers leftovers;

    /// <summary>What the end of the event doesn't show again.</summary>
    public EventLeftovers Leftovers
    {
        get => leftovers;
        set
        {
            leftovers = value;
            if (mode is not null)
                mode.Leftovers = value;
        }
    }

    /// <summary>An event that began beside the game takes the player's hands off it.</summary>
    public void SetEventMode(bool doCharaFade, Action? onComplete) => Run(Enter(doCharaFade, onComplete));

    /// <summary>The event goes on beside the game.</summary>
    public void ResetEventMode()
    {
        LeaveMode();
        EnabledMask(false);
        ResetCamera(0);
    }

    /// <summary>Somebody of the field has come. He doesn't disturb an event that plays.</summary>
    public void Receive(Character person) => mode?.LetRest(person);

    void ResetSettings()
    {
        WillSetPlayedFlag = enabledSkip = true;
        (enabledAuto, ReTalk, Leftovers) = (false, false, EventLeftovers.None);
    }

    IEnumerator Enter(bool doCharaFade, Action? onComplete)
    {
        yield return EnterMode(doCharaFade);
        onComplete?.Invoke();
    }

    IEnumerator EnterMode(bool doCharaFade)
    {
        mode ??= new EventMode(doCharaFade) { Leftovers = leftovers };
        var entered = mode;
        yield return mode.CloseHud();
        if (mode != entered)
            yield break;
        yield return OpenMask();
        if (mode != entered)
            yield break;
        IsEnabledTouch = true;
        InitCamera(false, true);
    }

    void LeaveMode()
    {
        mode?.Dispose();
        mode = null;
        IsEnabledTouch = false;
    }
}
