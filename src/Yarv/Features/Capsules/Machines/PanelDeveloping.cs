/*
 * Holds the state that the machines screen shares and carries it from Setup to its end. Setup
 * hides the panel, starts the music and waits for OpenFactoryList, and the tweens then grow and
 * shrink the panel from and to nothing. When the closing tween is done, the music stops, and the
 * abilities and the reload noted while capsules were opened are passed on. Small helpers keep the
 * labels, the footer, the scrolling, the particles and the touch lock in step with that state.
 */
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// The capsule machines along their winding road. Capsules wait here for a machine, charge in it while the player fights, and are opened.
/// </summary>
[Template("Developing/PanelDeveloping")]
public sealed partial class PanelDeveloping : PanelDisableInput
{
    const int MusicPriority = SoundManager.SCREEN_BGM_PRIORITY;
    const double FadeTime = 0.25;
    const string TooMany = "999+";

    /// <summary>Places that the road has before the servers tell.</summary>
    const int UsualPlaces = 1000;

    /// <summary>The small stage at rest.</summary>
    [Stored] public RawImage Background;

    [Stored] public AlphaGroup FarBGCanvas;

    /// <summary>Catches touches while the screen is busy; its picture dims.</summary>
    [Stored] public AlphaGroup InputLockImage;

    [Stored] public SceneObject BackButton;
    [Stored] public Label CapsuleCountS;
    [Stored] public Label CapsuleCountEvent;
    [Stored] public Label CapsuleCountA;
    [Stored] public Label CapsuleCountB;
    [Stored] public Label CapsuleCountC;
    [Stored] public AlphaGroup FactoryCanvasGroup;
    [Stored] public ScrollView FactoryScrollRect;
    [Stored] public RecyclingList MachineRowList;

    /// <summary>Is copied for each page, if there are several.</summary>
    [Stored] public YarvButton PageDot;

    [Stored] public DevelopingMachineBuyWindow BuyWindow;
    [Stored] public DevelopingMachineBuyWindow ConfirmMultiOpenWindow;
    [Stored] public DevelopingInformationBalloon InfoBalloon;
    [Stored] public YarvButton MultipleOpenButton;
    [Stored] public AlphaGroup FooterCanvasGroup;
    [Stored] public SceneObject EventItemBase;
    [Stored] public Image EventItemIcon;
    [Stored] public Label EventItemName;
    [Stored] public Label EventItemNum;
    [Stored] public StoredValueDisplay HaveJewelNum;
    [Stored] public Label HaveTicketNum;

    /// <summary>Switched off while something lies over the screen.</summary>
    [Stored] public ParticleSystem[] Particles = [];

    readonly AssetHolder<Sprite> eventItemSpriteHolder = new();
    readonly AssetHolder<Sprite> starCapsuleSpriteHolder = new();
    readonly List<YarvButton> bannerDots = [];

    /// <summary>
    /// Set by Setup, which must therefore run before the panel opens, as OnStartOpen reads it.
    /// </summary>
    DevelopingResourceLoader resourceLoader = null!;
    DisplayCoreMachine[] displayCoreMachines = [];
    DevelopingNodeLine[] nodeLines = [];
    List<CoreMachinePage> coreMachinePages = [];
    List<CoreTicket> coreTickets = [];
    /// <summary>
    /// Null when there is no event item, so whoever uses it tests first.
    /// </summary>
    GeneralItem? eventItem;
    /// <summary>
    /// Must stay a valid index into coreMachinePages, since PageCores uses it unchecked.
    /// </summary>
    int currentPageIndex;

    /// <summary>Machines move up to where a capsule was opened.</summary>
    bool isPlayingMoveAnimation;

    static MasterDataManager Tables => MasterDataManager.I;

    /// <summary>
    /// IsValid is asked first, so that the manager is not used when there is none.
    /// </summary>
    static bool IsPlayingTutorial => EventManager.IsValid && EventManager.I.IsPlayingVistrelEvent;

    /// <summary>
    /// This is the page's own list and not a copy: what Take removes from it is gone from the page.
    /// It fails while there are no pages.
    /// </summary>
    List<UserCore> PageCores => coreMachinePages[currentPageIndex].UserCores;

    /// <summary>Only common capsules can hold money.</summary>
    public static bool IsIncludeMoney(DevelopingNode node) => node.Machine.UserCore is { CoreRare: CoreRare.C };

    /// <summary>Fetches the capsules and makes the road. The panel can open afterwards, unless that has failed and closed it.</summary>
    public IEnumerator Setup(DevelopingResourceLoader loader)
    {
        resourceLoader = loader;
        // These are the values that CreateOpenTween starts from: scale and alpha at 0, and the far
        // background half visible.
        Transform.LocalScale = Vector3.Zero;
        MyCanvasGroup.Alpha = 0;
        (FarBGCanvas.Alpha, FactoryCanvasGroup.Alpha) = (0.5f, 0);
        Background.Object.Active = BackButton.Active = PageDot.Object.Active = false;
        // A duration of 0 shows the gold at once instead of counting up to it.
        UpdateJewelNumText(0);
        SoundManager.I.RequestBGM("BGM_cupsulemachine", 0.1f, 0.1f, MusicPriority);
        SoundManager.I.StopEnvironmentAll();
        // OnDestroyed takes this handler off again. Each call of Setup adds one, so it should run
        // once for a panel.
        NativeReceiver.I.OnPaymentsReprocessingFinishedAction += UpdateJewelNumText;
        yield return OpenFactoryList();
    }

