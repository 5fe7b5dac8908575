/*
 * Lists the presents to receive by id, so one request can take several.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class PresentGetApiParam
{
    [Key(1)] public List<long> UserPresentIds { get; set; }
}
