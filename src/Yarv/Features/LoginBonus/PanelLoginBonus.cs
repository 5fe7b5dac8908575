/*
 * Runs the login cards as a timed show and then as pages to leaf through. Setup builds a window
 * and a dot for each card and puts the first in place; when the opening tween is complete, Grant
 * goes through the cards in order, playing the stamp, the dialog and what follows it. Its end sets
 * isGranted, which unlocks closing, the arrows and swiping. Buttons, drags and Grant all turn
 * pages through ShowWindow, which keeps current, the dots and the arrows in step.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Shows what the player gets for coming back, card by card. Until he has got everything, a tap only hurries it; then he can leaf through
/// the cards.
/// </summary>
[Template("PanelLoginBonus")]
public sealed class PanelLoginBonus : PanelDisableInput
{
    const string GrantJingle = "JIN014";
    const string DialogJingle = "JIN024";

    /// <summary>Around what the player gets.</summary>
    const string GiftEffect = "login_bonus02";

    const double GrowTime = 0.25;

    /// <summary>In units of the stage. A drag that is as long turns the page.</summary>
    const float SwipeThreshold = 150;

    /// <summary>Before that lesson the player doesn't know his present box.</summary>
    const int PresentLesson = 110;

    [Stored] public BlurredStage RenderBackGround;
    [Stored] public RectTransform WindowRoot;
    [Stored] public RectTransform PageDotRoot;
    [Stored] public YarvButton CloseButton;
    [Stored] public YarvButton NextButton;
    [Stored] public YarvButton LeftButton;
    [Stored] public YarvButton RightButton;

    /// <summary>Of a card that isn't shown, and of the one that is.</summary>
    [Stored] public Sprite[] DotSprites = [];

    [Stored] public LoginBonusWindow LoginBonusWindowBase;
    [Stored] public EventLoginBonusWindow EventLoginBonusWindowBase;
    [Stored] public Image DotImageBase;
    [Stored] public PointerDragHandler SwipeArea;

    readonly List<LoginBonusWindow> windows = [];
    readonly List<Image> dots = [];
    readonly AssetHolder<SceneObject> effect = new();
    /// <summary>
    /// The tween that Grant waits for, kept so that a tap can complete it.
    /// </summary>
    Tween? currentAnimation;
    /// <summary>
    /// Set by a tap that found no tween to hurry; WaitTap polls it.
    /// </summary>
    bool isTapped;
    bool isGranted;
    /// <summary>
    /// Index into both windows and dots, which are filled side by side and so match.
    /// </summary>
    int current;
    /// <summary>
    /// Null unless a drag is under way that may still turn the page.
    /// </summary>
    Vector2? dragStart;

    /// <summary>Ends when the panel can open. It is closed then if there is nothing to show.</summary>
    public IEnumerator Setup()
    {
        var bonuses = LoginBonusManager.I.GetLoginBonusList();
        if (bonuses.Count == 0)
        {
            CloseImmediate();
            yield break;
        }

        // The panel stays transparent while the cards are loaded; the opening tween fades it in.
        MyCanvasGroup.Alpha = 0;
        HideControls();
        yield return RenderBackGround.Capture();
        foreach (var bonus in bonuses)
        {
            var window = Instantiate(bonus.IsEventLoginBonus ? EventLoginBonusWindowBase : LoginBonusWindowBase, WindowRoot);
            window.Object.Active = true;
            windows.Add(window);
            yield return window.Setup(bonus);
            var dot = Instantiate(DotImageBase, PageDotRoot);
            dot.Object.Active = true;
            dots.Add(dot);
        }

        // Only the dialog uses the effect, so it is loaded just when a card opens one.
        if (windows.Exists(static window => window.IsOpenDisplayDialog))
            yield return effect.Load(AssetPath.Effect.Of(GiftEffect));
        // Cards wait beside the stage. Completing the slide at once has the first in place before
        // the panel opens.
        windows[0].PlaySlideIn().Complete();
        UpdatePage();
    }

    /// <summary>Hurries what is shown, or goes on to the next card.</summary>
    public void OnClickNext()
    {
        // A tap is used up by a running animation; only without one does it count as the wish for
        // the next card.
        if (currentAnimation is { Waiting: true } animation)
            animation.Complete();
        else
            isTapped = true;
    }

    public void OnClickClose()
    {
        // Before all is granted, the close and back buttons act as a tap, so no card can be
        // skipped this way.
        if (isGranted)
            Close();
        else
            OnClickNext();
    }

    public override void OnPressBackKey() => OnClickClose();

    public void OnClickLeft() => ShowWindow(current - 1);

    public void OnClickRight() => ShowWindow(current + 1);

    protected override void OnCreated()
    {
        base.OnCreated();
        // Until all is granted the start stays null, which makes OnDrag and EndDrag ignore the
        // gesture.
        SwipeArea.BeginDrag += e => dragStart = isGranted ? e.PositionIn(Transform) : null;
        SwipeArea.Drag += OnDrag;
        // Let go before the threshold, the card slides back, as ShowWindow is given the current
        // index.
        SwipeArea.EndDrag += _ => EndDrag(current);
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        WindowRoot.LocalScale = new Vector3(0, 1, 1);
        RenderBackGround.Picture.Colour = Color.White;
    }

    protected override Tween CreateOpenTween() =>
        new TweenSequence().On(this).Append(WindowRoot.ScaleTo(Axis.X, 1, GrowTime)).Join(MyCanvasGroup.FadeTo(1, GrowTime));

    protected override void OnCompleteOpenTween()
    {
        base.OnCompleteOpenTween();
        // Granting waits for the opening tween, so the stamp isn't played on a card that is still
        // unfolding.
        Run(Grant());
    }

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        HideControls();
    }

    protected override Tween CreateCloseTween() =>
        new TweenSequence().On(this).Append(WindowRoot.ScaleTo(0, GrowTime)).Join(MyCanvasGroup.FadeTo(0, GrowTime));

    protected override void OnDestroyed()
    {
        effect.Release();
        base.OnDestroyed();
    }

    IEnumerator Grant()
    {
        foreach (var (number, window) in windows.Index())
        {
            // The first card is already in place from Setup.
            if (number > 0)
                yield return Play(ShowWindow(number));
            SoundManager.I.PlayOnce(SoundType.Jingle, GrantJingle);
            yield return Play(window.PlayGetAnimation());
            if (window.IsOpenDisplayDialog)
            {
                // A day without presents skips the dialog, but the animation after it still plays.
                if (window.Dataset.TargetBonusMaster.Presents is [var first, ..])
                    yield return ShowPresents(first, window.Dataset.TargetBonusMaster.Presents).Attend();
                yield return Play(window.PlayAnimationAfterDialog());
            }

            // The last card needs no tap; the controls appear right after it.
            if (number < windows.Count - 1)
                yield return WaitTap();
        }

        // Has to be set before UpdatePage, which reads it to decide on the arrows.
        CloseButton.Object.Active = isGranted = true;
        UpdatePage();
    }

    Tween Play(Tween animation) => currentAnimation = animation;

    IEnumerator WaitTap()
    {
        // Forgets taps made earlier, such as during the dialog, so that this card waits for one of
        // its own.
        isTapped = false;
        NextButton.Object.Active = true;
        while (!isTapped)
            yield return null;
        NextButton.Object.Active = false;
    }

    PanelVisit<PanelItemDetail> ShowPresents(GeneralItem first, List<GeneralItem> presents)
    {
        var texts = MessageManager.I;
        // Without a user model this is false, and the default text is used.
        var isBeginner = UserManager.I.MyUserModel is { TutorialStatus: < PresentLesson };
        var closing = texts.Get(isBeginner ? MessageKey.LOGINBONUS_DIALOG_BEGINNER : MessageKey.LOGINBONUS_DIALOG_DEFAULT);
        SoundManager.I.PlayOnce(SoundType.Jingle, DialogJingle);
        // Two items A and B give an empty line, then A, B and the closing text, each on its own
        // line.
        var description = "\n" + string.Concat(presents.Select(item => texts.GetItemName(item) + "\n")) + closing;
        return PanelItemDetail.Show(detail =>
        {
            detail.SetupForLoginBonus(first, description);
            // The dialog opens without the effect if it couldn't be loaded.
            if (effect.HasAsset)
                detail.AttachEffectToIcon(effect.Asset!);
        });
    }

    /// <summary>Turns to that card. Beyond the ends the present one comes back to its place.</summary>
    Tween ShowWindow(int index)
    {
        // With 3 cards, -1 and 3 end here, so callers needn't check the range. The slide also
        // undoes what a drag has moved.
        if (index < 0 || index >= windows.Count || index == current)
            return windows[current].PlaySlideIn();
        // Cards before the current one lie to the left and later ones to the right, so the new
        // card comes in from the proper side. This relies on callers moving one card at a time.
        windows[current].PlaySlideOut(toLeft: current < index);
        current = index;
        UpdatePage();
        return windows[current].PlaySlideIn();
    }

    void OnDrag(PointerEvent e)
    {
        if (dragStart is not { } start)
            return;
        var way = e.PositionIn(Transform).X - start.X;
        windows[current].Transform.LocalPosition = new Vector3(way, 0, 0);
        // Dragging to the right is positive and goes back: from card 2, a way of 160 leads to card
        // 1. The page turns at once, without waiting for the release.
        if (MathF.Abs(way) >= SwipeThreshold)
            EndDrag(current - MathF.Sign(way));
    }

    void EndDrag(int index)
    {
        // After a page has turned in mid-drag, the release arrives here too and must not start
        // another slide.
        if (dragStart is null)
            return;
        // Cleared first, so further moves of the same drag no longer shift the new card.
        dragStart = null;
        ShowWindow(index);
    }

    void UpdatePage()
    {
        foreach (var (number, dot) in dots.Index())
            dot.Sprite = DotSprites[number == current ? 1 : 0];
        PageDotRoot.Object.Active = dots.Count > 1;
        // On the first of 3 cards only the right arrow shows, on the last only the left, and
        // neither before all is granted.
        LeftButton.Object.Active = isGranted && current > 0;
        RightButton.Object.Active = isGranted && current < windows.Count - 1;
    }

    void HideControls()
    {
        foreach (var button in (YarvButton[])[CloseButton, NextButton, LeftButton, RightButton])
            button.Object.Active = false;
        PageDotRoot.Object.Active = false;
    }
}
