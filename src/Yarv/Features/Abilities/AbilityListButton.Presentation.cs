using System;
using System.Numerics;
using Engine;

namespace Yarv;

// What is new: an ability is uncovered, or its level is stamped anew, while a strip beside it tells what each effect is worth now.
public sealed partial class AbilityListButton
{
    const double OpenTime = 0.15;
    const double FadeTime = 0.2;
    const double CountTime = 0.4;
    const double StampTime = 0.2;

    /// <summary>Beyond this place of the grid, the strip lies to the left.</summary>
    const float LastOfLeftHalf = 300;

    const float StripOverlap = 8;

    /// <summary>Shines behind a new ability until it is uncovered.</summary>
    [Stored] public SceneObject GetEffectImage;

    /// <summary>Bounces meanwhile.</summary>
    [Stored] public Transform BikkuriImage;

    /// <summary>The sheet over a new ability whose turn hasn't come.</summary>
    [Stored] public Image GetEffectIgnoreImage;

    [Stored] public ParticleSystem BreakEffect;
    [Stored] public Image LightEffect;
    [Stored] public SceneObject NewImage;
    [Stored] public Label NextLevelText;
    [Stored] public EnchantUI StatusUp;

    Tween? bounce;
    TweenSequence? presentation;

    public bool IsNew => GetBeforeAbilityLevel == 0 && Ability.AbilityLevel > 0;

    /// <summary>Also true for a new ability that has risen since.</summary>
    public bool IsRaised => Ability.AbilityLevel != GetBeforeAbilityLevel && Ability.AbilityLevel >= 2;

    /// <summary>From the moment at which it may be tapped until it has been uncovered.</summary>
    public bool IsGetAnimation { get; private set; }

    bool IsWaitingForTap => IsGetAnimation && presentation is null;

    /// <summary>Shows the ability as the player knew it. An event can point at a new one by its name.</summary>
    public void Prepare()
    {
        ShowLevel(System.Math.Max(GetBeforeAbilityLevel, 1));
        if (!IsNew)
            return;
        Name = "GetAbilityButton";
        AbilityName.Object.Active = LevelText.Object.Active = false;
        GetEffectIgnoreImage.Object.Active = true;
        GetEffectIgnoreImage.Colour = Color.White;
    }

    public void TakeSheetOff() => GetEffectIgnoreImage.Object.Active = false;

    /// <summary>Lets the player uncover it. Only now does it shine, as a tap did nothing before.</summary>
    public void AwaitTap()
    {
        IsGetAnimation = GetEffectImage.Active = BikkuriImage.Object.Active = true;
        bounce = SmartPhoneHomeButton.CreateBounceTween(BikkuriImage, 0.2, 0.15, 0.1);
        AbilityIcon.Image.Colour = Color.White;
        GetEffectIgnoreImage.FadeTo(0, FadeTime);
    }

    /// <summary>Stamps the new level over the old one.</summary>
    public IWaitable RaiseLevel()
    {
        presentation = new TweenSequence()
            .Insert(0.2, () =>
            {
                Flash(Cues.Tick);
                NextLevelText.Text = LevelName(Ability.AbilityLevel);
                NextLevelText.Object.Active = true;
            })
            .Insert(0.2, NextLevelText.Transform.ScaleTo(1, StampTime).From(new Vector3(10)))
            .Insert(0.4, () =>
            {
                Play(Cues.Friend);
                LevelText.Object.Active = false;
            })
            .Insert(0.6, () => LightEffect.Object.Active = false)
            .OnComplete(ShowAsSeen);
        TellEffects(presentation, Ability.PrevLevel, Ability.AbilityLevel);
        return presentation;
    }

    /// <summary>Cuts short whatever it shows or waits for. The player has seen it all then.</summary>
    public void ShowAsSeen()
    {
        Ability.PrevLevel = Ability.AbilityLevel;
        ClearPresentation();
        ShowLevel(Ability.AbilityLevel);
        NewImage.Active = IsNew;
    }

