/*
 * Answer to /user/check-current-gold: a single number, the current gold.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class UserCheckCurrentGoldApiResponse
{
    [Key(1)] public int CurrentGold { get; set; }
}
