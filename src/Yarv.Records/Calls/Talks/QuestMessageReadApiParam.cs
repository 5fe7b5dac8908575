using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>Marks messages of the phone as read.</summary>
[Model]
public partial class QuestMessageReadApiParam
{
    [Key(1)] public List<int> Ids { get; set; }
}
