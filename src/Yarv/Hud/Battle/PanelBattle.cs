using System;
using System.Collections;
using Dravik;
using Engine;
using Yarv.Network;

namespace Yarv;

/// <summary>
/// The HUD of every field and dungeon, for as long as the player stays there. It lies calmly along the edges: its parts slide out when something
/// else needs their place.
/// </summary>
public sealed partial class PanelBattle : PanelBase
{
    /// <summary>
    /// Seconds before its buttons can be pressed. Its parts are in sooner, but who has tapped his way through a scene taps once more after its end.
    /// </summary>
    const double OpenTime = 0.6;

    /// <summary>Seconds in which its parts slide out.</summary>
    const double CloseTime = 0.5;

    /// <summary>For which nobody hurts a player who has just come back to the field, from wherever he couldn't see it.</summary>
    const float SafeTime = 3;

    /// <summary>For which the logo of a boss battle keeps the upper edge free.</summary>
    const double BossLogoTime = 5;

    [Stored] public TweenUI TweenLeftTop = new();
    [Stored] public TweenUI TweenCenterTop = new();
    [Stored] public TweenUI TweenRightTop = new();
    [Stored] public TweenUI TweenCenterBottom = new();
    [Stored] public TweenUI TweenFooter = new();
    [Stored] public TweenUI TweenEventBanner = new();
    [Stored] public TweenUI TweenBonusPlate = new();
    [Stored] public TweenUI TweenRestRoomMenu = new();
    [Stored] public TweenUI TweenPlayerStatus = new();

    /// <summary>Shown around the bar of a boss.</summary>
    [Stored] public TweenUI[] BossHpGaugeUIs = [];

    [Stored] public MiniMap MiniMap;
    [Stored] public PanelBattleInformationWindow InformationMessage;
    [Stored] public TargetDisplay TargetDisplay;
    [Stored] public TimeDisplay TimeDisplay;

    /// <summary>The same time beside the bar of a boss, for whom the upper menus give way.</summary>
    [Stored] public TimeDisplay BossTimeDisplay;

    HudHold closed = null!;
    HudHold forced = null!;
    HudHold bossGauge = null!;
    HudHold bossLogo = null!;
    LockingContext? bottomHold;
    int bossGauges;
    PanelNarrowVisibility? panelNarrowVisibility;
    readonly AssetHolder<SceneObject> panelNarrowVisibilityAsset = new();
    bool isNarrowed;
    string fieldName = "";
    string fieldPosition = "";

    /// <summary>The name that the player has been told.</summary>
    string announcedField = "";

    static PanelBattle() => World.OnReload(static () => InformationManager = new InformationManager());

    /// <summary>One for the whole game: what waits is shown in the next field.</summary>
    public static InformationManager InformationManager { get; private set; } = new();

    /// <summary>The phone, which stories may hide.</summary>
    public bool EnabledRightTopMenu
    {
        get => TweenRightTop.IsWanted;
        set => TweenRightTop.IsWanted = value;
    }

    public bool EnabledLeftTopMenu
    {
        get => TweenLeftTop.IsWanted;
        set => TweenLeftTop.IsWanted = value;
    }

    public bool EnabledCenterTopMenu
    {
        get => TweenCenterTop.IsWanted;
        set => TweenCenterTop.IsWanted = value;
    }

    public bool EnabledCenterBottomMenu
    {
        get => TweenCenterBottom.IsWanted;
        set => TweenCenterBottom.IsWanted = value;
    }

    /// <summary>The key is for the field below.</summary>
    public override bool CheckBackKeyReact() => false;

    /// <summary>Loads what the HUD needs beside its own template. The field waits for the end.</summary>
    public IEnumerator SetupAsync(Action? onComplete = null)
    {
        yield return SetupPhone();
        SetupEventBanners();
        yield return BonusPlateList.Setup();
        UpdateBonusPlateList();
        yield return LoadPickups();
        yield return SetupSkillCutIn();
        yield return SetupNarrowVisibility();
        yield return hitAlarm.Create(static alarm => alarm.Object.Active = false);
        onComplete?.Invoke();
    }

