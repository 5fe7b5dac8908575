/*
 * Carries honorary title ids as a list, so one notification can report several.
 */
using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Model]
public partial class HonoraryTitleNotifyApiParam
{
    [Key(1)] public List<int> Ids { get; set; }
}
