/*
 * Holds the request of the follower list call: a page number.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class FollowFollowerListApiParam
{
    [Key(1)] public int Page { get; set; }
}
