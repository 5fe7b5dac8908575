using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/policy/agree")]
public partial class PolicyAgreeApi : ProtoGenApi<PolicyAgreeApiResponse>;

[Model]
public partial class PolicyAgreeApiParam;

[Model]
public partial class PolicyAgreeApiResponse;
