/*
 * Carries nothing but a name, for a notification about a follower.
 */
namespace Yarv.Proto.Game2room;

[Model]
public partial class FollowerNotifyApiParam
{
    [Key(1)] public string Name { get; set; }
}
