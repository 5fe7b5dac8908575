using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/medal-gacha/top")]
public partial class MedalGachaTopApi : ProtoGenApi<MedalGachaTopApiResponse>;
