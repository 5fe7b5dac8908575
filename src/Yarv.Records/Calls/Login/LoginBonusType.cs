/*
 * Tells which count of logins a bonus goes by; a default of 0 names none.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum LoginBonusType
{
    Daily = 1,
    Continuous = 2,
    TotalCount = 3,
}
