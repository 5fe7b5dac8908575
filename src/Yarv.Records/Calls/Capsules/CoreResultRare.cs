/*
 * Grades a capsule's result from C to S; unlike CoreRare, it has no Ss.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum CoreResultRare
{
    C = 0,
    B = 1,
    A = 2,
    S = 3,
}
