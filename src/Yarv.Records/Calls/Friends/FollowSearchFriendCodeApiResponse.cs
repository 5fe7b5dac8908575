/*
 * Holds the one user that a friend code search found, or null.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class FollowSearchFriendCodeApiResponse
{
    [Key(1)] public UserFollow? UserFollow { get; set; }
}
