using System;
using System.Collections;
using Dravik;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.MMO;

// Ways that lead the player to another place: back to the open field, by taxi, and after a defeat.
public sealed partial class MmoManager
{
    const double FadeTime = 0.5;
    const int TravelVoice = 116;

    /// <summary>From now on nothing new begins in the field.</summary>
    public event Action? OnStartReturnMmoField;

    /// <summary>Leads to the open field, from wherever the player is. A new login tells which room he belongs in.</summary>
    public void ReturnMMOField() => Run(ReturnMMOFieldRoutine(true));

    /// <param name="isUpdateUserModel">Logs in anew. Otherwise the room to join is known already.</param>
    public IEnumerator ReturnMMOFieldRoutine(bool isUpdateUserModel)
    {
        yield return FadeOut();
        TryUnlock();
        OnStartReturnMmoField?.Invoke();
        if (isUpdateUserModel)
            yield return UserManager.I.UpdateUserModel(ChangeToField, AskForRoom, AskForRoom, ProveAtTitle);
        else
            ChangeToField();

        void AskForRoom() => RequestRoom(MainRoom, ChangeToField);

        // A tap there opens the page that has to be passed.
        static void ProveAtTitle(WebviewUrl? page) => SceneManager.I.RebootTitle(true);
    }

    public void FastTravelTaxi(int travelId, FastTravelEventType eventType, Action<bool>? onComplete = null) =>
        FastTravelTaxi(travelId, false, eventType, onComplete);

    /// <param name="travelId">The point to travel to, or the number that players share to meet.</param>
    /// <param name="onComplete">Gets whether the player travels. Nobody is called when that leads out of the school.</param>
    public void FastTravelTaxi(int travelId, bool isMeeting, FastTravelEventType eventType, Action<bool>? onComplete = null)
    {
        if (CurrentRoomType == RoomType.Dungeon || UserManager.I.MyUser.MainChara.IsDying || UseFastTravel.IsFastTravel)
            onComplete?.Invoke(false);
        else
            Run(TravelByTaxi(travelId, isMeeting, eventType, onComplete));
    }

    /// <summary>Brings a beaten player back. If the room can't, a new login does.</summary>
    public void FastTravelRespawn(bool isMo) => Run(isMo ? LeaveFailedDungeon() : Respawn());

    static IEnumerator FadeOut()
    {
        yield return new WaitForCallback(
            done => ScreenTransitionManager.I.Fade(TransitionType.Out, Color.Black, FadeTime, done));
    }

    static void ChangeToField()
    {
        if (BattleSceneManager.IsValid)
            BattleSceneManager.RefreshStage();
        else
            SceneManager.I.ChangeScene(SceneManager.SceneBattle);
    }

    IEnumerator TravelByTaxi(int travelId, bool isMeeting, FastTravelEventType eventType, Action<bool>? onComplete)
    {
        var user = UserManager.I.MyUser;
        var isGranted = false;
        using (FieldInput.Lock(this))
        {
            user.StartEvent(true, null);
            if (eventType != FastTravelEventType.None)
                user.MainChara.PlayVoiceForEvent(TravelVoice);
            yield return new WaitForCallback(done => UseFastTravel.SendFromTaxi(travelId, isMeeting, answer =>
            {
                isGranted = answer.StatusCode == (int)StatusCode.AppStatusSuccess;
                done();
            }));
        }

        if (!isGranted)
        {
            user.EndEvent();
            onComplete?.Invoke(false);
            yield break;
        }

        var isInField = BattleSceneManager.IsValid;
        if (isInField && eventType != FastTravelEventType.None)
        {
            var ride = BattleSceneManager.I.PlayFastTravel(eventType);
            yield return ride;
            if (ride.Outcome == Outcome.Cancelled)
            {
                onComplete?.Invoke(false);      // the room was lost, and the player is on his way to a new one
                yield break;
            }
        }

        yield return FadeOut();
        user.EndEvent();
        if (isInField)
        {
            BattleSceneManager.RefreshStage();
            onComplete?.Invoke(true);
        }
        else
            SceneManager.I.ChangeScene(SceneManager.SceneBattle, static () => BattleSceneManager.I.IsFastTravel = true);
    }

    IEnumerator Respawn()
    {
        var user = UserManager.I.MyUser;
        var isGranted = false;
        using (FieldInput.Lock(this))
        {
            user.StartEvent(false, null);
            yield return new WaitForCallback(done => UseFastTravel.SendFromRespawn(answer =>
            {
                isGranted = answer.StatusCode == (int)StatusCode.AppStatusSuccess;
                done();
            }));
            if (isGranted)
                yield return FadeOut();
            user.EndEvent();
        }

        if (isGranted)
        {
            ExitMap.Send(MainRoom);
            BattleSceneManager.RefreshStage();
        }
        else
            ReturnMMOField();
    }

    IEnumerator LeaveFailedDungeon()
    {
        var user = UserManager.I.MyUser;
        using (FieldInput.Lock(this))
        {
            user.StartEvent(false, null);
            var isAnswered = false;
            if (FinishDungeon.Send(false, () => isAnswered = true))
            {
                MainRoom.IsAutoConnect = MainRoom.IsExceptionOnReconnect = false;       // the way back leads through a new room anyway
                for (var end = Clock.RealTime + DefaultClientTimeoutTime; !isAnswered && Clock.RealTime < end && MainRoom.IsConnected();)
                    yield return null;
            }

            ExitMap.Send(MainRoom);
            user.EndEvent();
        }

        ReturnMMOField();
    }
}
