/*
 * Carries the friend code to look up, as a single string.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class FollowSearchFriendCodeApiParam
{
    [Key(1)] public string FollowCode { get; set; }
}
