namespace Yarv.Proto.Game2room;

[Call(61)]
public partial class UseOperationTicketApi : ProtoGenTqxApi;
