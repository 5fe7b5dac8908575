/*
 * Selects what ReloadInfoApi asks to load anew; one request can list several of these.
 */
namespace Yarv.Proto.Game2room;

[ModelEnum]
public enum ReloadType
{
    Ability = 0,
    Core = 1,
    User = 2,
    Mission = 3,
    Food = 4,
    HonoraryTitle = 5,
}
