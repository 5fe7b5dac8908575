namespace Yarv.WebAPI.Model;

/// <summary>Tells that a target of a quest has been reached.</summary>
[Model]
public partial class QuestApplyCurrentStateApiParam
{
    [Key(1)] public int QuestId { get; set; }

    /// <summary>From 0.</summary>
    [Key(2)] public int TargetIndex { get; set; }
}
