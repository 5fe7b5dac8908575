using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The time of day, with a sun and a moon that cross its sky from right to left.</summary>
public sealed class ClockWindow : BehaviourBase
{
    const int MinutesOfDay = 24 * 60;

    /// <summary>From the middle to either end of the sky.</summary>
    const float SkyHalf = 50;

    /// <summary>The digits' heights differ, and so do their middles.</summary>
    static readonly float[] OffsetYs = [-0.5f, -0.5f, 0, -0.5f, 0, -0.5f, -0.5f, 0, -0.5f, -0.5f];

    /// <summary>The digits from 0 to 9.</summary>
    [Stored] public Sprite[] Numbers = [];

    /// <summary>Tens and ones.</summary>
    [Stored] public Image[] Hours = [];

    [Stored] public Image[] Minutes = [];

    [Stored] public Image Sun;
    [Stored] public Image Moon;

    public void SetTime(int hour, int min)
    {
        Hours[0].Object.Active = hour > 9;
        SetSprite(Hours[0], hour / 10);
        SetSprite(Hours[1], hour % 10);
        SetSprite(Minutes[0], min / 10);
        SetSprite(Minutes[1], min % 10);

        var minute = hour * 60 + min;
        var height = Sun.RectTransform.AnchoredPosition.Y;
        Sun.RectTransform.AnchoredPosition = new Vector2(Along(minute), height);
        Moon.RectTransform.AnchoredPosition = new Vector2(Along((minute + MinutesOfDay / 2) % MinutesOfDay), height);
    }

    static float Along(int minute) => SkyHalf - 2 * SkyHalf * System.Math.Clamp((float)minute / MinutesOfDay, 0, 1);

    void SetSprite(Image target, int num)
    {
        if (num < 0 || num >= Numbers.Length || target.Sprite == Numbers[num])
            return;
        target.Sprite = Numbers[num];
        target.SetNativeSize();
        target.RectTransform.AnchoredPosition = target.RectTransform.AnchoredPosition with { Y = OffsetYs[num] };
    }
}
