/*
 * Carries only the id of the user whom the leave notification is about.
 */
namespace Yarv.Proto.Game2room;

[Model]
public partial class LeaveNotifyApiParam
{
    [Key(1)] public int UserId { get; set; }
}
