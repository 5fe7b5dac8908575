using System;
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// The way to another field of the same map.
public sealed partial class BattleSceneManager
{
    /// <summary>Up to here the player is alone, and his room is told nothing.</summary>
    const int LastLessonAlone = 98;

    const int LastLessonWithDownloads = 129;
    const double WarpFadeTime = 0.25;
    const float WarpRun = 5;

    /// <summary>Above the ground, so that the player lands on it.</summary>
    const float WarpHeight = 0.3f;

    /// <summary>Canvas units by which the picture of the old field slides away.</summary>
    const float WarpSlide = 100;

    /// <summary>The field to which a warp is under way.</summary>
    int? warpingTo;

    /// <summary>How the player leaves the old field.</summary>
    public enum BeforeWarpType
    {
        NoneEffect = 0,
        StopFade = 1,
        StopCapture = 2,
        RightRunAndCapture = 3,
        RightRunAndBlackFade = 4,
        LeftRunAndCapture = 5,
        LeftRunAndBlackFade = 6,
    }

    /// <summary>The player is between two fields.</summary>
    public bool IsWarping => warpingTo is not null;

    /// <summary>For the next warp.</summary>
    public BeforeWarpType BeforeWarp { private get; set; } = BeforeWarpType.RightRunAndBlackFade;

    /// <summary>Runs once, when the next field is ready.</summary>
    public Action? OnReadyToWarp { get; set; }

    /// <summary>
    /// Steps after the room has moved the player to another field. One warp follows the other; a repeat of the present one is dropped.
    /// </summary>
    public IEnumerator WarpFieldTask(ChangeField.Parameter warpData)
    {
        if (CurrentBattleData is null || StageManager.FindMapGroup(CurrentBattleData.Maps, warpData.FieldId) is null)
        {
            Log.Error($"Zone setting is incorrect => {warpData.FieldId}");
            yield break;
        }

        if (warpingTo == warpData.FieldId)
            yield break;
        while (warpingTo is not null)
            yield return null;

        warpingTo = warpData.FieldId;
        var input = FieldInput.Lock(this);
        var (isEvent, isEventOver) = (false, false);
        try
        {
            yield return Warp(warpData);
            yield return new WaitForCallback(done => EventManager.I.CheckAndPlayEventAtChangeField(isPlay =>
            {
                isEvent = isPlay;
                done();
            }, () =>
            {
                isEventOver = true;
                input.Dispose();
            }));
            if (isEvent)
                RunOnStage(UncoverAfter(() => isEventOver));
            else
                yield return Uncover(UserManager.I.MyUser.MainChara);
        }
        finally
        {
            (warpingTo, BeforeWarp) = (null, BeforeWarpType.RightRunAndCapture);
            if (!isEvent)
                input.Dispose();
        }
    }

    /// <summary>An event that begins behind the cover shows the field when it likes. Whatever ends it, the player sees the field then.</summary>
    internal IEnumerator UncoverAfter(Func<bool> isOver)
    {
        while (!isOver())
            yield return null;
        if (isLeaving)
            yield break;
        var transition = ScreenTransitionManager.I;
        if (transition.IsOpendDefaultPanel)
            yield return new WaitForCallback(done => transition.Uncover(WarpFadeTime, done));
        transition.SetTexture("Default", null);
        UserManager.I.MyUser.MainChara.DefenseStateController.SetStateForce(DefenseState.None);
    }

    IEnumerator Warp(ChangeField.Parameter warpData)
    {
        var user = UserManager.I.MyUser;
        var status = user.UserModel!.TutorialStatus;
        var isShared = status > LastLessonAlone;
        if (isShared)
            MmoManager.I.LockedSendStatus(true);

        Field? next = null;
        var load = new WaitForCallback(done => StageManager.I.BackgroundLoadingField(warpData.FieldId, field =>
        {
            next = field;
            done();
        }));
        Panel.SetupForFastTravel();
        SuppressBattleSceneActivity(true);
        if (BeforeWarp != BeforeWarpType.NoneEffect)
            yield return WarpCharacterRun(user.MainChara);
        if (status <= LastLessonWithDownloads)
            yield return WaitTutorialAssetInWarp(status);
        yield return load;
        SuppressBattleSceneActivity(false);

        if (next == null)
        {
            RefreshStage();         // the room has the player there already
            yield return Wait.Seconds(double.MaxValue);     // the new stage ends these steps
        }

        Arrive(user.MainChara, warpData);
        yield return Wait.EndOfFrame;
        yield return Wait.Seconds(1);
        if (isShared)
            MmoManager.I.LockedSendStatus(false);
        while (!MmoManager.I.IsEnterMapMain)
            yield return null;
    }

