/*
 * Asks for a name and consent in a window that grows over a still picture of the screen. Setup has
 * to finish first: it keeps the title panel and the camera and takes the picture. Both are
 * switched off once the window is fully open and come back as soon as it starts to close. The
 * buttons only call OnDecide and OnCancel; closing the window is left to whoever set them.
 */
using System;
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Where a new player writes a name and agrees to the terms. The title stands still behind it.</summary>
public sealed class PanelNameEntry : PanelBase
{
    const float OpenTime = 0.1f;

    [Stored] public RawImage CaptureBG;
    [Stored] public RectTransform WindowRoot;
    [Stored] public InputField UserNameInputField;
    [Stored] public Label NameMessage;
    [Stored] public Toggle PolicyToggle;

    /// <summary>It blinks until the player has agreed.</summary>
    [Stored] public Image CheckMark;

    [Stored] public Color AgreedColour = new(0, 1, 0);
    [Stored] public Color OpenColour = new Color32(189, 189, 189, 255);

    PanelBase keepPanelTitle = null!;
    Camera keepCaptureCamera = null!;
    Tween? blink;

    public Action? OnDecide { get; set; }

    public Action? OnCancel { get; set; }

    public string UserName
    {
        get => UserNameInputField.Text;
        set => UserNameInputField.Text = value;
    }

    /// <summary>To be waited for before the opening.</summary>
    /// <param name="panelTitle">Hidden while the window is open, and so is all that the camera sees.</param>
    public IEnumerator Setup(PanelBase panelTitle, Camera captureCamera)
    {
        (keepPanelTitle, keepCaptureCamera) = (panelTitle, captureCamera);
        // Taken while title and camera are still on; the texture is read only after this wait.
        yield return ScreenCapture.Take();
        CaptureBG.Texture = ScreenCapture.Texture;
    }

    public void OnClickDecide()
    {
        if (PolicyToggle.On)
            OnDecide?.Invoke();
        else
            UIManager.I.OpenDialog("利用規約に同意いただけない場合は\nゲームを開始できません。", DialogType.Yes);
    }

    public void OnClickCancel() => OnCancel?.Invoke();

    public void OnClickPolicy()
    {
        SoundManager.I.PlaySystemSE(SystemSE.Click);
        Run(OpenTerms());
    }

    public void OnValueChangedPolicyToggle(bool isValid)
    {
        SoundManager.I.PlaySystemSE(isValid ? SystemSE.Click : SystemSE.Cancel);
        // The blink has no end of its own, so it is stopped before the colour, and with it the
        // alpha, is set anew.
        blink?.Kill();
        CheckMark.Colour = isValid ? AgreedColour : OpenColour;
        blink = isValid ? null : CheckMark.FadeTo(0, 1).Loops(-1, Loop.BackAndForth);
    }

    public override void OnPressBackKey() => OnClickCancel();

    protected override void OnCreated()
    {
        base.OnCreated();
        NameMessage.Text =
            $"・最大{UserManager.LIMIT_USER_NAME}文字（絵文字や一部の漢字は使用不可）\n・ユーザー名はいつでも変更可能です\n" +
            "・ユーザー名は他のプレイヤーにも公開されます\n　自分や他の人の個人情報、他プレイヤーが\n　不快な気持ちになるような内容の入力は避けてください";
        UserNameInputField.Check = CommonTextDialogBox.OnValidateInputEmoji;
    }

    /// <summary>
    /// Brings the mark in line with the toggle's present state; this plays the toggle's sound too.
    /// </summary>
    protected override void OnStartOpen() => OnValueChangedPolicyToggle(PolicyToggle.On);

    protected override Tween CreateOpenTween() => Grow(0, 1);

    /// <summary>
    /// Not earlier, as the window is partly transparent while it grows.
    /// </summary>
    protected override void OnCompleteOpenTween() => ShowTitle(false);

    protected override void OnStartClose(bool isAllClose) => ShowTitle(true);

    protected override Tween CreateCloseTween() => Grow(1, 0);

    Tween Grow(float from, float to)
    {
        // Sets the start at once, so that the old size isn't seen before the tween's first step.
        Resize(from);
        return Tween.To(() => from, Resize, to, OpenTime).Ease(Ease.InQuad).On(this);
    }

    /// <summary>
    /// Size and alpha go together: 0.5 gives half the size at half the alpha.
    /// </summary>
    void Resize(float share)
    {
        WindowRoot.LocalScale = new Vector3(share, share, 1);
        MyCanvasGroup.Alpha = share;
    }

    /// <summary>
    /// Both fields are null until Setup has run, hence the checks.
    /// </summary>
    void ShowTitle(bool shown)
    {
        if (keepPanelTitle != null)
            keepPanelTitle.Object.Active = shown;
        if (keepCaptureCamera != null)
            keepCaptureCamera.Enabled = shown;
    }

    IEnumerator OpenTerms()
    {
        // Held until the routine ends, so input stays locked while ShowTerms is running.
        using var input = InputLocker.Hold(this);
        yield return UIManager.I.ShowTerms(isUseCookie: false);
    }
}
