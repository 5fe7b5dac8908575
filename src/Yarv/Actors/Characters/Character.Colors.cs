using System;
using Engine;

namespace Yarv;

// Flashes, fades and changes of colour.
public abstract partial class Character
{
    /// <summary>In seconds, as the next one.</summary>
    const float DamageFlashTime = 0.5f;

    const float ActionFlashTime = 0.25f;

    bool isFlashing;
    Tween? damageFlashTweener;
    Tween? actionTween;
    Tween? fadeTweener;
    Tween? colorTween;

    /// <summary>The colour at rest, multiplied into the picture. Its alpha is how much of the character is seen.</summary>
    public Color BaseMulColor { get; set; } = Color.White;

    /// <summary>The colour at rest, added to the picture.</summary>
    public Color BaseAddColor { get; set; }

    public virtual void ChangeBaseMulColor(Color color) => BaseMulColor = color;

    /// <summary>Lights up and fades, unless it does already.</summary>
    public override void PlayDamageFlash(Color col)
    {
        if (damageFlashTweener is not { Waiting: true })
            damageFlashTweener = FlashTo(BaseAddColor, DamageFlashTime).From(col);
    }

    /// <summary>Glows up and down once.</summary>
    public virtual void PlayActionFlash(Color col)
    {
        if (!IsDead())
            actionTween = FlashTo(col, ActionFlashTime).From(BaseAddColor).Loops(2, Loop.BackAndForth);
    }

    public void EndActionFlash() => actionTween?.Kill();

    /// <summary>Fades away; in 0 seconds at once. A fade that runs ends first.</summary>
    public virtual void FadeOut(float duration, Action? onComplete = null)
    {
        if (duration > 0)
            SetOutline(Color.Clear);
        Fade(0, duration, () =>
        {
            SetVisible(false);
            onComplete?.Invoke();
        });
    }

    /// <inheritdoc cref="FadeOut"/>
    public virtual void FadeIn(float duration, Action? onComplete = null)
    {
        FinishFade();
        isCulled &= !IsIgnoreCulling;       // the edge of the view may have taken the character before he came on a screen
        SetVisible(true);
        Fade(1, duration, () =>
        {
            ShowOutline();
            onComplete?.Invoke();
        });
    }

    /// <summary>Makes room for an event, or comes back from it.</summary>
    public void FadeForEvent(bool fadeIn, float duration)
    {
        if (IsInvisible)
            return;
        if (fadeIn)
            FadeIn(duration);
        else
            FadeOut(duration);
    }

    public void ChangeColor(float duration, Color color, Action? onComplete = null)
    {
        SetVisible(true);
        Finish(ref colorTween);
        if (duration > 0)
            colorTween = Tween.To(this, static c => c.BaseMulColor, static (c, value) => c.BaseMulColor = value, color, duration)
                .OnComplete(End);
        else
        {
            BaseMulColor = color;
            End();
        }

        void End()
        {
            ShowOutline();
            onComplete?.Invoke();
        }
    }

    static void Finish(ref Tween? tween)
    {
        var running = tween;
        tween = null;
        running?.Complete();
    }

    void FinishFade() => Finish(ref fadeTweener);

    /// <summary>A scene may still call somebody who has gone back to his pool. He is done at once, and keeps nothing for his next life.</summary>
    void Fade(float alpha, float duration, Action onComplete)
    {
        FinishFade();
        if (duration > 0 && Initialized)
            fadeTweener = Tween.To(this, static c => c.BaseMulColor.A, static (c, value) => c.SetAlpha(value), alpha, duration)
                .OnComplete(onComplete);
        else
        {
            SetAlpha(alpha);
            onComplete();
        }
    }

    /// <summary>Fades at the edge of the view. Who is hidden for another reason stays hidden.</summary>
    void Cull(bool away, float duration)
    {
        FinishFade();
        if (isVisible && away)
        {
            Fade(0, duration, () => SetCulled(true));
            return;
        }

        SetCulled(away);
        if (!isVisible)
            return;
        SetAlpha(0);
        Fade(1, duration, ShowOutline);
    }

    void SetCulled(bool culled)
    {
        isCulled = culled;
        UpdateVisible();
    }

    void SetAlpha(float alpha) => BaseMulColor = BaseMulColor.Faded(alpha);

    void ShowOutline() => SetOutline(Color.Black);

    /// <summary>In the pool he has no looks.</summary>
    void SetOutline(Color colour) => MaterialPropertyBlock?.Set(BodyShader.OutlineColor, colour);

    Tween<Color> FlashTo(Color color, float duration) =>
        Tween.To(this, static c => c.AddColor, static (c, value) => c.Flash(value), color, duration);

    void Flash(Color color)
    {
        AddColor = color;
        isFlashing = true;
    }

    /// <summary>Shows the colours of this frame: those of a flash, or those at rest.</summary>
    void OnLateUpdateColors()
    {
        MulColor = BaseMulColor;
        if (!isFlashing)
            AddColor = BaseAddColor;
        isFlashing = false;
        SetColor(MulColor, AddColor);
    }
}
