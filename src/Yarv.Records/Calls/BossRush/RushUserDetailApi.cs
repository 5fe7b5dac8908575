/*
 * Defines the /rush/user-detail call: the request names a user, a rush and a season, and the
 * answer describes that user by name, title, emblem and characters.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/rush/user-detail")]
public partial class RushUserDetailApi : ProtoGenApi<RushUserDetailApiResponse>;

[Model]
public partial class RushUserDetailApiParam
{
    [Key(1)] public int UserId { get; set; }
    [Key(2)] public int RushId { get; set; }
    [Key(3)] public int Season { get; set; }
}

[Model]
public partial class RushUserDetailApiResponse
{
    [Key(1)] public string Name { get; set; }
    [Key(2)] public int HonoraryTitleId { get; set; }
    /// <summary>
    /// May be null, so check before use.
    /// </summary>
    [Key(3)] public Emblem? Emblem { get; set; }
    [Key(4)] public List<RushRankUserCharacter> Characters { get; set; }
}
