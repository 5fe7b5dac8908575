/*
 * Call 75 sets who may join the party; its response has no fields, so it carries no resulting
 * scope.
 */
namespace Yarv.Proto.Game2room;

[Call(75)]
public partial class UpdateRoomDisclosureScopeApi : ProtoGenTqxApi<UpdateRoomDisclosureScopeApiResponse>;

[Model]
public partial class UpdateRoomDisclosureScopeApiParam
{
    [Key(1)] public DisclosureScope Scope { get; set; }
}

[Model]
public partial class UpdateRoomDisclosureScopeApiResponse;
