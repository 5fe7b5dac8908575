using System;
using Dravik;

namespace Yarv;

/// <summary>Events that a graph directs: lessons, scenes, surprises. There are none yet.</summary>
public sealed partial class EventManager : Singleton<EventManager>
{
    const int LastLesson = 98;
    const int CapsulesUnlocked = 50;
    const int PhoneUnlocked = 110;

    public bool IsPlayingVistrelEvent => false;

    /// <summary>The player doesn't want to see the event.</summary>
    public bool IsSkip => false;

    public bool IsTutorial => TutorialState <= LastLesson;

    public bool IsEnableCoreMachineUI => TutorialState >= CapsulesUnlocked;

    public bool IsEnableSmartPhoneUI => TutorialState >= PhoneUnlocked;

    /// <summary>The apps that the player may use.</summary>
    public SmartPhoneButtonFlag EnabledSmartPhoneApplications =>
        IsEnableSmartPhoneUI ? SmartPhoneButtonFlag.Max & ~SmartPhoneButtonFlag.Market : SmartPhoneButtonFlag.None;

    static int TutorialState => UserManager.I.MyUserModel?.TutorialStatus ?? 0;

    public void Init()
    {
    }

    /// <summary>Plays what is due where the player has come to.</summary>
    /// <param name="onStart">Gets whether anything plays.</param>
    /// <param name="onFinished">Runs at its end.</param>
    public void CheckAndPlayEventAtChangeField(Action<bool> onStart, Action? onFinished) => onStart(false);

    /// <param name="willSetPlayedFlag">The event counts as seen.</param>
    public void EndEvent(bool willSetPlayedFlag)
    {
    }
}
