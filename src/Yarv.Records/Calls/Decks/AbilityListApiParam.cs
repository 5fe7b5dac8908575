/*
 * Holds the request of the ability list call: user character ids.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class AbilityListApiParam
{
    [Key(1)] public List<long> UserCharaIds { get; set; }
}
