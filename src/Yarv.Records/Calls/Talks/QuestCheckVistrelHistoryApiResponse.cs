/*
 * Answers the history check with a success flag and whole entries, not plain ids.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class QuestCheckVistrelHistoryApiResponse
{
    [Key(1)] public bool Success { get; set; }
    [Key(2)] public List<VistrelHistory> IsReadIds { get; set; }
}
