using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>Asks which scripted scenes the player has seen.</summary>
[Model]
public partial class QuestCheckVistrelHistoryApiParam
{
    [Key(1)] public List<int> Ids { get; set; }
}
