/*
 * Runs the battle scene while the player is in control. The first frame starts Begin, a coroutine
 * that enters the field, waits for the pictures and the check for events, clears the screen if
 * nothing else will, and then sets Owner.IsPlaying. OnFrame looks after a fallen player only once
 * that flag is set. It then hands over to the next of the deck, opens the menu of the dead or
 * revives the character.
 */
using System.Collections;
using Dravik;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;

namespace Yarv;

/// <summary>The player plays. At first he is told what is new; later he is watched, in case he falls.</summary>
public sealed class BattleSceneManagerStatePlaying : StateBehaviour<BattleSceneManager>
{
    const double FadeTime = 0.1;

    /// <summary>Up to here a fallen player gets up at once, wherever he is.</summary>
    const int LastLessonWithoutDeath = 98;

    const float HeadScale = 1.2f;

    static MyUser User => UserManager.I.MyUser;

    public override void Exit(IStateBehaviour<BattleSceneManager>? next)
    {
        base.Exit(next);
        // When the UI or the camera is already gone there is nothing left to tidy, and the lines
        // below would reach for it.
        if (!UIManager.IsValid || !CameraManager.IsValid)
            return;
        BattleSceneManager.CleanupForRelogin();
        UIManager.I.MessageBalloons.SetVisible(false);
        LoadingConfig.Loading.Apply();
    }

    protected override void OnFirstFrame() => Run(Begin());

    protected override void OnFrame()
    {
        if (!MmoManager.I.IsConnectionRoom(true))
            return;
        // The dungeon is updated even before IsPlaying is set; only the handling of death waits
        // for that.
        if (MmoManager.I.CurrentRoomType == RoomType.Dungeon)
            GlobalDataManager.I.DungeonManager.OnUpdate();
        if (!Owner.IsPlaying)
            return;
        // With Hp left the menu is closed in each frame. While characters are being changed, a
        // main character without Hp is left alone, so that neither the menu nor a second change
        // starts.
        if (User.MainChara.Hp > 0)
            Owner.CloseDeadMenu();
        else if (!User.IsChangingChara)
            UpdateShowDeadMenu();
    }

    IEnumerator Begin()
    {
        PreDownload.Pause();
        BattleSceneManager.ApplyInGameLoading();
        UIManager.I.CloseLoadingUI();
        UIManager.I.MessageBalloons.SetVisible(true);
        yield return null;

        User.MainChara.Object.Active = true;
        // Read and cleared at once: the copy is needed after several waits, and the next entry
        // must not pass for an arrival by taxi.
        var isByTaxi = Owner.IsFastTravel;
        Owner.IsFastTravel = false;
        CameraManager.I.SetMainCameraEnable(true);
        Owner.MainCamera.MoveForceTargetPos();
        yield return new WaitForCallback(done => EnterField.Send(true, done));
        StageManager.I.ResetEnvironment(true);      // the room may have asked for another sky
        UIManager.I.CloseLoadingUI();
        // The setup state has set this to null. From here a lost connection is handled as one
        // during play.
        MmoManager.I.MainRoom.OnConnectionLostAction = MmoManager.I.OnConnectionLostFromBattlePlayingMain;
        CharacterManager.I.SetHeadScaleAllHuman(HeadScale);
        MmoManager.I.RetransmissionUntreatedTickets();

        yield return WaitForPictures();
        var (isEvent, isEventOver) = (false, false);
        // The first callback tells whether an event plays and ends this wait. The second comes
        // when the event is over, and is watched through isEventOver further down.
        yield return new WaitForCallback(done => EventManager.I.CheckAndPlayEventAtChangeField(isPlay =>
        {
            isEvent = isPlay;
            done();
        }, () => isEventOver = true));
        var request = GlobalDataManager.I.DungeonResumeData;
        var isFading = EventManager.I.IsPlayingVistrelEvent && ScreenTransitionManager.I.IsFading;
        // The screen stays covered if somebody else will clear it: UncoverAfter for an event, the
        // running fade of a Vistrel event, or the dungeon dialog, which gets UncoverIfNeeded in
        // TellNews.
        if (!isEvent && !isFading && !(request.IsChangeScene && request.IsRequestedDungeon))
        {
            if (isByTaxi)
                yield return Owner.ArriveByTaxi();
            Uncover();
        }

        Owner.IsPlaying = true;
        LocalPlayer.LogPlace("plays");
        // Isn't waited for, so the rest of the preparation goes on while the event plays.
        if (isEvent)
            Owner.RunOnStage(Owner.UncoverAfter(() => isEventOver));
        StageManager.I.SetUpGameTime();
        CharacterManager.I.OnEnterBattle();
        InputManager.I.Detector?.OnEnterBattle();
        foreach (var chara in User.Charas)
            Run(SetupSkillIcons(chara));
        yield return TellNews(request);
    }

