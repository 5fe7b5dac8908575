using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>Marks scripted scenes as seen.</summary>
[Model]
public partial class QuestRegistVistrelReadApiParam
{
    [Key(1)] public List<VistrelHistory> Ids { get; set; }
}
