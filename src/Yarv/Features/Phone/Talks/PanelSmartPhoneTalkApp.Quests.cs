/*
 * Plays a new message as a chat, then does what its quest asks for. An answered call and a tap on
 * an unread thread both pass through StartChatTalk to Hear, which waits for the end of the chat
 * and chooses by QuestId and QuestState. After that the app either turns back to the list of
 * people or closes the phone through PutAway. What is left to tell then runs on the quest manager,
 * outside this app. The action in onCallEnded is cleared before it is passed on or run, so it runs
 * once at most.
 */
using System;
using System.Collections;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// New messages, and what follows from them: quests begin and end by phone.
public sealed partial class PanelSmartPhoneTalkApp
{
    Action? onCallEnded;
    bool isCall;

    /// <summary>Answers a call: its talk begins at once, and the phone can't be put away before its end.</summary>
    public void TalkStartSetUp(MessageLog log)
    {
        // The waiting action moves from the global manager to this app. PutAway hands it on, or
        // EndCall runs it if the app is destroyed before.
        var global = GlobalDataManager.I;
        (isCall, onCallEnded) = (true, global.ReservationAction);
        (global.CurrentLog, global.ReservationAction) = (null, null);
        PanelSmartPhoneChat.HeaderReset();
        StartChatTalk(log, true);
    }

    /// <summary>
    /// SetTalk plays the last log of its list, so a list of one is enough.
    /// </summary>
    void StartChatTalk(MessageLog log, bool isForce = false) => Show(Hear(log, PanelSmartPhoneChat.SetTalk([log], false)), isForce);

    /// <summary>Whoever waits for the end of the call goes on.</summary>
    void EndCall()
    {
        var told = onCallEnded;
        onCallEnded = null;
        told?.Invoke();
    }

    IEnumerator Hear(MessageLog log, IEnumerator chat)
    {
        var isHeard = false;
        // Set before the chat runs, because a talk without a line to show, such as one with
        // MessageId 0, completes while it is still being set up. The chat drops the action after
        // one run, so each talk needs its own.
        PanelSmartPhoneChat.OnChatCompleteAction = () => isHeard = true;
        yield return chat;
        while (!isHeard)
            yield return null;
        using var input = InputLocker.Hold(this);
        yield return log.QuestId == 0 ? EndMessage(log) : log.QuestState switch
        {
            QuestState.Acceptable => StartQuest(log),
            QuestState.Clearable => FinishQuest(log),
            _ => PutAway(null),
        };
    }

    IEnumerator EndMessage(MessageLog log)
    {
        if (log.Id != 0)
        {
            yield return Quests.ReadMessage(log);
            StopRinging(0);
        }

        if (isCall)
        {
            yield return PutAway(null);
            yield break;
        }

        // The list is built anew before the page turns, so that it already shows the message as it
        // stands after ReadMessage.
        yield return UpdateTalkMemberButton();
        PanelSmartPhoneChat.SetLogType(true);
        Turn(toChat: false);
    }

    /// <param name="questId">0 for a message without a quest.</param>
    static void StopRinging(int questId)
    {
        if (LocalPlayer.Hud() is { } hud)
            hud.SmartphoneButton.EndCall(questId);
    }

    IEnumerator StartQuest(MessageLog log)
    {
        // For an unknown quest this is null: the yield passes one frame, and the check below turns
        // back to the list, as it does when a request brings no response.
        var start = Quests.GetMasterOpenQuest(log.QuestId) is { } quest ? Quests.StartQuest(quest.Id, quest.StartNpcId) : null;
        yield return start;
        if (start?.Response is not { } answer)
        {
            Turn(toChat: false);
            yield break;
        }

        StopRinging(log.QuestId);
        yield return PutAway(TellStart(answer));
    }

    IEnumerator FinishQuest(MessageLog log)
    {
        var quest = Quests.GetMasterOpenQuest(log.QuestId);
        var finish = quest is null ? null : Quests.FinishQuest(quest.Id, quest.FinishNpcId);
        yield return finish;
        if (quest is null || finish?.Response is not { } answer)
        {
            Turn(toChat: false);
            yield break;
        }

        StopRinging(quest.Id);
        // A following quest that starts by ForcePhone is heard in the same chat, below the talk
        // that has just ended; otherwise the phone closes and the end is told.
        if (answer.MessageLog is { MessageId: > 0, QuestState: QuestState.Acceptable } next
                 && Quests.GetMasterOpenQuest(next.QuestId) is { StartType: QuestStartType.ForcePhone })
            yield return Hear(next, PanelSmartPhoneChat.AddTalk(next.MessageId));
        else
            yield return PutAway(TellEnd(quest, answer));
    }

    /// <summary>Closes the phone, which ends this app. The field tells the news.</summary>
    IEnumerator PutAway(IEnumerator? news)
    {
        // Taken away first, so that EndCall in OnDestroyed finds nothing and the action waits
        // until the news has been told.
        var told = onCallEnded;
        onCallEnded = null;
        Quests.GoOnAfterCall(Tell(Owner, news, told));
        // Never returns, so nothing after it in Hear or its callers runs while the phone closes.
        while (true)
            yield return null;
    }

    /// <summary>
    /// Static, and given all it needs, since it goes on after the app has gone.
    /// </summary>
    static IEnumerator Tell(PanelSmartPhone? phone, IEnumerator? news, Action? onTold)
    {
        using (LocalPlayer.User() is { } user ? user.HoldEvent(false) : null)       // keeps the HUD from coming in between
        {
            if (phone != null)
                phone.AllClose();
            while (phone != null && !phone.IsClosed)
                yield return null;
            using var field = FieldCurtain.Draw(nameof(PanelSmartPhoneTalkApp));
            yield return news;
        }

        // Behind the block, so the curtain and the hold on events have been given up before the
        // action runs.
        onTold?.Invoke();
    }

    static IEnumerator TellStart(QuestStartApiResponse answer)
    {
        QuestManager.PlayStartEffect(answer);
        yield return Wait.Seconds(QuestManager.LogoTime);
        if (answer.UserOpenQuest.QuestState == QuestState.Clearable && LocalPlayer.Hud() is { } hud)
            hud.SmartphoneButton.StartCall();
    }

    static IEnumerator TellEnd(MasterOpenQuest quest, QuestFinishApiResponse answer)
    {
        yield return Quests.TellEnd(quest, answer);
        if (quest.Id == QuestManager.QuestFastTravelTargetQuestId)
            EventManager.I.PlayEvent(QuestManager.QuestFastTravelEventId, fastStart: true);       // it waits until the field is free
    }
}
