using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/user/revive")]
public partial class UserReviveApi : ProtoGenApi<UserReviveApiResponse>;

[Model]
public partial class UserReviveApiParam
{
    /// <summary>The owned characters to bring back.</summary>
    [Key(1)] public List<long> UserCharaIds { get; set; }
}

[Model]
public partial class UserReviveApiResponse
{
    /// <summary>What is left after paying.</summary>
    [Key(1)] public int CurrentGold { get; set; }

    [Key(2)] public List<byte[]> Tickets { get; set; }
}
