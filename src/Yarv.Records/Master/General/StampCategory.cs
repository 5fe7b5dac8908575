/*
 * Sorts chat stamps by what they say; each MasterStamp carries one value.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum StampCategory
{
    None = 0,
    Yes = 1,
    No = 2,
    Thanks = 3,
}
