using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// The show around a prize: what a capsule has turned into, or what a draw has brought. It lies before the small stage, plays, and closes by
/// itself. Whoever made it sets it up, opens it, and waits for the play.
/// </summary>
[Template("Developing/PanelDevelopingOpen")]
public sealed partial class PanelDevelopingOpen : PanelBase
{
    const double ButtonTime = 0.25;
    const double CoverTime = 0.3;

    /// <summary>Above that of the screen from which it was opened.</summary>
    const int MusicPriority = 11;

    const float RarityStart = -300;

    [Stored] public PanelDevelopingOpenCoin PanelCoin;
    [Stored] public PanelDevelopingOpenItem PanelItem;
    [Stored] public PanelDevelopingOpenAbility PanelAbility;
    [Stored] public PanelDevelopingOpenCharacter PanelCharacter;
    [Stored] public PanelDevelopingOpenRecipe PanelRecipe;
    [Stored] public PanelDevelopingOpenFood PanelFood;
    [Stored] public PanelDevelopingOpenJob PanelJob;
    [Stored] public PanelDevelopingOpenOrb PanelOrb;

    /// <summary>Carries the rosette with the rarity.</summary>
    [Stored] public RectTransform RarityBase;

    /// <summary>What draws don't show.</summary>
    [Stored] public SceneObject CapsuleSigns;

    [Stored] public Label CategoryText;
    [Stored] public Image CapsuleImage;

    /// <summary>The rosette, and a brighter copy for its flash. Each has a parent of its own.</summary>
    [Stored] public Image RarityLogo;

    [Stored] public Image RarityLogoAdditive;

    /// <summary>By <see cref="CoreResultRare"/>.</summary>
    [Stored] public Sprite[] RarityLogos = [];

    [Stored] public RectTransform GachaStarRoot;

    /// <summary>By the rarity of the draw's prize.</summary>
    [Stored] public SceneObject[] GachaStars = [];

    [Stored] public SceneObject GetJobLogo;
    [Stored] public SceneObject GetOrbLogo;

    /// <summary>Counts the medals of an event.</summary>
    [Stored] public Image EventItemAmountBaseImage;

    [Stored] public Label EventItemAmountText;

    /// <summary>Stands there while a tap leads on from one of several prizes.</summary>
    [Stored] public Label NextText;

    [Stored] public YarvButton CloseButton;
    [Stored] public YarvButton BackButton;
    [Stored] public YarvButton SkipButton;
    [Stored] public YarvButton GachaButton;
    [Stored] public YarvButton PartyButton;

    DevelopingResourceLoader resources = null!;
    AlphaGroup parentCanvasGroup = null!;
    List<CoreResult> results = [];
    Tween? rotateCoinTween;
    bool isEnableBackKey;

    /// <summary>A tap asked to go on.</summary>
    bool isRequestedSkip;

    /// <summary>The button asked to skip all that is left.</summary>
    bool isRequestedForceSkip;

    bool isRequestedClose;

    /// <summary>The skip button tells it once.</summary>
    public Action? OnSkipButtonAction { get; set; }

    DevelopingCapsuleStage Stage => resources.Stage;

    static bool IsPlayingEvent => EventManager.IsValid && EventManager.I.IsPlayingVistrelEvent;

    public void OpenCloseSkipButton(bool isOpen) => SkipButton.Transform.ScaleTo(isOpen ? 1 : 0, ButtonTime);

    /// <summary>A tap anywhere.</summary>
    public void OnClickSkip()
    {
        if (!IsPlayingEvent)
            isRequestedSkip = true;
    }

    public void OnClickClose() => isRequestedClose = true;

    /// <summary>Covers the screen. Whoever shows the next one uncovers it.</summary>
    public void OnClickSkipButton()
    {
        if (isRequestedForceSkip)
            return;
        Cover();
        isRequestedSkip = isRequestedForceSkip = true;
        CoreContentDialogSkip();
        var tell = OnSkipButtonAction;
        OnSkipButtonAction = null;
        tell?.Invoke();
    }

    /// <summary>Lets grades rise without a word.</summary>
    public void CoreContentDialogSkip() => PanelCharacter.IsSkipOpenDialog = true;

    public override void OnPressBackKey()
    {
        if (isEnableBackKey)
            isRequestedClose = true;
    }

    protected override Tween CreateCloseTween() => new TweenSequence()
        .Append(parentCanvasGroup.FadeTo(1, ButtonTime))
        .Join(MyCanvasGroup.FadeTo(0, ButtonTime));

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        StopCoin();
        ForgetDraw();
    }

    protected override void OnDestroyed()
    {
        StopCoin();
        ForgetDraw();
        base.OnDestroyed();
    }

    static void Cover()
    {
        var transitions = ScreenTransitionManager.I;
        transitions.Fade(TransitionType.Out, transitions.GetPanelInfo("Default").PrevColor, CoverTime);
    }

    /// <summary>Hides all that belongs to a prize, for the next one.</summary>
    void Init()
    {
        foreach (var window in (ResultWindow[])[PanelCoin, PanelItem, PanelAbility, PanelCharacter, PanelRecipe, PanelFood, PanelJob, PanelOrb])
            window.Object.Active = false;
        RarityBase.AnchoredPosition = RarityBase.AnchoredPosition with { X = RarityStart };
        if (results is [var result, ..])
            RarityLogo.Sprite = RarityLogoAdditive.Sprite = RarityLogos[(int)result.CoreResultRare];
        RarityLogo.SetNativeSize();
        RarityLogoAdditive.SetNativeSize();
        EventItemAmountBaseImage.Transform.LocalScale = new Vector3(0, 1, 1);
        foreach (var button in (YarvButton[])[CloseButton, BackButton, GachaButton, PartyButton])
            button.Transform.LocalScale = Vector3.Zero;
        foreach (var stars in GachaStars)
            if (stars != null)
                stars.Active = false;
        GetJobLogo.Active = GetOrbLogo.Active = false;
        isRequestedSkip = false;
    }

    /// <summary>The coin turns as long as it is seen.</summary>
    void RotateCoinIfNeed()
    {
        var coin = Stage.CoinRenderer;
        if (!coin.Object.ActiveInTree)
            return;
        StopCoin();
        var root = coin.Transform.Parent!;
        rotateCoinTween = root.LocalTurnTo(new Vector3(0, -360, 0), 30, Turn.ByLocal).Ease(Ease.Linear).Loops(-1)
            .OnKill(() => root.LocalRotation = Quaternion.Identity);
    }

    void StopCoin()
    {
        rotateCoinTween?.Kill();
        rotateCoinTween = null;
    }

    IEnumerator WaitforAnimationCompletion(Animator animator)
    {
        while (animator.State.Time < 1)
            yield return null;
    }
}
