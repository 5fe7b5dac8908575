/*
 * Selects the side that IsCheckTargetDir tests; Front is the default.
 */
namespace Vistrel.Conditions.YarvCharacter;

public enum TargetDir
{
    Front,
    Back,
}
