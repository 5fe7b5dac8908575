/*
 * What /rush/user-detail sends: a user, a rush and a season.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class RushUserDetailApiParam
{
    [Key(1)] public int UserId { get; set; }
    [Key(2)] public int RushId { get; set; }
    [Key(3)] public int Season { get; set; }
}
