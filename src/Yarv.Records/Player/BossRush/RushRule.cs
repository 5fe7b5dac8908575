namespace Yarv.WebAPI.Model;

/// <summary>A condition of a boss rush.</summary>
[Model]
public partial class RushRule
{
    [Key(1)] public RushRuleType Type { get; set; }

    /// <summary>The <see cref="WeaponType"/>, if that is the condition.</summary>
    [Key(2)] public int Val { get; set; }
}
