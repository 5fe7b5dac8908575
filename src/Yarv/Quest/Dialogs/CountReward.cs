using System;
using System.Globalization;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>How much of something was won. It can count up to that, while a coin hops.</summary>
public sealed class CountReward : Component
{
    const double CountTime = 1;
    const double HopTime = 0.1;
    const int Hops = 10;
    const float HopHeight = 20;

    [Stored] public Label CountText;

    /// <summary>The coin.</summary>
    [Stored] public RectTransform EffectIcon;

    /// <summary>Spreads and fades with each hop.</summary>
    [Stored] public Image BaseEffectIcon;

    [Stored] public string CoinSEName = "se_00000016";

    int countNum;

    /// <summary>Hides itself for 0.</summary>
    public void Setup(int count)
    {
        countNum = count;
        CountText.Text = "0";
        Object.Active = count > 0;
    }

    /// <summary>Shows the whole number at once.</summary>
    public void EndSet() => CountText.Text = $"{countNum}";

    /// <param name="onFinish">Always runs.</param>
    public void PlayEffectCountUp(Action? onFinish)
    {
        if (!Object.Active)
        {
            onFinish?.Invoke();
            return;
        }

        var shown = 0;
        Tween.To(() => shown, count => CountText.Text = (shown = count).ToString("N0", CultureInfo.InvariantCulture), countNum, CountTime)
            .On(this).OnComplete(() => onFinish?.Invoke());
        var rest = EffectIcon.LocalPosition;
        var hopping = new TweenSequence();
        for (var i = 0; i < Hops; i++)
            hopping.Callback(() => EffectIcon.LocalPosition = rest + new Vector3(0, HopHeight, 0))
                .Append(EffectIcon.LocalMoveTo(rest, HopTime))
                .Callback(() => SoundManager.I.PlayOnce(SoundType.SE, CoinSEName));
        hopping.On(this);
        BaseEffectIcon.Transform.ScaleTo(3, HopTime).Loops(Hops).On(this);
        BaseEffectIcon.FadeTo(0, HopTime).Loops(Hops).On(this);
    }
}
