/*
 * What /core/open-all sends: the ids of the capsules to open.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class CoreOpenAllApiParam
{
    [Key(1)] public List<long> UserCoreIds { get; set; }
}
