using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;

namespace Yarv;

/// <summary>
/// The player's phone, held over the field. It shows a home screen and one app at a time. Meanwhile the field isn't drawn, and the player
/// stands in an event; all of that ends with the phone, however it closes.
/// </summary>
public sealed partial class PanelSmartPhone : PanelDisableInput
{
    const double MoveTime = 0.25;
    const float BgmVolume = 0.3f;
    const float BgmFadeTime = 0.5f;

    /// <summary>Where the phone comes from: the player's pocket, at the upper right.</summary>
    static readonly Vector2 Pocket = new(320, 512);

    /// <summary>The phone's body.</summary>
    [Stored] public RectTransform SmartPhone;

    /// <summary>Hours and minutes of the field.</summary>
    [Stored] public Label TimeText;

    /// <summary>One for each time of the day.</summary>
    [Stored] public SceneObject[] TimeImage = [];

    /// <summary>The field as it was when the phone came out.</summary>
    [Stored] public BlurredStage RenderBackGround;

    /// <summary>For what shows on the phone's screen.</summary>
    [Stored] public RectTransform RootCanvas;

    /// <summary>For apps as large as the stage.</summary>
    [Stored] public RectTransform AllScreenCanvas;

    readonly Dictionary<string, AssetHolder<SceneObject>> templates = [];
    readonly HashSet<ReloadType> reloadTypes = [];
    LockingContext? moving;
    double openDelayTime;
    int shownTime = -1;
    bool isInEvent;
    bool hidesField;

    /// <summary>A story goes on when the phone has closed, and ends the player's event itself.</summary>
    public bool IgnoreCallEndEvent { get; set; }

    /// <summary>Loads the home screen, and what covers it while an app gets ready. The phone can't open before.</summary>
    public IEnumerator Setup()
    {
        CloseImmediate();
        yield return LoadPanel<PanelSmartPhoneSplashImage>(Folder + "PanelSmartPhoneSplashImage", null, true, splash => PanelSplash = splash);
        yield return LoadPanel<PanelSmartPhoneHome>(Folder + "PanelSmartPhoneHome", null, false, home => PanelHome = home);
    }

    /// <summary>The next opening begins to show after that many seconds.</summary>
    public void SetOpenDelay(double delay) => openDelayTime = delay;

    /// <summary>Takes a picture of the field to hold the phone before.</summary>
    public IEnumerator BackGroundTextureCreate()
    {
        yield return RenderBackGround.Capture();
        if (RenderBackGround.Picture.Texture != null)
            RenderBackGround.Picture.Colour = Color.White;
    }

    /// <summary>Parts of the player's data have changed. The room is told when the phone has closed.</summary>
    public void RequestReloadType(IReadOnlyCollection<ReloadType> types) => reloadTypes.UnionWith(types);

    public override bool CheckBackKeyReact() =>
        currentApp != null && currentApp.Object.Active ? currentApp.CheckBackKeyReact() : PanelHome != null && PanelHome.IsOpened;

    public override void OnPressBackKey()
    {
        if (homeLocks > 0 || resizing is { Playing: true })
            return;
        if (currentApp == null || !currentApp.Object.Active)
            Close();
        else if (currentApp.IsOpened)
            currentApp.OnPressBackKey();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        ShowTime();
        if (IsOpened && LocalPlayer.MainChara() is { } character && character.IsDead())
            AllClose();
    }

    protected override void OnStartOpen()
    {
        moving ??= InputLocker.Hold(this);
        base.OnStartOpen();
        MyCanvasGroup.Alpha = 0;
        if (PanelHome != null)
            ShowHome(PanelHome);
        UIManager.I.ClearOtherUserProfile();
        SoundManager.I.BGMFade(BgmVolume, BgmFadeTime);
        if (LocalPlayer.User() is not { } user)
            return;
        isInEvent = true;
        user.StartEvent(false);
    }

    protected override Tween CreateOpenTween()
    {
        Hold(0);
        var opening = new TweenSequence()
            .Append(MyCanvasGroup.FadeTo(1, MoveTime).Delay(openDelayTime))
            .Join(Tween.To(this, static _ => 0f, static (phone, share) => phone.Hold(share), 1, MoveTime));
        openDelayTime = 0;
        return opening;
    }

