/*
 * Picks, for SizeFitter.Wanted, which question Layout answers; None yields null.
 */
namespace Engine;

public enum FitKind
{
    None,
    Smallest,
    Preferred,
}
