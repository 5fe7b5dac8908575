using System;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Gives or takes hit or skill points. The two parameters behind the strength are the colour of the number and the least amount.
/// </summary>
class EnchantPointsBehavior(EnchantEffectData data) : EnchantBehavior(data)
{
    const int Sp = 2;

    readonly PointAffecter affecter = new(
        IsAboutSp(data), data.Layout.IsShare(data.Parameters), data.Parameters[data.Layout.Value + 2], ColourOf(data.Parameters[data.Layout.Value + 1]),
        data.Type != EnchantEffectType.Sp || data.Parameters[5] == 0);

    /// <summary>The strength never falls below it.</summary>
    int Least => affecter.Least;

    public void Apply(BaseObject target) => affecter.Apply(target, Strength);

    public override void Modify(float change, bool isShare)
    {
        if (Type is not (EnchantEffectType.TriggerHp or EnchantEffectType.Curse))
            Strength = MathF.Max(Strength + (isShare ? OwnStrength * change : change), Least);
    }

    static bool IsAboutSp(EnchantEffectData data) => data.Type switch
    {
        EnchantEffectType.Sp => true,
        EnchantEffectType.Absorb => data.Parameters[0] == Sp,
        EnchantEffectType.Curse => data.Parameters[2] == Sp,
        _ => false,
    };

    /// <param name="rgb">Red in the lowest byte; below 1 for the usual colour.</param>
    static Color? ColourOf(int rgb) => rgb < 1 ? null : new Color32((byte)rgb, (byte)(rgb >> 8), (byte)(rgb >> 16));
}
