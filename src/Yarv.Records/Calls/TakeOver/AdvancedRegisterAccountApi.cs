using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/advanced/register-account")]
public partial class AdvancedRegisterAccountApi : ProtoGenApi<AdvancedRegisterAccountApiResponse>;
