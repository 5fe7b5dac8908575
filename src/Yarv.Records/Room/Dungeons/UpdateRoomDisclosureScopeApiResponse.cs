namespace Yarv.Proto.Game2room;

[Model]
public partial class UpdateRoomDisclosureScopeApiResponse;