    public void OnClickBack()
    {
        if (!IsPlayingTutorial)
            Close();
    }

    public override void OnPressBackKey()
    {
        if (IsPlayingTutorial)
            return;
        // The back key answers an open question with no and leaves the panel open; only without a
        // question does the base class handle the key.
        if (BuyWindow.IsOpen)
            BuyWindow.OnClickNo();
        else if (ConfirmMultiOpenWindow.IsOpen)
            ConfirmMultiOpenWindow.OnClickNo();
        else
            base.OnPressBackKey();
    }

    /// <summary>The list moves.</summary>
    public void OnValueChangedFactoryList(Vector2 scrollPos) => InfoBalloon.Object.Active = false;

    protected override void OnCreated()
    {
        base.OnCreated();
        InfoBalloon.Object.Active = BuyWindow.Object.Active = ConfirmMultiOpenWindow.Object.Active = false;
        InputLocker.OnStateChanged += ShowLock;
        // The event tells only of changes, so the state that holds already has to be shown by
        // hand.
        ShowLock();
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        // Setup has switched Background off, so without a stage it stays hidden.
        if (!resourceLoader.HasStage)
            return;
        // The texture is in place before Background is switched on, so it does not appear without
        // its picture.
        Background.Texture = resourceLoader.Stage.BaseCamera.RenderTexture;
        resourceLoader.Stage.RequestIdle();
        Background.Object.Active = true;
    }

    /// <summary>
    /// The fade of the far background starts after 0.1 and lasts 0.2, so it ends together with the
    /// scaling at 0.3.
    /// </summary>
    protected override Tween CreateOpenTween() => new TweenSequence()
        .Append(Transform.ScaleTo(1, 0.3))
        .Join(MyCanvasGroup.FadeTo(1, 0.2))
        .Insert(0.1, FarBGCanvas.FadeTo(0, 0.2).Ease(Ease.Linear));

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        // Locked before the tween starts, so that nothing can be touched while the panel shrinks.
        InputLocker.Lock();
        SetEnableParticles(false);
    }

    protected override Tween CreateCloseTween() => new TweenSequence()
        .Append(Transform.ScaleTo(0, 0.3))
        .Join(MyCanvasGroup.FadeTo(0, 0.3))
        .Insert(0.1, FarBGCanvas.FadeTo(1, 0.1));

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        SoundManager.I.StopBGM(1, 0.5f, MusicPriority);
        SoundManager.I.PlayEnvironmentAll();
        ApplyAbilities();
        TellRoom();
        // WelcomeMembers can satisfy this condition while the screen is still open; the help waits
        // until the panel no longer covers the field.
        if (EventManager.IsValid && EventManager.I.FirstChara.IsSatisfiedCondition)
        {
            EventManager.I.FirstChara.OnDisplay();
            HelpDialog.OpenDialog("GetChara");
        }
    }

    protected override void OnDestroyed()
    {
        // The receiver may be gone before this panel, for example when the app ends.
        if (NativeReceiver.IsValid)
            NativeReceiver.I.OnPaymentsReprocessingFinishedAction -= UpdateJewelNumText;
        eventItemSpriteHolder.Release();
        starCapsuleSpriteHolder.Release();
        base.OnDestroyed();
    }

    /// <summary>
    /// A missing parameter counts as 0, so callers must cope with that value, as RaiseStarGauge
    /// does before it divides.
    /// </summary>
    static int Param(GeneralParamsGroupId group) => Tables.MasterGeneralParamLists.GetFirst(group)?.Val ?? 0;

    void ShowLock()
    {
        // Locking blocks touches without dimming anything. Unlocking also clears the picture, in
        // case something has dimmed it meanwhile.
        InputLockImage.BlocksPointer = InputLocker.IsLocked;
        if (!InputLocker.IsLocked)
            InputLockImage.Alpha = 0;
    }

    void SetEnableFooter(bool enable) => (FooterCanvasGroup.Alpha, FooterCanvasGroup.Interactable) = (enable ? 1 : 0.5f, enable);

    void SetEnableScroll(bool enable) => FactoryScrollRect.Vertical = enable;

    void SetEnableParticles(bool enable)
    {
        foreach (var particles in Particles)
            particles.Object.Active = enable;
        // The lines carry particles of their own. Before the road is made nodeLines is empty, and
        // this loop does nothing.
        foreach (var line in nodeLines)
            line.SetEnableParticles(enable);
    }

    /// <summary>
    /// Has no parameter so that it fits the event in Setup, and counts for half a second.
    /// </summary>
    void UpdateJewelNumText() => UpdateJewelNumText(0.5);

    void UpdateJewelNumText(double duration) => HaveJewelNum.StartCount(UserManager.I.Gold, duration);

    /// <summary>
    /// 999 tickets are still shown as a number; from 1000 on the label says 999+.
    /// </summary>
    void UpdateCoreTicketNumText() => HaveTicketNum.Text = coreTickets.Count > 999 ? TooMany : $"{coreTickets.Count}";

    void UpdateEventItemNum()
    {
        // The format groups thousands and still shows a 0 for nothing. Without an event item the
        // label keeps its text.
        if (eventItem is not null)
            EventItemNum.Text = eventItem.Amount.ToString("#,0");
    }
}
