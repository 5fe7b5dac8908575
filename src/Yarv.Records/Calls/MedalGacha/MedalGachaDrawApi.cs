using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/medal-gacha/draw")]
public partial class MedalGachaDrawApi : ProtoGenApi<MedalGachaDrawApiResponse>;
