/*
 * Tests sets of flags: Contains needs all bits of its flag, IsInvalidReaction any of three.
 */
namespace Yarv;

public static class HitEfficacyExtensions
{
    /// <summary>
    /// Asking for Normal is always true, since it has no bits.
    /// </summary>
    public static bool Contains(this HitEfficacy set, HitEfficacy flag) => (set & flag) == flag;

    /// <summary>Whoever was hit keeps its stand.</summary>
    public static bool IsInvalidReaction(this HitEfficacy set) =>
        (set & (HitEfficacy.Guard | HitEfficacy.Counter | HitEfficacy.CounterLabel)) != 0;
}
