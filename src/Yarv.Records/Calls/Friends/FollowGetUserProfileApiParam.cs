/*
 * Carries the id of the one user whose profile is wanted.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class FollowGetUserProfileApiParam
{
    [Key(1)] public int UserId { get; set; }
}
