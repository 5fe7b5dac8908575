/*
 * Grades a capsule's rarity, with numbers rising from C to Ss.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum CoreRare
{
    C = 0,
    B = 1,
    A = 2,
    S = 3,
    Ss = 4,
}
