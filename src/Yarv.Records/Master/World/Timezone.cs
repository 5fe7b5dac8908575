/*
 * Times of day, not UTC offsets, held as an int in MasterEnvironment.TimezoneId.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum Timezone
{
    Morning = 0,
    Day = 1,
    Evening = 2,
    Night = 3,
    Dark = 4,
    Mystic = 5,
}
