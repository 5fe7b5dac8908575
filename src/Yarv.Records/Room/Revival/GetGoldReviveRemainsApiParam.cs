using Sunderbow.ProtoGen;

namespace Yarv.Proto.Game2room;

[Model]
public partial class GetGoldReviveRemainsApiParam;
