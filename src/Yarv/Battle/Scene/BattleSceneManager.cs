using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.Proto.Game2room;

namespace Yarv;

/// <summary>
/// The field and its battles: all play outside the school. One state after the other joins a room, builds its field, lets the player
/// play there, and takes all away again.
/// </summary>
public sealed partial class BattleSceneManager : SingletonComponent<BattleSceneManager>
{
    const int InvalidFieldId = -1;

    readonly AssetHolder<SceneObject> panelAsset = new();
    readonly List<Routine> stageRoutines = [];
    DialogControl? toTitleDialog;

    public StateBehaviourContext<BattleSceneManager> StateContext { get; private set; } = null!;

    /// <summary>The HUD. None before it was loaded, and between two rooms.</summary>
    public PanelBattle Panel { get; private set; } = null!;

    /// <inheritdoc cref="Panel"/>
    public CharacterCamera MainCamera { get; private set; } = null!;

    /// <summary>The player can act, and the room hears of him.</summary>
    public bool IsPlaying { get; set; }

    /// <summary>There is a field, and <see cref="IsPlaying"/>.</summary>
    public static bool IsInPlay => IsValid && I.IsPlaying;

    /// <summary>What the room has told of the map. Null before the first one.</summary>
    public BattleData? CurrentBattleData
    {
        get;
        set
        {
            PrevMaps = field?.Maps ?? PrevMaps;
            field = value;
        }
    }

    /// <summary>Of the map before.</summary>
    public List<MapGroup>? PrevMaps { get; private set; }

    /// <summary>The field in which the player is.</summary>
    public int CurrentFieldId
    {
        get;
        set
        {
            field = value;
            CrashReporter.SetFieldId(value);
        }
    } = InvalidFieldId;

    /// <summary>What the graphs of enemies share with the room.</summary>
    public VistrelDataManager VistrelDataManager { get; private set; } = null!;

    /// <summary>Puts the player onto a new stage, in the room that is to be joined next.</summary>
    public static void RefreshStage()
    {
        if (IsValid)
            I.StateContext.SetState<BattleSceneManagerStateStageRefresh>();
    }

    /// <summary>The player waits as in an event, until it was called as often with false.</summary>
    public static void SuppressBattleSceneActivity(bool suppress)
    {
        if (suppress)
            UserManager.I.MyUser.StartEvent(false);
        else
            UserManager.I.MyUser.EndEvent();
    }

    /// <summary>Takes back what a room has done to the view.</summary>
    public static void CleanupForRelogin()
    {
        var cameras = CameraManager.I;
        cameras.DisableMotionBlur();
        if (cameras.CaptureFeedbackBlur != null)
        {
            cameras.CaptureFeedbackBlur.Alpha = 0;
            cameras.CaptureFeedbackBlur.Object.Active = false;
        }

        TimeManager.I.SetTimeScale(1);
        StageManager.I.SetBGColor(Color.White);
    }

    /// <summary>Runs steps that make no sense on the next stage. They end with this one, wherever they are.</summary>
    public Routine RunOnStage(IEnumerator steps)
    {
        stageRoutines.RemoveAll(static routine => routine.Ended);
        var running = Run(steps);
        stageRoutines.Add(running);
        return running;
    }

    /// <summary>Makes the HUD, which stays closed.</summary>
    public IEnumerator SetupAsyncUI()
    {
        var coin = catchCoinAsset.Load(new("item/drop", "catchcoin.prefab"));
        yield return panelAsset.LoadUITemplate("PanelBattle");
        Panel = UIManager.I.CreatePanelToMain<PanelBattle>(panelAsset)!;
        Panel.CloseImmediate();
        if (InputManager.I.IsLocked)
            Run(LockPanelWithInput(Panel));
        yield return coin;
        yield return Panel.SetupAsync();
    }

    /// <summary>Makes the camera, which doesn't draw before play begins.</summary>
    public AssetBundleLoading CreateCameraAsync() => AssetManager.LoadAsync<SceneObject>(
        AssetPath.Camera.Of("MainCamera"), asset =>
        {
            MainCamera = Instantiate(asset.Asset).Get<CharacterCamera>()!;
            asset.Release();
            var before = CameraManager.I.MainCamera;
            if (before != null)
                Destroy(before!.Object);
            CameraManager.I.SetMainCamera(MainCamera);
            CameraManager.I.SetMainCameraEnable(false);
        });