    static void Play(string sound) => SoundManager.I.PlayOnce(SoundType.SE, sound);

    void Uncover()
    {
        IgnoreTap = false;
        presentation = new TweenSequence()
            .Callback(() =>
            {
                GetEffectImage.Active = BikkuriImage.Object.Active = false;
                BreakEffect.Object.Active = true;
                Play(Cues.Bursts);
            })
            .Insert(0.2, () => Flash(Cues.Tick))
            .Insert(0.6, () =>
            {
                LightEffect.Object.Active = false;
                AbilityName.Object.Active = LevelText.Object.Active = true;
            })
            .Insert(0.9, () => NewImage.Active = true)
            .Insert(1.3, () => Ability.PrevLevel = System.Math.Max(Ability.PrevLevel, 1))
            .OnComplete(() =>
            {
                IsGetAnimation = false;
                presentation = null;
            });
        TellEffects(presentation, 0, 1);
    }

    void Flash(string sound)
    {
        LightEffect.Object.Active = true;
        Play(sound);
    }

    /// <summary>One effect after the other counts up. Those that stay as they are aren't told.</summary>
    void TellEffects(TweenSequence steps, int before, int after)
    {
        var (strip, at) = (StatusUp.Transform, 0.5);
        for (var i = 0; i < AbilityUtils.EnchantEffectMaxNum; i++)
        {
            var effect = AbilityUtils.GetEnchantEffectId(master, i);
            var (from, to) = (AbilityUtils.CalcEnchantEffectArg(master, i, before), AbilityUtils.CalcEnchantEffectArg(master, i, after));
            if (effect <= 0 || from == to)
                continue;
            if (from == 0)
                from = to;          // "+0%" reads as if it were worth nothing
            if (at == 0.5)
            {
                steps.Insert(at, () => OpenStrip(effect, from)).Insert(at, strip.ScaleTo(Axis.X, 1, OpenTime).From(0));
                at += OpenTime;
            }
            else
            {
                steps.Insert(at, StatusUp.ChildCanvasGroup.FadeTo(0, FadeTime))
                    .Insert(at + FadeTime, () => StatusUp.Setup(effect, from, master))
                    .Insert(at + FadeTime, StatusUp.ChildCanvasGroup.FadeTo(1, FadeTime));
                at += 2 * FadeTime + 0.1;
            }

            steps.Insert(at + 0.2, Tween.To(() => (float)from, value => StatusUp.CountUpValue(effect, (int)MathF.Floor(value), master), to, CountTime));
            at += 0.2 + 2 * CountTime;
        }

        if (at > 0.5)
            steps.Insert(at, strip.ScaleTo(Axis.X, 0, OpenTime));
    }

    void OpenStrip(int effect, int value)
    {
        var (row, strip) = ((RectTransform)Transform, (RectTransform)StatusUp.Transform);
        var isLeft = row.AnchoredPosition.X > LastOfLeftHalf;
        strip.Pivot = new Vector2(isLeft ? 1 : 0, 0.5f);
        strip.AnchorMin = strip.AnchorMax = new Vector2(isLeft ? 0 : 1, 0.5f);
        strip.AnchoredPosition = strip.AnchoredPosition with { X = isLeft ? StripOverlap : -StripOverlap };
        StatusUp.ChildCanvasGroup.Alpha = 1;
        StatusUp.Object.Active = true;
        StatusUp.Setup(effect, value, master);
    }

    void ClearPresentation()
    {
        bounce?.Kill();
        var ended = presentation;
        (bounce, presentation, IsGetAnimation) = (null, null, false);
        ended?.Kill();
        Tween.Kill(AbilityIcon.Image);
        foreach (var part in (SceneObject[])[
            GetEffectImage, BikkuriImage.Object, GetEffectIgnoreImage.Object, BreakEffect.Object, LightEffect.Object, NewImage, NextLevelText.Object,
            StatusUp.Object])
            part.Active = false;
        AbilityName.Object.Active = LevelText.Object.Active = true;
    }
}
