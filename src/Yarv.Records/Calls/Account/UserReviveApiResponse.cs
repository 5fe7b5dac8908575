/*
 * Answer to /user/revive: the remaining gold and a list of tickets, each a byte array.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class UserReviveApiResponse
{
    /// <summary>What is left after paying.</summary>
    [Key(1)] public int CurrentGold { get; set; }

    [Key(2)] public List<byte[]> Tickets { get; set; }
}
