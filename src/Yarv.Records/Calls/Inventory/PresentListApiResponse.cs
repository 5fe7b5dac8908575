/*
 * Holds one page of presents, with its number, the highest page and the total number.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class PresentListApiResponse
{
    [Key(1)] public List<UserPresent> UserPresents { get; set; }
    [Key(2)] public int Page { get; set; }
    [Key(3)] public int MaxPage { get; set; }
    [Key(4)] public int TotalNum { get; set; }
}
