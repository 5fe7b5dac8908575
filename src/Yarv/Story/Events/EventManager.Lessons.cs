using System;
using System.Collections;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// How far the player has come in his first lessons. The server keeps it; some hints are remembered on the device.
public sealed partial class EventManager
{
    /// <summary>Events that explain special moves and the change of pupils.</summary>
    public const int SpecialLesson = 20000020, ChangeLesson = 20000016;

    const string FirstGameOverKey = "firstGameOver";
    const string FirstFishingKey = "firstFishing";

    /// <summary>Seconds of play after a lesson about fights, in which the player can try it before the next one.</summary>
    const double TrialTime = 20;

    static readonly int[] FightLessons = [SpecialLesson, ChangeLesson];

    int fightLessonsTaught;
    double nextFightLessonAt;

    /// <summary>Comes with the player's first new friend.</summary>
    public TutorialFlag FirstChara { get; } = new("firstChara");

    public bool IsTutorial => TutorialState < (int)TutorialStatus.Clear;

    /// <summary>The player sees the party's place for the first time.</summary>
    public bool IsFirstLookParty => TutorialState < (int)TutorialStatus.UnlockDeck;

    public bool IsEnableCoreMachineUI => TutorialState >= (int)TutorialStatus.UnlockCapsuleMachine;

    public bool IsEnableSmartPhoneUI => TutorialState >= (int)TutorialStatus.UnlockSmartPhone;

    public SmartPhoneButtonFlag EnabledSmartPhoneApplications =>
        IsEnableSmartPhoneUI ? SmartPhoneButtonFlag.Max & ~SmartPhoneButtonFlag.Market : SmartPhoneButtonFlag.None;

    /// <summary>The player has never fallen on this device.</summary>
    public bool IsFirstGameOver
    {
        get => Settings.Int(FirstGameOverKey, 1) > 0;
        set => Settings.Set(FirstGameOverKey, value ? 1 : 0);
    }

    public bool IsFirstFishing
    {
        get => Settings.Int(FirstFishingKey, 1) > 0;
        set => Settings.Set(FirstFishingKey, value ? 1 : 0);
    }

    /// <summary>Nobody leads the player any more.</summary>
    public static bool IsOnHisOwn => TutorialState >= (int)TutorialStatus.UnlockGradeUpEquipment;

    public static int TutorialState => UserManager.IsValid ? UserManager.I.MyUserModel?.TutorialStatus ?? 0 : 0;

    /// <summary>The event that presents a place of the school.</summary>
    public static int EventOf(SchoolSceneState place) => 10_000_000 + (int)place;

    /// <summary>Somebody explains the place on the player's first visit. The screen should still be covered.</summary>
    public Dravik.WaitForCallback ExplainPlace(SchoolSceneState place) => new(done => CheckFirstTime(EventOf(place), isFirst =>
    {
        if (isFirst)
            PlayEvent(EventOf(place), doCharaFade: false);
        done();
    }));

    /// <summary>
    /// For what explains itself when the player comes to it for the first time. That is never as long as the guide leads him, nor if the servers
    /// don't answer.
    /// </summary>
    public void CheckFirstTime(int eventId, Action<bool> onEnd)
    {
        if (IsOnHisOwn)
            CheckNotPlayVistrel(eventId, isNew => onEnd(isNew && vistrelHistoryCache.ContainsKey(eventId)));
        else
            onEnd(false);
    }

    /// <summary>A lesson that plays again doesn't take back what later ones have opened.</summary>
    /// <param name="onFinish">Always runs, with whether the server has taken it.</param>
    public IEnumerator UpdateTutorialState(int state, Action<bool>? onFinish)
    {
        var request = NetworkManager.Request(new UserChangeTutorialStatusApi { Param = { Status = state } });
        yield return request;
        if (request.Response is { } answer && UserManager.I.MyUserModel is { } model)
        {
            UseOperationTicket.Send(answer.Tickets);
            model.TutorialStatus = System.Math.Max(model.TutorialStatus, state);
            UserManager.I.MyUser.UpdateUserModel(model);
            if (LocalPlayer.MainChara().Alive() is { } player && player.LabelLevelAndName != null)
                player.LabelLevelAndName.UpdateText();          // hidden as long as the first lessons last
            if (LocalPlayer.Hud() is { } hud)
                hud.NewAbilityButton.BadgeUpdate();             // as are abilities until theirs
        }

        onFinish?.Invoke(request.Response is not null);
    }

    /// <summary>
    /// The player fights with full skill points: he is told how to use them, and another time who else could fight, unless he knows. A finger
    /// that strikes never finds out by itself.
    /// </summary>
    public void TeachFight()
    {
        if (fightLessonsTaught == FightLessons.Length || Clock.Time < nextFightLessonAt || IsTutorial
            || MmoManager.I.CurrentRoomType != RoomType.Field)
            return;
        var lesson = FightLessons[fightLessonsTaught++];
        nextFightLessonAt = Clock.Time + TrialTime;
        CheckNotPlayVistrel(lesson, isNew =>
        {
            if (isNew)
                PlayEvent(lesson, fastStart: true, canControlPlayer: true, doCharaFade: false);
        });
    }

    /// <summary>The first lessons are over: the player comes to the field that he shares with others.</summary>
    public void EndTutorial() => UIManager.I.Run(LeaveTutorial());

    IEnumerator LeaveTutorial()
    {
        var isDone = false;
        yield return UpdateTutorialState((int)TutorialStatus.Clear, success => isDone = success);
        if (!isDone)
            yield break;
        yield return UserManager.I.MyUser.UpdateCharacters();
        StageManager.I.ResetEnvironment(true);
        StageManager.I.ResetEnvironmentNotify();
        ExitMap.Send(MmoManager.I.MainRoom);
        MmoManager.I.ReturnMMOField();
    }
}
