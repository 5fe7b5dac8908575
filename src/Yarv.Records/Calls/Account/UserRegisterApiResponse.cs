/*
 * Answer to /user/register: the user's id and a success flag.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class UserRegisterApiResponse
{
    [Key(1)] public int UserId { get; set; }
    [Key(2)] public bool Success { get; set; }
}
