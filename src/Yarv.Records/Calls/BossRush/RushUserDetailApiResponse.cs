/*
 * Answer to /rush/user-detail: a user's name, title and characters, and an emblem that may be
 * null.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class RushUserDetailApiResponse
{
    [Key(1)] public string Name { get; set; }
    [Key(2)] public int HonoraryTitleId { get; set; }
    [Key(3)] public Emblem? Emblem { get; set; }
    [Key(4)] public List<RushRankUserCharacter> Characters { get; set; }
}
