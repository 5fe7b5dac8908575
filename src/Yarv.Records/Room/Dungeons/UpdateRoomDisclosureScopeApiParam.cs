/*
 * The request of UpdateRoomDisclosureScopeApi; a scope left unset is 0, which is Close.
 */
namespace Yarv.Proto.Game2room;

[Model]
public partial class UpdateRoomDisclosureScopeApiParam
{
    [Key(1)] public DisclosureScope Scope { get; set; }
}
