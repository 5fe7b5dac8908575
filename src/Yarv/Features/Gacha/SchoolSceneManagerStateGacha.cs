using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// The ふくびき. Its screens only tell what was tapped: from here the servers are asked, machines are turned, and windows open. Behind it all
/// stands the small stage on which draws are shown.
/// </summary>
public sealed partial class SchoolSceneManagerStateGacha : SchoolSceneManagerStateBase
{
    const int StageId = 2;
    const string Music = "BGM_00000002";
    const double UncoverTime = 0.3;
    const double FadeTime = 0.25;
    const double CountTime = 0.5;

    readonly DevelopingResourceLoader resources = new();
    ModelGachaTopApiResponse topResponse;
    List<GachaTicket> gachaTicketList = [];
    List<UserMedal> userMedalList = [];
    PanelGacha? panel;
    SceneObject? worldCamera;
    IDisposable? playerEvent;

    /// <summary>What is going on before the machines: a window, or a draw. There is one at most.</summary>
    Routine? work;

    bool isMedalMode;

    /// <summary>The player was sent to the medals, and there is no way to the other machines.</summary>
    bool isMedalOnly;

    PanelGacha BasePanel => panel!;

    public override void Exit(IStateBehaviour<SchoolSceneManager>? next)
    {
        work?.Stop();
        base.Exit(next);
        resources.Shutdown();
        playerEvent?.Dispose();
        if (worldCamera != null)
            worldCamera!.Active = true;
        Assets.UnloadUnused();
    }

    /// <summary>A page has sent the player to the medals while he stands before the machines.</summary>
    public void GoToMedals()
    {
        UIManager.I.ClosePanelWebPage();
        if (!isMedalMode)
            OnClickGotoMedal();
    }

    public void OnClickGotoMedal() => Begin(SwitchGachaMode(isForMedals: true));

    public void OnClickGotoGacha() => Begin(SwitchGachaMode(isForMedals: false));

    protected override void OnFirstFrame() => Run(EnterRoutine());

    IEnumerator EnterRoutine()
    {
        var data = GlobalDataManager.I;
        (isMedalMode, isMedalOnly) = (data.IsMedalGachaMode, data.IsMedalGachaOnly);
        (data.IsMedalGachaMode, data.IsMedalGachaOnly) = (false, false);
        playerEvent = LocalPlayer.User() is { } user ? user.HoldEvent(fadeOutCharas: true) : null;
        resources.LoadStageAsset(StageId);
        var asking = Run(AskTop(isMedalMode));
        yield return CreatePanel<PanelGacha>(created => panel = created);
        yield return resources.WaitForLoadEnd();
        yield return asking;
        if (panel == null || !resources.HasStage)
            yield break;        // the player has read why, and is on his way to the title
        if (!topResponse.IsValid)
        {
            Owner.ReturnMMOField();
            yield break;
        }

        panel.State = this;
        yield return panel.Setup(topResponse, isModeChange: false, isMedalOnly);
        resources.LoadSound(panel.Transform);
        SetStage();
        panel.Open();
        SoundManager.I.RequestBGM(Music, 0.1f, 0.1f);
        yield return EventManager.I.ExplainPlace(SchoolSceneState.Gacha);
        ScreenTransitionManager.I.Uncover(UncoverTime);
    }

    /// <summary>The stage is seen through the interface, as long as nothing else draws the world.</summary>
    void SetStage()
    {
        if (CameraManager.I.MainCamera.Alive() is { } main)
            (worldCamera = main.Object).Active = false;
        UIManager.I.UICamera.Clear = ClearMode.Depth;
        BasePanel.BgImage.Texture = resources.LoadStage().BaseCamera.RenderTexture;
        resources.Stage.RequestIdle();
    }

    /// <summary>Fetches the machines. Without an answer, those that were there stay.</summary>
    IEnumerator AskTop(bool isForMedals)
    {
        if (isForMedals)
        {
            var request = NetworkManager.Request(new MedalGachaTopApi());
            yield return request;
            if (request.Response is not { } medals)
                yield break;
            topResponse.SetMedal(medals);
            userMedalList = medals.UserMedalList;
        }
        else
        {
            var request = NetworkManager.Request(new GachaTopApi());
            yield return request;
            if (request.Response is not { } payment)
                yield break;
            topResponse.SetPayment(payment);
            (UserManager.I.Gold, gachaTicketList) = (payment.Gold, payment.GachaTicketList);
        }

        isMedalMode = isForMedals;
    }

    IEnumerator SwitchGachaMode(bool isForMedals)
    {
        using var input = BasePanel.InputLocker.Hold(this);
        BasePanel.MoveDisplayArea(false);
        yield return AskTop(isForMedals);
        if (isMedalMode == isForMedals)
            yield return BasePanel.Setup(topResponse, isModeChange: true, isMedalOnly: false);
        BasePanel.MoveDisplayArea(true);
    }

    void Begin(IEnumerator steps)
    {
        if (!BasePanel.InputLocker.IsLocked)
            work = Run(steps);
    }
}