    /// <summary>A boss shows his strength. The upper menus give way until the last one has gone.</summary>
    public void OnOpenBossHpGauge()
    {
        bossGauges++;
        SyncBossGauges();
    }

    public void OnCloseBossHpGauge()
    {
        bossGauges = System.Math.Max(bossGauges - 1, 0);
        SyncBossGauges();
    }

    public void OnBeginPlayLogo(LogoType logoType)
    {
        InformationManager.Stop();
        if (logoType != LogoType.BossBattle)
            return;
        bossLogo.Hold();
        After(BossLogoTime, bossLogo.Dispose);
    }

    public void OnOpenInformation() => InformationManager.IsStopped = false;

    public void OnCloseInformation() => InformationManager.IsStopped = true;

    /// <summary>Leaves the screen to the menu of the fallen.</summary>
    public void ForceCloseUIOnly() => forced.Hold();

    public void ForceOpenUIOnly() => forced.Dispose();

    /// <summary>The lower menu comes back after <see cref="CloseBottom"/>.</summary>
    public void OpenBottom()
    {
        bottomHold?.Dispose();
        bottomHold = null;
    }

    /// <summary>Something else opens at the lower edge.</summary>
    public void CloseBottom() => bottomHold ??= TweenCenterBottom.KeepOut(this);

    public bool IsFooterMoveing() => TweenCenterBottom.IsMoving;

    /// <summary>Darkness around the player's character.</summary>
    public void SetActiveNarrowVisiblityMask(bool value)
    {
        isNarrowed = value;
        if (panelNarrowVisibility != null)
            panelNarrowVisibility.SetActive(value);
    }

    /// <param name="name">Of the field. In a dungeon that one's own is shown.</param>
    public void SetFieldName(string name)
    {
        fieldName = GlobalDataManager.I.DungeonManager.PlaceName ?? name;
        ShowFieldName();
        AnnounceField();
    }

    /// <summary>Where in the field the player is.</summary>
    public void SetFieldPositonName(string name)
    {
        fieldPosition = name;
        ShowFieldName();
    }

    /// <param name="sec">That are left.</param>
    public void UpdateTimeDisplay(float sec)
    {
        TimeDisplay.UpdateTime((int)sec);
        BossTimeDisplay.UpdateTime((int)sec);
        if (PointView != null)
            PointView.UpdateTime(sec);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        closed = new HudHold([TweenLeftTop, TweenCenterTop, TweenRightTop, TweenCenterBottom, .. BossHpGaugeUIs]);
        forced = new HudHold(TweenLeftTop, TweenCenterTop, TweenRightTop, TweenFooter);
        bossGauge = new HudHold(TweenLeftTop, TweenCenterTop, TweenRightTop);
        bossLogo = new HudHold(TweenLeftTop, TweenCenterTop, TweenRightTop);
        closed.Hold();
        TweenFooter.IsWanted = TweenCenterTop.IsWanted = true;
        SetupTutorialMenus();
        CreateStatus();
        CreatePickups();
        CreateCapsules();
        DevelopingButtonLight.Object.Active = false;
        UpdateCompletedCoreBadge();
        if (NativeReceiver.IsValid)
            NativeReceiver.I.OnPaymentsReprocessingFinishedAction += SyncUser;
    }

    protected override void OnFirstFrame()
    {
        InformationManager.Setup(InformationMessage);
        SetupCounters();
        SetupQuestNaviButton();
        EtherBonus.SetActive(false, force: true);
    }

