/*
 * Turns the efficacy and element of a hit into effect ids, colours and sizes, without any state of
 * its own. Flags can be combined, so the order of the checks decides which one shows. DamageData
 * picks its effect with GetEffectId, and GetEffectIds lists the same ids for loading, so an id
 * added to one belongs in the other too.
 */
using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>How a hit looks: its effect, and the colours and sizes of its number.</summary>
public static class DamageEffectUtil
{
    const float EffectiveElementRatio = 1.5f;
    const float ResistElementRatio = 0.6f;

    public static int GetEffectId(DamageData damage)
    {
        // Killer goes before the element: a killer hit with an effective element still shows
        // KillerHit.
        if (damage.HitEfficacy.Contains(HitEfficacy.Killer))
            return Effects.KillerHit;
        if (damage.HitEfficacy.Contains(HitEfficacy.EffectiveElement))
            return Effects.StrongHitOf(damage.Element);
        if ((damage.HitEfficacy & (HitEfficacy.Guard | HitEfficacy.ResistWeapon | HitEfficacy.Counter)) != 0)
            return Effects.Guarded;
        return damage.Element == ElementType.None ? Effects.Hit : Effects.HitOf(damage.Element);
    }

    /// <summary>All that a hit may show, to be loaded before a fight.</summary>
    public static IEnumerable<int> GetEffectIds()
    {
        yield return Effects.Hit;
        yield return Effects.Guarded;
        yield return Effects.KillerHit;
        // Counts through the enum's numbers, so an element numbered outside Fire to Dark would be
        // left out.
        for (var element = ElementType.Fire; element <= ElementType.Dark; element++)
            yield return Effects.HitOf(element);
        for (var element = ElementType.Fire; element <= ElementType.Dark; element++)
            yield return Effects.StrongHitOf(element);
    }

    /// <summary>
    /// Critical is asked before Killer, so a hit that is both is yellow. Enemy damage with neither
    /// falls through to white.
    /// </summary>
    public static Color GetFontColor(ParameterEffectData.ColorType type, HitEfficacy efficacy) => type switch
    {
        ParameterEffectData.ColorType.ToUserDamage => new Color32(255, 40, 40),
        ParameterEffectData.ColorType.ToEnemyDamage when efficacy.Contains(HitEfficacy.Critical) => new Color32(255, 255, 0),
        ParameterEffectData.ColorType.ToEnemyDamage when efficacy.Contains(HitEfficacy.Killer) => new Color32(255, 165, 0),
        ParameterEffectData.ColorType.Heal => new Color32(32, 255, 0),
        ParameterEffectData.ColorType.SpHeal => new Color32(255, 100, 190),
        _ => Color.White,
    };

    public static (Color Text, Color Outline) GetElementFontColor(ElementType element) => element switch
    {
        ElementType.Fire => (new Color32(255, 144, 120), new Color32(140, 0, 0)),
        ElementType.Water => (new Color32(120, 238, 255), new Color32(0, 68, 58)),
        ElementType.Wood => (new Color32(210, 255, 120), new Color32(25, 96, 30)),
        ElementType.Light => (new Color32(255, 255, 120), new Color32(160, 90, 0)),
        ElementType.Dark => (new Color32(200, 200, 255), new Color32(88, 5, 175)),
        _ => (Color.White, Color.Black),
    };

    /// <param name="start">Of the number, when it appears.</param>
    /// <param name="sub">Of the element's part, which hangs on the number and keeps its own size.</param>
    /// <returns>The number isn't a plain one.</returns>
    public static bool TryGetFontSize(HitEfficacy efficacy, out float start, out float sub, out float end)
    {
        // Strong wins over weak: a critical hit with a resisted weapon still goes from 2 to 1.5.
        var strong = (efficacy & (HitEfficacy.EffectiveWeapon | HitEfficacy.Critical | HitEfficacy.Killer)) != 0;
        var weak = efficacy.Contains(HitEfficacy.ResistWeapon);
        (start, end) = strong ? (2, 1.5f) : weak ? (1.1f, 0.6f) : (1.5f, 1f);
        // Dividing by the number's final size cancels that size for the part hanging on it. A
        // strong number ends at 1.5, so sub is about 0.67; an effective element raises it to 1,
        // which shows as 1.5.
        sub = 1 / end;
        if (efficacy.Contains(HitEfficacy.EffectiveElement))
            sub *= EffectiveElementRatio;
        else if (efficacy.Contains(HitEfficacy.ResistElement))
            sub *= ResistElementRatio;
        else
            return strong || weak;
        // The element alone makes the hit special here, even when the number itself has the plain
        // sizes 1.5 and 1.
        return true;
    }
}
