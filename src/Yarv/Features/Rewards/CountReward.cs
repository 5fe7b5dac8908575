using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>How much of one thing was won. It can be counted up, while a coin hops beside the number.</summary>
public sealed class CountReward : Component
{
    const int Hops = 10;
    const double HopTime = 0.1;
    const float HopHeight = 20;

    [Stored] public Label CountText;
    [Stored] public RectTransform EffectIcon;

    /// <summary>Swells and fades with each hop.</summary>
    [Stored] public Image BaseEffectIcon;

    ISoundSource? source;
    Tween? counting;
    float ground;
    int countNum;

    /// <summary>Hidden while there is nothing.</summary>
    public void Setup(int count)
    {
        counting?.Complete();
        countNum = count;
        Object.Active = count > 0;
    }

    /// <summary>Shows the amount at once.</summary>
    public void EndSet()
    {
        counting?.Complete();
        CountText.Text = $"{countNum}";
    }

    /// <param name="onFinish">Runs at once if there is nothing to count.</param>
    public void PlayEffectCountUp(Action? onFinish = null)
    {
        counting?.Complete();
        if (!Object.Active)
        {
            onFinish?.Invoke();
            return;
        }

        counting = new TweenSequence()
            .Append(Tween.To(static () => 0, shown => CountText.Text = $"{shown:N0}", countNum, Hops * HopTime))
            .Join(EffectIcon.LocalMoveTo(Axis.Y, ground, HopTime).From(ground + HopHeight).Ease(Ease.Linear).Loops(Hops).OnLoop(source.SafePlay))
            .Join(BaseEffectIcon.Transform.ScaleTo(3, HopTime).From(Vector3.One).Ease(Ease.Linear).Loops(Hops))
            .Join(BaseEffectIcon.FadeTo(0, HopTime).From(1).Loops(Hops))
            .On(this)
            .OnComplete(onFinish);
    }

    protected override void OnCreated()
    {
        CountText.Text = "0";
        ground = EffectIcon.LocalPosition.Y;
        source = SoundManager.IsValid ? SoundManager.I.Load(SoundType.SE, Cues.CoinHops) : null;
    }

    protected override void OnDestroyed() => source.SafeRelease();
}
