using System;
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A gauge that runs on to its next mark, with a number beside it and a light at its end.</summary>
static class GaugeFilling
{
    const double FillTime = 1;
    const int Ticks = 3;

    /// <summary>What nothing is needed for is full.</summary>
    public static float Share(int value, int need) => need > 0 ? System.Math.Clamp((float)value / need, 0, 1) : 1;

    /// <summary>Puts a light where the gauge ends.</summary>
    public static void PutLight(Image light, float share)
    {
        var rect = light.RectTransform;
        rect.AnchorMin = rect.AnchorMax = new Vector2(share, 0.5f);
    }

    public static IEnumerator Run(Image gauge, Image light, Label count, (int From, int To) numbers, float share, Action onTick)
    {
        var (start, ticks) = (gauge.FillAmount, 0);
        for (var elapsed = 0.0; elapsed < FillTime; elapsed += Clock.Delta)
        {
            if (elapsed * Ticks >= ticks * FillTime)
            {
                ticks++;
                onTick();
            }

            Show((float)Ease.Default.At(elapsed / FillTime));
            yield return null;
        }

        Show(1);

        void Show(float way)
        {
            gauge.FillAmount = start + (share - start) * way;
            PutLight(light, gauge.FillAmount);
            count.Text = ((int)(numbers.From + (numbers.To - numbers.From) * way)).ToString();
        }
    }
}
