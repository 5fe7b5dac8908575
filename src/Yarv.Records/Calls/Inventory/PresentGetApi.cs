using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/present/get")]
public partial class PresentGetApi : ProtoGenApi<PresentGetApiResponse>;

[Model]
public partial class PresentGetApiParam
{
    [Key(1)] public List<long> UserPresentIds { get; set; }
}

[Model]
public partial class PresentGetApiResponse
{
    /// <summary>How many presents could not be received.</summary>
    [Key(1)] public int DeniedNum { get; set; }

    [Key(2)] public User User { get; set; }
    [Key(3)] public int CurrentGold { get; set; }

    /// <summary>Only the stacks that changed.</summary>
    [Key(4)] public List<UserItem> UserItems { get; set; }

    /// <summary>Only the stacks that changed.</summary>
    [Key(5)] public List<UserFood> UserFoods { get; set; }

    [Key(6)] public List<MasterStamp>? UserEnableStamps { get; set; }

    /// <summary>Things that turned into others on receipt: each into the one at the same place of the next list.</summary>
    [Key(7)] public List<GeneralItem> TransFromItems { get; set; }

    [Key(8)] public List<GeneralItem> TransToItems { get; set; }

    /// <summary>What is on the page now.</summary>
    [Key(9)] public List<UserPresent> UserPresents { get; set; }

    [Key(10)] public int Page { get; set; }
    [Key(11)] public int MaxPage { get; set; }
    [Key(12)] public int TotalNum { get; set; }
    [Key(13)] public List<byte[]>? Tickets { get; set; }
    [Key(14)] public List<PhoneBadgeStatus> ActiveBadgeList { get; set; }

    /// <summary>The job that a present brought, if any.</summary>
    [Key(15)] public GachaJob? Job { get; set; }
}
