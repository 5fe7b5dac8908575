using System;
using System.Collections;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Lets the phone ring when there is news, as soon as the player has a quiet moment for it.</summary>
public sealed class EventCheckManager
{
    const int PhoneUnlocked = 110;

    Routine? watch;

    /// <summary>When the server has something new; the least date for never.</summary>
    DateTime nextCheckTime;

    /// <summary>The timed news had come by the last login, which has told how many there are.</summary>
    bool isCounted;

    /// <summary>The timed news has rung once. From then on it only shows on the badge.</summary>
    bool hasRung;

    /// <summary>A message has come that the phone hasn't rung for yet.</summary>
    public bool IsNewMessage { get; set; }

    static QuestManager Quests => GlobalDataManager.I.QuestManager;

    /// <summary>In dungeons there is none, and the news waits.</summary>
    static bool HasPhone => LocalPlayer.User() is { UserModel.TutorialStatus: >= PhoneUnlocked }
        && LocalPlayer.Hud() is { SmartphoneButton.Object.Active: true };

    /// <summary>Takes what a login tells of news.</summary>
    public void UpdateNextCheckTime(SchoolLoginApiResponse response)
    {
        if (response.User.TutorialStatus < PhoneUnlocked || response.NextCheckTime >= TimeManager.I.UtcNow())
            nextCheckTime = response.NextCheckTime;
        (Quests.EventBadgeCount, isCounted) = (response.MessageCount, nextCheckTime <= TimeManager.I.UtcNow());
        if (watch is not { Ended: false })
            watch = NetworkManager.I.Run(CheckEventTime());
    }

    IEnumerator CheckEventTime()
    {
        while (true)
        {
            if (HasPhone && nextCheckTime != default && nextCheckTime <= TimeManager.I.UtcNow())
            {
                yield return WaitEvent();
                if (!isCounted)
                    Quests.EventBadgeCount++;
                hasRung |= Ring(!hasRung);
                nextCheckTime = default;
            }

            if (HasPhone && IsNewMessage)
            {
                yield return WaitEvent();
                Ring(true);
                IsNewMessage = false;
            }

            yield return Wait.Seconds(1);
        }
    }

    /// <returns>False if there is no phone any more.</returns>
    static bool Ring(bool isCalling)
    {
        if (LocalPlayer.Hud() is not { } hud)
            return false;
        hud.SmartphoneButton.UpdateBadge();
        if (isCalling)
            hud.PlayCallingSmartphoneApp(SmartPhoneButtonFlag.Quest);
        return true;
    }

    /// <summary>Until the field plays, nothing is being told, and the player has had a second for himself.</summary>
    static IEnumerator WaitEvent()
    {
        while (!BattleSceneManager.IsValid || !BattleSceneManager.I.IsPlaying || CommonEventAction.IsPlayingEventOrTalk())
            yield return null;
        yield return Wait.Seconds(1);
        while (LocalPlayer.IsInEvent || LocalPlayer.Hud() is { SmartphoneButton.ForceCalling: true })
            yield return null;
    }
}