    protected override void OnFrame()
    {
        UpdateCatchItemName();
        UpdateCapsules();
        InformationManager.OnUpdate();
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        InputLocker.Lock();
        OpenCloseWarningLine(MyUser.IsPinch(LocalPlayer.MainChara()));
        if (LocalPlayer.MainChara() is { } player)
            player.DefenseStateController.SetStateTimer(DefenseState.AvoidDamage, SafeTime);
        SyncRestRoom();
        closed.Dispose();
    }

    protected override Tween CreateOpenTween() => Tween.Call(OpenTime, static () => { }).On(this);

    protected override void OnCompleteOpenTween()
    {
        base.OnCompleteOpenTween();
        InputLocker.Unlock();
        UpdateCompletedCoreBadge();
        AnnounceField();
        if (hasIdea)
            ShowIdea();
        if (GlobalDataManager.I.QuestManager.HasFirstSmartphoneQuest())
            SmartphoneButton.StartCall();
        GlobalDataManager.I.QuestManager.RingIfWaiting();
        GlobalDataManager.I.QuestManager.TellDoneQuests();
    }

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        InputLocker.Lock();
        closed.Hold();
        capsules.Drop();
    }

    protected override Tween CreateCloseTween() => Tween.Call(CloseTime, static () => { }).On(this);

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        InputLocker.Unlock();
        Object.Active = false;
    }

    protected override void OnDestroyed()
    {
        Cleanup();
        if (NativeReceiver.IsValid)
            NativeReceiver.I.OnPaymentsReprocessingFinishedAction -= SyncUser;
        base.OnDestroyed();
    }

    static void DestroyPanel(PanelBase? panel)
    {
        if (panel != null && UIManager.IsValid)
            UIManager.I.DestroyPanel(panel);
    }

    void Cleanup()
    {
        MiniMap.Cleanup();
        ReleasePhone();
        ReleasePresentations();
        ReleasePickups();
        ReleaseBanners();
        ReleasePointView();
        DestroyPanel(panelNarrowVisibility);
        panelNarrowVisibilityAsset.Release();
        weaponTypeIconHolder.Release();
        hitAlarm.Release();
        if (UIManager.IsValid)
            UIManager.I.CloseWaveEvent();
    }

    void SyncBossGauges()
    {
        var hasBoss = bossGauges > 0;
        if (hasBoss)
            bossGauge.Hold();
        else
            bossGauge.Dispose();
        foreach (var region in BossHpGaugeUIs)
            region.IsWanted = hasBoss;
        if (PointView != null)
            PointView.SetBossHpGaugeUi(hasBoss);
    }

    void ShowFieldName() => MiniMap.SetFieldName(fieldPosition.Length == 0 ? fieldName : $"{fieldName} {fieldPosition}");

    void AnnounceField()
    {
        if (!IsOpened || fieldName == announcedField)
            return;
        announcedField = fieldName;
        Run(AnnounceFieldOnceFree());
    }

    /// <summary>Not while somebody talks to the player, nor over the menu of the fallen.</summary>
    IEnumerator AnnounceFieldOnceFree()
    {
        while (!IsOpened || LocalPlayer.IsInEvent || EventManager.I.IsPlayingVistrelEvent
            || BattleSceneManager.IsValid && BattleSceneManager.I.ShowedDeadMenu)
            yield return null;
        var province = MasterDataManager.I.MasterProvinces.Get(GlobalDataManager.I.CurrentProvinceID);
        UIManager.I.CreateFieldNameView(fieldName, province?.Name ?? "");
    }

    IEnumerator SetupNarrowVisibility()
    {
        yield return panelNarrowVisibilityAsset.LoadUITemplate("PanelNarrowVisibility");
        if (!panelNarrowVisibilityAsset.HasAsset)
            yield break;
        panelNarrowVisibility = UIManager.I.CreatePanelToMain<PanelNarrowVisibility>(panelNarrowVisibilityAsset);
        if (panelNarrowVisibility != null)
            panelNarrowVisibility.SetActive(isNarrowed);
    }
}
