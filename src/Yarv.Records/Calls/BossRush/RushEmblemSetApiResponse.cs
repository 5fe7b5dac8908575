/*
 * Answer to /rush/emblem-set: a list of emblems, not just one.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class RushEmblemSetApiResponse
{
    [Key(1)] public List<UserEmblem> UserEmblemList { get; set; }
}
