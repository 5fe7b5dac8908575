/*
 * Answer to /user/change-name: a success flag and the user's record.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class UserChangeNameApiResponse
{
    [Key(1)] public bool Success { get; set; }
    [Key(2)] public User User { get; set; }
}
