using System.Collections;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;

namespace Yarv;

// Ways out of the field: by taxi to another stage, and back to the school.
public sealed partial class BattleSceneManager
{
    const double SkipFadeTime = 0.5;
    const double LeaveFadeTime = 0.25;

    readonly AssetHolder<SceneObject> taxiAsset = new();
    FastTravelEventType taxiType = FastTravelEventType.Taxi;

    /// <summary>The player is on his way to the school, and nobody uncovers the field any more.</summary>
    bool isLeaving;

    /// <summary>The player comes to this stage by taxi.</summary>
    public bool IsFastTravel { get; set; }

    /// <summary>Something carries the player off. A touch cuts that short; a new stage does so, too, and cancels the ride.</summary>
    public Routine PlayFastTravel(FastTravelEventType eventType)
    {
        (IsFastTravel, taxiType) = (true, eventType);
        return RunOnStage(DriveAction(isMove: true));
    }

    /// <summary>The taxi brings the player to where he stands. The screen is black before and after.</summary>
    public Routine ArriveByTaxi() => RunOnStage(DriveAction(isMove: false));

    /// <summary>Leads to a place of the school, if there is one.</summary>
    /// <param name="force">Also while the HUD is closed.</param>
    /// <returns>False if the player stays.</returns>
    public bool OnClickMove(SchoolSceneState state, bool force = false)
    {
        if (Panel == null || !Panel.IsOpened && !force || !SchoolSceneManager.HasPlace(state))
            return false;

        isLeaving = true;
        MmoManager.I.MainRoom.OnConnectionLostAction = static () => { };
        Panel.InputLocker.Lock();
        SoundManager.I.StopBGM(0.1f, 0.5f);
        var input = InputManager.I.Lock(this);
        ScreenTransitionManager.I.Fade(TransitionType.Out, Color.Black, LeaveFadeTime, () =>
        {
            input.Dispose();
            MmoManager.I.DisconnectFromSubRoom();
            ExitMap.Send(MmoManager.I.MainRoom);
            Run(TransitionNext(state));
        }, useTips: true);
        return true;
    }

    IEnumerator TransitionNext(SchoolSceneState next)
    {
        UIManager.I.CloseBottomPanels();
        GlobalDataManager.I.ExpireBonusAction = null;
        if (ResourceVersion.I.ShowForceReloginDialogIfUpdateAvailable(next))
            yield break;
        while (!CharacterManager.I.IsIdleHumanBuilder())
            yield return null;
        SceneManager.I.ChangeScene(SceneManager.SceneSchool, () =>
        {
            SchoolSceneManager.I.First = next;
            UIManager.I.PanelGlobalMenu!.SelectSchoolScene = next;
        });
    }

    /// <param name="isMove">Takes the player away; otherwise it lets him off.</param>
    IEnumerator DriveAction(bool isMove)
    {
        DolphinTaxi? taxi = null;
        using var input = InputManager.I.Lock(this);
        try
        {
            ShowFieldPanels(false);
            var name = taxiType == FastTravelEventType.Hier ? "dolphinhier" : "dolphintaxi";
            yield return taxiAsset.Load(AssetPath.TemplateAt("stage/" + name), priority: AssetLoadPriority.High);
            taxi = taxiAsset.HasAsset ? Instantiate(taxiAsset.Asset!).Get<DolphinTaxi>() : null;
            if (taxi != null && UserManager.I.MyUser.MainChara is Human rider)
                yield return Ride(taxi!, rider, isMove);
        }
        finally
        {
            if (taxi != null)
            {
                taxi!.TaxiEndAction();
                Destroy(taxi.Object);
            }

            if (UIManager.IsValid)
                ShowFieldPanels(true);
            taxiAsset.Release();
        }
    }

    IEnumerator Ride(DolphinTaxi taxi, Human rider, bool isMove)
    {
        taxi.Setup();
        Log.Info($"{rider.GetName()} {(isMove ? "takes" : "comes by")} a taxi");
        var isComplete = false;
        var ride = RunOnStage(isMove ? taxi.MoveAction(rider, Complete) : taxi.GetOffAction(rider, Complete));
        while (!isComplete && !ride.Ended && !IsTouched())
            yield return null;
        if (isComplete || ride.Ended)
            yield break;

        yield return new WaitForCallback(
            done => ScreenTransitionManager.I.Fade(TransitionType.Out, Color.Black, SkipFadeTime, done, isLoad: false));
        ride.Stop();
        taxi.TaxiEndAction();

        void Complete() => isComplete = true;
    }

    static bool IsTouched() => Input.Touches is [{ Phase: TouchPhase.Began }, ..];

    void ShowFieldPanels(bool isShown)
    {
        var ui = UIManager.I;
        if (!isShown)
        {
            Panel.Close();
            ui.CloseBottomPanels();
        }

        if (ui.PanelCharacterInformation != null)
            ui.PanelCharacterInformation!.Object.Active = isShown;
        if (ui.PanelTargetNavi != null)
            ui.PanelTargetNavi!.MyCanvasGroup.Alpha = isShown ? 1 : 0;
        if (ui.PanelQuestTarget != null)
            ui.PanelQuestTarget!.MyCanvasGroup.Alpha = isShown ? 1 : 0;
    }
}