    /// <summary>A new player still looks at the pictures of his first download. He goes on by a tap, which leaves the screen black.</summary>
    static IEnumerator WaitForPictures()
    {
        var pictures = UIManager.I.PanelFirstDownloading;
        if (pictures == null)
            yield break;
        pictures.OnPrepareOpening();
        // Null is tested again in each frame, so that a panel that has gone away meanwhile ends
        // the wait too.
        while (pictures != null && !pictures.IsFinished)
            yield return null;
    }

    void Uncover()
    {
        Owner.Panel.CloseImmediate();
        ScreenTransitionManager.I.Uncover(FadeTime, () =>
        {
            User.MainChara.DefenseStateController.SetStateForce(DefenseState.None);
            if (!CommonEventAction.IsPlayingStory && (!EventManager.I.IsPlayingVistrelEvent || EventManager.I.CanControllPlayerEvent))
                Owner.Panel.Open();     // events that take the player's hands off the game open it when they end
        });
    }

    /// <summary>
    /// For the dungeon dialog. If the screen is already clear, a second Uncover would needlessly
    /// close the battle panel.
    /// </summary>
    void UncoverIfNeeded()
    {
        if (ScreenTransitionManager.I.IsOpendDefaultPanel)
            Uncover();
    }

    static IEnumerator SetupSkillIcons(Character chara)
    {
        if (chara.Controller is not UserController controller)
            yield break;
        yield return controller.SetupSkillIcons();
        // The pad shows the main character only, and its buttons are set up after that character's
        // icons are done.
        if (chara == User.MainChara)
            yield return UIManager.I.PanelDabpad!.SkillButtons.Init(chara);
    }

    IEnumerator TellNews(DungeonResumeData request)
    {
        if (request.IsRequestedDungeon)
        {
            request.ResetRequest();
            yield return LightInstanceDungeonObject.OpenDungeonDialog(request.DungeonType, request.DungeonGroupId, UncoverIfNeeded);
        }

        Owner.Panel.SmartphoneButton.UpdateBadge();
        if (MmoManager.I.CurrentRoomType != RoomType.Field)       // not in mid-fight
            yield break;
        yield return Greetings.Play(this);
    }

    /// <summary>Once the fallen character lies still, the player chooses how to go on. During the first lessons it gets up by itself.</summary>
    void UpdateShowDeadMenu()
    {
        var player = User.MainChara;
        // TryNextCharacter must stay last: it starts the change itself, and may do so only when
        // the other conditions leave the way free. If it succeeds, there is neither menu nor
        // revival.
        if (ScreenTransitionManager.I.IsOpendDefaultPanel || Owner.ShowedDeadMenu || Owner.IsRushOver
            || player.CurrentState is not CharacterStateDying { IsFinishedAnimation: true } || TryNextCharacter())
            return;
        // With status 98 the character still revives at once; from 99 on the menu opens.
        if (User.UserModel!.TutorialStatus > LastLessonWithoutDeath)
            Owner.RunOnStage(Owner.ShowDeadMenu());
        else
            player.Revive(true);
    }

    /// <summary>In a dungeon the next of the deck goes on.</summary>
    static bool TryNextCharacter()
    {
        if (!GlobalDataManager.I.DungeonManager.IsInitialized || MmoManager.I.IsSingleDeckRoom())
            return false;
        // Takes the first in deck order with Hp left; the fallen one drops out by its own Hp.
        var next = User.Charas.Find(static chara => chara.Hp > 0);
        if (next == null)
            return false;
        PanelBattle.InformationManager.Play($"{NameOf(User.MainChara)}はひと休み。つぎは、{NameOf(next)}！", InformationType.Info, 2);
        User.Run(User.CharacterChangeBattle(next, null, true, true));
        return true;

        static string NameOf(Character chara) => chara.DataSet.MasterBaseCharacter?.Name ?? "";
    }
}
