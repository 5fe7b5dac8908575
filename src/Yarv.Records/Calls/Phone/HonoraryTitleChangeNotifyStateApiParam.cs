/*
 * Holds the ids of the titles already notified.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class HonoraryTitleChangeNotifyStateApiParam
{
    [Key(1)] public List<int> NotifiedHonoraryTitleIds { get; set; }
}
