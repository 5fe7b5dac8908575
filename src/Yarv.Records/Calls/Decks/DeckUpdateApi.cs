using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/deck/update")]
public partial class DeckUpdateApi : ProtoGenApi<DeckUpdateApiResponse>;
