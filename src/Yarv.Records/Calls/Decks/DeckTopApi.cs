using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/deck/top")]
public partial class DeckTopApi : ProtoGenApi<DeckTopApiResponse>;