    protected override void OnCompleteOpenTween()
    {
        base.OnCompleteOpenTween();
        LetMove();
        HideField(true);
        if (PanelHome != null)
            PanelHome.ScrollRect.Enabled = true;
    }

    protected override void OnStartClose(bool isAllClose)
    {
        moving ??= InputLocker.Hold(this);
        base.OnStartClose(isAllClose);
        HideField(false);
        RaiseMusic();
    }

    protected override Tween CreateCloseTween()
    {
        resizing?.Kill();
        return Tween.To(this, static _ => 1f, static (phone, share) =>
        {
            phone.MyCanvasGroup.Alpha = share;
            phone.Hold(share);
        }, 0, MoveTime);
    }

    protected override void OnCompleteCloseTween()
    {
        LetMove();
        base.OnCompleteCloseTween();
        CloseCurrentApp(true);
        RaiseMusic();       // the app may have dimmed it once more
        if (PanelHome != null)
            PanelHome.CloseImmediate();
        Object.Active = false;
        if (reloadTypes.Count > 0)
            ReloadInfo.Send([.. reloadTypes]);
        reloadTypes.Clear();
        LeaveEvent();
    }

    protected override void OnDestroyed()
    {
        if (PanelHome != null)
            PanelHome.Cleanup();
        foreach (var template in templates.Values)
            template.Release();
        base.OnDestroyed();
    }

    static void RaiseMusic()
    {
        if (SoundManager.IsValid)
            SoundManager.I.BGMFade(1, BgmFadeTime);
    }

    /// <summary>Numbers may be tapped while the phone still comes up, but the screen doesn't scroll away.</summary>
    void ShowHome(PanelSmartPhoneHome home)
    {
        home.EnabledAppButtons(EventManager.I.EnabledSmartPhoneApplications & ExistingApps);
        UpdateUpdateQuestBadge(GlobalDataManager.I.QuestManager.QuestContactGroupListResponse);
        home.UpdateBadges(activeBadgeDic);
        home.UpdateSkillButtonBadge();
        home.ScrollRect.Enabled = false;
        home.OpenImmediate();
    }

    /// <param name="share">0 in the pocket, 1 before the player's face.</param>
    void Hold(float share)
    {
        SmartPhone.LocalScale = new Vector3(new Vector2(float.Max(share, 0.01f)), 1);
        SmartPhone.AnchoredPosition = Vector2.Lerp(Pocket, default, share);
    }

    void LetMove()
    {
        moving?.Dispose();
        moving = null;
    }

    /// <summary>Nothing of it would be seen.</summary>
    void HideField(bool isHidden)
    {
        if (hidesField == isHidden)
            return;
        hidesField = isHidden;
        if (CameraManager.IsValid)
            CameraManager.I.SetMainCameraEnable(!isHidden);
        var ui = UIManager.I;
        var alpha = isHidden ? 0 : 1;
        foreach (var panel in (PanelBase?[])[ui.PanelTargetNavi, ui.PanelLabelDamage, ui.PanelQuestTarget, ui.PanelEventLog])
            if (panel != null)
                panel!.MyCanvasGroup.Alpha = alpha;
        if (ui.PanelCharacterInformation != null)
            ui.PanelCharacterInformation!.Object.Active = !isHidden;
        ui.BlockWallMessageVisibility = !isHidden;
        if (isHidden && LocalPlayer.Hud() is { } hud)
            hud.CloseImmediate();
    }

    /// <summary>The HUD comes back unless another event goes on.</summary>
    void LeaveEvent()
    {
        var goesOn = IgnoreCallEndEvent;
        IgnoreCallEndEvent = false;
        if (!isInEvent)
            return;
        isInEvent = false;
        if (!goesOn && LocalPlayer.User() is { } user)
            user.EndEvent();
        if (LocalPlayer.Hud() is { } hud && !LocalPlayer.IsInEvent)
            hud.Open();
    }

    void ShowTime()
    {
        if (!StageManager.IsValid)
            return;
        var stage = StageManager.I;
        var time = stage.GameHour * 60 + (int)stage.GameMinute;
        if (time == shownTime)
            return;
        shownTime = time;
        TimeText.Text = $"{stage.GameHour:D2}:{(int)stage.GameMinute:D2}";
        foreach (var (zone, picture) in TimeImage.Index())
            picture.Active = zone == (int)stage.CurrentTimeZone;
    }
}
