namespace Yarv.Proto.Game2room;

[Call(54)]
public partial class SearchMeetingNumberApi : ProtoGenTqxApi<SearchMeetingNumberApiResponse>;
