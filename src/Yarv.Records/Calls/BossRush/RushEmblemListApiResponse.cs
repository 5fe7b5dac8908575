/*
 * Answer to /rush/emblem-list: the user's emblems as a list.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class RushEmblemListApiResponse
{
    [Key(1)] public List<UserEmblem> UserEmblemList { get; set; }
}
