using System;
using System.Collections;
using Engine;

namespace Yarv;

/// <summary>A number that runs up to how much was won, with a knock and a sound now and then.</summary>
static class CountUp
{
    const float PunchSize = 1.1f;
    const double PunchTime = 0.1;

    /// <summary>So many are counted in a second, and more don't take longer.</summary>
    const double Speed = 20;

    public static IEnumerator Run(Label label, int target, Func<ISoundSource> sound, Transform? shown = null) =>
        Run(label, target, System.Math.Min(1, target / Speed), sound, shown);

    /// <param name="shown">Is knocked along with the number.</param>
    public static IEnumerator Run(Label label, int target, double seconds, Func<ISoundSource> sound, Transform? shown = null)
    {
        var nextPunch = 0.0;
        for (var elapsed = 0.0; elapsed < seconds; elapsed += Clock.Delta)
        {
            var text = $"{(int)System.Math.Floor(target * elapsed / seconds + 0.5)}";
            if (text != "0" && text != label.Text)
            {
                label.Text = text;
                if (elapsed >= nextPunch)
                {
                    Punch();
                    nextPunch += PunchTime;
                }
            }

            yield return null;
        }

        if (label.Text == $"{target}")
            yield break;
        label.Text = $"{target}";
        Punch();

        void Punch()
        {
            Knock(label.Transform);
            if (shown != null)
                Knock(shown!);
            sound().Play();
        }
    }

    /// <summary>A little larger for a moment.</summary>
    public static void Knock(Transform transform)
    {
        Tween.Kill(transform);
        transform.ScaleTo(1, PunchTime).From(new(PunchSize)).Ease(Ease.Linear);
    }
}
