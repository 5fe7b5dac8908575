using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/advanced/get-account")]
public partial class AdvancedGetAccountApi : ProtoGenApi<AdvancedGetAccountApiResponse>;
