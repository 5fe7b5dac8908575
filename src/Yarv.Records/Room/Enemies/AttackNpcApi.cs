namespace Yarv.Proto.Game2room;

[Call(36)]
public partial class AttackNpcApi : ProtoGenTqxApi;
