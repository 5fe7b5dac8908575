/*
 * Selects which part of the player's data FlushDataApi asks to save.
 */
namespace Yarv.Proto.Game2room;

[ModelEnum]
public enum FlushType
{
    Ability = 0,
    Core = 1,
    /// <summary>
    /// ReloadType gives Mission the number 3, so a cast between the two enums would pick the wrong
    /// part.
    /// </summary>
    Mission = 2,
    EncounteredUser = 3,
}
