/*
 * Tells whether a badge is a plain mark or shows a number.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum PhoneBadgeType
{
    /// <summary>
    /// BadgeParam is 1 with this kind.
    /// </summary>
    Flag = 1,
    /// <summary>
    /// BadgeParam holds the number to show, so 5 shows as 5.
    /// </summary>
    Count = 2,
}
