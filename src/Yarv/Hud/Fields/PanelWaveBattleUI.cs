/*
 * Puts a yes-or-no question to the player and hands the answer to a callback. The caller runs
 * Setup for the texts and the callback, waits for SetupRenderTexture so that the blurred picture
 * is there, and then opens the panel. Both buttons and the back key end in Answer, which tells the
 * caller and closes.
 */
using System;
using System.Collections;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Asks whether the player takes on the waves. It lies over a blurred picture of the field.</summary>
[Template("PanelWaveBattleUI")]
public sealed class PanelWaveBattleUI : PanelBase
{
    const double MoveTime = 0.1;

    [Stored] public BlurredStage Backdrop;
    [Stored] public RectTransform Root;
    [Stored] public Label WaveBattleText;
    [Stored] public Label WaveNum;

    Action<bool>? onAnswer;

    /// <param name="onComplete">Gets the answer, once.</param>
    public void Setup(MasterWaveEvent waveEvent, Action<bool> onComplete)
    {
        onAnswer = onComplete;
        WaveNum.Text = $"{waveEvent.Waves.Count}";
        WaveBattleText.Text = waveEvent.SubFlavor.Replace("\\n", "\n");
        // Scale zero, so that the opening tween grows the box from nothing.
        Root.LocalScale = default;
    }

    /// <summary>To be waited for before the panel opens.</summary>
    public IEnumerator SetupRenderTexture() => Backdrop.Capture();

    public override bool CheckBackKeyReact() => true;

    public override void OnPressBackKey()
    {
        if (IsOpened)
            OnClickNo();
    }

    public void OnClickYes() => Answer(true);

    public void OnClickNo() => Answer(false);

    protected override Tween CreateOpenTween() => Resize(1);

    protected override Tween CreateCloseTween() => Resize(0);

    void Answer(bool isYes)
    {
        // Cleared before the call, so that a second press while the panel closes finds no
        // callback.
        var told = onAnswer;
        onAnswer = null;
        told?.Invoke(isYes);
        Close();
    }

    Tween Resize(float share) => new TweenSequence()
        .Append(Root.ScaleTo(share, MoveTime))
        .Join(Backdrop.Picture.FadeTo(share, MoveTime));
}
