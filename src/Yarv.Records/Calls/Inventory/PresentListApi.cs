using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/present/list")]
public partial class PresentListApi : ProtoGenApi<PresentListApiResponse>;
