using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class CoreOpenAllApiResponse
{
    [Key(1)] public List<CoreResult>? CoreResults { get; set; }
    [Key(2)] public List<CoreResultUserSuperSkill>? CoreResultsUserSuperSkill { get; set; }
    [Key(3)] public List<byte[]>? Tickets { get; set; }

    /// <summary>The party, which a new character may have joined.</summary>
    [Key(4)] public UserDeck CurrentDeck { get; set; }
}
