/*
 * Wraps a list of InvokeEnchants, so one notification can report several.
 */
using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Model]
public partial class EnchantNotifyApiParam
{
    [Key(1)] public List<InvokeEnchants> InvokeEnchants { get; set; }
}
