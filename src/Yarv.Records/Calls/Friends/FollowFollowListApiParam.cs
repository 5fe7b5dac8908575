/*
 * Holds the request of the follow list call: a page number.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class FollowFollowListApiParam
{
    [Key(1)] public int Page { get; set; }
}
