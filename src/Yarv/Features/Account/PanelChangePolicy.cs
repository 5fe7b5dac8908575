/*
 * Asks the player to accept changed terms before going on. Setup has to be run to its end first,
 * as it fills the texts, captures the background and brings the check mark in line with the
 * toggle. From then on each toggle change passes through ShowAgreement, and OnClickOk reads the
 * toggle itself to decide between closing and a reminder.
 */
using System;
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Tells the player what has changed in the terms. It goes only once he agrees.</summary>
[Template("PanelChangePolicy")]
public sealed class PanelChangePolicy : PanelBase
{
    const double GrowTime = 0.25;
    const double BlinkTime = 1;

    static readonly Color AgreedColour = new(0, 1, 0);
    static readonly Color OpenColour = new(189 / 255f, 189 / 255f, 189 / 255f);

    [Stored] public BlurredStage CaptureBG;
    [Stored] public RectTransform WindowRoot;
    [Stored] public Label TitleText;
    [Stored] public Label HeaderText;
    [Stored] public Label ChangePartsText;
    [Stored] public Label DescriptionText;

    /// <summary>Blinks until the player agrees.</summary>
    [Stored] public Image CheckMark;

    [Stored] public Toggle PolicyToggle;

    /// <summary>
    /// Kept so that the endless blink can be stopped when the agreement changes.
    /// </summary>
    Tween? blinking;

    public Action? OnAgree { get; set; }

    /// <summary>Ends when the panel can open.</summary>
    public IEnumerator Setup(string changeText)
    {
        var texts = MessageManager.I;
        TitleText.Text = texts.Get(MessageKey.CHANGE_POLICY_TITLE);
        HeaderText.Text = texts.Get(MessageKey.CHANGE_POLICY_HEADER);
        ChangePartsText.Text = texts.Get(MessageKey.CHANGE_POLICY_PARTS, changeText);
        DescriptionText.Text = texts.Get(MessageKey.CHANGE_POLICY_DESCRIPTION, changeText);
        // Unseen while the capture is running; the opening tween fades it in from here.
        MyCanvasGroup.Alpha = 0;
        yield return CaptureBG.Capture();
        ShowAgreement(PolicyToggle.On);
    }

    public void OnValueChangedPolicyToggle(bool isValid)
    {
        SoundManager.I.PlaySystemSE(isValid ? "SE_CLICK" : "SE_CANCEL");
        ShowAgreement(isValid);
    }

    public void OnClickPolicy()
    {
        // OpenTerms holds this lock until the terms are closed, so a second tap can't open them
        // twice.
        if (!InputLocker.IsLocked)
            Run(OpenTerms());
    }

    public void OnClickOk()
    {
        if (PolicyToggle.On)
        {
            // The callback runs before the panel starts to close.
            OnAgree?.Invoke();
            Close();
        }
        else
            UIManager.I.OpenDialog(MessageManager.I.Get(MessageKey.CHANGE_POLICY_NOT_AGREEMENT), DialogType.Yes);
    }

    /// <summary>
    /// Deliberately does nothing, so the back key can't get round the agreement.
    /// </summary>
    public override void OnPressBackKey()
    {
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        // This is (0, 0, 1): flat in width and height, with the depth already at its full size.
        WindowRoot.LocalScale = Vector3.UnitZ;
        CaptureBG.Picture.Colour = Color.White;
    }

    protected override Tween CreateOpenTween() => Move(1);

    protected override Tween CreateCloseTween() => Move(0);

    void ShowAgreement(bool isAgreed)
    {
        // Has to stop first, because the blink loops without end and would go on fading an agreed
        // mark.
        blinking?.Kill();
        CheckMark.Colour = isAgreed ? AgreedColour : OpenColour;
        if (!isAgreed)
            blinking = CheckMark.FadeTo(0, BlinkTime).Loops(-1, Loop.BackAndForth);
    }

    /// <summary>
    /// One number serves as both scale and alpha: 1 opens, 0 closes.
    /// </summary>
    Tween Move(float scale) => new TweenSequence().On(this).Append(WindowRoot.ScaleTo(scale, GrowTime)).Join(MyCanvasGroup.FadeTo(scale, GrowTime));

    IEnumerator OpenTerms()
    {
        using var input = InputLocker.Hold(this);
        yield return UIManager.I.ShowTerms(isUseCookie: false);
    }
}
