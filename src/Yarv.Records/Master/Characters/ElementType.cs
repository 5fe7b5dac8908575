/*
 * Numbers the elements; None is 0, so an unset field has no element, and ElementRules finds no
 * victim for it.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum ElementType
{
    None = 0,
    Fire = 1,
    Water = 2,
    Wood = 3,
    Light = 4,
    Dark = 5,
}
