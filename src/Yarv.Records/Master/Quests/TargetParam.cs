namespace Yarv.WebAPI.Model;

/// <summary>One target of a quest or a dungeon.</summary>
[Model]
public partial class TargetParam
{
    [Key(1)] public TargetType TargetType { get; set; }

    /// <summary>The id of the enemy, item, person, recipe or wave event.</summary>
    [Key(2)] public int TargetValue { get; set; }

    [Key(3)] public int TargetNum { get; set; }

    /// <summary>The way is given below instead of following from the target.</summary>
    [Key(4)] public bool IsNavigate { get; set; }

    [Key(5)] public NaviType NaviType { get; set; }

    /// <summary>The id that <see cref="NaviType"/> needs.</summary>
    [Key(6)] public int NaviValue { get; set; }
}
