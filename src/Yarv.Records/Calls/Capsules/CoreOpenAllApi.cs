/*
 * Defines the /core/open-all call: the request lists capsules by id, and the answer keeps super
 * skills in a list apart from the other results.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/core/open-all")]
public partial class CoreOpenAllApi : ProtoGenApi<CoreOpenAllApiResponse>;

[Model]
public partial class CoreOpenAllApiParam
{
    [Key(1)] public List<long> UserCoreIds { get; set; }
}

[Model]
public partial class CoreOpenAllApiResponse
{
    /// <summary>
    /// Nullable, like the next two lists, so check before looping.
    /// </summary>
    [Key(1)] public List<CoreResult>? CoreResults { get; set; }
    [Key(2)] public List<CoreResultUserSuperSkill>? CoreResultsUserSuperSkill { get; set; }
    [Key(3)] public List<byte[]>? Tickets { get; set; }

    /// <summary>The party, which a new character may have joined.</summary>
    [Key(4)] public UserDeck CurrentDeck { get; set; }
}
