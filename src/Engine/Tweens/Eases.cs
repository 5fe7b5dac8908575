/*
 * Turns a share of time into a share of the way. At settles the ends and picks the variant; In
 * holds one curve for each family, and Out and InOut derive theirs by mirroring and halving it.
 * The flashes first bend the time by the quadratic curve and then run it through Flash.
 */
using System;

namespace Engine;

public static class Eases
{
    const double Overshoot = 1.70158;

    /// <summary>Share of the way after that share of the time. It starts at 0 and ends at 1, exactly; some go beyond in between.</summary>
    public static double At(this Ease ease, double share)
    {
        // The curves alone can miss their ends: InExpo would start at 2^-10, about 0.001.
        if (share <= 0)
            return 0;
        if (share >= 1)
            return 1;
        // The last case relies on the enum running in threes from InSine: in, out, in-out. A value
        // 4 after InSine leaves 1, so it is the out form of the family 3 after InSine.
        return ease switch
        {
            Ease.Default => Out(Ease.InQuad, share),
            Ease.Linear => share,
            Ease.Flash => Flash(share),
            Ease.InFlash => Flash(In(Ease.InQuad, share)),
            Ease.OutFlash => Flash(Out(Ease.InQuad, share)),
            Ease.InOutFlash => Flash(InOut(Ease.InQuad, share)),
            _ => ((ease - Ease.InSine) % 3) switch
            {
                0 => In(ease, share),
                1 => Out(ease - 1, share),
                _ => InOut(ease - 2, share),
            },
        };
    }

    /// <summary>
    /// The curve turned by half a circle: quadratic at 0.25 gives 1 - 0.75² = 0.4375.
    /// </summary>
    static double Out(Ease family, double t) => 1 - In(family, 1 - t);

    /// <summary>
    /// Each half is the curve at half size, so they meet at 0.5; quadratic gives 0.125 at 0.25 and
    /// 0.875 at 0.75.
    /// </summary>
    static double InOut(Ease family, double t) => t < 0.5 ? In(family, 2 * t, true) / 2 : 1 - In(family, 2 - 2 * t, true) / 2;

    /// <summary>In-out eases that swing beyond their ends do so further and slower.</summary>
    static double In(Ease family, double t, bool inOut = false) => family switch
    {
        Ease.InSine => 1 - Math.Cos(t * Math.PI / 2),
        Ease.InQuad => t * t,
        Ease.InCubic => t * t * t,
        Ease.InQuart => t * t * t * t,
        Ease.InQuint => t * t * t * t * t,
        Ease.InExpo => Math.Pow(2, 10 * (t - 1)),
        Ease.InCirc => 1 - Math.Sqrt(1 - t * t),
        Ease.InElastic => Elastic(t, inOut ? 0.45 : 0.3),
        Ease.InBack => Back(t, inOut ? Overshoot * 1.525 : Overshoot),
        Ease.InBounce => 1 - Bounce(1 - t),
        _ => t,
    };

    /// <summary>
    /// The quarter period in the phase makes the sine -1 at t = 1, so the swing ends on 1.
    /// </summary>
    static double Elastic(double t, double period) =>
        -Math.Pow(2, 10 * (t - 1)) * Math.Sin((t - 1 - period / 4) * 2 * Math.PI / period);

    /// <summary>
    /// Below zero until t reaches overshoot / (overshoot + 1), about 0.63 for the plain constant.
    /// </summary>
    static double Back(double t, double overshoot) => t * t * ((overshoot + 1) * t - overshoot);

    /// <summary>
    /// Four arcs of one parabola, each shifted to its own lowest point; neighbours meet at height
    /// 1, as at t = 1 / 2.75.
    /// </summary>
    static double Bounce(double t)
    {
        const double Steepness = 7.5625;
        var (middle, height) = t switch
        {
            < 1 / 2.75 => (0, 0),
            < 2 / 2.75 => (1.5 / 2.75, 0.75),
            < 2.5 / 2.75 => (2.25 / 2.75, 0.9375),
            _ => (2.625 / 2.75, 0.984375),
        };
        t -= middle;
        return Steepness * t * t + height;
    }

    /// <summary>There, back and there again.</summary>
    static double Flash(double t) => 1 - Math.Abs(1 - 3 * t % 2);
}
