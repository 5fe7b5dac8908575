using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/quest/apply-current-state")]
public partial class QuestApplyCurrentStateApi : ProtoGenApi<QuestApplyCurrentStateApiResponse>;

/// <summary>Tells that a target of a quest has been reached.</summary>
[Model]
public partial class QuestApplyCurrentStateApiParam
{
    [Key(1)] public int QuestId { get; set; }

    /// <summary>From 0.</summary>
    [Key(2)] public int TargetIndex { get; set; }
}

[Model]
public partial class QuestApplyCurrentStateApiResponse
{
    [Key(1)] public UserOpenQuest? UserOpenQuest { get; set; }
}