    /// <summary>The camera goes first, as the field shows only what is before it.</summary>
    void Arrive(Character chara, ChangeField.Parameter warpData)
    {
        var told = OnReadyToWarp;
        OnReadyToWarp = null;
        told?.Invoke();

        Place(chara, warpData.Position);
        if (MmoManager.I.CurrentRoomType == RoomType.Dungeon)
            foreach (var member in GlobalDataManager.I.DungeonManager.TeamMembers)
                if (member.HasMainChara)
                    Place(member.MainChara, warpData.Position);
        MainCamera.Setup(chara);
        MainCamera.MoveImmediately(chara.Transform.Position);
        UserManager.I.MyUser.UpdateValidRect();
        CurrentFieldId = warpData.FieldId;
        StageManager.I.ChangeField(warpData.FieldId);

        chara.StateParam.SkillId = 0;
        chara.SetState(CharacterStateType.Idle);
        chara.StopMoveToPoint();
        StatusPc.ClearSendPos();
    }

    static void Place(Character chara, Vector2 place)
    {
        chara.StageHitCheck.CurrentGroundY = place.Y;
        chara.Transform.Position = new Vector3(place.X, place.Y + WarpHeight, 0);
    }

    /// <summary>The player runs off, and the screen turns black or freezes.</summary>
    IEnumerator WarpCharacterRun(Character chara)
    {
        var run = BeforeWarp switch
        {
            BeforeWarpType.RightRunAndCapture or BeforeWarpType.RightRunAndBlackFade => WarpRun,
            BeforeWarpType.LeftRunAndCapture or BeforeWarpType.LeftRunAndBlackFade => -WarpRun,
            _ => 0,
        };
        if (run != 0 && chara.Hp > 0)
        {
            for (var end = Clock.Time + 1; Clock.Time < end && chara.CurrentStateType != CharacterStateType.Idle;)
                yield return null;
            if (chara.CurrentStateType == CharacterStateType.Idle)
                chara.MoveToPoint(chara.Transform.Position + new Vector3(run, 0, 0), CharacterMoveType.Run);
        }

        if (IsCaptured(BeforeWarp))
        {
            yield return Wait.Seconds(1);
            MainCamera.StartCaptureScreen(true);
            yield return Wait.EndOfFrame;
            ScreenTransitionManager.I.SetTexture("Default", CameraManager.I.ScreenCapture);
            ScreenTransitionManager.I.Fade(TransitionType.Out, Color.White, 0, isLoad: false);
        }
        else
            yield return new WaitForCallback(done => ScreenTransitionManager.I.Fade(TransitionType.Out, Color.Black, 1, done));

        chara.StopMoveToPoint();
    }

    IEnumerator Uncover(Character chara)
    {
        var transition = ScreenTransitionManager.I;
        var sheet = transition.GetPanelInfo("Default").Sheet.Object.MakeRect();
        if (IsCaptured(BeforeWarp))
            sheet.AnchorTo(Axis.X, chara.IsLeft ? WarpSlide : -WarpSlide, WarpFadeTime);
        yield return new WaitForCallback(done => transition.Uncover(WarpFadeTime, done));
        transition.SetTexture("Default", null);
        sheet.AnchoredPosition = Vector2.Zero;

        Panel.CloseImmediate();
        if (!CommonEventAction.IsPlayingEventOrTalk())
        {
            Panel.Open();
            Panel.SetupBattlePanel();
        }

        chara.DefenseStateController.SetStateForce(DefenseState.None);
    }

    static bool IsCaptured(BeforeWarpType type) =>
        type is BeforeWarpType.StopCapture or BeforeWarpType.RightRunAndCapture or BeforeWarpType.LeftRunAndCapture;
}
