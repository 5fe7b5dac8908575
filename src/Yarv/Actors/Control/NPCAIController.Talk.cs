using System;
using System.Collections;
using Dravik;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

// A talk: the server says what there is to say. That is an event, a quest, or just a line.
public sealed partial class NPCAIController
{
    /// <summary>Seconds for which a line can be read when it is written, and the most of them.</summary>
    const float ReadingTimePerLetter = 0.2f;

    const float MaxReadingTime = 3;

    EventMessageBalloon? balloon;
    Routine? reading;

    /// <summary>Goes up with every talk: only the latest one gives the view back.</summary>
    int talks;

    /// <summary>The player waits for something that the character says or does.</summary>
    public bool IsInTalk { get; private set; }

    /// <param name="onComplete">Always runs, also when the stage ends before the talk.</param>
    public IEnumerator TalkEnumrator(Character conversationPartner, int npcId, Action? onComplete)
    {
        var talk = ++talks;
        IsInTalk = true;
        conversationPartner.SetActiveSight(false);
        conversationPartner.IsLeft = Owner.Transform.Position.X < conversationPartner.Transform.Position.X;
        try
        {
            NpcTalkApiResponse? answer = null;
            yield return Ask(npcId, conversationPartner.DataSet.UserCharacterId, told => answer = told);
            if (answer is { EventId: > 0 } and not { UserOpenQuest: null, Message: null or "" })
            {
                var goesOn = false;
                yield return PlayEvent(npcId, answer.EventId, () => goesOn = true);
                if (!goesOn)
                    yield break;
            }

            if (this == null)
                yield break;
            if (answer is { UserOpenQuest: { } open, MasterOpenQuest: { } quest })
                yield return UpdateMainNpcQuest(conversationPartner, npcId, open, quest);
            else if (answer is { Message: { Length: > 0 } text })
                yield return Say(text);
        }
        finally
        {
            if (talk == talks)
                EndTalk(conversationPartner);
            onComplete?.Invoke();
        }
    }

    /// <summary>Shows all of a line that is still being written.</summary>
    /// <returns>False if there is none.</returns>
    public bool TryFinishLine()
    {
        if (balloon == null || balloon.IsEndDisplayTextAnimation)
            return false;
        balloon.EndDisplayTextAnimation();
        return true;
    }

    /// <param name="onReTalk">Runs if the event leaves the last word to the character.</param>
    static WaitForCallback PlayEvent(int npcId, int eventId, Action onReTalk) => new(done =>
    {
        EventManager.I.NowTalkNpcId = npcId;
        EventManager.I.PlayEvent(eventId, onFinish: () =>
        {
            if (EventManager.I.ReTalk)
                onReTalk();
            done();
        });
    });

    IEnumerator Ask(int npcId, long userCharacterId, Action<NpcTalkApiResponse> onAnswer)
    {
        using var input = FieldInput.Lock(this);
        UserManager.I.MyUser.StartEvent(false);
        Gaze();
        yield return NetworkManager.Request(new NpcTalkApi { Param = { NpcId = npcId, UserCharacterId = userCharacterId } }, answer =>
        {
            UseOperationTicket.Send(answer.Tickets);
            Quests.UpdateMasterOpenQuest(answer.MasterOpenQuest);
            Quests.UpdateMasterScenario(answer.MasterScenario);
            onAnswer(answer);
        });
        UserManager.I.MyUser.EndEvent();
    }

    void Gaze()
    {
        if (this != null && CameraManager.I.MainCamera != null)
            CameraManager.I.MainCamera.SetGazed(Transform);
    }

    /// <summary>
    /// Says a line over the head. Whoever still speaks goes on to the next one in the same balloon. Who knows no other falls silent: the tap
    /// was meant to close the balloon.
    /// </summary>
    IEnumerator Say(string text)
    {
        if (balloon != null && balloon.MessageText.Text == text)
        {
            BreakOffTalk();
            ShowSign(true);
            yield break;
        }

        if (balloon != null)
        {
            balloon.UpdateMessage(text, argIsNotNext: true, isPlayTypingSound: true);
            Keep(text);
            yield break;
        }

        using var input = FieldInput.Lock(this);
        UserManager.I.MyUser.StartEvent(false, Owner);
        Gaze();
        StopNpcVistrelSystem();
        ShowSign(false);
        yield return new WaitForCallback(done => UIManager.I.MessageBalloons.PopMessageEvent(
            Owner, text, isNotNext: true, isPlayTypingSound: true, popped =>
            {
                balloon = popped;
                done();
            }));
        UserManager.I.MyUser.EndEvent();
        if (this == null)
            yield break;
        if (balloon != null && PopupButtonController != null)
            balloon.OnTap = PopupButtonController.OnClickWords;
        StartNpcVistrelSystem();
        Keep(text);
    }

    /// <summary>Leaves the line there for as long as it takes to read it.</summary>
    void Keep(string text)
    {
        reading?.Stop();
        reading = Run(DeleteBalloon(text.Length));
    }

    IEnumerator DeleteBalloon(int letters)
    {
        yield return Wait.Seconds(letters * EventMessageBalloon.SecondsEach + MathF.Min(letters * ReadingTimePerLetter, MaxReadingTime));
        reading = null;
        CloseBalloon();
        ShowSign(true);
    }

    void CloseBalloon()
    {
        if (balloon != null)
            balloon.CloseMessage();
        balloon = null;
    }

    /// <summary>While the character speaks, its sign makes room.</summary>
    void ShowSign(bool isOn)
    {
        if (NpcData != null && NpcData.QuestBalloon != null)
            NpcData.QuestBalloon.EnabledBalloon(isOn, messageAction: true);
    }

    /// <summary>The player has his view back, also when the character is gone.</summary>
    void EndTalk(Character partner)
    {
        IsInTalk = false;
        if (partner != null)
            partner.SetActiveSight(true);
        if (CameraManager.I.MainCamera.Alive() is { } camera)
        {
            camera.SetGazed(null);
            (camera.FollowX, camera.FollowY) = (true, true);
        }

        if (this != null && NpcData != null && NpcData.PointData != null)
            NpcData.PointData.ShowLatest();
    }

    /// <summary>The character leaves, or is called onto a stage, in the middle of a word.</summary>
    public void BreakOffTalk()
    {
        reading?.Stop();
        reading = null;
        CloseBalloon();
    }
}
