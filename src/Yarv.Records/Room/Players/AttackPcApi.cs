namespace Yarv.Proto.Game2room;

[Call(23)]
public partial class AttackPcApi : ProtoGenTqxApi;
