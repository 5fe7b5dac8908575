using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/deck/current")]
public partial class DeckCurrentApi : ProtoGenApi<DeckCurrentApiResponse>;
