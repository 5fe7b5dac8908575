/*
 * Carries the name to search for and the page of results wanted.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class FollowSearchUserNameApiParam
{
    [Key(1)] public string Name { get; set; }
    [Key(2)] public int Page { get; set; }
}
