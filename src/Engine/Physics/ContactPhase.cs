/*
 * Selects which handler Component.Tell calls; End takes its default branch.
 */
namespace Engine;

enum ContactPhase
{
    Begin,
    Stay,
    End,
}
