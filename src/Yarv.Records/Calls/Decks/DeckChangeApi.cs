using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/deck/change")]
public partial class DeckChangeApi : ProtoGenApi<DeckChangeApiResponse>;
