using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/chara/change-job")]
public partial class CharaChangeJobApi : ProtoGenApi<CharaChangeJobApiResponse>;