    /// <summary>Takes away all that was built for one room. The player's own characters stay.</summary>
    public void Cleanup()
    {
        InputManager.I.Detector?.OnExitBattle();
        foreach (var routine in stageRoutines.ToArray())
            routine.Stop();
        stageRoutines.Clear();
        if (Panel != null)
            Panel.PutAllAway();
        EndRush();
        var user = UserManager.I.MyUser;
        UserManager.I.Cleanup();
        if (user != null)
            Rest(user);

        StageManager.I.Cleanup();
        PlacementObjectManager.I.Cleanup();
        if (Panel != null)
            UIManager.I.DestroyPanel(Panel);
        panelAsset.Release();
        catchCoinAsset.Release();
        if (MainCamera != null)
            Destroy(MainCamera.Object);

        CleanupPanels();
        CharacterManager.I.Cleanup(true);
        BulletManager.I.DeleteBullet();        // the party keeps its weapons' bullets
        CharacterManager.I.SetHeadScaleAllHuman(1);
        UIManager.I.CleanupBattle();
        CloseDeadMenu();
        resurrectionAsset.Release();
        taxiAsset.Release();
        (battleFailedType, isSendFinishDungeon, isRushRoom, RushState) = (BattleFailedType.None, false, false, RushState.End);
        EngineUtility.GCCollect();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        StateContext = new StateBehaviourContext<BattleSceneManager>(this);
        VistrelDataManager = VistrelDataManager.CreateObject(Transform);
        coins.CreateHangingRootObject(Transform);
        StateContext.SetState<BattleSceneManagerStateSetup>();
    }

    protected override void OnFirstFrame()
    {
        UIManager.I.CloseTapReaction();
        UIManager.I.SceneBackKey = OnBackKeyEvent;
    }

    protected override void OnDestroyed()
    {
        if (UIManager.IsValid)
        {
            Cleanup();
            UIManager.I.SceneBackKey = null;
            UIManager.I.OpenTapReaction();
        }

        base.OnDestroyed();
    }

    static void Rest(MyUser user)
    {
        user.EndAllEvents();
        user.DeactiveDeckMember();
        if (user.HasMainChara)
            user.MainChara.ClearHitParameter();
        if (user.ActionBalloon != null)
            user.ActionBalloon.Close(isImmidiate: true);
        foreach (var chara in user.Charas)
        {
            chara.MoveController.IsEnablePhysics = false;
            chara.EnchantController?.Clear(true);       // what a place has laid on somebody ends with it
        }
    }

    static void CleanupPanels()
    {
        var ui = UIManager.I;
        ui.ReleasePanelTargetNavi();
        ui.ReleasePanelQuestTarget();
        ui.ReleaseChatPanel();
        ui.ReleaseFoodPanel();
        ui.ReleaseLabelDamage();
        ui.ReleaseEventLog();
        ui.ReleaseCharacterInformation();
        ui.ReleaseEventPanel();
        ui.ReleaseStartClearLogo();
        ui.ClosePanelWebPage();
    }

    /// <summary>Who can't play can't use the HUD either, unless an event asks for just that.</summary>
    static IEnumerator LockPanelWithInput(PanelBattle panel)
    {
        LockingContext? hold = null;
        try
        {
            while (InputManager.I.IsLocked)
            {
                if (!EventManager.I.FreesHud)
                    hold ??= panel.InputLocker.Hold(InputManager.I);
                else if (hold is not null)
                {
                    hold.Dispose();
                    hold = null;
                }

                yield return null;
            }
        }
        finally
        {
            hold?.Dispose();
        }
    }

    /// <summary>In the open field the key takes out the phone. In the first lessons it leads to the title.</summary>
    void OnBackKeyEvent()
    {
        if (Panel == null || Panel.InputLocker.IsLocked)
            return;
        if (MmoManager.I.CurrentRoomType == RoomType.Field && Panel.EnabledRightTopMenu && !InputManager.I.IsLocked)
            Panel.OnClickSmartPhoneButton();
        else if (MmoManager.I.CurrentRoomType == RoomType.Tutorial && toTitleDialog == null)
            toTitleDialog = UIManager.I.OpenDialog("タイトルへ戻ります\nよろしいですか？", DialogType.YesCancel, static () =>
            {
                EngineUtility.GCCollect();
                SceneManager.I.RebootTitle(true);
            }, onCompleteClose: _ => toTitleDialog = null);
    }
}
